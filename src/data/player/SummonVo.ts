import type { DailyDungeonVo, getRevoltInfoBack, PlayerLogVo } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import { configured } from '../configured';
import gameRoleDataManager from '../gameRoleDataManager';
import { restore } from '../kit/restore';
import modelData from '../modelData';
import timeUtil from '../timeUtil';

const LEVY_STEP = 10044;
const SWEEP_PRICES = 10054;
const REVOLT_BOXES = 6;
/** Attempts to explore, and seconds until one comes back. */
const MOST_SEARCHES = 5;
const SEARCH_EVERY = 7200;

/** What the server tells as it stands; between two messages the panels count on by themselves. */
const told = [
  'recruitGeneralFreeTimes',
  'recruitGeneralTimes',
  'recruitEquipmentFreeTimes',
  'recruitEquipmentTimes',
  'levyNum',
  'lastLevyNumRecoverTime',
  'levyBuyNum',
  'arenaRemainDareTimes',
  'arenaRank',
  'getSalaryLog',
  'moppingTimes',
  'mysteriousCount',
  'historyDungeonStar',
  'lastShareTime',
  'lastCollectionTime',
  'lookForTimes',
  'lastLookForRecoverTime',
  'lastLookForSeekHelpTime',
  'killBanditTimes',
  'rankWorshipLogList',
  'dailyDungeonList',
  'fieldGuideLogList',
] as const satisfies readonly (keyof PlayerLogVo)[];

/** The role's counters of the day, and the logs of what it ever owned. */
class Summon {
  // Draws: free ones left, and draws towards the next sure one
  recruitGeneralFreeTimes = 0;
  recruitGeneralTimes = 0;
  recruitEquipmentFreeTimes = 0;
  recruitEquipmentTimes = 0;
  /** Draws are bought without asking again. */
  summonFalgs = false;
  /** The draw panel that is open. */
  listUI?: unknown;
  /** Type and number of the last draw. */
  nowType = 0;
  nowNum = 0;
  nowBtnIndex = 0;

  // Levies
  levyNum = 0;
  lastLevyNumRecoverTime = 0;
  levyBuyNum = 0;
  /** The levy panel while it is open. */
  levy?: { initList?(count: number): void };

  arenaRemainDareTimes = 0;
  arenaRank = 0;
  arenaBuyTimes = 0;
  /** 1 once the day's salary is taken. */
  getSalaryLog = 0;
  /** Ranking lists whose first the role has worshipped today. */
  rankWorshipLogList: number[] = [];
  /** Quick sweeps used today. */
  moppingTimes = 0;
  mysteriousCount = 0;
  /** Stars of the legend dungeon. */
  historyDungeonStar = 0;
  dailyDungeonList: DailyDungeonVo[] = [];
  /** What the revolt panel was last told. */
  revoltData?: getRevoltInfoBack;

  // One-time rewards
  lastShareTime = 0;
  lastCollectionTime = 0;
  collectTime = 0;
  readGuideTime = 0;

  // Searches
  lookForTimes = 0;
  lastLookForRecoverTime = 0;
  lastLookForSeekHelpTime = 0;
  killBanditTimes = 0;

  /** Rewards of the collection that are taken. */
  fieldGuideLogList: number[] = [];
  // Kinds ever owned
  generalLogList: number[] = [];
  equipLogList: number[] = [];
  relicLogList: number[] = [];
  magicLogList: number[] = [];

  initsummonVo(log: Partial<PlayerLogVo>): void {
    const { levyNum } = this;
    const carried = told.flatMap(name => (log[name] === undefined ? [] : [[name, log[name]]]));
    Object.assign(this, Object.fromEntries(carried));
    this.readGuideTime = log.readGuideTime || this.readGuideTime;
    this.collectTime = log.collectTime || this.collectTime;
    this.initGeneralLogList(log.generalLogList);
    this.initEquipLogList(log.equipLogList);
    this.initRelicLogList(log.relicLogList);
    this.initMagicLogList(log.magicWeaponLogList);
    if (this.levyNum !== levyNum) this.levy?.initList?.(this.levyNum);
    if (this.mysteriousCount > 0) gameContext.mainCity?.refreshMysterious?.();
  }

  // The collection

  initGeneralLogList(ids?: readonly number[]): void {
    enter(this.generalLogList, ids);
  }

  initEquipLogList(ids?: readonly number[]): void {
    enter(this.equipLogList, ids);
  }

  initRelicLogList(ids?: readonly number[]): void {
    enter(this.relicLogList, ids);
  }

  initMagicLogList(ids?: readonly number[]): void {
    enter(this.magicLogList, ids);
  }

  /** How many heroes of a rank and rarity were ever owned. */
  judgeHeroStarCount(generalRank: number, rarity: number): number {
    const rows = this.generalLogList.map(id => modelData.getHeroXmlInfo(id));
    return rows.filter(row => row?.generalRank === generalRank && row.rarity === rarity).length;
  }

  // What is left today

  judgeIsWorship(list: number): boolean {
    return this.rankWorshipLogList.includes(list);
  }

  /** Quick sweeps: the next one's price, and how many the VIP level still allows. */
  getMoppingTimesInfo(): { maxCount: number; cost: number; freeCount: number } {
    const maxCount = gameRoleDataManager.roleVo.getVipInfo()?.buyMoppingTimes ?? 0;
    const prices = String(modelData.getConfigById(SWEEP_PRICES)?.value ?? 0).split('|');
    const cost = Number(prices[Math.min(this.moppingTimes, prices.length - 1)]);
    return { maxCount, cost, freeCount: Math.max(0, maxCount - this.moppingTimes) };
  }

