import type { AttrMap, MatrixStoneRow } from '~/data/rows';
import { attack, defence, neat, range, share, table } from './kit';

export const STONE_LEVELS = 10;

const kinds: [title: string, prop: (value: number) => AttrMap][] = [
  ['天阵石', attack],
  ['地阵石', value => ({ hpMax: 10 * value })],
  ['风阵石', value => ({ ...attack(value / 2), evdRat: share(value / 100_000) })],
  ['云阵石', value => defence(value / 2)],
  ['龙阵石', value => ({ ...attack(value / 2), hpMax: 5 * value })],
];

/** Stones of the formation by kind and level: id 65100 + 100 × kind + level. */
export default table<MatrixStoneRow>(
  kinds.flatMap(([title, prop], kind) =>
    range(1, STONE_LEVELS).map(level => ({
      id: 65_100 + 100 * kind + level,
      name: `${level}级${title}`,
      title,
      star: Math.min(7, 1 + Math.ceil(level / 2)),
      rarity: 0,
      icon: `icon/stone/${kind + 1}`,
      level,
      prop: prop(2 * neat(40 * level ** 1.7)),
      change: 1800 - 150 * level,
    })),
  ),
);
