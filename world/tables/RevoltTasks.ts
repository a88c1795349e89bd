/*
 * Flattens three chains of tasks, for fights, damage and kills, into one row per step. The kind
 * gives an id its hundreds and the place in the chain the rest, so the third damage step is 203.
 * RevoltCount supplies the kinds, and changing one of its values moves the ids of that whole
 * chain.
 */
import type { RevoltTaskRow } from '~/data/rows';
import { COINS, DIAMONDS, HERO_EXP, items, table } from './kit';

/** What the tasks of a cycle count. */
export const RevoltCount = { FIGHTS: 1, DAMAGE: 2, KILLS: 3 } as const;
/**
 * The count needed, then the id and the amount of the single item given for it.
 */
type Step = [needed: number, thing: number, num: number];

/**
 * Keep steps in rising order of need and add new ones at the end, since ids follow the position. A
 * chain has room for 100 steps before it runs into the ids of the next kind.
 */
const chains: [kind: number, desc: string, steps: Step[]][] = [
  [
    RevoltCount.FIGHTS,
    '挑战魔君',
    [
      [1, COINS, 50_000],
      [5, HERO_EXP, 100_000],
      [10, 20_112, 20],
      [20, 20_016, 2],
      [40, DIAMONDS, 100],
    ],
  ],
  [
    RevoltCount.DAMAGE,
    '累积造成伤害',
    [
      [500_000, COINS, 50_000],
      [5_000_000, 20_102, 20],
      [50_000_000, 20_134, 20],
      [500_000_000, 20_104, 2],
    ],
  ],
  [
    RevoltCount.KILLS,
    '亲手击杀魔君',
    [
      [1, DIAMONDS, 20],
      [3, DIAMONDS, 50],
      [10, 20_016, 3],
    ],
  ],
];

/** Tasks of a cycle. The next step of a chain has the next id. */
export default table<RevoltTaskRow>(
  chains.flatMap(([kind, desc, steps]) =>
    steps.map(([numNeed, thing, num], i) => ({
      id: 100 * kind + i + 1,
      kind,
      desc,
      numNeed,
      reward: items([thing, num]),
    })),
  ),
);
