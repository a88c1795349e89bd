/*
 * Lists what each draw event displays: a main prize and a longer run of prizes. The first four
 * rows are written out, and the rest come from ringDraws, which also supplies weights in the same
 * order as the prizes shown.
 */
import type { RecruitActivityDropRow } from '~/data/rows';
import { table, things } from './kit';
import { ringDraws } from './ringDraws';

/**
 * One of each id, all of the same kind. The callback for ringDraws has its own `prizes`, a list of
 * prize and weight pairs that hides this function.
 */
const prizes = (kind: number, ...ids: number[]) => things(...ids.map(id => [kind, id, 1] as const));

/** What the events for draws show off: the great prize, and what runs by. One pool each. */
export default table<RecruitActivityDropRow>([
  {
    id: 10,
    showRewards: prizes(3, 31_701),
    showRewards2: prizes(3, 31_701, 31_702, 31_703, 30_701, 30_702, 30_703, 30_704, 30_601, 30_602, 30_603),
    shopIndex: 1,
  },
  {
    id: 11,
    showRewards: prizes(4, 22),
    showRewards2: prizes(4, 22, 9, 24, 15, 16, 8, 17, 19, 21, 23),
    shopIndex: 1,
  },
  {
    id: 12,
    showRewards: prizes(6, 60_009),
    showRewards2: prizes(6, 60_009, 61_009, 62_009, 63_009, 60_008, 61_008, 62_007, 63_007, 60_006),
    shopIndex: 1,
  },
  {
    id: 13,
    showRewards: prizes(5, 80_707),
    showRewards2: prizes(5, 80_707, 80_701, 80_704, 80_706, 80_601, 80_602, 80_603, 80_501, 80_502),
    shopIndex: 1,
  },
  ...ringDraws.map(({ type, prizes }) => ({
    id: type,
    showRewards: type === 55 ? '2_20014_1,2_20052_1,2_20106_1' : prizes.at(-1)![0],
    showRewards2: prizes.map(([thing]) => thing).join(),
    weights: prizes.map(([, weight]) => weight),
    shopIndex: 1,
  })),
]);
