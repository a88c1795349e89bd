/*
 * Turns two lists of prizes into one row per wheel, with the prizes and their weights as two
 * strings. A wheel's number doubles as its task type, which matches the `type` of the payment
 * lists in `SpecialTurnTasks`.
 */
import type { SpecialTurnRow } from '~/data/rows';
import { items, table } from './kit';

type Prize = readonly [id: number, count: number, weight: number];

/** Wheels of eight prizes, the dearest first; they take turns. */
const wheels: readonly (readonly Prize[])[] = [
  [
    [20_014, 1, 1],
    [10_002, 888, 4],
    [20_106, 2, 10],
    [20_052, 1, 5],
    [20_016, 5, 20],
    [20_102, 20, 20],
    [20_015, 5, 20],
    [10_001, 300_000, 20],
  ],
  [
    [20_052, 1, 1],
    [10_002, 888, 4],
    [20_115, 5, 10],
    [20_014, 1, 5],
    [20_114, 5, 20],
    [20_112, 50, 20],
    [20_155, 50, 20],
    [10_004, 200_000, 20],
  ],
];

/**
 * Both strings keep the order of the list, so a weight belongs to the prize at the same place: the
 * first wheel gives 1_4_10_5_20_20_20_20. The weights of either wheel add up to 100.
 */
export default table<SpecialTurnRow>(
  wheels.map((prizes, i) => ({
    id: i + 1,
    taskType: i + 1,
    reward: prizes.map(([id, count]) => items([id, count])).join(','),
    weight: prizes.map(([, , weight]) => weight).join('_'),
  })),
);
