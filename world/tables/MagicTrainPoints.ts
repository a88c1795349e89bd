/*
 * Expands a short list of skills into a tree, where each row names the rows that come before it.
 * Ids, stars and highest levels all follow from the place in the list.
 */
import type { MagicTrainPointRow } from '~/data/rows';
import { table } from './kit';

/**
 * The numbers in the last field are ids, which count from 1, not array indexes from 0.
 */
type Short = [name: string, icon: string, pName: string, accu: number, after: number[]];

/**
 * Moving or inserting an entry shifts the later ids, so the parent lists must be renumbered too:
 * [11, 13] means 攻击加成 and 物防加成.
 */
const skills: Short[] = [
  ['攻击', 'attack', 'phyAtk', 100, []],
  ['生命', 'life', 'hpMax', 1000, []],
  ['物防', 'defense', 'phyDef', 40, [1]],
  ['法防', 'armor', 'magDef', 40, [2]],
  ['命中', 'hit', 'hitRat', 0.002, [3]],
  ['闪避', 'dodge', 'evdRat', 0.002, [4]],
  ['暴击', 'crit', 'crtRat', 0.002, [3]],
  ['抗暴', 'guard', 'atcRat', 0.002, [4]],
  ['增伤', 'rage', 'addDmg', 0.002, [5, 7]],
  ['减伤', 'wall', 'subDmg', 0.002, [6, 8]],
  ['攻击加成', 'fight', 'phyAtk_R', 0.01, [9]],
  ['生命加成', 'heart', 'hpMax_R', 0.01, [10]],
  ['物防加成', 'shield', 'phyDef_R', 0.01, [9]],
  ['法防加成', 'magic', 'magDef_R', 0.01, [10]],
  ['技能增伤', 'fireball', 'skillAddDmg', 0.003, [11, 13]],
  ['技能减伤', 'reflect', 'skillSubDmg', 0.003, [12, 14]],
  ['暴击伤害', 'thunder', 'crtDmg', 0.005, [15, 16]],
];

/** The seventeen specialisations of the school of magic. */
export default table<MagicTrainPointRow>(
  skills.map(([name, icon, pName, accu, parent], i) => ({
    id: i + 1,
    name,
    icon: `icon/skill/${icon}`,
    star: 2 + Math.floor(i / 4),
    rarity: 0,
    // Together as many as research gives points
    maxLevel: i < 12 ? 10 : 12,
    parent,
    lockLevel: 3,
    accu,
    pName,
  })),
);
