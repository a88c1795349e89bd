/*
 * Finds single rows. A member made by `first` runs the same matching as `where`, takes the head of
 * the result and otherwise returns its third argument, which is undefined if left out. Callers
 * test for that exact value, so null, false and undefined can't be swapped freely. The
 * hand-written members cover what column equality can't say: ranges, the next row after a level,
 * or a fallback to the whole table. All of them ask the store at call time, so they follow a
 * change of tables.
 */
import type { ActivityDiceRow, GeneralIntensifyRow } from '../rows';
import { game } from './game';
import { first, writtenAs } from './makers';
import { type Key, store } from './store';

/**
 * Takes the level before the star, the reverse of the member that uses it. Rarity has no "=", yet
 * a row without the column and one with 0 still need a try each.
 */
const plainSteps = first('GeneralIntensifys', ['=intensifyLevel', '=star', 'rarity']);
/**
 * Both columns are compared by type, so an id passed as text gives false even where the row
 * exists.
 */
const breach = first('EquipBreachs', ['=equipId', '=grade'], false as const);
const cleared = first('MagicWeaponClears', ['name', 'star']);
const pet = first('Pets', ['typeId', 'evoLevel'], null);
const runeLevel = first('RuneLevels', ['=level', '=star']);

/** The first row that matches. "None" is undefined, null, false or true as the member says. */
export const firsts = {
  getGeneralLevelModel: first('GeneralLevels', ['star', 'level']),
  getMaterialByTypeAndLv: first('MaterialsInstances', ['=type', '=roleLevel']),
  getHeroAwakensByXmlIdAndLevel: first('GeneralAwakens', ['=heroId', '=grade']),
  getRefiningInfoByStarAndLevel: first('EquipmentStrengthenings', ['=star', '=level']),
  getRuneEnhances: first('RuneEnhances', ['=xmlId', '=grade']),
  // Level comes first, then star, and both must be numbers if the table holds numbers.
  getRuneLevels: (level: Key, star: Key) => runeLevel(level, star),
  getEquipBreachModel: first('EquipBreachs', ['equipId', 'grade']),
  getTroopEquipModel: first('TroopEquips', ['equipId', 'level']),
  getDecomposesModel: first('Decomposes', ['type', 'star']),
  getDailyDungeonByID: first('DailyDungeons', ['id']),
  getGeneralAidePropModel: first('GeneralAideProps', ['heroId', 'awakenLv']),
  getEquipEnchantmentById: first('EquipEnchantments', ['equipXmlId', 'level']),
  getEquipEnchantmentMasterByLv: first('EquipEnchantmentMasters', ['level']),
  getdeedEnhanceByIdAndLv: first('DeedEnhances', ['xmlId', 'enhanceLevel']),
  getDragonBallEnhances: first('DragonBallEnhances', ['xmlId', '=enhanceLevel']),
  getMagicWeaById: first('MagicWeapons', ['id']),

  getHeroItemByGroupAndStage: first('BossCommingStages', ['groupId', 'stageName'], null),
  getBossCommingsByGroup: first('BossCommings', ['id'], null),
  getCompoundsByTypeAndStar: first('Compounds', ['type', 'star'], null),
  getGamebleById: first('Gambles', ['date'], null),
  getGemSoulByPos: first('GemSouls', ['location', 'level'], null),
  getHeroKingGiftById: first('GeneralKingGifts', ['id'], null),
  getSuperReward: first('SuperRechargeDays', ['groupId', 'days'], null),
  getLimitActivityConfigById: first('LimitActivityConfigs', ['id'], null),
  getMagicTrainByTypeAndLevel: first('MagicTrains', ['type', 'level'], null),
  getMergeServerActivityById: first('ActivityMergerServers', ['id'], null),
  getOneGeneralKingTitle: first('PlayerTitles', ['id'], null),
  getMagicTrainPointById: first('MagicTrainPoints', ['id'], null),
  getVipLimitBuyById: first('VipLimitBuys', ['id'], null),
  getCrossActivityPriceTask: first('CrossActivityPriceTasks', ['id'], null),
  getSubscribeById: first('Subscribes', ['id'], null),
  getHolidayActivityById: first('ActivityNationalDays', ['id'], null),
  getFeteByTypeAndLevel: first('Fetes', ['type', 'lv'], null),
  getFeteMasterByLv: first('FeteMasters', ['lv'], null),
  getSecretOrderTask: first('ActivityPermitTasks', ['id', 'label'], null),
  getSecretOrderByLv: first('ActivityPermits', ['level'], null),
  getSecretOrderCharge: first('ActivityPermitCharges', ['id'], null),
  getChildActiveById: first('PrizeClaws', ['date'], null),
  getLookRewardByType: first('GodsActivitys', ['type', 'date'], null),

  getPetLevelByStarAndLevel: first('PetLevels', ['star', 'level'], false as const),
  getPetStarByPetId: first('PetIntensifys', ['petId', 'intensifyLevel'], false as const),
  getTalentInfoByStarAndLevel: first('TalentLevels', ['star', 'level'], false as const),
  getStarPowerByRLL: first('StarPowers', ['=rarity', '=location', '=level'], false as const),
  getRuneEnchantmentById: first('RuneEnchantments', ['=runeXmlId', '=level'], false as const),

  // Tries each way a row may write the rarity and keeps the first hit; the empty list drops a try
  // that found nothing. Rarity 0 or none becomes undefined, then 0, so a row that omits the column
  // wins over one that writes 0. Rarity 2 is tried alone: without such a row the answer is
  // undefined, not the plain row.
  getGeneralIntensifysByStarAndLevel: (
    star: number,
    level: number,
    rarity?: Key,
  ): GeneralIntensifyRow | undefined =>
    writtenAs(rarity).flatMap(written => plainSteps(level, star, written) ?? [])[0],

  /** The row of a grade, of the one after it or of the one before it. */
  getBreachByEquipId: (equipId: number, grade: number, next = false, previous = false) =>
    breach(equipId, grade + Number(next) - Number(previous)),

  /** The next enchantment level that takes materials instead of experience. */
  getEquipEnchantmentNext: (equipId: Key, level: number) =>
    store
      .matching('EquipEnchantments', ['equipXmlId'], [equipId])
      .find(row => row.level > level && row.needMaterials) ?? null,

  /** The next level of a tier that gives points. */
  getNextStoneOfLevel: (type: Key, level: number) =>
    store.matching('MagicTrains', ['type'], [type]).find(row => row.level > level && row.point) ?? null,

  // Gives the `max` column alone, and undefined when no row matches.
  getMagicWeaClearByNameAndStar: (name: string, star: Key) => cleared(name, star)?.max,
  // Without a level it finds the base form, 0, as `getAllPets` does. No match gives null.
  getPetByIdAndLv: (typeId: Key, evoLevel: Key = 0) => pet(typeId, evoLevel),

  // Both ends of the range count: a row with floors 11 to 20 answers for 11 and for 20. Only rows
  // with `checkId` 21 take part, and where ranges overlap the first in the table wins.
  getMaxRewardByFloor: (floor: number): ActivityDiceRow['rewards'] | null =>
    store
      .rows('ActivityDices')
      .find(row => row.checkId === 21 && row.floor[0] <= floor && floor <= row.floor[1])?.rewards ?? null,

  /** The coming heroes of this day of the server. */
  getSeeGeneralInfo: () =>
    store.rows('SeeGenerals').find(row => row.openDays.includes(game.openDays)) ?? null,

  /** What a chapter asks for; true when it asks for nothing. */
  getInstancesConditionByChapterId: (chapter: number) =>
    store.rows('InstanceConditions').find(row => row.chapterId + 1 === chapter) ?? true,

  // `byIdOrAll` is declared further down, which works because it's read only when a member is
  // called, after the module has loaded.
  getCorpsBosssByParam: (id: Key) => byIdOrAll('CorpsBosss', id),
  getCorpsDungeonsByParam: (id: Key) => byIdOrAll('CorpsDungeons', id),
};

/**
 * Returns one row if the id exists, otherwise a new list of all rows, so callers must tell a row
 * from an array. With rows 1 and 2, id 2 gives that row and id 5 gives both.
 */
const byIdOrAll = (table: 'CorpsBosss' | 'CorpsDungeons', id: Key) =>
  store.matching(table, ['id'], [id])[0] ?? [...store.rows(table)];