  /** Levies by now, and the seconds until the next. */
  getLevy(): { levyNum: number; lastTime: number; maxCount: number } {
    const maxCount = gameRoleDataManager.roleVo.getLvUpXmlInfo()?.levyTimesLimit ?? 0;
    const step = configured(LEVY_STEP);
    const now = Math.floor(timeUtil.getCurTime());
    const { count, since, left } = restore(this.levyNum, this.lastLevyNumRecoverTime, maxCount, step, now);
    this.levyNum = count;
    this.lastLevyNumRecoverTime = since;
    return { levyNum: count, lastTime: left, maxCount };
  }

  /** Attempts to explore by now, and the seconds until the next. */
  getLookFor(): { count: number; left: number; most: number } {
    const now = Math.floor(timeUtil.getCurTime());
    const { count, since, left } = restore(
      this.lookForTimes,
      this.lastLookForRecoverTime,
      MOST_SEARCHES,
      SEARCH_EVERY,
      now,
    );
    this.lookForTimes = count;
    this.lastLookForRecoverTime = since;
    return { count, left, most: MOST_SEARCHES };
  }

  // Material dungeons

  /** Records an attempt, and a first reward that was taken. */
  updataDailyDungeonList(
    attempt?: { id: number; difficulty: number; flg: number },
    reward?: { id: number; Reward: number },
  ): void {
    if (attempt) this.recordAttempt(attempt.id, attempt.difficulty, attempt.flg === 0);
    const rewarded = reward && this.dailyDungeonList.find(({ id }) => id === reward.id);
    if (rewarded) rewarded.firstRewardLogList = [...(rewarded.firstRewardLogList ?? []), reward.Reward];
  }

  private recordAttempt(id: number, grade: number, isCleared: boolean): void {
    const entry = this.dailyDungeonList.find(held => held.id === id);
    if (entry) {
      const isKnown = this.whichHaveDifficultyLog(entry.logList, grade);
      if (!isKnown && !isCleared) return;
      if (entry.residueTimes > 0) entry.residueTimes--;
      else entry.buyCount++;
      if (!isKnown) entry.logList = [...(entry.logList ?? []), grade];
    } else if (isCleared) {
      const residueTimes = (modelData.getDailyDungeonTypesByID(id)?.count ?? 0) - 1;
      this.dailyDungeonList.push({
        id,
        logList: [grade],
        residueTimes,
        buyCount: 0,
        firstRewardLogList: [],
      });
    }
  }

  whichHaveDailyDungeonLog(list: readonly DailyDungeonVo[] | undefined, id: number): boolean {
    return !!id && !!list?.some(entry => entry.id === id);
  }

  whichHaveDifficultyLog(grades: readonly number[] | undefined, grade: number): boolean {
    return !!grades?.includes(grade);
  }

  whichRecivedFirseReword(grades: readonly number[] | undefined, grade: number): boolean {
    return !!grades?.includes(grade);
  }

  /** Attempts left today, of all that the role's level allows. */
  countDailyDungeonTimes(): { residue: number; count: number } {
    const { level } = gameRoleDataManager.roleVo;
    const open = Object.values(modelData.getAllDailyDungeonTypes() ?? {}).filter(row => row.level <= level);
    const count = open.reduce((sum, row) => sum + row.count, 0);
    const used = this.dailyDungeonList.reduce((sum, { id, residueTimes }) => {
      const row = modelData.getDailyDungeonTypesByID(id);
      return row ? sum + row.count - residueTimes : sum;
    }, 0);
    return { residue: count - used, count };
  }

  /** Does a first reward wait? */
  judgeIsHaveAward(): boolean {
    return this.dailyDungeonList.some(({ logList, firstRewardLogList }) =>
      logList?.some(grade => !this.whichRecivedFirseReword(firstRewardLogList, grade)),
    );
  }

  // The revolt's rewards

  judgeRevoltBox(): boolean {
    if (!this.revoltData) return false;
    const { bossRewardLogs, bossId, curHP } = this.revoltData;
    const next = (bossRewardLogs?.length ?? 0) + 1;
    const row = next <= REVOLT_BOXES ? modelData.getRevoltBossAwardsById(next) : undefined;
    return !!row && (curHP > 0 ? bossId - 1 : bossId) >= row.num;
  }

  judgeRevoltAward_heart(): boolean {
    if (!this.revoltData) return false;
    const { damangeRewardLogs, damangeSum } = this.revoltData;
    return Object.values(modelData.getAllRevoltDamageAwards() ?? {}).some(
      ({ id, damage }) => damage <= damangeSum && !damangeRewardLogs?.includes(id),
    );
  }

  judgeRevoltAward_histroy(): boolean {
    return !!this.revoltData?.revoltTaskList?.some(({ status }) => status === 1);
  }

  judgeRevoltAward(): boolean {
    return this.judgeRevoltAward_heart() || this.judgeRevoltAward_histroy();
  }

  judgeRevoltAll(): boolean {
    return this.judgeRevoltBox() || this.judgeRevoltAward();
  }
}

/** Adds the ids that a log lacks; logs never shrink. */
function enter(log: number[], ids?: readonly number[]): void {
  if (!ids) return;
  const known = log.length;
  for (const id of ids) if (!log.includes(id)) log.push(id);
  if (log.length > known) gameContext.mainCity?.refreshCollectMapRed?.();
}

export type { Summon as SummonVo };
export default new Summon();
