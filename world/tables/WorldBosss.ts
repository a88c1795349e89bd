import type { WorldBossRow } from '~/data/rows';
import { COINS, DIAMONDS, HERO_EXP, items, table } from './kit';

/** The bosses that everybody fights together, one after another. */
export default table<WorldBossRow>(
  [
    ['影君', 1014],
    ['岩王', 1010],
    ['绿皮酋长', 1007],
  ].map(([name, showHero], i) => ({
    id: i + 1,
    name: String(name),
    showHero: Number(showHero),
    reward2: items([DIAMONDS, 50], [COINS, 200_000], [HERO_EXP, 200_000], [20_112, 10]),
    reward3: items([DIAMONDS, 200], [20_016, 3], [20_104, 2]),
  })),
);
