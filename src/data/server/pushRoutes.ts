import config from '~/boot/config';
import { noteUnbuilt } from '~/boot/unbuilt';
import { guard } from '~/engine/guard';
import cmdConfig, { type CommandName, isPush, type ReplyMessage, replyMessage } from '~/net/cmdConfig';
import type { Body } from '~/net/codec';
import type { LoopGiftVo, TaskVo, updateRechargeActivity } from '~/net/messages.generated';
import type { Reply } from '~/net/SendData';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import { callStore, setStore } from '../callStore';
import gameRoleDataManager from '../gameRoleDataManager';
import globalManager from '../globalManager';
import { playBossFall } from './bossPlayback';
import { fullBody } from './fullBody';

/** A message from the server that no request waits for. */
export type Push = { head: Pick<Reply['head'], 'cmd'>; body: unknown };

/** What the records of one delivery bring together before it is handed on. */
interface Gathered {
  tasks: TaskVo[];
  altarTasks: TaskVo[];
  loopGifts: Partial<LoopGiftVo>[];
}

type Routes = { [C in CommandName]?: (body: Body<ReplyMessage<C>>, gathered: Gathered) => unknown };

const role = () => gameRoleDataManager.roleVo;
const hub = () => gameContext.mainCity;
const bar = () => hub()?.controlAllActive;
const mayCharge = () => !config.isCloseCharge;

/** What each message changes. */
const routes: Routes = {
  syncPlayerLog: body => callStore('SummonVo', 'initsummonVo', body.playerLog ?? {}),
  syncPlayerInfo: body => role().syncPlayerInfo(body),
  syncStanceInfo: body => callStore('stanceData', 'updateInfo', body.stanceInfo),
  syncItemInfo: body => callStore('packageData', 'syncPileInfo', body),
  syncFriendInfo: body => callStore('friendData', 'syncFriendInfo', body.syncFriendVoList),
  syncTriggerTask: body => triggered[body.type]?.(body.taskList),
  updateTimeLimitTask: body => callStore('TaskData', 'updateDataLimitTask', body.taskVo, 1),
  updateAlterTask: ({ taskVo }, { altarTasks }) => taskVo && altarTasks.push(taskVo),
  updateTaskInfo: ({ taskVo }, { tasks }) => taskVo && tasks.push(taskVo),
  updateActivityPuzzleTask: body => callStore('WildBossData', 'refreshGoldPig', body.taskVo),
  updateActivityPermitTask: body => callStore('SecretOrderData', 'updateTask', body.taskVo, true),
  updateConsumeActivity: body => callStore('ConsumeData', 'updateTotal', body),
  updateRechargeActivity: body => recharged[body.type]?.(body),
  updateChatInfo: body => callStore('chatData', 'syncChatInfo', body.msgList),
  updateActiviytConfigInfo: body => {
    callStore('activeData', 'updateInfo', body);
    if (body.type === 79 || body.type === 80) bar()?.init?.();
  },
  updateFlySky: body => role().syncFlySky(body),
  updateVipSupply: body => role().syncVipSupply(body),
  updateFaithWing: body => {
    const wings = body.faithWingInfo ?? 0;
    role().faithWingInfo = wings;
    callStore('moneyWingsData', 'setInit', wings);
    setStore('moneyWingsData', { haveTuiSong: true });
    bar()?.refreshMoneyWingsBtn?.();
    uicreator.showMoneyWingsGetOrAwakeUI(body);
  },
  updateLoopGift: (body, { loopGifts }) => loopGifts.push(body),
  updateTypeValue: body => {
    if (body.type === 66) callStore('TheGodsRaceData', 'updateScoreTotal', body);
  },
  updateZeroMoneyBuy: ({ zeroMoneyBuyEndTime, zeroMoneyBuyLog, zeroMoneyBuyCityId }) => {
    if (!mayCharge()) return;
    setStore('activeData', { zeroMoneyBuyEndTime, zeroMoneyBuyLog, zeroMoneyBuyCityId }, 'serverData');
    const city = hub();
    if (city) city.updateZeroMoneyBuy = true;
  },
  updateGeneralKingGift: body => {
    if (mayCharge()) callStore('HeroKingData', 'syncHeroKingGift', body);
  },
  updateLimitActivity: body => bar()?.refreshLimitActivity?.(true, body.list),
  updatePlayerTitle: body => {
    role().playerTitle = body.playerTitle;
    callStore('PlayerTitleData', 'initPlayerTitleList', body.playerTitles);
  },
  updateActivityVipLimitBuy: ({ endTime }) => {
    if (!mayCharge() || config.isAudit) return;
    setStore('WildBossData', { vipLimitEndTime: endTime, isOpen: true });
    uicreator.showVipLimitShopUI();
    bar()?.init?.();
  },
  updategetTitleGift: body => {
    if (!mayCharge() || config.isAudit) return;
    callStore('PlayerTitleData', 'initKingWelfareData', { ...body, buyLog: '' });
    bar()?.freshZeroBuy?.();
    setStore('PlayerTitleData', { tuiSongFlag: true });
  },
  updateCrossSlave: body => uicreator.showCatchLoserTanBeiZhuaUI(body.name),
  updateSosSlave: body => callStore('catchLoserData', 'setBeiQiuZhu', body.name),
  updatePlayerLevelUp: body => {
    if (config.evn === config.ostrelApp)
      callStore('platformHelper', 'reportInfo', 'up_level', undefined, body);
  },
  getGameMessage: body => {
    callStore('mailData', 'addEmailData', body.messageList);
    hub()?.refreshEmail?.();
  },
  getRequestFriendInfo: body => callStore('friendData', 'addfriendApplyList', body.requestFriendList),
  getFriendInfo: body => callStore('friendData', 'addfriendList', body.friendList),
  recharge: body => globalManager.onChargeBack(body),
  wildBossFight: playBossFall,
};

