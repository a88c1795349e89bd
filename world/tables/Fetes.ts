/*
 * Makes thirty levels for each of two types, with ids 101 to 130 and 201 to 230.
 */
import type { AttrMap, FeteRow } from '~/data/rows';
import { range, share, table, things } from './kit';

const SPICE = 20164;
const EQUIPMENT = 2;

/**
 * Picked by type - 1, so the order must follow the type numbers. Rage rises in steps: level 12
 * gives 10 × floor(12 / 5) = 20.
 */
const gives: ((lv: number) => AttrMap)[] = [
  lv => ({ addDmg: share(0.003 * lv), rage: 10 * Math.floor(lv / 5) }),
  lv => ({ subDmg: share(0.003 * lv) }),
];

/** Sacrifice of heroes (1) and of equipment (2). Materials: rarity and count. */
export default table<FeteRow>(
  [1, 2].flatMap(type =>
    range(1, 30).map(lv => ({
      id: 100 * type + lv,
      type,
      lv,
      prop: gives[type - 1](lv),
      reduceRage: type === EQUIPMENT ? 20 * Math.floor(lv / 10) : 0,
      cost: things([2, SPICE, 10 * lv]),
      cost2: [`1_${1 + Math.floor(lv / 10)}`, ...(lv > 10 ? ['2_1'] : []), ...(lv > 20 ? ['3_1'] : [])].join(
        ',',
      ),
    })),
  ),
);
