import type { RechargeActivityRow } from '~/data/rows';
import { DIAMONDS, items, table } from './kit';

const amounts = [6, 30, 98, 328, 648];

/** What events ask for: money in all, at once, or today, and days on which something was paid. */
const steps: Record<number, readonly number[]> = {
  1: amounts,
  5: amounts,
  6: [1, 3, 5],
  21: [6, 30],
  63: amounts,
};

/** Rewards for recharging, a row for each step of an event. */
export default table<RechargeActivityRow>(
  Object.entries(steps).flatMap(([type, needs]) =>
    needs.map((needCharge, i) => ({
      id: 100 * Number(type) + i + 1,
      type: Number(type),
      index: 1,
      needCharge,
      times: 1,
      rewards: items([DIAMONDS, 20 * (i + 1)], [20_016, i + 1]),
    })),
  ),
);