/** Tasks that the server has changed, by the feature they belong to. */
const triggered: { [type: number]: ((tasks: TaskVo[]) => void) | undefined } = {
  0: tasks => callStore('TaskData', 'updataTaskList', tasks),
  1: tasks => callStore('SevenCamivalData', 'updataTaskList', tasks),
  2: tasks => callStore('altarData', 'updateAlterTask', tasks),
  3: tasks => {
    for (const task of tasks) callStore('WildBossData', 'refreshGoldPig', task);
    callStore('WildBossData', 'refresh');
  },
  4: tasks => callStore('TaskData', 'updateDataLimitTask', tasks, 2),
  5: tasks => callStore('CrossActivityData', 'updateTask', tasks, true),
  6: tasks => callStore('HolidayActivityData', 'updateTask', tasks),
};

/** Keeps what was paid for an event of the registry, and looks at its dot again. */
const kept = (refresh: `refresh_${number}`, fields: object, part: 'serverData' | 'activeData2') => {
  setStore('activeData', fields, part);
  callStore('activeData', refresh);
};

/** Progress of the events that reward recharging, by activity. */
const recharged: { [type: number]: ((body: updateRechargeActivity) => void) | undefined } = {
  1: ({ total }) => kept('refresh_6', { total }, 'serverData'),
  6: ({ days }) => kept('refresh_5', { continuityDays: days }, 'serverData'),
  18: body => callStore('diceData', 'updateRecharge', body),
  20: body => callStore('filpCardData', 'updateRecharge', body),
  34: body => callStore('totalRechData', 'updateTotal', body),
  45: body => callStore('activeData', 'updataSummonRebate', body),
  46: body => callStore('activeData', 'updataSummonRebate', body),
  63: () => bar()?.totalRechargeRed?.(),
  66: body => callStore('TheGodsRaceData', 'updateRechargeTotal', body),
  73: ({ total }) => kept('refresh_73', { superTotal: total }, 'activeData2'),
  74: ({ total, days }) => kept('refresh_74', { moneycatTotal: total, moneycatCollect: days }, 'activeData2'),
  75: ({ singleLog }) => kept('refresh_75', { dailyRechargeSum: singleLog }, 'activeData2'),
  76: body => callStore('MergeServerActivityData', 'UpdateTotalRed', body.total),
  78: body => callStore('HolidayActivityData', 'UpdateTotalRed', body.total),
  83: body => callStore('SecretOrderData', 'updateTotal', body),
};

/** Brings the stores up to a delivery of messages. One that fails doesn't keep the others from theirs. */
export function deliver(pushes: readonly Push[]): void {
  const gathered: Gathered = { tasks: [], altarTasks: [], loopGifts: [] };
  for (const { head, body } of pushes) {
    const name = typeof head.cmd === 'number' ? cmdConfig[head.cmd] : (head.cmd as CommandName);
    const route = name && Object.hasOwn(routes, name) && routes[name];
    if (!route) {
      if (name && isPush(cmdConfig[name])) noteUnbuilt(`message ${name}`);
      continue;
    }
    const message = replyMessage(cmdConfig[name])!;
    guard(
      () =>
        (route as (body: object, gathered: Gathered) => void)(fullBody(message, body as object), gathered),
      undefined,
    );
  }
  const { tasks, altarTasks, loopGifts } = gathered;
  if (tasks.length) callStore('TaskData', 'updataTaskList', tasks);
  if (altarTasks.length) callStore('altarData', 'updateAlterTask', altarTasks);
  if (loopGifts.length) callStore('loopGiftData', 'initLoopGifts', loopGifts, false);
}
