/*
 * Signs the player in, takes payments and reports roles through the app that surrounds the page.
 * Calls go out by method name through callApp, under one class name for iOS and another for
 * Android, and the app's answers arrive as calls on the published object. login hands its
 * callbacks to the shared SignIn, loginComplete settles them, and loginData keeps the result so
 * that a later login needs no call to the app. A purchase is first ordered from the server and
 * goes to the app once an order number is there. Notices and server lists travel over httpUtil
 * instead.
 */
import config, { addressAt } from '~/boot/config';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import type { ChargeRow } from '~/data/rows';
import httpUtil, { type Answered } from '~/net/httpUtil';
import type { rechargeOrderBack } from '~/net/messages.generated';
import { restWhileAway } from './foreground';
import { callApp, host, isOnIos, publish, SignIn, startAnew, textOf } from './host';
import { askPatiently } from './openApi';
import type PlatformRoleInfoVo from './PlatformRoleInfoVo';
import type { ChannelLogin } from './PlatformRoleInfoVo';
import { order, roleFacts } from './payment';

const ANDROID = 'AppActivity';
const IOS = 'SDKWrapper';
const OK = 'success';
const CANCELLED = 'login_cancel';
const PASSED = { status: 1 };

const callEither = (method: string) => callApp(isOnIos() ? IOS : ANDROID, method);
/**
 * Read from the host at each call. Without a setting the request goes to a name in the reserved
 * invalid domain, which never resolves.
 */
const gameList = (path: string) => addressAt('http', host().settings?.gameList ?? 'games.invalid', path);

/** The game as the regional publisher's app, which calls it back by name. */
class DorvGame {
  /**
   * Set by loginComplete and cleared by forgetLogin; recharge takes its access_token from here.
   */
  loginData?: ChannelLogin & { channelid: string; pn: string };
  private readonly signIn = new SignIn();

  // The way in and out

  init(done: (isReady: boolean) => void): void {
    restWhileAway();
    done(true);
  }
  /**
   * Empty because init has already answered true, but still there to be called by name.
   */
  initComplete(): void {}

  /**
   * begin comes first, because complete settles the callbacks given to it, and with a known login
   * that happens at once.
   */
  login(success: (identity: PlatformRoleInfoVo) => void, failure?: () => void): void {
    this.signIn.begin(success, failure);
    if (this.loginData) this.complete();
    else callEither('login');
  }

  /** The player has closed the sign-in and wants it back. */
  reLogin(): void {
    this.signIn.repeat((...callbacks) => this.login(...callbacks));
  }

  /**
   * An answer nobody waits for is dropped. On success the message 'mid|dev-mid' gives gameuid mid
   * and access_token dev-mid; further parts are ignored. A cancelled sign-in calls neither
   * callback and stays open, so a later answer or reLogin can still settle it.
   */
  loginComplete(result: unknown, message?: unknown): void {
    if (!this.signIn.waits) return;
    if (result === OK) {
      const [gameuid, access_token] = textOf(message).split('|');
      const { channelCode: channelid = '', packageName: pn = '' } = host().settings ?? {};
      this.loginData = { gameuid, access_token, channelid, pn };
      this.complete();
    } else if (message !== CANCELLED) this.signIn.fail();
  }

  forgetLogin(): void {
    this.loginData = undefined;
  }

  /**
   * Needs loginData: login tests for it and loginComplete sets it just before.
   */
  private complete(): void {
    this.signIn.succeed(identity => identity.setDorvInfo(this.loginData!));
  }

  logout(): void {
    globalThis.close();
  }
  /** The player has signed out in the app's own pages. */
  logoutSuccess(): void {
    // Forgets first, or login() would bring the same player back without asking the app.
    this.forgetLogin();
    startAnew();
  }
  exitGame(): void {
    if (!isOnIos()) callApp(ANDROID, 'exitGame');
  }
  onExitGameComplete(result: unknown): void {
    if (result === OK) this.logout();
  }
  enterUserCenter(): void {
    callEither('enterUserCenter');
  }

  // Its own list of games

