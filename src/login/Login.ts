import ajustPhoneXUtil from '~/boot/ajustPhoneXUtil';
import config, { addressAt, type Edition, inMiniGame } from '~/boot/config';
import { loadPackage } from '~/boot/packages';
import type PlatformRoleInfoVo from '~/channels/PlatformRoleInfoVo';
import platformHelper, { isOnQQ, type Notice } from '~/channels/platformHelper';
import platformLoginLogic from '~/channels/platformLoginLogic';
import ConnectType from '~/data/enums/ConnectType';
import PlatformType from '~/data/enums/PlatformType';
import gameRoleDataManager, { type ServerInfo } from '~/data/gameRoleDataManager';
import { loadConfigZip, loadDataAhead } from '~/data/loading/archive';
import { launchFields } from '~/data/server/launch';
import { stores } from '~/data/stores';
import timeUtil from '~/data/timeUtil';
import {
  type Button,
  Component,
  delay,
  director,
  type EditBox,
  fadeIn,
  inSpareTime,
  type Label,
  type Node,
  random,
  type Sprite,
  sequence,
  storage,
  type Toggle,
} from '~/engine';
import { readyToRead } from '~/net/codec';
import loginServiceProxy, { type LoginServerReply, type RoleInfo } from '~/net/loginServiceProxy';
import type { loginBack } from '~/net/messages.generated';
import netEngine from '~/net/netEngine';
import type { Reply } from '~/net/SendData';
import { onConnectionLost } from '~/net/waiting';
import gameContext from '~/ui/gameContext';
import { buildAhead } from '~/ui/loading/panelLoader';
import audioPlayer from '~/ui/sound/audioPlayer';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type Loading from './Loading';
import { allFonts } from './Loading';
import { latest, recommend } from './pickServer';
import { showState, stateText } from './serverState';

const { local, wanba, miniGame, ostrelH5, rIrid, miniprogram, ostrelApp, dorvGame } = PlatformType;
/** Channel number by the name of the edition; those for development are the local one. */
const channels: { readonly [E in Exclude<Edition, 'dev' | 'online'>]: number | undefined } = {
  wanba,
  minigame: miniGame,
  ostrelH5,
  rIrid,
  ostrelIos: undefined,
  miniprogram,
  ostrelApp,
  dorvGame,
};

const hasChannel = (evn: string): evn is keyof typeof channels => evn in channels;

/** Seconds: the game's scripts hold all else up for a moment when they come. */
const PICTURE_FIRST = 0.2;
const AGREEMENT = 'agreementLeft';
const VISITOR = 'vistorOpenId';
/** The server of the stores' reviewers; the page around the game wants to know. */
const REVIEW_ZONE = 1998;
/** Answers of the login server and of game servers. */
const SIGNED_IN = 200;
const TOKEN_REFUSED = -120;
const BANNED = -113;
/** Server states that nobody can enter; the server says why. */
const CLOSED = [4, 5, 6];

/** From the channel's sign-in to the first scene of the game. */
export default class Login extends Component {
  openIdEdit!: EditBox;
  visitorBox!: Node;
  enterBtn!: Button;
  enterGroup!: Node;
  serverGroup!: Node;
  serverName!: Label;
  T_state!: Label;
  lamp!: Sprite;
  agreeNode!: Node;
  agreeToggle!: Toggle;
  switchBtn!: Node;
  versionT!: Label;
  companyT!: Label;
  refreshBtn!: Node;
  bg!: Sprite;
  loading!: Loading;

  platformRoleInfoVo?: PlatformRoleInfoVo;
  haveRoleSers: RoleInfo[] = [];
  loginMsg?: Reply<loginBack>;
  isEntering = false;
  isClickEnterBtn = false;
  /** The open server panel. */
  serverUI?: Component;
  /** The notice of the day waits for the player's consent. */
  private hasNews = false;
  /** Zone of the server that the player has chosen himself. */
  private picked?: number;
  private stopListening = () => {};

  // The scene ---------------------------------------------------------------------------------------------

  onLoad(): void {
    ajustPhoneXUtil.checkPhoneX();
    ajustPhoneXUtil.resetWidget(this.node);
    this.agreeNode.active = config.isCheckAgree || config.vosk;
    if (config.isAudit || config.vosk) this.companyT.string = '';
    this.companyT.node.active = config.evn !== config.dorvGame;
    this.switchBtn.active = config.evn === config.ostrelApp;
    this.refreshBtn.active = inMiniGame();
    this.enterGroup.opacity = 0;
    if (storage.get('isNew') === '1') this.enterGroup.opacity = 255;
    else this.enterGroup.runAction(sequence(delay(1.5), fadeIn(0.3)));
  }

