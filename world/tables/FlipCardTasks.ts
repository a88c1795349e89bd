import type { FlipCardTaskRow } from '~/data/rows';
import { items, table } from './kit';

/** What an event's draws are paid with: the thing, and how many of it for each amount recharged. */
const events: readonly { type: number; thing: number; steps: readonly (readonly [number, number])[] }[] = [
  {
    type: 66,
    thing: 20_306,
    steps: [
      [6, 1],
      [30, 1],
      [98, 1],
      [198, 2],
      [328, 2],
      [648, 2],
    ],
  },
];

export default table<FlipCardTaskRow>(
  events.flatMap(({ type, thing, steps }) =>
    steps.map(([needCharge, num], i) => ({
      id: 10 * type + i + 1,
      type,
      needCharge,
      rewards: items([thing, num]),
    })),
  ),
);
