import config from '~/boot/config';
import { wallClock } from '~/engine';
import { guard } from '~/engine/guard';
import type { loginBack, rechargeBack } from '~/net/messages.generated';
import { showNotice } from '~/net/notice';
import type { Reply } from '~/net/SendData';
import serviceProxy from '~/net/serviceProxy';
import { connectionLost, onConnectionLost, wereAnswersLost } from '~/net/waiting';
import gameContext from '~/ui/gameContext';
import type { Obtained } from '~/ui/notices/toasts';
import audioPlayer from '~/ui/sound/audioPlayer';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import gameRoleDataManager from './gameRoleDataManager';
import ItemXmlId from './ItemXmlId';
import { midnight } from './kit/days';
import modelData from './modelData';
import packageData from './packageData';
import { paid } from './payments';
import { askAgain } from './server/information';
import { launchFields } from './server/launch';
import { deliver, type Push } from './server/pushRoutes';
import { type Reward, type RewardVo, toShow } from './server/rewards';
import { stores } from './stores';
import timeUtil from './timeUtil';

const HEARTBEAT = 10_000;
const GEM_LEVEL = 10023;
const isPlainItem = ({ type }: Reward) => type === 1 || type === 2;

/** Rewards as the award panel takes them, with the number of purchases where it is to be shown. */
type Rewards<T> = readonly T[] & { buyCount?: number };

/** Keeps the client at the server's state while the game is played, and shows what the player is given. */
class GlobalManager {
  /** The account was taken over by a login elsewhere. */
  is8001 = false;
  /** Tasks whose answer is still to come: a new login meanwhile doesn't let them be claimed twice. */
  private readonly claimed = new Set<number>();
  /** Orders whose payment has been told. */
  private readonly paidOrders = new Set<string>();
  private heartbeatTimeoutId = () => {};
  private nextDayTimeoutId = () => {};
  /** Messages that wait for the stores to be filled. */
  private early?: Push[];

  constructor() {
    onConnectionLost(() => this.claimed.clear());
  }

  /** Takes messages that no request waits for. */
  notifyMsgListener(pushes: Push | readonly Push[]): void {
    const list: readonly Push[] = Array.isArray(pushes) ? pushes : [pushes as Push];
    if (this.early) this.early.push(...list);
    else deliver(list);
  }

  /** Keeps messages until the stores are filled, which would undo them: then the answered function hands them on. */
  holdMessages(): () => void {
    const early: Push[] = [];
    this.early = early;
    return () => {
      this.early = undefined;
      deliver(early);
    };
  }

  // The connection

  heartbeat(): void {
    this.stopHeartBeat();
    let isAnswered = false;
    serviceProxy.heartbeat(({ head }) => {
      isAnswered = true;
      if (head.result === -8001) {
        this.stopHeartBeat();
        showNotice(1);
      } else if (head.result === -8002) showNotice(2);
    });
    this.heartbeatTimeoutId = wallClock.after(HEARTBEAT, () => {
      if (isAnswered) this.heartbeat();
    });
  }

  stopHeartBeat(): void {
    this.heartbeatTimeoutId();
  }

  /** Signs in again on the present connection, and brings everything up to date in place. */
  reLogin(callback?: () => void): void {
    if (!gameContext.mainCity) return;
    this.stopHeartBeat();
    if (this.is8001) {
      // The account stays with whoever plays it now
      showNotice(1);
      return;
    }
    const { platformInfo, serverInfo, isNew } = gameRoleDataManager;
    if (!platformInfo) return;
    const zone = serverInfo?.zoneid ?? 0;
    const login = {
      secret: platformInfo.secretCode ?? '',
      platform: Number(platformInfo.platform) || 0,
      serverId: Number(zone),
      roleId: this.findCurSelectServerRoleInfo(zone)?.roleId ?? '',
      channelId: platformInfo.ostrelLoginData?.cch_uid ?? '',
      ...launchFields(!!isNew),
    };
    serviceProxy.login(login, reply => this.signedInAgain(reply, callback));
  }

  private signedInAgain(reply: Reply<loginBack>, callback?: () => void): void {
    const { result } = reply.head;
    if (result !== 1) {
      showNotice(result === -8001 ? 1 : 2);
      return;
    }
    serviceProxy.sid = reply.body.sid;
    serviceProxy.feats = reply.body.feats;
    // The device's clock may have been changed meanwhile
    const { serverDate } = reply.body;
    timeUtil.initServerTime(serverDate ? serverDate / 1000 : timeUtil.getCurTime());
    const isBehind = wereAnswersLost();
    // Wishes that were made on what was
    if (isBehind) connectionLost();
    // Displays follow at once: one in trouble keeps neither the rest of the answer nor what is asked next
    guard(gameRoleDataManager.refreshTimeData, gameRoleDataManager, reply);
    // Its answer may tell of what has come since
    this.heartbeat();
    // By the server's clocks, which may have been put back
    this.nextDayHandler();
    guard(callback, undefined);
    askAgain(isBehind);
  }

  /** The player's role in a zone, as the login server told. */
  findCurSelectServerRoleInfo(zoneId: number | string) {
    return gameRoleDataManager.platformInfo?.loginRes?.roleInfo?.find(
      ({ serverId }) => Number(serverId) === Number(zoneId),
    );
  }

