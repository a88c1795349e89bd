/*
 * Builds the seven equipment sets from one formula, so that a set differs by its name and strength
 * alone.
 */
import type { EquipSuitRow } from '~/data/rows';
import { allBase, attack, table } from './kit';

/**
 * Bonuses begin at two, four and six pieces; with strength 5 the first is attack(0.1).
 */
const suit = (id: number, name: string, strength: number): EquipSuitRow => ({
  id,
  name,
  effect: [
    [2, attack(0.02 * strength)],
    [4, { hpMax: 0.03 * strength, crtRat: 0.01 * strength }],
    [6, { ...allBase(0.02 * strength), addDmg: 0.01 * strength }],
  ],
});

/** Pieces of one set worn together. */
export default table([
  suit(1, '飞羽', 1),
  suit(2, '星辉', 2),
  suit(3, '曙光', 3),
  suit(4, '海市', 4),
  suit(5, '龙脊', 5),
  suit(6, '天穹', 6),
  suit(7, '不落', 5),
]);
