/*
 * Builds a chain of levels for each of four places, each row pointing to the next by nextLevelId.
 */
import type { AttrMap, GemSoulRow } from '~/data/rows';
import { attack, COINS, items, neat, range, table } from './kit';

const SOUL = 20163;
/**
 * The last level ends the chain: its nextLevelId is 0 and its cost is empty.
 */
const TOP = 11;

/**
 * The index is the location and part of the id. The value comes in doubled, so halving it for
 * defence gives back the neat number.
 */
const places: [name: string, icon: string, prop: (value: number) => AttrMap][] = [
  ['赤曜之魂', 'attack', attack],
  ['黄晶之魂', 'physical', value => ({ phyDef: value / 2 })],
  ['青琉之魂', 'magic', value => ({ magDef: value / 2 })],
  ['翠心之魂', 'life', value => ({ hpMax: 10 * value })],
];

/** Souls of the four gem places, from level 0; the cost is that of the next level. */
export default table<GemSoulRow>(
  places.flatMap(([name, icon, prop], location) =>
    range(0, TOP).map(level => {
      const id = 100 * (location + 1) + level;
      return {
        id,
        location,
        level,
        nextLevelId: level < TOP ? id + 1 : 0,
        cost: level < TOP ? items([SOUL, 5 + 5 * level], [COINS, 20_000 * (level + 1)]) : '',
        prop: prop(2 * neat(60 * (level + 1) ** 1.5)),
        name,
        icon: `icon/gem/${icon}-${Math.min(9, 1 + Math.ceil(level / 2))}`,
      };
    }),
  ),
);
