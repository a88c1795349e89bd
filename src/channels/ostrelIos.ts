/*
 * Runs sign-in, payment, reports and logout for the game inside an iOS shell. Logout, payment and
 * reports each go one of two ways, chosen on every call: to the publisher's own app class when
 * host().native is set, otherwise as a message to a webkit handler. The login is kept in the
 * page's global gameHost, not in the class, so loginComplete writes it there and then runs login
 * again to pick it up. Results come back through the methods named Complete and paySuccess.
 */
import type { ChargeRow } from '~/data/rows';
import { wallClock } from '~/engine';
import type { Answered, Failed } from '~/net/httpUtil';
import type { rechargeOrderBack } from '~/net/messages.generated';
import { restWhileAway } from './foreground';
import { callApp, host, pageLogin, publish, SignIn, startAnew, tellPlayer, textOf } from './host';
import { askChannelNumber, askNotice, channelCode, recordStep } from './openApi';
import type PlatformRoleInfoVo from './PlatformRoleInfoVo';
import { extension, IOS, order, orderFields, payOnIos, priceOn, reportOnIos, roleFacts } from './payment';

const IDS = { cch_id: 185, app_id: 101_232, md_id: 200_000 };
/**
 * On zone 1998 priceOn gives '0.01'; on another zone a row with price 30 gives '30'.
 */
const TEST_ZONES = [1998];
const GOOD = 1;

/** Sends the shell a message. */
const tell = (handler: 'pay' | 'reportInfo' | 'logout', message: object | ''): void =>
  globalThis.webkit?.messageHandlers?.[handler]?.postMessage(message);

/** Beside the page there are the publisher's own parts, which are called instead. */
const isNative = () => !!host().native;

/** The game as a page in the publisher's shell on iOS, which calls it back by name. */
class OstrelIos {
  private rechageCallback?: () => void;
  private readonly signIn = new SignIn();

  /**
   * Worked out on every read, because the page's login can arrive or be cleared while the game
   * runs.
   */
  private get code(): number {
    return channelCode(pageLogin() ?? {}, 101_232, 185);
  }

  init(done: (isReady: boolean) => void): void {
    done(true);
    restWhileAway();
  }

  /** Without a login on the page the shell is waited for. */
  login(success: (identity: PlatformRoleInfoVo) => void, failure?: () => void): void {
    this.signIn.begin(success, failure);
    const login = pageLogin();
    if (login) this.signIn.succeed(identity => identity.setOstrelIosInfo(login));
  }

  loginComplete(token: unknown): void {
    // A call while no sign-in is waiting, such as a repeated one, is dropped and leaves gameHost
    // untouched.
    if (!this.signIn.waits) return;
    const access_token = textOf(token);
    // A login already on the page wins over the token. With neither, nothing is stored and the
    // repeated login goes on waiting.
    if (access_token && !pageLogin())
      globalThis.gameHost = { ...host(), loginData: { access_token, ...IDS } };
    this.signIn.repeat((...callbacks) => this.login(...callbacks));
  }

  logout(): void {
    if (isNative()) callApp(IOS, 'logout');
    else tell('logout', '');
  }
  logoutComplete(code: unknown, message?: unknown): void {
    if (Number(code) === GOOD) {
      // The login must go before the new start, or the next login would find it and sign the same
      // player in. The other host fields are kept.
      globalThis.gameHost = { ...host(), loginData: undefined };
      startAnew();
    } else tellPlayer(message);
  }

  recharge(row: ChargeRow, paid?: () => void): void {
    // There is one slot, so a newer recharge replaces the callback of an earlier one.
    this.rechageCallback = paid;
    // The till opens only after the server has accepted the order, as pay needs its orderId.
    order(orderFields(row, pageLogin()), body => this.pay(body, row));
  }

  pay(body: rechargeOrderBack, row: ChargeRow): void {
    if (isNative()) {
      payOnIos(body, row, TEST_ZONES);
      return;
    }
    const { id, name, level, zone, server } = roleFacts();
    tell('pay', {
      orderNumber: body.orderId,
      subject: row.name,
      amount: priceOn(row, TEST_ZONES),
      serverID: zone,
      serverName: server,
      roleID: id,
      roleName: name,
      roleLevel: level,
      extra: extension(row),
    });
  }

  /** Names no order: the server tells what was paid. */
  paySuccess(): void {
    this.rechageCallback?.();
  }
  /**
   * Success is silent here; the paid callback runs from paySuccess. Codes may be text, since '1'
   * and 1 both count as good.
   */
  payComplete(code: unknown, message?: unknown): void {
    if (Number(code) !== GOOD) tellPlayer(message);
  }

  reportInfo(action: string, extra?: unknown): void {
    if (isNative()) {
      reportOnIos(action, extra);
      return;
    }
    const { id, name, level, vip, party, balance, zone, server } = roleFacts();
    tell('reportInfo', {
      action,
      serverID: zone,
      serverName: server,
      roleID: id,
      roleName: name,
      roleLevel: level,
      balance,
      partyName: party,
      VIPLevel: vip,
      extra: String(extra || 0),
    });
  }

  requestLyId(reply: Answered): void {
    askChannelNumber(pageLogin() ?? {}, reply);
  }
  getNotice(reply?: Answered, failed?: Failed): void {
    askNotice(this.code, { reply, failed });
  }
  loginRecord(step?: number, accId?: unknown): void {
    const model = globalThis.systemInfo?.model ?? 'UNKnown';
    recordStep(this.code, { step, accId, model, time: wallClock.now() });
  }
  openService(): void {
    if (isNative()) callApp(IOS, 'openService');
  }
}

export type { OstrelIos };

const ostrelIos = new OstrelIos();
publish({ ostrelIos });
export default ostrelIos;
