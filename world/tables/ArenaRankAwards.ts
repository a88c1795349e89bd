import type { ArenaRankAwardRow } from '~/data/rows';
import { COINS, DIAMONDS, HONOR, items, table } from './kit';

/** What places of the arena earn each night: diamonds, honour, coins, in this order. The last row is paid, but not listed. */
const rows: [ranking: string, diamonds: number, honour: number, coins: number][] = [
  ['1', 300, 3000, 500_000],
  ['2', 260, 2600, 450_000],
  ['3', 230, 2300, 400_000],
  ['4:5', 200, 2000, 350_000],
  ['6:10', 170, 1700, 300_000],
  ['11:20', 140, 1400, 250_000],
  ['21:30', 110, 1100, 200_000],
  ['31:50', 90, 900, 160_000],
  ['51:100', 70, 700, 120_000],
  ['101:500', 50, 500, 80_000],
  ['501:1000', 30, 300, 50_000],
  ['1001:-', 20, 200, 30_000],
];

export default table<ArenaRankAwardRow>(
  rows.map(([ranking, diamonds, honour, coins], i) => ({
    id: i + 1,
    ranking,
    award: items([DIAMONDS, diamonds], [HONOR, honour], [COINS, coins]),
  })),
);
