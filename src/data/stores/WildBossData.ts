import config from '~/boot/config';
import { good } from '~/net/good';
import type {
  getActivityFestivalBossInfoBack,
  getCrossWildBossInfoBack,
  getHelpBoxInfoBack,
  getHelpBoxShareRewardBack,
  getMineInfoBack,
  getPoachHeroInfoBack,
  getSecretAreaInfoBack,
  getWildBossInfoBack,
  PoachHeroVo,
  TaskVo,
} from '~/net/messages.generated';
import serviceProxy from '~/net/serviceProxy';
import gameContext from '~/ui/gameContext';
import PlatformType from '../enums/PlatformType';
import { isBeastHere, WEAPONS } from '../events/festival';
import globalManager from '../globalManager';
import { hasId } from '../kit/textLists';
import modelData from '../modelData';
import packageData from '../packageData';
import { stores } from '../stores';
import timeUtil from '../timeUtil';

/** Levels of invited friends that are rewarded. */
const FRIEND_LEVELS = [5, 80];
/** Their places among the dots of the help panel, and that of what friends have paid. */
const FRIENDS = [2, 3];
const REBATE = 4;

const isClaimable = ({ status }: TaskVo): boolean => status === 1;
/** The city's dots take 1 for lit and 2 for dark. */
const lit = (isOn: boolean): 1 | 2 => (isOn ? 1 : 2);

/** What the server last told of several modes and events. Their panels write here what they change. */
class WildBosses {
  // Bosses, secret area, mine
  wildbosslist: Partial<getWildBossInfoBack> = {};
  corssWildbosslist: Partial<getCrossWildBossInfoBack> = {};
  secretdata: Partial<getSecretAreaInfoBack> = {};
  /** Stars of the secret area's present stages. */
  newNewStar = 0;
  /** Of the secret area's battle that is being fought. */
  difficulty?: number;
  /** What that battle's stage asked for. */
  condition = '';
  mineData: Partial<getMineInfoBack> = {};

  // The festival: puzzle and beast
  goldPiglist: TaskVo[] = [];
  nianBody?: getActivityFestivalBossInfoBack;

  /** Heroes who can be recruited. */
  zhengzhaoData: PoachHeroVo[] = [];

  // Help of friends
  forhelpdata: Partial<getHelpBoxInfoBack> = {};
  isShare = false;
  /** Dots: to share, times, friends at either level, friends who have come back. */
  redList = [false, false, false, false, false];

  // The limited purchase
  vipLimitEndTime = 0;
  activityVipLimitBuyTotalMoney = 0;
  activityVipLimitBuyDrawId = 0;
  activityVipLimitBuyHadDraw = 0;

  initwildbosslist(body: getWildBossInfoBack): void {
    this.wildbosslist = body;
  }
  initCorssWildbosslist(body: getCrossWildBossInfoBack): void {
    this.corssWildbosslist = body;
  }

  getsecret(): void {
    serviceProxy.getSecretAreaInfo(good(body => this.initsecretdata(body)));
  }
  initsecretdata(body: getSecretAreaInfoBack): void {
    this.secretdata = body;
  }

  getCrossMineData(known?: () => void): void {
    serviceProxy.getMineInfo(
      { page: 1 },
      good(body => {
        this.initMineData(body);
        known?.();
      }),
    );
  }
  initMineData(body: getMineInfoBack): void {
    this.mineData = body;
  }

  initzhengzhaoData({ list }: getPoachHeroInfoBack): void {
    this.zhengzhaoData = list;
  }

  // The festival

  /** A reward of the puzzle waits. */
  get goldPigactive(): boolean {
    return this.goldPiglist.some(isClaimable);
  }

  initGoldPigList(tasks?: TaskVo[]): void {
    if (!tasks) return;
    this.goldPiglist = tasks;
    this.refresh();
  }

  refreshGoldPig(task?: TaskVo): void {
    const at = this.goldPiglist.findIndex(({ taskId }) => taskId === task?.taskId);
    if (task && at >= 0) this.goldPiglist[at] = task;
  }

  /** Puzzle or beast have changed: all that shows them is drawn, and the city's dot. */
  refresh(): void {
    stores.CrossActivityData?.changed();
  }

  /** Tells the city whether one of the festival's tabs is lit. */
  refreshMainCityRed(): void {
    gameContext.mainCity?.refreshNewYearRed?.(lit(!!stores.eventHubs?.isLit('festival')));
  }

  /** A box of the hunters waits, or there is something to throw. */
  get nianActive(): boolean {
    if (!this.nianBody) return false;
    const { killScore, rewardLog } = this.nianBody;
    const boxes = Object.values(modelData.getAllFestivalBossBoxs() ?? {});
    const hasBox = boxes.some(({ id, need }) => killScore >= need && !hasId(rewardLog, id));
    return (
      hasBox ||
      (isBeastHere(this.nianBody, timeUtil.getCurTime()) &&
        WEAPONS.some(id => packageData.getItemNumByXmlId(id) > 0))
    );
  }

  initNianData(body: getActivityFestivalBossInfoBack): void {
    this.nianBody = body;
    gameContext.mainCity?.MainTimeManager?.followBeast?.();
    this.refresh();
  }

  // Help of friends

  getforhelpdata(done?: () => void): void {
    serviceProxy.getHelpBoxInfo(
      good(body => {
        this.forhelpdata = body;
        this.refreshForHelpRed();
        gameContext.mainCity?.controlAllActive?.refreshForHelpTime?.();
        done?.();
      }),
    );
  }

  refreshForHelpRed(): void {
    const { sumTimes = 0, timesRewardLog, friendList = [], backList = [] } = this.forhelpdata;
    const rows = Object.values(modelData.getHelpBoxTimesReward() ?? {});
    this.redList = [
      this.isShare,
      rows.some(({ times }) => times <= sumTimes && !hasId(timesRewardLog, times)),
      ...FRIEND_LEVELS.map(level =>
        friendList.some(({ lv, rewardLog }) => lv >= level && !hasId(rewardLog, level)),
      ),
      backList.some(({ value }) => value > 0),
    ];
  }

  /** Whether the help panel lists what a dot stands for; boxes are seen with any list. */
  private isHelpListed(dot: number): boolean {
    if (dot === REBATE) return !config.isCloseCharge;
    return !FRIENDS.includes(dot) || config.platform !== PlatformType.rIrid;
  }

  /** Tells the city; who never shared is reminded as well. */
  refreshForHelpR(): void {
    const isNew = !this.forhelpdata.sumTimes;
    const waits = this.redList.some((isLit, dot) => isLit && this.isHelpListed(dot));
    gameContext.mainCity?.refreshForHelp?.(lit(isNew || waits));
  }

  /** The reward for sharing. `done` runs when the player has seen it. */
  getHelpBoxShareReward(done?: () => void): void {
    const { sumTimes } = this.forhelpdata;
    if (sumTimes === undefined) {
      this.getforhelpdata(() => this.getHelpBoxShareReward(done));
      return;
    }
    serviceProxy.getHelpBoxShareReward(
      { type: sumTimes ? 1 : 0 },
      good(body => this.noteHelpBox(body, done)),
    );
  }

  /** A box was opened. */
  noteHelpBox({ itemVoList, ...counts }: getHelpBoxShareRewardBack, done?: () => void): void {
    Object.assign(this.forhelpdata, counts);
    this.isShare = false;
    this.refreshForHelpRed();
    this.refreshForHelpR();
    gameContext.mainCity?.controlAllActive?.refreshForHelpTime?.();
    globalManager.receiveAndShow(itemVoList, false, done);
  }
}

export default new WildBosses();
