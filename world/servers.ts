/** The game servers that the login offers, the newest first. All of them are this one. */

export interface Server {
  zoneid: number;
  name: string;
  /** 1 and 3 open, 2 busy, 4 maintenance, 5 closed with a tip. */
  state: number;
  tips: string;
  tag?: number;
}

const COUNT = 121;
/** The recommended one. Only roles on odd zones see the opening story. */
export const HOME = 121;
/** Those on which the world's own people live. */
export const inhabited = [HOME, HOME - 1, HOME - 2, HOME - 4] as const;
const regions = ['晨光', '海风', '星野', '雪岭'];
const special: Record<number, Partial<Server>> = {
  [HOME]: { tag: 1, state: 1 },
  118: { state: 4, tips: '服务器正在维护中' },
  116: { state: 5, tips: '明早十点开启' },
};

export const servers: Server[] = Array.from({ length: COUNT }, (_, i) => {
  const zoneid = COUNT - i;
  const state = zoneid % 10 === 3 ? 3 : zoneid % 4 === 1 ? 2 : 1;
  return { zoneid, name: `${regions[zoneid % 4]}${zoneid}服`, state, tips: '', ...special[zoneid] };
});

export const isOpen = (zone: number): boolean =>
  servers.some(({ zoneid, state }) => zoneid === zone && state < 4);
