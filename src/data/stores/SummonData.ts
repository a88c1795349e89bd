import config from '~/boot/config';
import type { Classes } from '~/modules.generated';
import type {
  getActivityGrouponInfoBack,
  getTotalRechargeActivityInfoBack,
  TeamRecommendLogVo,
} from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';
import gameContext from '~/ui/gameContext';
import { heroes } from '../bag/stores';
import gameRoleDataManager from '../gameRoleDataManager';
import { Followers } from '../kit/followers';
import { countOf, readIds } from '../kit/textLists';
import modelData from '../modelData';
import type { RechargeActivityRow } from '../rows';
import type { MagicTrainRecord } from '../vo/records';
import activeData from './activeData';

/** The activity of the day's gifts, and the level from which they are offered. */
const DAILY_GIFTS = 52;
const DAILY_GIFTS_LEVEL = 30;
const LINEUPS = [1, 2, 3, 4];

/** What login asks for several features: recommended lineups, group shop, gifts of the day, magic training. */
class SummonStates {
  /** Rewards taken for each recommended lineup. */
  receiveList: TeamRecommendLogVo[] = [];
  /** Dot of the recommended lineups. */
  accessWayRed = false;

  groupShopData: Partial<getActivityGrouponInfoBack> = {};

  everydayGiftsData: Partial<getTotalRechargeActivityInfoBack> = {};
  /** What can still be bought of them. */
  dayDataList?: RechargeActivityRow[];

  magicTrainData: MagicTrainRecord = { lowLevel: 0, middleLevel: 0, highLevel: 0, point: 0, medal: '' };
  magicTrainMedal: string[] = [];
  /** The panels of magic points, of the magic school and of its research while they are open. */
  magicFatherUI?: Classes['magicPointUI'];
  lingwuFatherUI1?: Classes['magicSchoolUI'];
  lingwuFatherUI2?: Classes['magicLevelUI'];

  // Recommended lineups

  getNewData(): void {
    serviceProxy.getTeamRecommendLog({}, ({ head, body }) => {
      if (head.result === 1) this.initData(body.log);
    });
  }

  initData(log: TeamRecommendLogVo[]): void {
    this.receiveList = log;
  }

  /** Can a lineup's reward for a hero, or for all five with 0, still be taken? */
  isReceive(lineup: number, heroId: number): boolean {
    const log = this.receiveList.find(({ teamId }) => teamId === lineup);
    if (!log) return true;
    return heroId > 0 ? !log.singleLog?.includes(heroId) : log.rewardLog !== 1;
  }

  checkIdforbag(heroId: number): boolean {
    return heroes.list.some(({ xmlId }) => xmlId === heroId);
  }

  /** Looks again whether one of them has a reward to give, and tells the city. */
  refreshRed(): void {
    this.accessWayRed = LINEUPS.some(lineup => {
      const team = readIds(String(modelData.getTeamRecommends(lineup)?.generalId ?? ''), ',');
      const open = team.filter(id => this.isReceive(lineup, id));
      const isOwned = open.map(id => this.checkIdforbag(id));
      return isOwned.includes(true) || (team.length > 0 && !open.length && this.isReceive(lineup, 0));
    });
    gameContext.mainCity?.controlAllActive?.accessWayCheckRed?.(this.accessWayRed);
  }

  // Group shop

  getNewlist(): void {
    serviceProxy.getActivityGrouponInfo(({ head, body }) => {
      if (head.result === 1) this.initGroupShop(body);
    });
  }

  initGroupShop(body: getActivityGrouponInfoBack): void {
    this.groupShopData = body;
    activeData.refresh_22();
  }

  /** Has a box been reached, by something that the role bought too, and not been taken? */
  setGroupShopRed(): boolean {
    const { boxLog, grouponList } = this.groupShopData;
    if (!grouponList) return false;
    const taken = readIds(boxLog);
    return Object.values(modelData.getAllActivityGrouponBoxs() ?? {}).some(
      box =>
        !taken.includes(box.id) &&
        grouponList.some(
          ({ id, myBuyTimes, AllBuyTimes }) =>
            id === box.grouponId && myBuyTimes > 0 && AllBuyTimes >= box.needTimes,
        ),
    );
  }

  // Gifts of the day

  getNeweverydayGiftsData(): void {
    serviceProxy.getTotalRechargeActivityInfo({ type: DAILY_GIFTS }, ({ head, body }) => {
      if (head.result === 1) this.initEverydayGifts(body);
    });
  }

  initEverydayGifts(body: getTotalRechargeActivityInfoBack): void {
    this.everydayGiftsData = body;
    gameContext.mainCity?.controlAllActive?.init?.();
    this.giftsFollowers.tell();
  }
  private readonly giftsFollowers = new Followers();
  /** Draws a panel whenever the gifts of the day are known anew. */
  readonly followGifts = this.giftsFollowers.follow;

  /** Are there gifts of the day to offer? */
  judgeMianIcon(): boolean {
    const { dailyModelId, totalLog } = this.everydayGiftsData;
    this.dayDataList = modelData
      .getRechargeActivitysByType(DAILY_GIFTS)
      .filter(row => row.index === dailyModelId && countOf(totalLog, row.id) < (row.times || 1));
    const isFarEnough = gameRoleDataManager.roleVo.level >= DAILY_GIFTS_LEVEL || config.isAudit;
    return activeData.judgeActiveOnByType(DAILY_GIFTS) && isFarEnough && this.dayDataList.length > 0;
  }

  // Magic training

  refreshMagicTrainData(done?: () => void): void {
    serviceProxy.magicTrainInfo(({ head, body }) => {
      if (head.result !== 1) return;
      this.initMagicTrainData(body);
      done?.();
    });
  }

  initMagicTrainData(body: MagicTrainRecord): void {
    this.magicTrainData = body;
    this.magicTrainMedal = this.getmedal();
    gameContext.mainCity?.refreshMagicTrain?.();
  }

  /** Levels of the medals. */
  getmedal(): string[] {
    return this.magicTrainData.medal.split('|');
  }
}

export type { SummonStates as SummonData };
export default new SummonStates();
