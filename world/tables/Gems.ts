/*
 * Crosses five kinds with eleven levels, the kind's index going into both id and gemType.
 */
import type { GemRow } from '~/data/rows';
import { ATK, HP, MAG_DEF, neat, PHY_DEF, range, share, table } from './kit';

const GEM_LEVELS = 11;

/**
 * New kinds belong at the end, since the index sets the ids: the last one has 64001 to 64011. An
 * attribute may be a list with commas; the value is then repeated for each part.
 */
const kinds: [name: string, icon: string, attribute: string | number, first: number][] = [
  ['赤曜石', 'attack', ATK, 60],
  ['黄晶石', 'physical', PHY_DEF, 24],
  ['青琉石', 'magic', MAG_DEF, 24],
  ['翠心石', 'life', HP, 600],
  ['焰心石', 'rage', 10021, 1],
];

/** Gems by kind and level: id 60001 + 1000 × kind + level, counted from 0. Four make one of the next level. */
export default table<GemRow>(
  kinds.flatMap(([name, icon, attribute, first], kind) =>
    range(1, GEM_LEVELS).map(level => {
      // Rage is the level itself. A life gem of level 3 has 600 × 1.9² = 2166 before neat.
      const value = icon === 'rage' ? level : neat(first * 1.9 ** (level - 1));
      return {
        id: 60_000 + 1000 * kind + level,
        name: `${level}级${name}`,
        star: Math.min(7, 1 + Math.ceil(level / 2)),
        rarity: 0,
        icon: `icon/gem/${icon}-${level}`,
        gemType: kind + 1,
        level,
        score: 100 * level + (kind === 0 ? 1 : 0),
        attribute,
        value: String(attribute).split(',').fill(String(value)).join(','),
        allProp: level > 7 ? share(0.002 * (level - 7)) : 0,
        desc: '四颗同样的宝石，可以合成更亮的一颗。',
      };
    }),
  ),
);
