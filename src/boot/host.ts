import type { Updater } from './assetsManager';

/** What an SDK of a chat app is told besides its fields. */
export interface Outcome<T = unknown> {
  success?(answer?: T): void;
  fail?(error?: { code?: number }): void;
}

/** Texts and numbers, by the names that the host knows. */
export type Fields = Record<string, string | number | boolean | object | undefined>;

/** The publisher's portal: its object in the page. */
export interface Portal {
  OsTrelPay(order: Fields): void;
  OsTrelUploadCreate(role: Fields): void;
  OsTrelUploadEnter(role: Fields): void;
  OsTrelUploadLevelUp(role: Fields): void;
  OsTrelUploadChangeName(role: Fields): void;
  OsTrelShare(shared: (result: unknown) => void): void;
  OsTrelCollect(done: () => void): void;
  OsTrelAddShortcut(done: () => void): void;
  /** 1: done. */
  OsTrelRealNameVerify(done: (result: unknown) => void): void;
  OsTrelFollow(done: (result: unknown) => void): void;
  OsTrelChatMonitoring(message: Fields, checked: (result: unknown) => void): void;
}

/** The publisher's object in a chat app's mini-game. */
export interface MiniSdk {
  login(call: Outcome<{ data?: { access_token?: string }; userInfo?: object }>): void;
  hostLogin(call: Outcome<{ token?: string; userId?: string; userInfo?: object }>): void;
  /** Lays a button over the game's own, and tells what becomes of it: "create", "success" or "fail". */
  userAuth(wish: { button: Fields; isKeep: boolean; success(state: unknown): void }): void;
  appShare(share: object): void;
  userShare(share: object): void;
  commitPay(order: Fields & Outcome): void;
  hostPay(order: Fields & Outcome): void;
  collectRole(role: Fields & Outcome): void;
  checkWord(text: Fields & Outcome): void;
  openService(card: Fields): void;
  getCity(role: Fields & Outcome<{ data?: { is_switch?: number } }>): void;
  subscribeMessage(wish: Fields & Outcome<Record<string, unknown>>): void;
  loadAd(advert: Fields & Outcome<{ code?: number }>): void;
}

/** How a mini-game was started; the query comes from whoever made the link. */
export interface Launch {
  scene?: number;
  query?: Record<string, unknown>;
}

/** What the chat app itself does for a mini-game. */
export interface MiniRuntime {
  onShow(back: (launch?: Launch) => void): void;
  onHide(away: () => void): void;
  /** A call or an alarm has ended. */
  onAudioInterruptionEnd(back: () => void): void;
  onMemoryWarning(short: () => void): void;
  getLaunchOptionsSync(): Launch;
  getSystemInfoSync(): Device;
  setKeepScreenOn(wish: { keepScreenOn: boolean }): void;
  showShareMenu(wish: { withShareTicket: boolean }): void;
  onShareAppMessage(share: () => object): void;
  shareAppMessage(share: object): void;
  setClipboardData(wish: { data: string }): void;
  hideKeyboard(): void;
  triggerGC(): void;
  removeOldAssets(): void;
  exitMiniProgram(): void;
}

/** The page of the edition that plays within a social network. */
export interface NetworkPage {
  loginSuccess(data: unknown): void;
  recharge(tenths: number, product: string, count: number, rate: number, extra: string): void;
  shareMsg(): void;
  shortCut(): void;
}

/** What differs between builds of one edition. */
export interface Settings {
  /** Hosts of the service that numbers channels, of the regional list of games, and of shared pictures. */
  channelService: string;
  gameList: string;
  pictures: string;
  /** The regional edition's channel and package, and its page in the app's store. */
  channelCode: string;
  packageName: string;
  storePage: string;
  /** Titles of the game, and those under which it is shared: by itself, in review, and for an event. */
  title: string;
  titles: readonly string[];
  reviewTitles: readonly string[];
  eventTitles: readonly string[];
  /** What the portal is called in its chat's records. */
  portalName: string;
  /** Number of the players' group. */
  group: string;
  /** The game's name in pictures of the chat app. */
  product: string;
  /** The edition that the chat app reviews. */
  vosk: boolean;
  showSubscribe: boolean;
  /** Charges are those of the mini-game, whatever the edition. */
  isDevelopAndMiniGame: boolean;
}

/** What the page or app around the game tells and offers. Every field may be absent. */
export interface Host {
  sdkConfig?: {
    app_ver?: string;
    res_ver?: string;
    cch_id?: number | string;
    app_id?: number | string;
    /** Whether `evn` counts. */
    enable?: boolean;
    evn?: string;
    /** "qq", "wx" or "tt" on the mini-game platforms. */
    platform?: string;
  };
  /** What the publisher's page knows of the player's login. */
  loginData?: {
    cch_id?: number | string;
    app_id?: number | string;
    access_token?: string;
    md_id?: number | string;
    rand?: number | string;
  };
  /** Sharing isn't offered: what it opens is there without it. */
  isShare?: boolean;
  isOnepack?: boolean;
  minigameWeb?: boolean;
  testPlatform?: number;
  quickgame?: boolean;
  is_switch?: number;
  native?: boolean;
  /** The page runs inside a chat app's mini-game runtime. */
  miniRuntime?: boolean;
  zuSharePath?: string;
  os?: 'ios' | 'android' | 'other';
  /** Whom the best customers write to. */
  vipContact?: string;
  /** Hosts of the servers, and whether they are reached by secure schemes. */
  servers?: Partial<Servers>;
  settings?: Partial<Settings>;

  /** Calls a static method of the app around the game; nothing comes back. */
  callStatic?(target: string, method: string, ...values: (string | number)[]): void;
  /** Brings the app's own files up to date; without it the game starts with those that are there. */
  updater?: Updater;
  portal?: Partial<Portal>;
  hostMiniSdk?: Partial<MiniSdk>;
  runtime?: Partial<MiniRuntime>;
  hostjs?: { instance?: { canPay?(): boolean } };
  G?: Partial<NetworkPage>;
}

export interface Servers {
  /** Host of the development login server, without the port. */
  dev: string;
  devPort: number;
  /** http and ws become https and wss. */
  secure: boolean;
  /** Login server of the regional publisher. */
  regional: string;
  /** Login server of the portal edition. */
  portal: string;
  /** Login server and game gateway of the publisher. */
  login: string;
  gateway: string;
}

/** What a host tells of the device. */
export interface Device {
  brand?: string;
  model?: string;
}

declare global {
  var systemInfo: Device | undefined;
  /** The chat app's sign-in: it holds as long as the game runs. */
  var loginRes: object | undefined;
  /** Set by the page before the scripts run. */
  var gameHost: Host | undefined;
  /** Ways from a page to the iOS app that shows it. */
  var webkit: { messageHandlers?: Record<string, { postMessage(message: unknown): void }> } | undefined;
}