  start(): void {
    config.platform = hasChannel(config.evn) ? channels[config.evn] : local;
    const isLocal = config.platform === local;
    this.visitorBox.active = isLocal;
    if (isLocal) this.openIdEdit.string = this.visitorId();
    this.initPlatform();
    this.versionT.string = `App v${config.version}  Res v${config.res_ver}`;
    audioPlayer.loadSound('audio/login', clip => audioPlayer.playBgMusic(clip));
    config.preVersion = storage.get('gameversion') ?? '';
    storage.set('gameversion', config.version);
    this.agreeToggle.isChecked = this.isAgreed;
    this.checkAgree();
    // Names of servers, roles and other players have characters that the start's small font lacks.
    this.serverName.node.active = false;
    allFonts().then(() => {
      if (this.isValid) this.serverName.node.active = true;
    });
    this.scheduleOnce(prepareGame, PICTURE_FIRST);
    if (config.evn === config.ostrelApp) this.node.on('touchend', this.askNative, this);
  }

  /** A development page may name the player in its address. */
  private visitorId(): string {
    const asked = new URLSearchParams(globalThis.location?.search).get('as');
    const told = config.isNalServer && (globalThis as { acId?: string }).acId;
    return asked || told || storage.get(VISITOR) || uiUtils.randomOpenId();
  }

  // The agreement -----------------------------------------------------------------------------------------

  private get isAgreed(): boolean {
    return Number(storage.get(AGREEMENT)) === 1;
  }

  /** Shows the agreement to those who have not agreed yet. Answers whether it stands in the way. */
  checkAgree(): boolean {
    const blocked = config.isCheckAgree && !this.isAgreed;
    if (blocked && !director.canvas.getChildByName('notice')) this.readAgreement();
    return blocked;
  }

  /** The tick, set by the player or by the agreement's own button. */
  changeAgree(): void {
    storage.set(AGREEMENT, this.agreeToggle.isChecked ? '1' : '2');
    this.tellNews();
  }
  agree(): void {
    this.agreeToggle.isChecked = true;
    this.changeAgree();
  }
  readAgreement(): void {
    uicreator.showGameNotice('', this);
  }

  // Sign-in -----------------------------------------------------------------------------------------------

  private initPlatform(): void {
    platformLoginLogic.setPlatformType(config.platform, identity => this.platformLoginSuccess(identity));
    platformLoginLogic.init(
      () => platformLoginLogic.login(),
      () => {
        this.isClickEnterBtn = true;
        this.enterGame();
      },
      this.enterPlace(),
    );
  }

  /** Where the channel may lay a button of its own over ours. */
  private enterPlace(): object {
    const { node } = this.enterBtn;
    const { width, height } = node;
    const { x, y } = this.node.toLocal(node.toWorld());
    return { x, y, width, height };
  }

  /** Shows the player's identity to the login server, then asks for the game servers. */
  platformLoginSuccess(identity: PlatformRoleInfoVo, then?: () => void): void {
    const visitor = this.visitorBox.active && this.openIdEdit.string;
    if (visitor) {
      identity.openid = visitor;
      storage.set(VISITOR, visitor);
    }
    this.platformRoleInfoVo = undefined;
    netEngine.init(ConnectType.http, `${config.loginServer}loginGame`);
    loginServiceProxy.loginServer(identity, reply => this.signedIn(identity, reply, then));
  }

  private signedIn(identity: PlatformRoleInfoVo, reply: LoginServerReply, then?: () => void): void {
    uicreator.hideWaiting();
    if (reply.retcode === TOKEN_REFUSED) uicreator.showToast(Lang[100146]);
    if (reply.retcode === BANNED) uicreator.showToast(Lang[103114]);
    if (reply.retcode !== SIGNED_IN) {
      platformLoginLogic.failed(reply.retcode === TOKEN_REFUSED);
      this.free();
      return;
    }
    const { roleInfo = [], secret = '', bindStatus, bindCode, isNew, accId } = reply;
    this.haveRoleSers = roleInfo;
    Object.assign(identity, { loginRes: reply, secretCode: secret, bindStatus, bindCode });
    gameRoleDataManager.isNew = isNew ?? 0;
    gameRoleDataManager.openid = accId;
    this.platformRoleInfoVo = identity;
    this.chooseServer();
    then?.();
    this.requestServer();
    platformHelper.loginRecord(1, accId);
  }

