import { good } from '~/net/good';
import serviceProxy from '~/net/serviceProxy';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import { stepNow, stepOffer } from './events/superRecharge';
import gameRoleDataManager from './gameRoleDataManager';
import { hasId } from './kit/textLists';
import modelData from './modelData';
import playerTitleData from './player/PlayerTitleData';
import { stores } from './stores';
import activeData from './stores/activeData';
import taskData from './stores/TaskData';
import wildBossData from './stores/WildBossData';
import timeUtil from './timeUtil';

// Offers of the city that end, or go on by themselves. Times are the server's.

const HALF_HOUR = 1800;
const ONLINE_GIFTS = 6;
const LIMITED_ACTIVITIES = 56;

const role = () => gameRoleDataManager.roleVo;
const now = () => timeUtil.getCurTime();

// The first half hour: on a new server for the first recharge, every day for another offer

export const newcomerEnd = (): number => role().newServerTime + HALF_HOUR;
export const isNewcomer = (): boolean => !activeData.haveFirst && newcomerEnd() > now();
export const firstHalfHour = (): number => taskData.thisLoginTime - role().todayOnlineTime + HALF_HOUR;

// The super recharge: one step after the other, each for some hours

export function hasSuperRecharge(): boolean {
  const { superRechargeId: step, superRechargeEndTime: end } = activeData;
  return step > 0 && end > now() && !!stepOffer(step);
}

/** Its time is over: the next step begins. */
export function nextSuperRecharge(): void {
  const { superRechargeId, superRechargeEndTime } = activeData;
  const { step, end } = stepNow({ step: superRechargeId, end: superRechargeEndTime }, now());
  Object.assign(activeData, { superRechargeId: step, superRechargeEndTime: end });
}

// Gifts that grow with the time online

/** When the next one is ready; nothing when all are taken. */
export function onlineGift(): number | undefined {
  const { turnOnNumberOfTimes: drawn = 0, turnOnList = [], turnOnLastTime = 0 } = activeData.serverData;
  const taken = turnOnList.filter(mark => Number(mark) === 1).length;
  const row = modelData.getOnlineTurnsById(drawn + 1);
  if (!row || Math.max(taken, drawn) >= ONLINE_GIFTS) return undefined;
  return turnOnLastTime + row.time;
}

// Gifts for a title that was reached

/** Those that can still be bought. */
export function titleGifts() {
  const { KingWelfareId, KingWelfareDate, KingWelfareBuyLog } = playerTitleData;
  return modelData
    .getTitleGiftsByTitleIdAndDate(KingWelfareId, KingWelfareDate)
    .filter(({ id }) => !hasId(KingWelfareBuyLog, id));
}

/** Others may follow. */
export function endTitleGifts(): void {
  playerTitleData.KingWelfareEndTime = 0;
  serviceProxy.getTitleGiftInfo(
    good(body => {
      playerTitleData.initKingWelfareData(body);
      gameContext.mainCity?.controlAllActive?.freshZeroBuy?.();
    }),
  );
}

// Modes that begin by the clock

export function limited() {
  const store = stores.LimitActivitiesData;
  if (!timeUtil.functionOpen(LIMITED_ACTIVITIES).isOpen) return undefined;
  return store?.getCurFunctionInfo(store.limitActivitiesList, true);
}

export function limitedState(): string {
  const mode = limited();
  return (mode && stores.LimitActivitiesData?.captionOf(mode)) ?? '';
}

export function startLimited(): void {
  const mode = limited();
  if (mode) stores.LimitActivitiesData?.refreshStatus(mode.id);
}

// The limited purchase: money spent unlocks one draw after the other

/** The last draw that the money spent has unlocked. */
export function unlockedDraw(spent = wildBossData.activityVipLimitBuyTotalMoney): number {
  const draws = Object.values(modelData.getVipLimitBuyDraw() ?? {}).filter(
    ({ price }) => price <= (spent || 0),
  );
  return draws.at(-1)?.id ?? 0;
}

/** It can still be bought from, or a draw of those that were unlocked is left. */
export function hasLimitedPurchase(): boolean {
  const { vipLimitEndTime, activityVipLimitBuyDrawId: draw } = wildBossData;
  return vipLimitEndTime > now() || (draw > 0 && draw <= unlockedDraw());
}

/** Today's free draw waits. */
export function canDrawForPurchase(): boolean {
  const { activityVipLimitBuyDrawId: draw, activityVipLimitBuyHadDraw: hasDrawn } = wildBossData;
  return draw > 0 && draw <= unlockedDraw() && hasDrawn !== 1;
}

// Others

/** The carnival's panel closes with the event. */
export function endCarnival(): void {
  const panel = stores.SevenCamivalData?.sevenUI;
  if (!panel?.isValid) return;
  uicreator.showToast(Lang[100490]);
  gameContext.closePanel(panel.node);
}

/** The title that the task against time asks for, until it is reached. */
export function titleGoal(): string {
  const [task] = taskData.timeLimitTaskList;
  if (task?.status) return '已达成';
  const goal = task && modelData.getTimeLimitTaskById(task.taskId)?.finishNum;
  return modelData.getTitlesById(goal ?? 0)?.name2 ?? '限时晋升';
}
