import { DAILY_AMOUNTS } from '~/data/events/dailyRecharge';
import type { RechargeActivityRow } from '~/data/rows';
import { dayPrices, packPrices } from './Charges';
import { CANNON, FAIR_COIN, FIRECRACKER } from './festival';
import { COINS, DIAMONDS, HERO_EXP, items, table, things } from './kit';

const amounts = [6, 30, 98, 328, 648];

interface Steps {
  type: number;
  /** Money in all, at once, or today; or days on which something was paid. */
  needs: readonly number[];
  /** Diamonds spent, where that is asked for, too. */
  spent?: readonly number[];
  /** How often each can be claimed. */
  times?: readonly number[];
  /** How many sets of rewards there are: the periods of the event take them in turn. */
  sets?: number;
  /** Number of the first set. */
  from?: number;
  /** It is bought at that price, and worth it. */
  isPack?: boolean;
  /** What each step of a set is about: it comes first. */
  first?: readonly (readonly (readonly [id: number, count: number])[])[];
  /** It brings back diamonds for the amount that it names, and nothing else. */
  isVoucher?: boolean;
}

/** Days of the race, on each of which the daily amounts can be reached. */
const raceDays = [1, 2, 3];

/** What events ask for. One a line, whoever comes next. */
const events: readonly Steps[] = [
  { type: 1, needs: amounts, sets: 2 },
  { type: 2, needs: [12, 68, 198, 488, 1000] },
  // One a day, each in its turn
  { type: 3, needs: [6, 30, 12, 98] },
  { type: 5, needs: amounts, times: [3, 2, 1, 1, 1], sets: 2 },
  { type: 6, needs: [1, 3, 5] },
  { type: 9, needs: [6, 30, 98, 328], spent: [500, 2000, 5000, 10_000] },
  { type: 21, needs: [6, 30] },
  // A player has the one for his VIP level; `times` is its picture
  { type: 61, needs: [30, 98, 328, 648], times: [1, 2, 3, 4], isVoucher: true },
  { type: 63, needs: amounts },
  {
    type: 73,
    needs: [198, 398, 998],
    from: 0,
    first: [
      [
        [20_104, 20],
        [20_015, 10],
        [20_016, 30],
      ],
    ],
  },
  { type: 74, needs: amounts },
  {
    type: 75,
    needs: DAILY_AMOUNTS.flatMap(amount => raceDays.map(() => amount)),
    times: DAILY_AMOUNTS.flatMap(() => raceDays),
  },
  { type: 79, needs: packPrices, times: [3, 2, 1, 1], isPack: true },
  { type: 80, needs: packPrices, times: [5, 3, 2, 2], isPack: true },
  // In the festival, whose runs have supplies of their own
  {
    type: 34,
    needs: amounts,
    sets: 2,
    first: [
      amounts.map((_, i) => [FAIR_COIN, 50 * (i + 1)]),
      amounts.map((_, i) => (i % 2 ? [CANNON, 5 * i] : [FIRECRACKER, 10 * (i + 1)])),
    ],
  },
  // For all that was ever paid
  { type: 90, needs: [6, 30, 98, 328, 648, 1000, 2000, 5000] },
];

/** What the sets hold besides diamonds: tokens for heroes, then what these grow by. */
const gifts = [
  (step: number): [number, number] => [20_016, step],
  (step: number): [number, number] => [HERO_EXP, 50_000 * step],
  (step: number): [number, number] => [COINS, 100_000 * step],
];

/** Packs for a day alone: what each day is about, in its turn. */
const days: readonly (readonly [name: string, itemId: number, count: number])[] = [
  ['转生', 20_102, 4],
  ['进阶', 20_104, 1],
  ['精炼', 20_112, 8],
  ['符文', 20_180, 3],
  ['天赋', 20_134, 12],
  ['护盾', 20_100, 15],
  ['星力', 20_155, 10],
];
const sizes = ['小礼包', '礼包', '大礼包'];
const dayGifts = days.flatMap(([name, itemId, count], day) =>
  dayPrices.map((needCharge, i) => ({
    id: 5200 + 10 * day + i + 1,
    type: 52,
    index: day + 1,
    needCharge,
    oldPrice: [12, 68, 328][i],
    chargeType2: i + 1,
    times: [3, 2, 1][i]!,
    des1: name + sizes[i],
    des: ['实惠', '热卖', '超值'][i],
    rewards: items(
      [DIAMONDS, 15 * needCharge],
      [itemId, count * [1, 6, 25][i]!],
      [COINS, 10_000 * needCharge],
    ),
  })),
);

/** Rewards for recharging, a row for each step of an event, and packs. */
export default table<RechargeActivityRow>([
  ...dayGifts,
  ...events.flatMap(({ type, needs, spent, times, sets = 1, from = 1, isPack, isVoucher, first }) =>
    Array.from({ length: sets }, (_, set) =>
      needs.map((needCharge, i) => ({
        id: 100 * type + 20 * set + i + 1,
        type,
        index: set + from,
        needCharge,
        ...(spent && { needConsume: spent[i] }),
        times: times?.[i] ?? 1,
        rewards: isVoucher
          ? things([2, DIAMONDS, 5 * needCharge])
          : items(
              ...(first?.[set]?.slice(i, i + 1) ?? []),
              [DIAMONDS, isPack ? 15 * needCharge : 20 * (i + 1)],
              gifts[set % gifts.length]!(i + 1),
            ),
      })),
    ).flat(),
  ),
]);
