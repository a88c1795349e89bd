/*
 * Ties the game to the chat app that hosts it: sign-in, sharing, payment, adverts and reports to
 * the publisher. The single instance settles itself on import and is published for the host to
 * call; init then hooks up hiding and showing, and login turns the host's answer into an identity.
 * The answer is kept in the global loginRes, so a later login needs no host until it is forgotten.
 * Host functions may be missing, so calls are optional or guarded, and waits that matter end by a
 * timer.
 */
import config, { inMiniGame } from '~/boot/config';
import type { Fields, Launch, MiniSdk } from '~/boot/host';
import PlatformType from '~/data/enums/PlatformType';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import type { ChargeRow } from '~/data/rows';
import timeUtil from '~/data/timeUtil';
import { director, wallClock } from '~/engine';
import { guard } from '~/engine/guard';
import type { Answered, Failed } from '~/net/httpUtil';
import gameContext from '~/ui/gameContext';
import audioPlayer from '~/ui/sound/audioPlayer';
import utils from '~/ui/tools/utils';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import { rest, restWhileAway, wake } from './foreground';
import { answeredBy, host, once, publish, readLogin, SignIn } from './host';
import { askChannelNumber, askNotice, askOpenApi, askPatiently, channelCode, recordStep } from './openApi';
import type PlatformRoleInfoVo from './PlatformRoleInfoVo';
import { extension, order } from './payment';

/** Seconds after which a host that says nothing counts as one that failed. */
const SILENT = 15;
/**
 * Milliseconds, so ten minutes after loading.
 */
const CLEAN_UP = 600_000;
/** On it nothing is sold. */
const REVIEW_ZONE = 1998;

/**
 * Looked up by the code of a failed payment; a code that is not listed gets the general text in
 * pay.
 */
const refusals: { [code: number]: string | undefined } = {
  5001: '下单异常,请重试',
  5002: '下单金额不正确',
  5003: '下单失败',
  5013: '订单重复',
  5017: '游戏币比例不正确',
  5018: '商品不存在',
  1000001: '请求平台，未查询到用户余额',
  1: '取消支付',
};

/** An event that is shared: how many pictures it has, and where. */
interface SharedEvent {
  /**
   * Upper end of the picture number drawn in getShareInfo; 0 falls back to the number of titles.
   */
  iconNum: number;
  url: string;
}
interface Rect {
  x: number;
  y: number;
  width: number;
  height: number;
}

/**
 * Without a configuration the platform counts as wx, so the branches for wx run then, too.
 */
const platform = () => host().sdkConfig?.platform ?? 'wx';
const isTulm = () => host().zuSharePath === 'tulm/';
/**
 * An empty or zero number from the host also gives way to the default.
 */
const ids = () => ({
  cch_id: host().sdkConfig?.cch_id || 484,
  app_id: host().sdkConfig?.app_id || 101_329,
});
const runtime = () => host().runtime ?? {};
const title = () => host().settings?.title ?? '';

/** Whoever made the link also tells who invited the player. */
function noteLaunch(launch?: Launch): void {
  // Without launch data the scene and query noted earlier stay in force.
  if (!launch) return;
  globalThis.onShowArgs = { scene: launch.scene, query: launch.query };
  config.onShow = launch.scene;
  config.query = launch.query;
}

/** The game within a chat app. The publisher's open interface is asked here for other editions, too. */
class MiniGame {
  private signIn = new SignIn();
  private authCallback?: () => void;
  /**
   * Centre and size in canvas units, counted from the middle of the canvas with y upwards.
   */
  private enterBtnRect?: Rect;
  /**
   * Set by the first request and not reset: a later authUserInfo returns without calling done.
   */
  private authUser = false;
  /** The player has agreed before there was an account. */
  authedCreate = false;

  private get sdk(): Partial<MiniSdk> {
    return host().hostMiniSdk ?? {};
  }
  private get code(): number {
    // With the default numbers, 101329 leaves 1329, and 1329 * 1000 + 484 makes 1329484.
    return channelCode(ids(), 101_329, 484);
  }

  /** What the chat app can do for a game that has just been loaded. Nobody is kept out by what fails there. */
  settle(): void {
    if (!inMiniGame()) return;
    const app = runtime();
    noteLaunch(guard(app.getLaunchOptionsSync, app));
    guard(app.setKeepScreenOn, app, { keepScreenOn: true });
    guard(app.showShareMenu, app, { withShareTicket: true });
    // The versions are compared only when the timer fires, so the values of that moment decide.
    wallClock.after(CLEAN_UP, () => {
      const { preVersion, version } = config;
      if (preVersion && preVersion !== version) this.clearCache();
    });
    if (platform() === 'wx') guard(app.onMemoryWarning, app, () => this.triggerGC());
    globalThis.systemInfo = guard(app.getSystemInfoSync, app);
  }