  getNotice(reply?: Answered): void {
    httpUtil.get(gameList('gameNotice'), '', reply);
  }
  requestServer(reply: Answered, account?: unknown): void {
    // Encodes the account, so 'me&you' travels as me%26you and cannot split the query. A missing
    // account becomes empty text, not 'undefined'.
    const query = new URLSearchParams({ opendId: String(account ?? ''), version: config.version });
    askPatiently(failed => httpUtil.get(gameList(`gameServer?${query}`), '', reply, failed));
  }
  /** Whether the store's reviewers look at this version. */
  isIOSCheck(reply: Answered): void {
    if (isOnIos())
      httpUtil.get(gameList(`flag?${new URLSearchParams({ version: config.version })}`), '', reply);
    else reply(PASSED);
  }

  // Money

  recharge(row: ChargeRow): void {
    const serverName = gameRoleDataManager.serverInfo?.name;
    // The order names the charge row but not its price; pay hands that to the app after the server
    // has answered.
    order({ id: row.id, serverName, accessToken: this.loginData?.access_token }, body => this.pay(body, row));
  }

  /**
   * The app reads the values by position, so their order must not change. On iOS the method name
   * has one part for each argument, six here, and both must grow together. The price goes out
   * unscaled: 600 becomes '600'.
   */
  pay({ orderId }: rechargeOrderBack, row: ChargeRow): void {
    const { id, name, level, vip, zone, server } = roleFacts();
    const [place, price] = [String(zone), String(row.price)];
    const extra = `roleid=${id},serverid=${place},productid=${row.productId},chargeid=${row.id}`;
    if (isOnIos())
      callApp(
        IOS,
        'payWithPrice:andSubject:andOrder_no:andExt:andProductId:andUrl:',
        price,
        row.name,
        orderId,
        extra,
        row.productId,
        '',
      );
    else
      callApp(
        ANDROID,
        'pay',
        place,
        server,
        name,
        level,
        extra,
        orderId,
        row.productId,
        row.name,
        id,
        String(vip),
        price,
      );
  }

  /** Says nothing of use: the server tells what was paid. */
  payComplete(): void {}

  /** What came in, for the publisher's own count. */
  recordingRevenue(amount: string, name: string, orderId: string): void {
    // Tests for empty text, so an amount of '0' would still be reported.
    if (!amount || !name || !orderId) return;
    if (isOnIos()) callApp(IOS, 'reportAFWithPrice:andSubject:andOrder_no:', amount, name, orderId);
    else callApp(ANDROID, 'recordingRevenue', amount, name, orderId);
  }

  // The rest

  reportInfo(action: string): void {
    const { id, name, ownName, level, vip, zone, server } = roleFacts();
    // A role without a name of its own is not reported, nor are actions such as up_level. The
    // action itself is not passed on.
    if (!ownName || !['create', 'enter'].includes(action)) return;
    const [place, rank] = [String(zone), String(vip)];
    if (isOnIos())
      callApp(
        IOS,
        'setRoleInfoWithRoleName:andRoleId:andServerId:andServerName:andRoleLV:andVIP:',
        name,
        id,
        place,
        server,
        String(level),
        rank,
      );
    else
      callApp(
        ANDROID,
        'reportInfo',
        place,
        server,
        name,
        level,
        id,
        rank,
        gameRoleDataManager.roleVo.corpsName,
      );
  }

  setSystemInfo(text: unknown): void {
    const [brand, model] = textOf(text).split('|');
    globalThis.systemInfo = { brand, model };
  }

  /** Lets the player write a review; nobody tells whether he did. */
  evaluationGift(done: () => void): void {
    const { storePage } = host().settings ?? {};
    if (isOnIos()) callApp(IOS, 'showReviewAlert');
    else if (storePage) globalThis.open(storePage);
    // Runs without waiting for the player, even where there is no store page to open, so the
    // caller is never left hanging.
    done();
  }
}

export type { DorvGame };

const dorvGame = new DorvGame();
// The app finds the methods by name on this object, so renaming loginComplete or payComplete would
// cut off its answers.
publish({ dorvGame });
export default dorvGame;
