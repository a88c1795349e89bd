/*
 * Applies messages that the server sends unasked to the stores, the role and the city's buttons.
 * deliver turns each message's command into a name, completes its body and runs the route of that
 * name; routes for tasks and recharge events branch once more by the body's type. Routes run in
 * the order of the messages, but single tasks, altar tasks and loop gifts are only gathered in an
 * object made for that delivery, and handed on in one call per kind after the last message.
 */
import config from '~/boot/config';
import { noteUnbuilt } from '~/boot/unbuilt';
import { guard } from '~/engine/guard';
import cmdConfig, { type CommandName, isPush, type ReplyMessage, replyMessage } from '~/net/cmdConfig';
import type { Body } from '~/net/codec';
import type { LoopGiftVo, TaskVo, updateRechargeActivity } from '~/net/messages.generated';
import type { Reply } from '~/net/SendData';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import gameRoleDataManager from '../gameRoleDataManager';
import globalManager from '../globalManager';
import { stores, write } from '../stores';
import type { RuleName } from '../stores/tabDots';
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

/**
 * Ties each route's body to the reply type of its own command, so reading a field of another
 * message doesn't compile.
 */
type Routes = { [C in CommandName]?: (body: Body<ReplyMessage<C>>, gathered: Gathered) => unknown };

/**
 * Looked up at each use and not kept: the role object can be replaced and the city may not be
 * there, so a stored reference would go stale.
 */
const role = () => gameRoleDataManager.roleVo;
const hub = () => gameContext.mainCity;
const bar = () => hub()?.controlAllActive;
const mayCharge = () => !config.isCloseCharge;
/** Tickets that payments bring light the games that take them. */
const tickets: Readonly<Record<number, (() => void) | undefined>> = {
  20196: () => bar()?.superLottoRed?.(),
  20305: () => bar()?.childActiveRed?.(),
};