  // The way in and out

  init(done: (isReady: boolean) => void, authorised?: () => void, enterButton?: Rect): void {
    this.authCallback = authorised;
    this.enterBtnRect = enterButton;
    const app = runtime();
    if (platform() === 'wx') guard(app.onAudioInterruptionEnd, app, () => audioPlayer.resumeBgMusic());
    // An app that reports hiding itself replaces the page's visibility event; otherwise
    // restWhileAway listens to the document.
    if (app.onHide) guard(app.onHide, app, rest);
    else restWhileAway();
    // Coming back may be through another link, so its scene and query are noted before wake logs
    // in again.
    guard(app.onShow, app, launch => {
      noteLaunch(launch);
      wake();
    });
    guard(this.share, this, true);
    done(true);
  }

  login(success: (identity: PlatformRoleInfoVo) => void, failure?: () => void): void {
    // A fresh SignIn for each attempt: the handlers below hold on to theirs, so a late answer to
    // an earlier attempt cannot complete this one.
    this.signIn = new SignIn();
    const { signIn, sdk } = this;
    signIn.begin(success, failure);
    const enter = (user?: object) =>
      signIn.succeed(identity => {
        if (user) identity.setWxUserInfo(user);
        identity.setOstrelInfo(readLogin(globalThis.loginRes)!, PlatformType.miniGame);
      });
    // An answer kept from before signs in at once; forgetLogin has to clear it if the host is to
    // be asked again.
    if (globalThis.loginRes) {
      enter();
      return;
    }
    const fail = () => signIn.fail();
    // Only a successful answer cancels this timer. After a failure it still fires, but fail does
    // nothing once the sign-in no longer waits.
    const cancel = wallClock.after(1000 * SILENT, fail);
    const signedIn = (login: object, user?: object) => {
      cancel();
      // An answer after the 15 seconds is dropped before it reaches loginRes, so it does not sign
      // in the next attempt either.
      if (!signIn.waits) return;
      globalThis.loginRes = { ...ids(), ...login };
      enter(user);
    };
    if (isTulm())
      sdk.hostLogin?.({
        // This host's token goes under both names, as the other branch supplies only access_token.
        // An answer without an argument becomes an empty object instead of throwing.
        success: ({ token, userId, userInfo } = {}) =>
          signedIn({ token, access_token: token, userId }, userInfo),
        fail,
      });
    else
      sdk.login?.({
        success: ({ data, userInfo } = {}) => signedIn({ access_token: data?.access_token }, userInfo),
        fail,
      });
  }

  forgetLogin(): void {
    globalThis.loginRes = undefined;
  }

  /** Asks once to know the player's name and face, by a button of the chat app that lies over ours. */
  authUserInfo(done?: () => void): void {
    if (this.authUser) return;
    this.authUser = true;
    // The host may report several states, but the way in opens once.
    const enter = once(() => {
      this.authCallback?.();
      done?.();
    });
    this.sdk.userAuth?.({
      button: this.formatAutButton(),
      isKeep: false,
      success: state => {
        // Agreement counts as given before the account only while no openid is known. A refusal
        // lets the player in just as consent does.
        if (state === 'create') this.authedCreate = !gameRoleDataManager.openid;
        else if (state === 'success' || state === 'fail') enter();
      },
    });
  }

  /** Our button in the pixels of the screen, a little larger. */
  formatAutButton({ x, y, width, height }: Rect = this.enterBtnRect ?? { x: 0, y: 0, width: 0, height: 0 }) {
    // Turns a centre with y upwards into a left and top edge with y downwards, then scales to the
    // window. On a 1000 by 500 canvas in a 500 by 250 window, a 90 by 40 button at 0, 0 grows to
    // 100 by 50 and gets left 225, top 112.5, width 50 and height 25.
    const { width: W, height: H } = director.canvas;
    const [across, down] = [globalThis.innerWidth / W, globalThis.innerHeight / H];
    const [wide, high] = [width + 10, height + 10];
    return {
      type: 'text',
      text: '',
      image: '',
      style: {
        left: (W / 2 + x - wide / 2) * across,
        top: (H / 2 - y - high / 2) * down,
        width: wide * across,
        height: high * down,
        lineHeight: 0,
        backgroundColor: '',
        color: '#ffffff',
        textAlign: 'center',
        fontSize: 16,
        borderRadius: 4,
      },
    };
  }

  logout(): void {
    runtime().exitMiniProgram?.();
  }