  requestServer(then?: () => void): void {
    const identity = this.platformRoleInfoVo;
    if (!identity) {
      uicreator.showToast(Lang[100148]);
      platformLoginLogic.loginAgain();
      return;
    }
    platformHelper.requestLyId(({ code, data }) => {
      if (code !== 200) return;
      gameRoleDataManager.ly_id = data.ly_id;
      platformHelper.requestServer(identity.loginRes?.accId, data.ly_id, answer => {
        const { ret, server = [] } = answer as { ret: number; server?: ServerInfo[] };
        if (ret === 0 && this.isValid) this.listed(server, then);
      });
    });
  }

  private listed(servers: ServerInfo[], then?: () => void): void {
    storage.set('isNew', '1');
    gameRoleDataManager.serverList = servers;
    gameRoleDataManager.recommendServer = recommend(servers);
    if (!this.isEntering) this.chooseServer();
    platformHelper.loginRecord(2);
    // Not over the loading bars
    this.hasNews = !gameRoleDataManager.isNew && !this.isEntering;
    this.tellNews();
    if (gameRoleDataManager.isNew && config.evn !== config.dev) this.enterGame();
    else if (then) then();
    else if (this.isClickEnterBtn) this.enterGame();
  }

  /** Of those listed: the player's own choice, else where he has played last, else the recommended one. */
  private chooseServer(): void {
    const { serverList = [], recommendServer } = gameRoleDataManager;
    const picked = serverList.find(({ zoneid }) => Number(zoneid) === this.picked);
    const chosen = picked ?? latest(serverList, this.haveRoleSers) ?? recommendServer;
    if (chosen) this.takeServer(chosen);
  }

  /** The player has chosen a server in the server panel. */
  setLoginServerState(server: ServerInfo, noSave = false): void {
    this.enterBtn.interactable = true;
    if (this.isEntering) {
      uicreator.showToast(format(Lang[100150], gameRoleDataManager.serverInfo?.name ?? ''));
      return;
    }
    this.picked = Number(server.zoneid);
    this.takeServer(server, noSave);
  }

  private takeServer(server: ServerInfo, noSave = false): void {
    gameRoleDataManager.serverInfo = server;
    this.serverName.string = server.name;
    this.T_state.string = stateText(server);
    showState(this.lamp, server);
    if (noSave) return;
    const fields = Object.entries(server).map(([key, value]) => `${key}:${value}|`);
    storage.set('recordServer', fields.join(''));
  }

  /** The notice of the day, once the agreement is out of the way. */
  private tellNews(): void {
    if (!this.hasNews || (config.isCheckAgree && !this.isAgreed)) return;
    this.hasNews = false;
    this.openNotice(true);
  }

  openServerList(): void {
    if (gameRoleDataManager.serverList) uicreator.showSelectSerUI(this);
    else this.requestServer(() => uicreator.showSelectSerUI(this));
  }

  /** The notice of the day; `automatic` shows it once a day and when it is new. */
  openNotice(automatic: unknown = false): void {
    const byItself = automatic === true;
    const failed = () => byItself || uicreator.showToast(Lang[100004]);
    platformHelper.getNotice(({ ret, data }: Notice) => {
      // Over the loading bars nobody could read it: it comes with the next sign-in
      if (!this.isValid || (byItself && this.isEntering)) return;
      if (ret !== 0) {
        if (!byItself) uicreator.showGameNotice(Lang[100143]);
        return;
      }
      const today = new Date().toLocaleDateString();
      const stamp = String(data?.tm ?? '');
      const isNews = storage.get('noticeNoShow') !== today || storage.get('localNoticeTime') !== stamp;
      if (byItself) storage.set('localNoticeTime', stamp);
      storage.set('noticeNoShow', today);
      if (!byItself || isNews) uicreator.showGameNotice(data?.content || Lang[100143]);
    }, failed);
  }

  // Into the game -----------------------------------------------------------------------------------------

  clickEnter(): void {
    this.isClickEnterBtn = true;
    this.enterGame();
  }

  enterGame(): void {
    if (this.checkAgree()) return;
    const identity = this.platformRoleInfoVo;
    if (this.isEntering) return;
    const server = gameRoleDataManager.serverInfo;
    if (!identity || !server) {
      if (identity) uicreator.showToast(Lang[100149]);
      this.requestServer();
      return;
    }
    this.serverUI?.node.destroy();
    this.stopListening();
    this.isEntering = true;
    audioPlayer.loadSound('audio/sureLogin');
    const visitor = this.openIdEdit.string;
    if (!this.visitorBox.active || visitor === identity.openid) this.loginMainCity(identity);
    else if (visitor) this.platformLoginSuccess(identity, () => this.loginMainCity(identity));
    else {
      uicreator.showToast(Lang[100152]);
      this.free();
    }
  }

  /** The player may try again. */
  private free(): void {
    uicreator.hideWaiting();
    this.enterBtn.interactable = true;
    this.isEntering = false;
  }