/** What each message changes. */
const routes: Routes = {
  syncPlayerLog: body => stores.SummonVo?.initsummonVo(body.playerLog ?? {}),
  syncPlayerInfo: body => {
    // Read before the sync, which overwrites them on the same role; afterwards there would be
    // nothing to compare with. A level going from 2 to 3 with capacity unchanged runs lookAll but
    // not selectTask.
    const { level, vipLv, capacity } = role();
    role().syncPlayerInfo(body);
    // The growth fund pays by the one, gifts come with the other
    if (role().level !== level || role().vipLv !== vipLv) stores.welfareData?.lookAll();
    // Some tasks ask for it
    if (role().capacity !== capacity) stores.TaskData?.selectTask();
  },
  syncStanceInfo: body => stores.stanceData?.updateInfo(body.stanceInfo),
  syncItemInfo: body => {
    // The bag is brought up to date first, so that a ticket's light can go by the new counts. Item
    // 20196 in changeList runs superLottoRed; an id without an entry in tickets does nothing.
    stores.packageData?.syncPileInfo(body);
    for (const { itemId } of body.changeList ?? []) tickets[itemId]?.();
  },
  syncFriendInfo: body => stores.friendData?.syncFriendInfo?.(body.syncFriendVoList),
  // An unknown type is passed over in silence here, unlike in updateRechargeActivity.
  syncTriggerTask: body => triggered[body.type]?.(body.taskList),
  updateTimeLimitTask: body => stores.TaskData?.updateDataLimitTask(body.taskVo, 1),
  updateAlterTask: ({ taskVo }, { altarTasks }) => taskVo && altarTasks.push(taskVo),
  updateTaskInfo: ({ taskVo }, { tasks }) => taskVo && tasks.push(taskVo),
  updateActivityPuzzleTask: ({ taskVo }) => taskVo && triggered[3]?.([taskVo]),
  updateActivityPermitTask: body => stores.SecretOrderData?.updateTask?.(body.taskVo, true),
  updateConsumeActivity: body => stores.ConsumeData?.updateTotal(body),
  updateRechargeActivity: body => {
    // An event that needs nothing done still has an entry, asked; only a type with no entry at all
    // is reported as unbuilt.
    const change = recharged[body.type];
    if (change) change(body);
    else noteUnbuilt(`progress of event ${body.type}`);
  },
  updateChatInfo: body => stores.chatData?.syncChatInfo?.(body.msgList),
  updateActiviytConfigInfo: body => {
    stores.activeData?.updateInfo(body);
    bar()?.init?.();
  },
  updateFlySky: body => role().syncFlySky(body),
  updateVipSupply: body => role().syncVipSupply(body),
  updateFaithWing: body => {
    // Role and store get the new value before the button is refreshed and the offer is made. A
    // missing value counts as 0.
    const wings = body.faithWingInfo ?? 0;
    role().faithWingInfo = wings;
    stores.moneyWingsData?.setInit(wings);
    write(stores.moneyWingsData, { haveTuiSong: true });
    bar()?.refreshMoneyWingsBtn?.();
    hub()?.offer?.('wings', () => uicreator.showMoneyWingsGetOrAwakeUI(body));
  },
  updateLoopGift: (body, { loopGifts }) => loopGifts.push(body),
  /** Points of the gods race, whose pages ask for them. */
  updateTypeValue: () => {},
  updateZeroMoneyBuy: ({ zeroMoneyBuyEndTime, zeroMoneyBuyLog, zeroMoneyBuyCityId }) => {
    // While charging is closed the message is dropped whole and nothing of it is remembered for
    // later.
    if (!mayCharge()) return;
    write(stores.activeData?.serverData, { zeroMoneyBuyEndTime, zeroMoneyBuyLog, zeroMoneyBuyCityId });
    // The city is held in a constant because an optional chain can't be assigned to. With no city
    // open, only the store learns of the offer.
    const city = hub();
    if (city) city.updateZeroMoneyBuy = true;
  },
  updateGeneralKingGift: body => {
    if (mayCharge()) stores.HeroKingData?.syncHeroKingGift?.(body);
  },
  updateLimitActivity: ({ list }) => {
    write(stores.LimitActivitiesData, { limitActivitiesList: list });
    bar()?.refreshLimitActivity?.();
  },
  updatePlayerTitle: body => {
    role().playerTitle = body.playerTitle;
    stores.PlayerTitleData?.initPlayerTitleList(body.playerTitles);
  },
  updateActivityVipLimitBuy: ({ endTime }) => {
    if (!mayCharge() || config.isAudit) return;
    write(stores.WildBossData, { vipLimitEndTime: endTime });
    hub()?.offer?.('vipLimitShop', () => uicreator.showVipLimitShopUI());
    bar()?.init?.();
  },
  updategetTitleGift: body => {
    if (!mayCharge() || config.isAudit) return;
    stores.PlayerTitleData?.initKingWelfareData({ ...body, buyLog: '' });
    bar()?.freshZeroBuy?.();
    write(stores.PlayerTitleData, { tuiSongFlag: true });
  },
  updateCrossSlave: body => uicreator.showCatchLoserTanBeiZhuaUI(body.name),
  updateSosSlave: body => stores.catchLoserData?.setBeiQiuZhu?.(body.name),
  updatePlayerLevelUp: body => {
    gameRoleDataManager.roleVo.timeRoleUpgrade = 1000 * body.time;
    if (config.evn === config.ostrelApp) stores.platformHelper?.reportInfo('up_level', undefined, body);
  },
  getGameMessage: body => {
    stores.mailData?.addEmailData?.(body.messageList);
    hub()?.refreshEmail?.();
  },
  getRequestFriendInfo: body => stores.friendData?.addfriendApplyList?.(body.requestFriendList),
  getFriendInfo: body => stores.friendData?.addfriendList?.(body.friendList),
  recharge: body => globalManager.onChargeBack(body),
  wildBossFight: playBossFall,
};

/** Tasks that the server has changed, by the feature they belong to. */
const triggered: { [type: number]: ((tasks: TaskVo[]) => void) | undefined } = {
  0: tasks => stores.TaskData?.updataTaskList(tasks),
  1: tasks => stores.SevenCamivalData?.updataTaskList?.(tasks),
  2: tasks => stores.altarData?.updateAlterTask?.(tasks),
  3: tasks => {
    for (const task of tasks) stores.WildBossData?.refreshGoldPig?.(task);
    stores.WildBossData?.refresh?.();
  },
  4: tasks => stores.TaskData?.updateDataLimitTask(tasks, 2),
  5: tasks => stores.CrossActivityData?.updateTask(tasks),
  6: tasks => stores.HolidayActivityData?.updateTask?.(tasks),
};

