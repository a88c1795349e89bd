import { logOnce } from './logOnce';

export interface Known<Data> {
  id?: number;
  xmlId?: number;
  xmlInfo: unknown;
  init(record: Data): void;
}

/** Makes things of a kind out of records. What the tables don't know is left out, and told once. */
export const maker =
  <Data, Vo extends Known<Data>>(Kind: new () => Vo) =>
  (record: Data): Vo | undefined => {
    const vo = new Kind();
    vo.init(record);
    if (vo.xmlInfo) return vo;
    logOnce(`${Kind.name} ${vo.xmlId ?? vo.id} has no row in its table`);
    return undefined;
  };
