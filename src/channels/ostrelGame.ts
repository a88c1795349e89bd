import config from '~/boot/config';
import type { Fields, Portal } from '~/boot/host';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import type { ChargeRow } from '~/data/rows';
import instanceData from '~/data/stores/InstanceData';
import { wallClock } from '~/engine';
import type { Answered, Failed } from '~/net/httpUtil';
import type { rechargeOrderBack } from '~/net/messages.generated';
import { restWhileAway } from './foreground';
import { host, once, pageLogin, publish } from './host';
import { askChannelNumber, askNotice, channelCode, digestOf, recordStep } from './openApi';
import PlatformRoleInfoVo from './PlatformRoleInfoVo';
import { extension, order, orderFields, priceOn, redeem, roleFacts } from './payment';

/** The second shared key, of the portal's chat: VITE_CHAT_KEY. */
const chatKey: string = import.meta.env?.VITE_CHAT_KEY ?? '';
/** The game's number in the portal's chat. */
const GAME = 607;
const TEST_ZONES = [1997, 1998, 1999];
const SECOND = 1000;

type Result = (result: unknown) => void;

const reports = {
  create: 'OsTrelUploadCreate',
  enter: 'OsTrelUploadEnter',
  up_level: 'OsTrelUploadLevelUp',
  update: 'OsTrelUploadChangeName',
} as const satisfies Record<string, keyof Portal>;

const isReported = (action: string): action is keyof typeof reports => Object.hasOwn(reports, action);

/** An instant as whole seconds; -1 where it isn't known. */
const instant = (time: unknown) => (Number(time) ? String(Math.floor(Number(time) / SECOND)) : '-1');

/** The game as a page in the publisher's portal, which has signed the player in before. */
class OstrelGame {
  /** For the page to call, where its own sign-in takes longer. */
  initCallback?: (isReady: boolean) => void;
  private rechageCallback?: () => void;
  private isHolding = false;

  private get portal(): Partial<Portal> {
    return host().portal ?? {};
  }
  private get code(): number {
    return channelCode(pageLogin() ?? {}, 101_232, 185);
  }

  init(done: (isReady: boolean) => void): void {
    restWhileAway();
    if (pageLogin()) done(true);
    else this.initCallback = once(done);
  }

  login(success: (identity: PlatformRoleInfoVo) => void, failure: () => void): void {
    const login = pageLogin();
    const identity = new PlatformRoleInfoVo();
    if (login) {
      identity.setOstrelInfo(login, config.platform!);
      success(identity);
    } else failure();
  }

  /** Starts anew: the page knows the player still. */
  logout(): void {
    globalThis.location.reload();
  }

  // Money

  recharge(row: ChargeRow, paid?: () => void): void {
    this.rechageCallback = paid;
    order(orderFields(row, pageLogin()), body => this.pay(body, row));
  }

  pay({ orderId, orderInfo }: rechargeOrderBack, row: ChargeRow): void {
    const { id, name, level, zone, server } = roleFacts();
    const { access_token, md_id } = pageLogin() ?? {};
    const amt = priceOn(row, TEST_ZONES);
    const details = { ...this.formatOrderInfo(orderInfo), access_token, md_id, server_name: server };
    this.portal.OsTrelPay?.({
      orderNo: orderId,
      orderInfo: TEST_ZONES.includes(zone) ? { ...details, amt } : details,
      subject: row.name,
      amt,
      channel: String(zone),
      channelName: server,
      roleId: id,
      roleName: name,
      roleLevel: String(level),
      extra: extension(row),
    });
  }

  /** Reads "name=value&name=value"; signatures have "=" of their own. */
  formatOrderInfo(text: string): Record<string, string> {
    const pairs = text.split('&').filter(Boolean);
    return Object.fromEntries(pairs.map(pair => pair.split(/=(.*)/s, 2).concat('') as [string, string]));
  }

  /** Called by the page. It names no order: the server tells what was paid. */
  paySuccess(): void {
    this.rechageCallback?.();
  }

  // What the publisher is told and asked

  reportInfo(action: string, extra?: unknown): void {
    if (!isReported(action)) return;
    const { id, name, ownName, level, vip, party, balance, zone, server } = roleFacts();
    const { serverDate, capacity, timeRoleUpgrade } = gameRoleDataManager.roleVo;
    const role: Fields = {
      serverId: String(zone),
      serverName: server,
      roleId: id,
      roleName: name,
      roleLevel: String(level),
      balance,
      partyName: party,
      vipLevel: String(vip),
      extra: String(extra || 0),
      timeRoleCreate: instant(serverDate),
      timeRoleUpgrade: instant(timeRoleUpgrade),
    };
    if (config.isZuzezu) {
      const stage = instanceData.getTarInstanceCity()?.id ?? 0;
      Object.assign(role, { roleFightValue: String(capacity), roleMap: String(stage) });
      if (action === 'enter' && !ownName) return;
      if (action === 'create') wallClock.after(SECOND, () => this.portal.OsTrelUploadEnter?.(role));
    }
    this.portal[reports[action]]?.(role);
  }

  requestLyId(reply: Answered): void {
    askChannelNumber(pageLogin() ?? {}, reply);
  }
  getNotice(reply?: Answered, failed?: Failed): void {
    askNotice(this.code, { reply, failed });
  }
  loginRecord(step?: number, accId?: unknown): void {
    recordStep(this.code, { step, accId });
  }

  gift(code: string, reply?: Answered, failed?: Failed): void {
    redeem(code, channelCode(pageLogin() ?? {}, 101_329, 484), { reply, failed });
  }

  // What the portal does for the player

  shareMsg(_first: unknown, shared?: Result): void {
    this.portal.OsTrelShare?.(once(shared));
  }
  collect(): void {
    this.portal.OsTrelCollect?.(() => {});
  }
  shortCut(): void {
    this.portal.OsTrelAddShortcut?.(() => {});
  }
  realNameVerify(done: Result): void {
    this.portal.OsTrelRealNameVerify?.(once(done));
  }
  follow(done: Result): void {
    this.portal.OsTrelFollow?.(once(done));
  }

  /** Lets the portal read what is said in the chat. */
  chatMonitoring(
    msg: string,
    checked: Result,
    type: number | string,
    touid: number | '' = '',
    tonick = '',
  ): void {
    const { userId, userName, ip } = gameRoleDataManager.roleVo;
    const portalName = host().settings?.portalName ?? '';
    this.portal.OsTrelChatMonitoring?.(
      {
        type,
        gameid: GAME,
        serverid: roleFacts().zone,
        uid: userId,
        nick: userName,
        fromch: portalName,
        toch: portalName,
        touid,
        tonick,
        msg,
        ip,
        sign: digestOf(`gameid=${GAME}&type=${type}&uid=${userId}&key=${chatKey}`),
      },
      once(checked),
    );
  }

  /** A keyboard has moved the page around the game: it goes back to its top, where it may be moved. */
  scrollDown(): void {
    const { parent } = globalThis;
    parent.postMessage(JSON.stringify({ fid: 'scroll' }), '*');
    if (this.isHolding) return;
    this.isHolding = true;
    const up = () => parent.scrollTo(0, 0);
    try {
      up();
    } catch {
      // A page of another origin moves by itself
      return;
    }
    setInterval(up, 200);
  }
}

export type { OstrelGame };

const ostrelGame = new OstrelGame();
publish({ ostrelGame });
export default ostrelGame;