  // Sharing

  /** Shares the game, or an event; `isMenu` is for the chat app's own menu, whenever the player opens it. */
  share(isMenu?: boolean, record?: object, event?: SharedEvent): void {
    // A ready record wins over an event, which is then not looked at.
    const share = record ?? this.getShareInfo(event);
    const { sdk } = this;
    if (host().hostMiniSdk) {
      if (isMenu) sdk.appShare?.(share);
      else sdk.userShare?.(share);
    } else if (isMenu) runtime().onShareAppMessage?.(() => share);
    else runtime().shareAppMessage?.(share);
  }

  getShareInfo(event?: SharedEvent) {
    const { zuSharePath } = host();
    const { titles = [], reviewTitles = [], eventTitles = [], pictures = '' } = host().settings ?? {};
    const own = config.vosk ? reviewTitles : titles;
    // One number picks both picture and title. It starts at 1 as the file names do, so the title
    // sits at n - 1; where the list is shorter, the game's own title stands in.
    const n = utils.randomInt(1, event?.iconNum || own.length || 1);
    // An edition with a share path of its own uses its folder and titles even for an event.
    const isEvent = event && !zuSharePath;
    const folder = isEvent ? `minigame-share/${event.url}` : zuSharePath || 'minigame-share/';
    const imageUrl = `https://${pictures}/${folder}share_${n}.jpg`;
    const { userId } = gameRoleDataManager.roleVo;
    // The link names an inviter only once the role has an id.
    const inviter = userId ? `&sharePlayerId=${userId}` : '';
    return {
      title: (isEvent ? eventTitles : own)[n - 1] ?? title(),
      imageUrl,
      image: imageUrl,
      query: `app_name=${title()}&app_id=${ids().app_id}${inviter}`,
    };
  }

  // Money

  recharge(row: ChargeRow): void {
    // The order comes first: the host's payment opens only with the orderId from its answer.
    order({ id: row.id }, ({ orderId }) => this.pay(orderId, row));
  }

  pay(orderId: string, row: ChargeRow): void {
    const { roleVo, serverInfo } = gameRoleDataManager;
    // The amount is in hundredths and rounded, because 19.99 * 100 gives 1998.9999999999998 and
    // has to become 1999.
    const bill = {
      app_order_no: String(orderId),
      app_subject: row.name,
      productId: row.productId,
      order_amt: Math.round(100 * row.price),
      sid: serverInfo?.zoneid,
      sname: serverInfo?.name,
      role_id: roleVo.userId,
      role_name: roleVo.userName,
      role_level: roleVo.level,
      role_vipLv: roleVo.vipLv,
      app_ext: extension(row),
      zoneId: 1,
      env: 0,
    };
    // An error without a code becomes NaN, finds no entry and shows the general text. However
    // often the host reports failure, one message appears.
    const fail = once((error?: { code?: number }) =>
      uicreator.showToast(refusals[Number(error?.code)] ?? '支付失败'),
    );
    if (isTulm()) this.sdk.hostPay?.({ ...bill, extension: '', fail });
    else this.sdk.commitPay?.({ ...bill, fail });
  }

  /** The chat app may open or close charging at any time. */
  private switchCharge(): void {
    if (!config.vosk) return;
    // Only an explicit false closes charging; a host without canPay counts as open.
    const isClosed = host().hostjs?.instance?.canPay?.() === false;
    // The city is told only when the state changes, not after each report.
    if (isClosed === config.isCloseCharge) return;
    config.isCloseCharge = isClosed;
    gameContext.mainCity?.openCharge?.(gameRoleDataManager.roleVo.level);
  }

  /** Charging opens by where the player is. */
  getCity(level: number): void {
    const { roleVo, serverInfo } = gameRoleDataManager;
    // The question is worth asking only while charging is closed and the host's own switch stands
    // at 0.
    const isAsked = config.isCloseCharge && host().is_switch === 0 && config.evn === config.minigame;
    if (!isAsked || platform() !== 'wx' || !roleVo.userId || !serverInfo) return;
    if (Number(serverInfo.zoneid) === REVIEW_ZONE) return;
    const open = () => gameContext.mainCity?.openCharge?.(level);
    this.sdk.getCity?.({
      role_level: roleVo.level,
      vip_level: roleVo.vipLv,
      success: answer => {
        // Here 0 means open; another value, or none, leaves charging closed.
        if (answer?.data?.is_switch !== 0) return;
        config.isCloseCharge = false;
        open();
      },
      fail: () => {
        // The flag is read again after this call, and the city opens charging only if it is no
        // longer closed.
        gameRoleDataManager.setIOSSwitch();
        if (!config.isCloseCharge) open();
      },
    });
  }

