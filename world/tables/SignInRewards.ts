import type { SignInRewardRow } from '~/data/rows';
import { COINS, DIAMONDS, HERO_EXP, items, range, table } from './kit';

/** What the days bring in turn, more of it each week. */
const gifts: readonly (readonly [id: number, num: number])[] = [
  [COINS, 20_000],
  [HERO_EXP, 20_000],
  [20_016, 1],
  [20_102, 5],
  [20_015, 1],
  [DIAMONDS, 50],
  [20_104, 2],
];

/** VIP levels from which some days count double: the last of each week, and one in its middle. */
const doubled = (day: number): number => (day % 7 === 0 ? Math.ceil(day / 7) : day % 7 === 3 ? 1 : 0);

/** The boxes for 7, 14, 21 and 28 days. */
const boxes = [
  items([DIAMONDS, 100], [20_016, 2]),
  items([DIAMONDS, 200], [20_016, 3], [20_015, 3], [20_853, 1]),
  items([DIAMONDS, 300], [20_016, 5], [20_104, 10]),
  items([DIAMONDS, 500], [20_016, 10], [20_031, 2]),
];

/** A round of 30 days. */
export default table<SignInRewardRow>([
  ...range(1, 30).map(day => {
    const [id, num] = gifts[(day - 1) % gifts.length]!;
    return { id: day, rewards: items([id, num * Math.ceil(day / 7)]), doubleVipLv: doubled(day) };
  }),
  ...boxes.map((rewards, i) => ({ id: 1007 + 7 * i, rewards, doubleVipLv: 0 })),
]);
