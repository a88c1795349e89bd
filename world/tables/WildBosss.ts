import type { WildBossRow } from '~/data/rows';
import { COINS, HERO_EXP, items, neat, table } from './kit';
import { petFragment } from './Pets';
import { idleCoins } from './road';

type Boss = [name: string, hero: number, openLevel: number, pets: number[], vip?: number];
/** Fragments of emblems are below these, and each boss has some of the eight kinds. */
const EMBLEM = 20_600;
const emblems = [
  [1, 2],
  [2, 3],
  [3, 4],
  [4, 5],
  [6, 7, 8],
  [7, 8],
];
/** Tokens that drop at a time. */
const TOKENS = 5;

/**
 * Beasts of the woods, and the pets that leave tokens with them. The one of the VIPs is dearer, and nobody has met the
 * last one yet.
 */
const bosses: Boss[] = [
  ['林间贼首', 1003, 48, [1, 2, 3]],
  ['绿皮酋长', 1007, 60, [4, 5, 6]],
  ['VIP·绿皮巫医', 1006, 55, [3, 7], 3],
  ['山谷岩王', 1010, 90, [7, 8, 9]],
  ['暗夜影君', 1014, 130, [10, 11, 12, 13]],
  ['远古石像', 1009, 190, [12, 13]],
];

export default table<WildBossRow>(
  bosses.map(([name, showHero, openLevel, pets, vip = 0], i) => {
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
        ...emblems[i].map(kind => [EMBLEM + kind, much] as const),
      ),
      reward2: items(
        [20_016, much],
        [20_104, much],
        [20_134, 5 * much],
        ...pets.map(kind => [petFragment(kind), TOKENS * much] as const),
      ),
    };
  }),
);
