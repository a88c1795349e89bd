import config, { inMiniGame } from '~/boot/config';
import { getModule } from '~/boot/packages';
import PlatformType from '~/data/enums/PlatformType';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { wallClock } from '~/engine';
import { guard } from '~/engine/guard';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type PlatformRoleInfoVo from './PlatformRoleInfoVo';

/** A row of the charge table, as payments need it. */
export interface ChargeRow {
  id: number;
  price: number;
}

export interface Notice {
  /** 0: there is one. */
  ret: number;
  data?: { tm?: number | string; content?: string };
}

// biome-ignore lint/suspicious/noExplicitAny: each adapter names what its operations take
type Adapter = Record<string, ((...args: any[]) => unknown) | undefined>;
type AdapterName =
  'miniGame' | 'ostrelIos' | 'ostrelGame' | 'ostrelGameNative' | 'dorvGame' | 'localLogin' | 'wanbaGame';

/** Each channel's adapter by its number; the iOS shell has no number. */
const adapters = new Map<number | undefined, AdapterName>([
  [PlatformType.miniGame, 'miniGame'],
  [undefined, 'ostrelIos'],
  [PlatformType.ostrelH5, 'ostrelGame'],
  [PlatformType.rIrid, 'ostrelGame'],
  [PlatformType.ostrelApp, 'ostrelGameNative'],
  [PlatformType.dorvGame, 'dorvGame'],
  [PlatformType.local, 'localLogin'],
  [PlatformType.wanba, 'wanbaGame'],
]);

const PUBLISHER: AdapterName[] = ['ostrelIos', 'ostrelGame', 'ostrelGameNative'];
const GC_PAUSE = 60;
export const isOnQQ = () => globalThis.gameHost?.sdkConfig?.platform === 'qq';

/** Reaches whatever differs between channels: sign-in, payment, sharing, notices, reports. */
class PlatformHelper {
  platformType?: number = PlatformType.local;
  /** Seconds of the last accepted clean-up. */
  lastGcTime = 0;
  /** Told when the payment under way is finished. */
  rechargeCallback?: (order: unknown) => void;

  setPlatformType(type: number | undefined): void {
    this.platformType = type;
    this.lastGcTime = 0;
  }

  private get own(): AdapterName | undefined {
    return adapters.get(this.platformType);
  }

  /** Calls an adapter; one that this edition lacks does nothing, and a host that fails stops nothing. */
  private call(adapter: AdapterName | undefined, operation: string, ...args: unknown[]): void {
    const found = adapter && getModule<Adapter>(adapter);
    guard(found?.[operation], found, ...args);
  }

  /** Calls the channel's own adapter if it is one of those. Answers whether it is. */
  private ask(only: readonly AdapterName[], operation: string, ...args: unknown[]): boolean {
    const { own } = this;
    if (!own || !only.includes(own)) return false;
    this.call(own, operation, ...args);
    return true;
  }

  private askMiniGame(operation: string, ...args: unknown[]): boolean {
    if (inMiniGame()) this.call('miniGame', operation, ...args);
    return inMiniGame();
  }

  init(done: (ready: boolean) => void, authorised?: () => void, enterButton?: object): void {
    // Who has no login server, or nobody to ask, can't get in
    if (!this.own || !config.loginServer) done(false);
    else if (this.own === 'miniGame') this.call('miniGame', 'init', done, authorised, enterButton);
    else this.call(this.own, 'init', done);
  }
  login(success: (identity: PlatformRoleInfoVo) => void, failure: () => void): void {
    this.call(this.own, 'login', success, failure);
  }
  /** Brings an app's own sign-in back: it was refused, or the player has closed it. */
  loginAgain(): void {
    this.ask(['dorvGame', 'ostrelGameNative'], 'reLogin');
  }
  /** The login server has refused the channel's token. Answers whether the channel can be asked for another. */
  forgetLogin(): boolean {
    return this.ask(['localLogin', 'miniGame', 'dorvGame', 'ostrelGameNative'], 'forgetLogin');
  }
  loginSuccess(data: unknown): void {
    this.ask(['wanbaGame'], 'loginSuccess', data);
  }

  rechage(row: ChargeRow, paid?: (order: unknown) => void): void {
    this.rechargeCallback = paid;
    if (this.own !== 'localLogin') this.call(this.own, 'recharge', row, paid);
  }

