import type { TeamNPCRow } from '~/data/rows';
import { GARRISON } from './cities';
import { table } from './kit';

/** Whom legions meet: the bosses of their days, a hero each. */
export const legionBosses: [name: string, hero: number][] = [
  ['贼首', 1003],
  ['绿皮酋长', 1007],
  ['石像守卫', 1009],
  ['影巫', 1013],
  ['真·岩王', 1010],
  ['苍狼', 15],
  ['冥灯', 21],
  ['雷山', 7],
  ['霜华', 14],
  ['真·影君', 1014],
  ['朱雀', 16],
  ['金乌', 9],
  ['磐石', 19],
  ['龙吟', 22],
  ['真·凤鸣朱雀', 216],
  ['璀璨星河', 208],
  ['无昼冥灯', 221],
  ['曜日金乌', 209],
  ['苍穹龙吟', 222],
  ['真·永昼瑶光', 224],
];

export const dungeonBosses: [name: string, hero: number][] = [
  ['守门石人', 1008],
  ['绿皮卫队长', 1005],
  ['迷途影弓', 1012],
  ['绿皮大酋长', 1007],
  ['沉睡岩王', 1010],
  ['贪狼', 15],
  ['提灯人', 21],
  ['火羽', 16],
  ['不动山', 19],
  ['无面影君', 1014],
  ['怒海龙吟', 222],
  ['长夜之主', 221],
];

/** Rows of the dungeon's bosses come after these. */
export const DUNGEON = 100;

export default table<TeamNPCRow>([
  ...legionBosses.map(([name, hero], i) => ({ id: i + 1, name, npc: String(hero) })),
  ...dungeonBosses.map(([name, hero], i) => ({ id: DUNGEON + i + 1, name, npc: String(hero) })),
  // Garrisons of cities by their level
  { id: GARRISON + 1, name: '戍边军', npc: '1004|1005|1006' },
  { id: GARRISON + 2, name: '守城军', npc: '1008|1009|1011|1012' },
  { id: GARRISON + 3, name: '禁卫军', npc: '1010|1009|1013|1012|1011' },
]);
