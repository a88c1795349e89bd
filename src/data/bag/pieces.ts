/** More equal pieces of one stack than this are never laid out one by one. */
const most = 999;

/** The same object as often as it counts: a list of which one is chosen tells them apart by their places. */
export const copies = <Vo>(vo: Vo, num: number): Vo[] => Array(Math.min(Math.max(num, 0), most)).fill(vo);

/** A list piece by piece: each stack as often as it counts. */
export const pieces = <Vo extends { num: number }>(list: readonly Vo[]): Vo[] =>
  list.flatMap(vo => copies(vo, vo.num));

export const countOf = (list: readonly { num: number }[]): number =>
  list.reduce((sum, { num }) => sum + num, 0);

export const isFree = (vo: { status: number }): boolean => vo.status === 0;
