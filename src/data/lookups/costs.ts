import { writtenAs } from './makers';
import type { Key } from './store';
import { store } from './store';

/** Sum of item lists: item id → id and count, in order of first appearance. */
export interface CostSum {
  dic: Record<Key, { id: Key; num: number }>;
}

/** Adds up item lists; of each entry only the last fields `id_count` count, or those from `from` on. */
function sum(lists: Iterable<string | undefined>, from?: number): CostSum {
  const dic: CostSum['dic'] = {};
  for (const list of lists) {
    for (const part of (list ?? '').split(',')) {
      if (!part) continue;
      const fields = part.split('_');
      const [id, count] = fields.slice(from ?? -2);
      dic[id] ??= { id: Number(id), num: 0 };
      dic[id].num += Number(count) || 0;
    }
  }
  return { dic };
}

/** Experience items of equipment, largest first. */
const experienceItems = [20176, 20175, 20174];

const starCosts = {
  2: 'twoStarCost',
  3: 'threeStarCost',
  4: 'fourStarCost',
  5: 'fiveStarCost',
  6: 'sixStarCost',
  7: 'sevenStarCost',
} as const;

/** What raising a thing to a level has taken, for previews of rebirth. */
export const costs = {
  getEmblemLevelsCost: (level: number) =>
    sum(store.rows('EmblemLevels').flatMap(row => (row.id <= level ? row.cost : []))),

  getShieldLevelsCost: (level: number) =>
    sum(store.rows('GeneralShields').flatMap(row => (0 < row.id && row.id <= level ? row.cost : []))),

  /** Every hero who learns it knows the first level. */
  getMagicSkillCost: (level: number) =>
    sum(store.rows('MagicSkillLevels').flatMap(row => (1 < row.id && row.id <= level ? row.cost : []))),

  getStarPowerCost: (rarity: number, location: number, level: number) =>
    sum(
      store
        .matching('StarPowers', ['rarity', 'location'], [rarity, location])
        .flatMap(row => (row.level < level ? row.compound : [])),
    ),

  getIntensifyLvCost: (star: number, level: number, rarity?: Key) =>
    sum(
      writtenAs(rarity)
        .flatMap(written => store.matching('GeneralIntensifys', ['star', 'rarity'], [star, written]))
        .flatMap(row => (0 < row.intensifyLevel && row.intensifyLevel <= level ? row.returnRewardItems : [])),
    ),

  getHeroAwakenCost: (heroId: number, grade: number) =>
    sum(
      store
        .matching('GeneralAwakens', ['heroId'], [heroId])
        .flatMap(row => (row.grade <= grade ? row.downGain : [])),
      1,
    ),

  getEquipBreachCost: (equipId: number, grade: number) =>
    sum(
      store
        .matching('EquipBreachs', ['equipId'], [equipId])
        .flatMap(row => (row.grade <= grade ? row.downGain : [])),
      1,
    ),

  /** Refining. */
  getThingCost: (star: number, level: number) =>
    sum(
      store
        .matching('EquipmentStrengthenings', ['star'], [star])
        .flatMap(row => (0 < row.level && row.level <= level ? row.decompose : [])),
    ),

  /** Materials, and all experience turned back into experience items. */
  getEquipEnchantmentCost(equipId: Key, level: number, experience = 0): CostSum {
    const rows = store
      .matching('EquipEnchantments', ['equipXmlId'], [equipId])
      .filter(row => row.level <= level);
    const { dic } = sum(rows.map(row => row.needMaterials));
    let left = experience;
    for (const row of rows) if (!row.needMaterials) left += Number(row.needExp) || 0;
    for (const id of experienceItems) {
      const value = Number(store.table('Items')?.[id]?.usePara);
      const num = value > 0 ? Math.floor(left / value) : 0;
      if (num <= 0) continue;
      left -= num * value;
      dic[id] = { id, num };
    }
    return { dic };
  },

  /** Coins for strengthening a piece of a star from one level to another. */
  getCostByNTAndStar(from: number, to: number, star: number): number {
    const column = starCosts[star as keyof typeof starCosts];
    if (!column) return 0;
    return store
      .rows('EquipmentStrengtheningCosts')
      .reduce((total, row) => (from < row.id && row.id <= to ? total + row[column] : total), 0);
  },
};
