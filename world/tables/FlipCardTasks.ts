import type { FlipCardTaskRow } from '~/data/rows';
import { items, table } from './kit';
import { keys } from './poolKeys';

/** Keys for the draws of events, for recharging. */
export default table<FlipCardTaskRow>(
  Object.entries(keys).flatMap(([type, { thing, steps }]) =>
    steps.map(([needCharge, num], i) => ({
      id: 10 * Number(type) + i + 1,
      type: Number(type),
      needCharge,
      rewards: items([thing, num]),
    })),
  ),
);
