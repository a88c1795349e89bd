/*
 * Builds a row for each rarity, bead and level, taking the beads from `StarPowerNames`. Level 0
 * alone carries the unlock conditions, and the top level has no price, as nothing follows it.
 */
import type { AttrMap, StarPowerRow } from '~/data/rows';
import { attack, defence, items, neat, range, share, table } from './kit';
import StarPowerNames from './StarPowerNames';

const DUST = 20155;
const TOP = 10;

/**
 * Chosen by location modulo 3, so bead 1 gives life, bead 2 defence and bead 3 attack.
 */
const gives: ((value: number) => AttrMap)[] = [
  attack,
  value => ({ hpMax: 10 * value }),
  value => defence(value / 2),
];

/** Conditions `type_value` (see `Languages` 1 to 7): the role's level, then the bead before. */
const unlock = (location: number) =>
  `1_${70 + 5 * location}${location > 1 ? `|6_${Math.min(5, location - 1)}` : ''}`;

/**
 * The id packs rarity, location and level: 2, 11 and 10 make 21110. Bead 7 unlocks with
 * `1_105|6_5`, since the second condition stops at 5.
 */
export default table<StarPowerRow>(
  [0, 1, 2, 3].flatMap(rarity =>
    Object.values(StarPowerNames).flatMap(({ id: location }) =>
      range(0, TOP).map(level => ({
        id: 10_000 * rarity + 100 * location + level,
        rarity,
        location,
        level,
        unlock: level ? '' : unlock(location),
        compound: level < TOP ? items([DUST, (level + 1) * (2 + location)]) : '',
        attr: gives[location % gives.length](
          neat(60 * (level + 1) ** 1.5 * (1 + 0.1 * location) * (1 + 0.2 * rarity)),
        ),
        allEffect: location === 11 ? share(0.01 * level) : 0,
      })),
    ),
  ),
);
