import type { WildBossRow } from '~/data/rows';
import { COINS, HERO_EXP, items, neat, table } from './kit';
import { idleCoins } from './road';

type Boss = [name: string, hero: number, openLevel: number, vip?: number];

/** Beasts of the woods. The one of the VIPs is dearer, and nobody has met the last one yet. */
const bosses: Boss[] = [
  ['林间贼首', 1003, 48],
  ['绿皮酋长', 1007, 60],
  ['VIP·绿皮巫医', 1006, 55, 3],
  ['山谷岩王', 1010, 90],
  ['暗夜影君', 1014, 130],
  ['远古石像', 1009, 190],
];

export default table<WildBossRow>(
  bosses.map(([name, showHero, openLevel, vip = 0], i) => {
    const much = vip ? 2 : 1;
    return {
      id: i + 1,
      name,
      openLevel,
      vip,
      backGround: String(i + 1),
      showHero,
      cost: 1,
      reward: items(
        [COINS, neat(much * 2 * idleCoins(openLevel))],
        [HERO_EXP, neat(much * idleCoins(openLevel))],
        [20_112, much * (4 + openLevel / 10)],
      ),
      reward2: items([20_016, much], [20_104, much], [20_134, 5 * much]),
    };
  }),
);
