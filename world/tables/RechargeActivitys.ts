import { DAILY_AMOUNTS } from '~/data/events/dailyRecharge';
import type { RechargeActivityRow } from '~/data/rows';
import { packPrices } from './Charges';
import { COINS, DIAMONDS, HERO_EXP, items, table } from './kit';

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
  /** It is bought at that price, and worth it. */
  isPack?: boolean;
}

/** Days of the race, on each of which the daily amounts can be reached. */
const raceDays = [1, 2, 3];

/** What events ask for. One a line, whoever comes next. */
const events: readonly Steps[] = [
  { type: 1, needs: amounts, sets: 2 },
  { type: 5, needs: amounts, times: [3, 2, 1, 1, 1], sets: 2 },
  { type: 6, needs: [1, 3, 5] },
  { type: 9, needs: [6, 30, 98, 328], spent: [500, 2000, 5000, 10_000] },
  { type: 21, needs: [6, 30] },
  { type: 63, needs: amounts },
  { type: 74, needs: amounts },
  {
    type: 75,
    needs: DAILY_AMOUNTS.flatMap(amount => raceDays.map(() => amount)),
    times: DAILY_AMOUNTS.flatMap(() => raceDays),
  },
  { type: 79, needs: packPrices, times: [3, 2, 1, 1], isPack: true },
  { type: 80, needs: packPrices, times: [5, 3, 2, 2], isPack: true },
];

/** What the sets hold besides diamonds: tokens for heroes, then what these grow by. */
const gifts = [
  (step: number): [number, number] => [20_016, step],
  (step: number): [number, number] => [HERO_EXP, 50_000 * step],
  (step: number): [number, number] => [COINS, 100_000 * step],
];

/** Rewards for recharging, a row for each step of an event. */
export default table<RechargeActivityRow>(
  events.flatMap(({ type, needs, spent, times, sets = 1, isPack }) =>
    Array.from({ length: sets }, (_, set) =>
      needs.map((needCharge, i) => ({
        id: 100 * type + 20 * set + i + 1,
        type,
        index: set + 1,
        needCharge,
        ...(spent && { needConsume: spent[i] }),
        times: times?.[i] ?? 1,
        rewards: items(
          [DIAMONDS, isPack ? 15 * needCharge : 20 * (i + 1)],
          gifts[set % gifts.length]!(i + 1),
        ),
      })),
    ).flat(),
  ),
);
