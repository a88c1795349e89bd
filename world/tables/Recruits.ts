/*
 * Spreads heroes and equipment over four draw pools by star.
 */
import type { RecruitRow } from '~/data/rows';
import Equipments from './Equipments';
import Generals from './Generals';
import { table } from './kit';

const heroes = Object.values(Generals).filter(({ id }) => id < 1000);
const gear = Object.values(Equipments).filter(({ id }) => id < 32_100);

/** Who and what each pool can bring: heroes 1 and 2, equipment 3 and 4. */
const pools: [type: number, rows: { id: number; star: number }[], from: number, to: number][] = [
  [1, heroes, 2, 5],
  [2, heroes, 4, 7],
  [3, gear, 2, 5],
  [4, gear, 4, 7],
];

/**
 * The ranges overlap, so a hero of star 4 or 5 is in pools 1 and 2. Numbering starts after the
 * filter: pool 2 begins at 2000.
 */
export default table<RecruitRow>(
  pools.flatMap(([type, rows, from, to]) =>
    rows
      .filter(({ star }) => star >= from && star <= to)
      .map(({ id }, i) => ({ id: 1000 * type + i, type, xmlId: id })),
  ),
);