  /** Until the answer is there nothing else can be chosen. */
  private hold(): void {
    this.enterBtn.interactable = false;
    this.isEntering = true;
  }

  private loginMainCity(identity: PlatformRoleInfoVo): void {
    const server = gameRoleDataManager.serverInfo!;
    const isEven = Number(server.zoneid || 2) % 2 === 0;
    config.isExploitMode = isEven || isOnQQ();
    this.hold();
    gameRoleDataManager.setPlatfromInfo(
      identity as Parameters<typeof gameRoleDataManager.setPlatfromInfo>[0],
    );
    if (CLOSED.includes(server.state)) {
      uicreator.showToast(server.tips ?? '');
      this.free();
      return;
    }
    netEngine.init(config.isWebSocket ? ConnectType.webSocket : ConnectType.http, gameAddress(server));
    netEngine.connect(() => {
      this.hold();
      if (Number(server.zoneid) === REVIEW_ZONE) Object.assign(globalThis, { isCheck: true });
      const role = this.haveRoleSers.find(({ serverId }) => Number(serverId) === Number(server.zoneid));
      loginServiceProxy.login(
        {
          secret: identity.secretCode,
          platform: Number(identity.platform) || 0,
          serverId: Number(server.zoneid),
          roleId: role?.roleId ?? '',
          channelId: identity.ostrelLoginData?.cch_uid ?? '',
          ...launchFields(!!gameRoleDataManager.isNew),
        },
        reply => this.entered(reply),
      );
    });
    // Who closes the question about the line can press the button again
    this.stopListening = onConnectionLost(() => this.free(), this);
  }

  private entered(reply: Reply<loginBack>): void {
    const { result } = reply.head;
    if (result !== 1) {
      uicreator.showToast(result === BANNED ? Lang[104143] : Lang[100153]);
      if (result !== BANNED) {
        this.platformRoleInfoVo = undefined;
        platformLoginLogic.failed();
      }
      this.free();
      return;
    }
    this.stopListening();
    timeUtil.initServerTime(reply.body.serverDate / 1000);
    this.loginMsg = reply;
    // Of a story that an earlier login broke off
    gameContext.guideStep = gameContext.smallPlotUI = undefined;
    gameContext.isFocussing = gameContext.notToWatch = false;
    gameRoleDataManager.initUser(reply);
    for (const node of [this.visitorBox, this.enterGroup, this.agreeNode, this.switchBtn, this.serverGroup]) {
      node.active = false;
    }
    platformHelper.loginRecord(3);
    this.loadBg();
    // Out of sight it loads all the same
    this.loading.node.active = true;
    this.loading.node.opacity = config.isAudit ? 0 : 255;
    this.loading.begin(reply);
  }

  // The rest ----------------------------------------------------------------------------------------------

  switchUser(): void {
    stores.ostrelGameNative?.switchUser?.();
  }

  /** In the chat app: fetches everything anew. */
  refreshGame(): void {
    platformHelper.clearCache();
    platformHelper.logout();
  }

  /** The app's own sign-in was closed: any touch brings it back. */
  private askNative(): void {
    const native = stores.ostrelGameNative;
    if (native && !native.SDK_USER_LOGIN && !native.isClicked) native.reLogin?.();
  }

  /** Some editions change their background. */
  private loadBg(): void {
    const isTurning = config.evn === config.dorvGame;
    if (!isTurning && !config.vosk) return;
    const turn = () => this.bg.setPicture(`bg/loading0${isTurning ? 1 + Math.floor(random() * 3) : 1}`);
    turn();
    if (isTurning) this.schedule(turn, 4);
  }
}

/** Where a server's game connection goes. */
function gameAddress({ ip, port, zoneid }: ServerInfo): string {
  const isShared = config.isNalServer || config.evn === config.miniprogram;
  if (isShared && config.evn !== config.ostrelApp) return `${config.gameServer}${zoneid}`;
  const [scheme, path] =
    config.isWebSocket || isShared ? (['ws', 'websocket'] as const) : (['http', 'game/'] as const);
  return addressAt(scheme, `${ip}:${port}`, path, config.secure || undefined);
}

/** While the player signs in, all that the game begins with comes and is made ready. */
function prepareGame(): void {
  loadPackage('module', async () => {
    // Pictures have words, too
    await allFonts();
    for (const path of ['map/onhookMap', 'scene/mainCityNew']) inSpareTime(buildAhead(path));
  });
  loadConfigZip(() => {});
  allFonts().then(() => loadDataAhead('data.pack'));
  inSpareTime(readyToRead(['loginBack', 'getReadInfoBack']));
}