  // What the publisher is told and asked

  reportInfo(action: string, extra?: unknown): void {
    const { roleVo, serverInfo } = gameRoleDataManager;
    // A role without a name is reported under a random one, which is kept in compatibleName.
    const name = roleVo.userName || uiUtils.changeRandomName();
    gameRoleDataManager.compatibleName = name;
    this.sdk.collectRole?.({
      action,
      sid: serverInfo?.zoneid,
      s_name: serverInfo?.name,
      role_id: roleVo.userId,
      role_name: name,
      role_level: roleVo.level,
      party_name: roleVo.corpsName,
      vip_level: roleVo.vipLv,
      rolePower: roleVo.capacity,
      extra: extra as Fields[string],
      // A report that got through is the occasion to look at charging again.
      success: () => this.switchCharge(),
    });
  }

  /** The notice board, also of editions that have none of their own. */
  getNotice(reply?: Answered, failed?: Failed): void {
    askNotice(this.code, { reply, failed });
  }

  requestServer(account: unknown, channel: unknown, reply: Answered): void {
    const fields = {
      front_v: config.version,
      system: host().os ?? '',
      openid: String(account ?? ''),
      transid: String(channel ?? ''),
      page: 1,
      number: 1000,
    };
    const call = { mod: 'gamemsg', op: 'detailgame', cmd: 101_002, fields };
    // The failure handler comes from askPatiently, which repeats the question after a pause; each
    // attempt is signed anew with another random number.
    askPatiently(failed => askOpenApi(call, { reply, failed }));
  }
  requestLyId(reply: Answered): void {
    askChannelNumber(ids(), reply);
  }
  loginRecord(step?: number, accId?: unknown): void {
    recordStep(this.code, { step, accId, model: globalThis.systemInfo?.model ?? 'PC' });
  }

  /** Whether a text is fit to be seen. The server looks at it, too. */
  checkWord(content: string, told: (isAllowed: boolean) => void): void {
    // Silence for 15 seconds lets the text pass, as does a host that cannot check; only its
    // refusal gives false.
    const answer = answeredBy<boolean>(SILENT, true, told);
    if (this.sdk.checkWord)
      this.sdk.checkWord({ content, success: () => answer(true), fail: () => answer(false) });
    else answer(true);
  }

  // What the chat app does for the player

  subscribeMsgMethod(templateId: string, answered: (answer?: unknown) => void): void {
    // Where subscribing is not offered, answered is not called at all.
    if (!host().sdkConfig || platform() !== 'wx' || !config.showSubscribe) return;
    const answer = once(answered);
    this.sdk.subscribeMessage?.({
      tmplIds: [templateId],
      // The host answers by template id; failure passes on undefined.
      success: answers => answer(answers?.[templateId]),
      fail: () => answer(),
    });
  }

  loadAd(position: number | string = '1', watched?: () => void, failed?: () => void): void {
    const { roleVo, serverInfo } = gameRoleDataManager;
    let isOver = false;
    // The first outcome decides, so a repeated success does not reward twice and a later failure
    // is ignored.
    const end = (then?: () => void) => {
      if (!isOver) then?.();
      isOver = true;
    };
    this.sdk.loadAd?.({
      wx_advert: 'video',
      ad_type: 'rewarded',
      ad_position: String(position),
      app_order_no: `${roleVo.userId}${Math.floor(timeUtil.getCurTime())}`,
      sid: serverInfo?.zoneid,
      sname: gameRoleDataManager.getNameByServerId(serverInfo?.zoneid ?? 0) ?? '',
      role_id: roleVo.userId,
      role_name: roleVo.userName,
      role_level: roleVo.level,
      app_ext: '',
      success: answer => {
        // Another code ends nothing: a following success or failure still counts.
        if (answer?.code === 200) end(watched);
      },
      fail: () => end(failed),
    });
  }

  openService(): void {
    this.sdk.openService?.({ show_card: true, title: title() });
  }
  hideKeyboard(): void {
    runtime().hideKeyboard?.();
  }
  setClipboardData(data: string): void {
    runtime().setClipboardData?.({ data });
  }
  triggerGC(): void {
    if (platform() === 'wx') runtime().triggerGC?.();
  }
  setOutLineEnable(): void {}

  /** Lets go of the files that the chat app keeps: they are fetched anew. */
  clearCache(): void {
    guard(runtime().removeOldAssets, runtime());
  }
}

export type { MiniGame };

const miniGame = new MiniGame();
// Runs on import, before init, so the launch data is noted by the time other modules use the
// instance.
miniGame.settle();
publish({ miniGame });
export default miniGame;
