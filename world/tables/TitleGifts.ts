import type { TitleGiftRow } from '~/data/rows';
import { COINS, DIAMONDS, items, neat, range, table } from './kit';
import Titles from './Titles';

const TICKET = 20_016;
const ORB = 20_015;

/** What the first title of a rank brings, by VIP level. */
const gifts = (rank: number): [vip: number, name: string, rewardItem: string][] => [
  [0, '晋级礼', items([COINS, 20_000 * rank], [TICKET, 1])],
  [3, '贵宾礼', items([DIAMONDS, 30 * rank], [TICKET, rank])],
  [5, '尊享礼', items([DIAMONDS, neat(50 * rank)], [ORB, rank])],
  [8, '王者礼', items([DIAMONDS, 100 * rank], [TICKET, 2 * rank], [ORB, 2 * rank])],
];

/** Gifts for a new rank on the road of kings; the first one begins with the road itself. */
export default table<TitleGiftRow>(
  range(2, Math.max(...Object.values(Titles).map(({ titleRank }) => titleRank))).flatMap(rank => {
    const titleId = Object.values(Titles).find(({ titleRank }) => titleRank === rank)!.id;
    return gifts(rank).map(([vip, name, rewardItem], i) => ({
      id: 10 * titleId + i,
      titleId,
      date: 1,
      vip,
      name,
      rewardItem,
    }));
  }),
);