  shareMsg(first: unknown, shared?: () => void, share?: object): void {
    if (this.askMiniGame('share', undefined, undefined, share)) return;
    this.ask(['wanbaGame', 'ostrelGame'], 'shareMsg', first, shared);
  }
  /** What the chat app's own menu shares from now on: it names the player as the one who invites. */
  shareByMenu(): void {
    this.ask(['miniGame'], 'share', true);
  }
  /** Asks the chat app to let it send the player messages of a kind; nothing is answered where there is none. */
  subscribe(templateId: string, answered: (answer: unknown) => void): void {
    this.call('miniGame', 'subscribeMsgMethod', templateId, answered);
  }
  shortCut(): void {
    this.ask(['wanbaGame', 'ostrelGame'], 'shortCut');
  }

  getNotice(reply: (notice: Notice) => void, extra?: unknown): void {
    if (!this.ask([...PUBLISHER, 'dorvGame'], 'getNotice', reply, extra))
      this.call('miniGame', 'getNotice', reply, extra);
  }

  checkWord(text: string, result: (allowed: boolean) => void): void {
    if (!this.ask(['miniGame'], 'checkWord', text, result)) result(true);
  }

  requestServer(account: unknown, channel: unknown, reply: (answer: unknown) => void, extra?: unknown): void {
    if (config.isNalServer) this.call('miniGame', 'requestServer', account, channel, reply, extra);
    else if (!this.ask(['localLogin', 'wanbaGame'], 'requestServer', reply, account)) {
      this.ask(['dorvGame'], 'requestServer', reply, account, extra);
    }
  }

  requestLyId(reply: (answer: { code: number; data: { ly_id: number | string } }) => void): void {
    if (this.ask([...PUBLISHER, 'miniGame'], 'requestLyId', reply)) return;
    if (config.isNalServer) this.call('miniGame', 'requestLyId', reply);
    else reply({ code: 200, data: { ly_id: 1 } });
  }

  /** "enter", "create", "update" or "up_level". */
  reportInfo(action: string, first?: unknown, second?: unknown): void {
    this.ask([...PUBLISHER, 'miniGame', 'dorvGame'], 'reportInfo', action, first, second);
  }

  /** Steps of a new player's way in, 1 to 6. */
  loginRecord(step: number, account?: unknown): void {
    if (!gameRoleDataManager.isNew || !config.isNalServer) return;
    this.ask(['miniGame', 'ostrelIos', 'ostrelGame'], 'loginRecord', step, account);
  }

  logout(): void {
    if (this.askMiniGame('logout')) return;
    if (!this.ask([...PUBLISHER, 'dorvGame'], 'logout')) this.call('localLogin', 'logout');
  }

  authUserInfo(done: () => void): void {
    if (!this.ask(['miniGame'], 'authUserInfo', done)) done();
  }

  triggerGC(): void {
    const now = wallClock.now() / 1000;
    if (this.lastGcTime && now - this.lastGcTime <= GC_PAUSE) return;
    this.lastGcTime = now;
    this.askMiniGame('triggerGC');
  }

  openService(): void {
    if (config.vosk) this.ask(['miniGame'], 'openService');
  }
  loadAd(position: number, done?: () => void, fail?: () => void): void {
    if (config.isNalServer) this.ask(['miniGame'], 'loadAd', position, done, fail);
  }
  inputMsg(): void {
    if (this.platformType === PlatformType.rIrid) this.call('ostrelGame', 'scrollDown');
  }
  enterUserCenter(): void {
    this.ask(['dorvGame'], 'enterUserCenter');
  }
  getCity(level: number): void {
    this.ask(['miniGame'], 'getCity', level);
  }
  hideKeyboard(): void {
    this.askMiniGame('hideKeyboard');
  }
  clearCache(): void {
    this.askMiniGame('clearCache');
  }
  setOutLineEnable(): void {
    this.askMiniGame('setOutLineEnable');
  }

  /** Copies a text, and says so where the chat app doesn't. */
  setClipboardData(text: string, says: string = Lang[100288]): void {
    if (this.askMiniGame('setClipboardData', text)) return;
    const copy = (event: ClipboardEvent) => {
      event.clipboardData?.setData('text/plain', text);
      event.preventDefault();
    };
    document.addEventListener('copy', copy);
    const isCopied = document.execCommand('copy');
    document.removeEventListener('copy', copy);
    if (isCopied) uicreator.showToast(says);
  }
}

export type { PlatformHelper };
export default new PlatformHelper();
