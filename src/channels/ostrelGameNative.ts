import PlatformType from '~/data/enums/PlatformType';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import type { ChargeRow } from '~/data/rows';
import { wallClock } from '~/engine';
import type { Answered, Failed } from '~/net/httpUtil';
import type { rechargeOrderBack, updatePlayerLevelUp } from '~/net/messages.generated';
import Lang from '~/words/Lang';
import { restWhileAway } from './foreground';
import { callApp, host, isOnIos, once, publish, SignIn, startAnew, textOf } from './host';
import { askChannelNumber, askNotice, channelCode } from './openApi';
import type PlatformRoleInfoVo from './PlatformRoleInfoVo';
import type { ChannelLogin } from './PlatformRoleInfoVo';
import {
  extension,
  IOS,
  order,
  orderFields,
  payOnIos,
  priceOn,
  redeem,
  reportOnIos,
  roleFacts,
} from './payment';

/** Where the app's methods are on the one system; `IOS` on the other. */
const ANDROID = 'OstrelGameSDK';
const IOS_IDS = { cch_id: '222', app_id: '101304', md_id: '200000' };
const TEST_ZONES = [1998];
/** After so long without a word from the app, a touch asks for the sign-in again. */
const SILENT = 30_000;
const OK = 'success';
const CANCELLED = 'login_cancel';

/** The game as an app with the publisher's sign-in and till, which call it back by name. */
class OstrelGameNative {
  /** A sign-in is open. While neither this nor the next holds, a touch on the login scene begins one. */
  isClicked = false;
  SDK_USER_LOGIN = true;
  loginData?: ChannelLogin & { sdkVersion?: string };
  private initCallback?: (isReady: boolean) => void;
  private rechageCallback?: () => void;
  private stopWaiting = (): void => {};
  private readonly signIn = new SignIn();

  // The way in

  /** The app is ready from the start; it may say so again. */
  init(done: (isReady: boolean) => void): void {
    restWhileAway();
    this.initCallback = once(done);
    this.initCallback(true);
  }

  initComplete(result: unknown): void {
    if (result !== OK) return;
    this.initCallback?.(true);
    this.initCallback = undefined;
  }

  login(success: (identity: PlatformRoleInfoVo) => void, failure?: () => void): void {
    this.isClicked = true;
    this.signIn.begin(success, failure);
    this.stopWaiting();
    this.stopWaiting = wallClock.after(SILENT, () => this.signIn.waits && this.loginFail());
    if (this.loginData) this.complete();
    else if (isOnIos()) callApp(IOS, 'login');
    else callApp(ANDROID, 'userLogin');
  }

  reLogin(): void {
    this.signIn.repeat((...callbacks) => this.login(...callbacks));
  }

  loginComplete(result: unknown, message?: unknown): void {
    if (!this.signIn.waits) return;
    this.SDK_USER_LOGIN = true;
    if (result === OK) {
      this.loginData = this.readLogin(textOf(message));
      this.complete();
    } else if (message !== CANCELLED) this.signIn.fail();
  }

  private readLogin(message: string) {
    if (isOnIos()) return this.loginData ?? { access_token: message, ...IOS_IDS };
    const [access_token, app_id, cch_id, md_id, sdkVersion] = message.split('|');
    return { access_token, app_id, cch_id, md_id, sdkVersion };
  }

  private complete(): void {
    this.signIn.succeed(identity => identity.setOstrelInfo(this.loginData!, PlatformType.ostrelApp));
  }

  forgetLogin(): void {
    this.loginData = undefined;
  }

  loginFail(): void {
    this.isClicked = this.SDK_USER_LOGIN = false;
  }

  // The way out

  switchUser(): void {
    if (isOnIos()) callApp(IOS, 'logout');
    else callApp(ANDROID, 'userSwitch');
  }
  switchUserComplete(result: unknown): void {
    if (result !== OK) return;
    this.forgetLogin();
    startAnew();
  }
  onLogoutComplete(result: unknown): void {
    this.switchUserComplete(result);
  }
  logout(): void {
    globalThis.close();
  }
  exitGame(): void {
    if (!isOnIos()) callApp(ANDROID, 'doExitGame');
  }
  onExitGameComplete(result: unknown): void {
    if (result === OK) this.logout();
  }

  // Money

  recharge(row: ChargeRow, paid?: () => void): void {
    this.rechageCallback = paid;
    order(orderFields(row, this.loginData), body => this.pay(body, row));
  }

  pay(body: rechargeOrderBack, row: ChargeRow): void {
    if (isOnIos()) {
      payOnIos(body, row, TEST_ZONES);
      return;
    }
    const { id, name, level, zone, server } = roleFacts();
    const price = priceOn(row, TEST_ZONES);
    const facts = [price, row.name, extension(row), id, body.orderId, level, zone, server];
    callApp(ANDROID, 'pay', facts.join('&'), name);
  }

  /** Names no order: the server tells what was paid. */
  paySuccess(): void {
    this.rechageCallback?.();
  }
  payComplete(): void {}

  // What the publisher is told and asked

  reportInfo(action: string, extra?: unknown, detail?: Partial<updatePlayerLevelUp>): void {
    if (isOnIos()) {
      reportOnIos(action, extra);
      return;
    }
    const { id, name, level, vip, party, balance, zone, server } = roleFacts();
    const reached = action === 'up_level' && detail ? detail.level : level;
    const { playerCreateTime } = gameRoleDataManager.roleVo;
    const facts = [action, id, reached, zone, server, balance, vip, playerCreateTime || -1, extra || 0];
    const more = extra ? String(extra) : Lang[100304];
    callApp(ANDROID, 'reportInfo', [...facts, detail?.time || -1].join('|'), name, party, more);
  }

  requestLyId(reply: Answered): void {
    askChannelNumber(this.loginData ?? {}, reply);
  }
  getNotice(reply?: Answered, failed?: Failed): void {
    askNotice(channelCode(this.loginData ?? {}, 101_232, 185), { reply, failed });
  }
  openService(): void {
    if (isOnIos()) callApp(IOS, 'openService');
  }

  /** Redeems a gift code, in every edition; the gift itself comes by mail. */
  gift(code: string, reply?: Answered, failed?: Failed): void {
    redeem(code, channelCode(host().loginData ?? {}, 101_329, 185), { reply, failed });
  }
}

export type { OstrelGameNative };

const ostrelGameNative = new OstrelGameNative();
publish({ ostrelGameNative });
export default ostrelGameNative;
