/*
 * Describes the prize pools of five events and what each draw costs, and writes both as item
 * strings. Costs stand in the order of the draws: pool 19 takes keys from the start, the others
 * take FIRST for four draws and then keys from later. Each pool has as many costs as prizes, so a
 * prize added needs a cost added too.
 */
import type { FlipCardRow } from '~/data/rows';
import { COINS, DIAMONDS, HERO_EXP, items, table } from './kit';
import { keys } from './poolKeys';

type Gift = readonly [id: number, num: number];

/** The first draws cost diamonds, the later ones keys. */
const FIRST = Array.from({ length: 4 }, (): Gift => [DIAMONDS, 500]);
/**
 * One price for each count, in the event's own key item. The type must have an entry in keys, or
 * reading thing throws while the module loads. later(20, 1, 1, 1, 2, 2, 3) makes six draws for ten
 * keys in all.
 */
const later = (type: number, ...counts: number[]) => counts.map((num): Gift => [keys[type]!.thing, num]);

/** What each event's pool holds, the great prizes first, and what its draws cost. */
const pools: readonly { id: number; rewards: readonly Gift[]; costs: readonly Gift[] }[] = [
  {
    id: 19,
    rewards: [
      [DIAMONDS, 3000],
      [20_016, 10],
      [20_106, 5],
      [20_233, 20],
      [20_016, 2],
      [20_112, 30],
      [COINS, 1_000_000],
      [HERO_EXP, 500_000],
    ],
    costs: later(19, 1, 1, 1, 1, 1, 1, 1, 1),
  },
  {
    id: 20,
    rewards: [
      [DIAMONDS, 8000],
      [20_016, 40],
      [20_106, 15],
      [20_183, 15],
      [20_016, 12],
      [DIAMONDS, 600],
      [20_105, 15],
      [20_233, 30],
      [COINS, 3_000_000],
      [HERO_EXP, 2_000_000],
    ],
    costs: [...FIRST, ...later(20, 1, 1, 1, 2, 2, 3)],
  },
  {
    id: 70,
    rewards: [
      [DIAMONDS, 6000],
      [20_183, 25],
      [20_016, 15],
      [20_171, 8],
      [20_106, 12],
      [DIAMONDS, 500],
      [20_155, 60],
      [20_112, 80],
      [COINS, 2_500_000],
    ],
    costs: [...FIRST, ...later(70, 1, 1, 2, 2, 3)],
  },
  {
    id: 71,
    rewards: [
      [DIAMONDS, 6000],
      [20_016, 35],
      [20_106, 12],
      [20_170, 8],
      [20_182, 20],
      [DIAMONDS, 500],
      [20_103, 8],
      [20_233, 25],
      [HERO_EXP, 1_500_000],
    ],
    costs: [...FIRST, ...later(71, 1, 1, 2, 2, 3)],
  },
  {
    id: 72,
    rewards: [
      [DIAMONDS, 6000],
      [20_233, 150],
      [20_016, 15],
      [20_111, 100],
      [20_105, 20],
      [DIAMONDS, 500],
      [20_110, 400],
      [20_163, 40],
      [COINS, 2_500_000],
    ],
    costs: [...FIRST, ...later(72, 1, 1, 2, 2, 3)],
  },
];

export default table<FlipCardRow>(
  pools.map(({ id, rewards, costs }) => ({ id, rewards: items(...rewards), costs: items(...costs) })),
);
