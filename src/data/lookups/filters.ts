/*
 * Gives lists of table rows. A member made by `where` takes its arguments in the order of the
 * named columns, has the store match them and spreads the result into a new array, so a caller may
 * sort or cut the list, though its rows aren't copied here. A column marked "=" is then compared
 * by type as well: the text '3' doesn't find a number 3 there. The other members fix an argument,
 * pick columns or scan a table, and keep nothing between calls.
 */
import type { BossCommingStageRow, FunctionOpenRow } from '../rows';
import { where } from './makers';
import { type Key, store } from './store';

/**
 * Kept out of the exported object because callers never choose the type: three members below fix
 * it at 15, 8 and 60.
 */
const exchanges = where('ExchangeActivitys', 'type');
const pets = where('Pets', 'evoLevel');
/**
 * Compared by type. The member that uses it tests its argument for truth, so the number 0 gives
 * all rows, while the text '0' is looked up and can't match a number.
 */
const roulettes = where('LuckyRoulettes', '=type');
const bossStages = where('BossCommingStages', 'groupId');

/** Rows that match, in key order; none gives an empty list. */
export const filters = {
  getInstancesList: where('InstanceCitys', 'chapter'),
  getMaterialByLv: where('MaterialsInstances', '=roleLevel'),
  getAllEquipBySuit: where('Equipments', 'suitId'),
  getExperiences: where('Experiences', 'type'),
  getRecruits: where('Recruits', '=type'),
  getAllGeneralAwakens: where('GeneralAwakens', 'heroId'),
  getHistoryDungeonsByDifficulty: where('HistoryDungeons', 'difficulty'),
  getTroopEquipsById: where('TroopEquips', 'equipId'),
  getDailyDungeonsByID: where('DailyDungeons', 'species'),
  getSummonBoxRewardsByType: where('RecruitActivityBoxs', 'type'),
  getSummonShopItemByType: where('RecruitActivityShops', 'type', 'shopIndex'),
  getCorpsDonateRewardsByLevel: where('CorpsDonateRewards', 'lv'),
  getOpenRankInfoByDay: where('OpenRanks', 'days'),
  getConsumeRanks: where('ConsumeRanks', '=groupId'),
  getInnRewardActivitysByType: where('InnRewardActivitys', 'type'),
  getSecretAreasByInstanse: where('SecretAreas', 'instanceId'),
  getAllsecretAreaRewardByGroup: where('SecretAreaRewards', 'group'),
  getItemsByUseEffect: where('Items', '=useEffect'),
  getMineRankAwardsByType: where('MineRankAwards', 'type'),
  getCrossMinesByPage: where('Mines', 'page'),
  getSuperStoneShopsByIndex: where('SuperStoneShops', 'shopIndex', 'type'),
  getTalentRewardByDate: where('TalentRewards', 'date'),
  getStrongersByGroup: where('Strongers', '=group'),
  getGodsActivityByType: where('GodsActivitys', 'type', 'date'),
  getGodsActivityByDay: where('GodsActivitys', 'type', 'param', 'date'),
  getLeagueRankByType: where('CoalitionInvadedAwards', 'type'),
  getSuperRewardByGroupId: where('SuperRechargeDays', 'groupId'),
  getMergeServerActivityByType: where('ActivityMergerServers', 'type'),
  getCrossActivityDailyReward: where('CrossActivityDailyRewards', 'groupId'),
  getCrossActivityPriceGift: where('CrossActivityPriceGifts', 'groupId'),
  getCrossActivityPriceTaskBox: where('CrossActivityPriceTaskBoxs', 'groupId'),
  getTitleGiftsByTitleIdAndDate: where('TitleGifts', 'titleId', 'date'),
  getHolidayActivityByType: where('ActivityNationalDays', 'type'),
  getBuyByTypeAndDay: where('ActivityNationalDays', 'type', 'param2'),
  getHolidayExchangeByType: where('NationnaldayShops', 'type'),
  getActiveExchangeByType: where('NationnaldayShops', 'type', 'date'),
  getRewardByType: where('NineGifts', 'type', 'date'),
  getFlipCardTasks: where('FlipCardTasks', 'type'),
  getRechargeRanks: where('RechargeRanks', '=groupId'),

  getExchangeActivitys: () => exchanges(15),
  getkingtreasure: () => exchanges(8),
  getWeeklyShop: () => exchanges(60),
  /** The base form of every pet. */
  getAllPets: () => pets(0),
  /** Rows of a type; 0 or none gives all. */
  getLuckyRoulettesByType: (type?: Key) => (type ? roulettes(type) : [...store.rows('LuckyRoulettes')]),
  getHeroAllShowReward: (group: Key): Pick<BossCommingStageRow, 'stageName' | 'showReward'>[] =>
    bossStages(group).map(({ stageName, showReward }) => ({ stageName, showReward })),
  // Looks at the first number of the pair only: a row for floors 5 to 9 stays, one for 6 to 10
  // goes. Unlike `getMaxRewardByFloor`, it takes rows of every `checkId`.
  getAllStepBigRewards: () => store.rows('ActivityDices').filter(row => row.floor[0] % 5 === 0),
  /** Functions announced by rising from one role level to another. */
  getFunctionOpenByLevel: (from: number, to: number): FunctionOpenRow[] =>
    store.rows('FunctionOpens').filter(row => from < row.finishNum && row.finishNum <= to && row.show === 1),
  // The empty list makes a row without a template vanish instead of leaving a hole. Order and
  // duplicates stay as in the table.
  getTmplIds: (): string[] => store.rows('Subscribes').flatMap(row => row.templateId || []),
};