  // The day

  /**
   * Signs in again when the day has changed since the last sign-in, even if the city comes only after midnight. It looks at
   * the clock every second: one long wait ends late where the device has slept or its clock was set.
   */
  nextDayHandler(): void {
    this.nextDayTimeoutId();
    const signedIn = timeUtil.SERVER_TIME;
    const today = midnight(signedIn);
    const end = signedIn + this.getNextDayLeftTime(signedIn);
    this.nextDayTimeoutId = wallClock.every(1000, () => {
      const now = timeUtil.getCurTime();
      if (now >= today && now < end) return;
      this.nextDayTimeoutId();
      this.reLogin();
    });
  }

  /** Seconds until the new day has surely begun. */
  getNextDayLeftTime(now = timeUtil.getCurTime()): number {
    return midnight(now, 1) - Math.floor(now) + 2;
  }

  // Rewards

  /**
   * Shows rewards and notes them. What the player owns changes with the messages of the bag. `onClosed` runs when
   * the player has seen them, at once where there is nothing to see.
   */
  receiveAndShow(
    rewards: Rewards<Reward> | undefined,
    isHidden = false,
    onClosed?: () => void,
    crit?: unknown,
    addMode = 0,
  ): void {
    const show = (list: RewardVo[]) => {
      if (isHidden) return;
      const buyCount = rewards?.buyCount;
      if (!list.length) onClosed?.();
      else
        uicreator.showAwardLayer(
          buyCount ? Object.assign(list, { buyCount }) : list,
          () => onClosed?.(),
          crit,
        );
    };
    if (rewards?.length) this.addAllTypeItem(rewards, isHidden, show, addMode);
    else show([]);
  }

  /** Notes rewards that the caller shows in its own way. */
  receiveNoShow(rewards?: readonly Reward[], addMode = 0): void {
    this.addAllTypeItem(rewards, false, undefined, addMode);
  }

  /** Gives the callback the rewards as value objects, then notes them. */
  addAllTypeItem(
    rewards: readonly Reward[] = [],
    isNotAdded = false,
    callback?: (list: RewardVo[]) => void,
    addMode = 0,
  ): void {
    callback?.(toShow(rewards));
    if (!isNotAdded) this.addInfo(rewards, addMode);
  }

  addInfo(rewards: readonly Reward[], addMode = 0): void {
    for (const { itemId = 0, num = 0 } of rewards.filter(isPlainItem))
      packageData.addOneItem({ itemId, num }, addMode);
  }

  /** Claims the reward of a task. */
  getTaskReward(taskId: number, callback?: () => void): void {
    if (this.claimed.has(taskId)) return;
    this.claimed.add(taskId);
    serviceProxy.getTaskReward({ taskId }, ({ head, body }) => {
      this.claimed.delete(taskId);
      if (head.result !== 1) {
        uicreator.showToast(head.result === -2 ? Lang[100138] : Lang[100139]);
        return;
      }
      const liveness = modelData.getTasksById(taskId)?.activityValue;
      const shown: Obtained[] = liveness ? [{ itemId: ItemXmlId.LIVENESS, num: liveness, type: 1 }] : [];
      for (const { type, itemId, equipmentId, generalXmlId, num } of body.rewardList ?? []) {
        const id = { 3: equipmentId, 4: generalXmlId }[type] ?? itemId;
        if (type !== 3 && type !== 4) packageData.addOneItem({ itemId, num });
        shown.push({ itemId: id, num, type });
      }
      uicreator.showObtainList(shown);
      stores.TaskData?.deleateTaskById(taskId, true);
      stores.TaskData?.updataTaskList(body.newTaskList ?? []);
      callback?.();
    });
  }

  /** A payment has gone through. It may be told twice, as when the line was cut meanwhile. */
  onChargeBack(body: rechargeBack): void {
    if (body.cpOrder && this.paidOrders.has(body.cpOrder)) return;
    this.paidOrders.add(body.cpOrder);
    const isRegional = config.evn === config.dorvGame;
    if (!isRegional || body.chargeId > 0) {
      stores.platformHelper?.rechargeCallback?.(body);
    }
    if (isRegional && body.chargeId > 0) {
      const amount = (body.money / 100).toFixed(body.money % 100 ? 2 : 0);
      const name = modelData.getChargesById(body.chargeId)?.name ?? 'nameError';
      stores.dorvGame?.recordingRevenue?.(amount, name, body.cpOrder);
    }
    uicreator.showToast(Lang[100137]);
    this.receiveAndShow(body.itemVoList);
    paid(body.chargeId);
  }

  // Functions by role level

  /** The role level from which a piece of advice makes sense. */
  getSysOpenLevel(name: string): number {
    if (name === 'gem') return Number.parseInt(String(modelData.getConfigById(GEM_LEVEL)?.value), 10) || 0;
    return { egg: 99, liannu: 2 }[name] ?? 0;
  }

  checkSysOpen(name: string): boolean {
    return gameRoleDataManager.roleVo.level >= this.getSysOpenLevel(name);
  }

  // Sounds

  playMsgEffect(): void {
    audioPlayer.loadSound('audio/bjzxq');
  }

  playerCharmEffect(): void {
    audioPlayer.loadSound('audio/charm');
  }
}

export type { GlobalManager };
export default new GlobalManager();
