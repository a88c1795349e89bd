import { hasPrize, LAST_FLOOR, TOP } from '~/data/events/tower';
import type { ActivityDiceRow } from '~/data/rows';
import { COINS, DIAMONDS, HERO_EXP, items, range, table } from './kit';

type Gift = readonly [id: number, num: number];

/** The great prizes: one for each five floors, the last floor has its own. They alone begin at multiples of five. */
const tops = range(0, LAST_FLOOR / 5).map((step): { floor: [number, number]; prize: Gift } => {
  const first = Math.max(1, 5 * step);
  const kinds: readonly Gift[] = [
    [DIAMONDS, 100 + 20 * step],
    [20_016, 2 + Math.floor(step / 2)],
    [20_233, 10 + 2 * step],
  ];
  return {
    floor: [first, Math.min(LAST_FLOOR, 5 * step + 4)],
    prize: first === LAST_FLOOR ? [DIAMONDS, 500] : kinds[step % kinds.length]!,
  };
});

/** What lies on the other places, in turn; higher up there is more of it. */
const lying: readonly Gift[] = [
  [COINS, 20_000],
  [HERO_EXP, 10_000],
  [20_112, 3],
  [DIAMONDS, 10],
  [20_102, 2],
];
const bands: readonly [number, number][] = [
  [1, 21],
  [22, 46],
  [47, LAST_FLOOR],
];

const places = range(1, TOP - 1).filter(hasPrize);

export default table<ActivityDiceRow>([
  ...tops.map(({ floor, prize }, i) => ({
    id: 1 + i,
    checkId: TOP,
    floor,
    rewards: items(prize),
    showReward: items(prize),
  })),
  ...bands.flatMap((floor, band) =>
    places.map((checkId, i) => {
      const [id, num] = lying[i % lying.length]!;
      const rewards = items([id, num * (band + 1)]);
      return { id: 100 * (band + 1) + checkId, checkId, floor, rewards, showReward: rewards };
    }),
  ),
]);
