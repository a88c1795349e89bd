import type { AttrMap, MatrixStoneRow } from '~/data/rows';
import { attack, neat, range, share, table, things } from './kit';

export const STONE_LEVELS = 11;
const FIRST_AGENT = 20_156;

const rate =
  (name: string) =>
  (value: number): AttrMap => ({ [name]: share(value / 100_000) });

/** The game knows the kinds by their titles. */
const kinds: [title: string, prop: (value: number) => AttrMap][] = [
  ['命中', rate('hitRat')],
  ['闪避', rate('evdRat')],
  ['暴击', rate('crtRat')],
  ['抗暴', rate('atcRat')],
  ['物防', value => ({ phyDef: value / 2 })],
  ['法防', value => ({ magDef: value / 2 })],
  ['生命', value => ({ hpMax: 10 * value })],
  ['攻击', attack],
];

/** Stones of the formation by kind and level: id 65100 + 100 × kind + level. */
export default table<MatrixStoneRow>(
  kinds.flatMap(([title, prop], kind) =>
    range(1, STONE_LEVELS).map(level => ({
      id: 65_100 + 100 * kind + level,
      name: `${level}级${title}阵法石`,
      title,
      star: Math.min(7, 1 + Math.ceil(level / 2)),
      rarity: 0,
      icon: `icon/stone/${kind + 1}`,
      desc: `嵌进阵法，${title}就更高。`,
      accesssType: '19',
      level,
      prop: prop(2 * neat(40 * level ** 1.7)),
      change: 1120 - 90 * level,
      // An agent, a better one for better stones
      show: level < 3 ? '0' : things([2, FIRST_AGENT + Math.floor((level - 3) / 3), 1]),
    })),
  ),
);
