import modelData from '~/data/modelData';
import type { LookForVo } from '~/net/messages.generated';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';

/** What exploring can bring: a fight of three against bandits, or an offer. */
export const BANDITS = 1;

/** Who opened an event; the events that wait are asked for again after it. */
export interface Explorer {
  refresh(): void;
}

/** Pictures of events by their names. */
const grounds: { [name: string]: number | undefined } = {
  [Lang[101944]]: 1,
  [Lang[101943]]: 2,
  [Lang[101942]]: 3,
  [Lang[101935]]: 4,
  [Lang[101936]]: 5,
};
/** The path of an event's picture; one with another name has that of good luck. */
export const groundOf = (name: string): string =>
  `bg/ZhengZhaoBG/xunfang_bg${grounds[name] ?? grounds[Lang[101935]]}`;

/** Shows an event that was found. */
export function showFind(find: LookForVo, explorer?: Explorer): void {
  const row = modelData.getlookforsByid(find.cid);
  if (row?.eventType === BANDITS) uicreator.showXunFangPanelThree(row, find, explorer);
  else if (row) uicreator.showXunFangPanelTwo(row, find, explorer);
}
