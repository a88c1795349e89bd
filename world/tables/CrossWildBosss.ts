import type { CrossWildBossRow } from '~/data/rows';
import { COINS, HERO_EXP, items, neat, table } from './kit';
import { idleCoins } from './road';

type Boss = [name: string, hero: number, openLevel: number];

/** They roam between the servers. */
const bosses: Boss[] = [
  ['边境掠夺者', 1005, 92],
  ['荒原酋长', 1007, 115],
  ['裂谷岩王', 1010, 140],
  ['虚空影君', 1014, 170],
];

export default table<CrossWildBossRow>(
  bosses.map(([name, showHero, openLevel], i) => ({
    id: i + 1,
    name,
    openLevel,
    backGround: String(i + 1),
    showHero,
    // Battles of 30 seconds until it falls, as the bar shows it
    lifeTime: 30 * (6 + 2 * i),
    reward: items(
      [COINS, neat(4 * idleCoins(openLevel))],
      [HERO_EXP, neat(2 * idleCoins(openLevel))],
      [20_112, 10 + openLevel / 8],
    ),
    reward2: items([20_105, 2 + i], [20_016, 2], [20_106, 1 + i]),
  })),
);