/** Keeps what was paid for an event of the registry, and looks at its dot again. */
const kept = <R extends object>(refresh: RuleName, record: R | undefined, fields: Partial<R>) => {
  // Written before the rule runs, so that the dot is judged by the figures just stored.
  write(record, fields);
  stores.activeData?.[refresh]?.();
};

/** For events whose figures are all asked for after each payment. */
const asked = () => {};

/** Progress of the events that reward recharging, by activity. */
const recharged: { [type: number]: ((body: updateRechargeActivity) => void) | undefined } = {
  // The number of the rule need not be that of the activity: 1 runs refresh_6 and 6 runs
  // refresh_5. A body of type 1 with total 30 hands on 30 as it came; nothing is added up here.
  1: ({ total }) => kept('refresh_6', stores.activeData?.serverData, { total }),
  2: asked,
  6: ({ days }) => kept('refresh_5', stores.activeData?.serverData, { continuityDays: days }),
  18: body => stores.diceData?.updateRecharge?.(body),
  19: asked,
  20: body => stores.filpCardData?.updateRecharge?.(body),
  21: asked,
  34: body => stores.CrossActivityData?.updateTotal(body),
  45: body => stores.activeData?.updataSummonRebate?.(body),
  46: body => stores.activeData?.updataSummonRebate?.(body),
  63: () => bar()?.totalRechargeRed?.(),
  66: body => stores.TheGodsRaceData?.updateRechargeTotal?.(body),
  70: asked,
  71: asked,
  72: asked,
  73: ({ total }) => kept('refresh_73', stores.activeData?.activeData2, { superTotal: total }),
  74: ({ total, days }) =>
    kept('refresh_74', stores.activeData?.activeData2, { moneycatTotal: total, moneycatCollect: days }),
  75: ({ singleLog }) => kept('refresh_75', stores.activeData?.activeData2, { dailyRechargeSum: singleLog }),
  76: body => stores.MergeServerActivityData?.UpdateTotalRed?.(body.total),
  78: body => stores.HolidayActivityData?.UpdateTotalRed?.(body.total),
  83: body => stores.SecretOrderData?.updateTotal?.(body),
};

/** Brings the stores up to a delivery of messages. One that fails doesn't keep the others from theirs. */
export function deliver(pushes: readonly Push[]): void {
  const gathered: Gathered = { tasks: [], altarTasks: [], loopGifts: [] };
  for (const { head, body } of pushes) {
    // cmdConfig maps both ways, so a number is turned into its name; a string is taken as the name
    // already.
    const name = typeof head.cmd === 'number' ? cmdConfig[head.cmd] : (head.cmd as CommandName);
    // hasOwn keeps names that objects inherit, such as toString, from being taken for routes.
    const route = name && Object.hasOwn(routes, name) && routes[name];
    if (!route) {
      // Reported only for a known push that has no route; other commands, and numbers without a
      // name, are passed over.
      if (name && isPush(cmdConfig[name])) noteUnbuilt(`message ${name}`);
      continue;
    }
    const message = replyMessage(cmdConfig[name])!;
    // Completing the body sits inside the guard too, so a message that fails there is dropped by
    // itself and the loop goes on with the next.
    guard(
      () =>
        (route as (body: object, gathered: Gathered) => void)(fullBody(message, body as object), gathered),
      undefined,
    );
  }
  const { tasks, altarTasks, loopGifts } = gathered;
  // Tasks 1 and 2 from two messages reach TaskData as one list, in the order they came. An empty
  // list causes no call.
  if (tasks.length) stores.TaskData?.updataTaskList(tasks);
  if (altarTasks.length) stores.altarData?.updateAlterTask?.(altarTasks);
  // A login passes true with its own list; here the list holds only the gifts of this delivery,
  // and false goes with it.
  if (loopGifts.length) stores.loopGiftData?.initLoopGifts?.(loopGifts, false);
}
