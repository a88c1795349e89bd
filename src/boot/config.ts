/** What the page or app around the game tells it before it starts. Every field may be absent. */
export interface Host {
  sdkConfig?: {
    app_ver?: string;
    res_ver?: string;
    cch_id?: number | string;
    app_id?: number | string;
    /** Whether `evn` counts. */
    enable?: boolean;
    evn?: string;
    /** "qq" or "wx" on the mini-game platforms. */
    platform?: string;
  };
  /** What the publisher's page knows of the player's login. */
  loginData?: { cch_id?: number | string; app_id?: number | string };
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

const EDITIONS = {
  dev: 'dev',
  online: 'online',
  wanba: 'wanba',
  minigame: 'minigame',
  ostrelH5: 'ostrelH5',
  rIrid: 'rIrid',
  ostrelIos: 'ostrelIos',
  miniprogram: 'miniprogram',
  ostrelApp: 'ostrelApp',
  dorvGame: 'dorvGame',
};

const SWITCHES = {
  /** Version that the last run stored. */
  preVersion: '',
  /** Battles open with the two leaders face to face. */
  isNeedFaceAni: true,
  isOstrelWebsite: false,
  /** Game connection over a WebSocket; else HTTP with JSON. */
  isWebSocket: true,
  isPiracy: false,
  /** New roles skip the opening story. */
  isExploitMode: false,
  /** Store-review mode. */
  isAudit: false,
  vosk: false,
  payLv: 10,
  showlogo: false,
  showSubscribe: false,
  isCheckAgree: true,
  isDevelopAndMiniGame: true,
};

/** A short text of the host's; what is none counts as missing. */
const told = (value: unknown) => (typeof value === 'string' ? value.slice(0, 32) : '');

/** Builds the record of one edition from what its host tells. */
export function buildConfig(host: Host = {}) {
  const sdk = host.sdkConfig ?? {};
  const version = told(sdk.app_ver) || '1.0.1';
  const evn = (sdk.enable && told(sdk.evn)) || 'dev';
  const at: Servers = {
    dev: '127.0.0.1',
    devPort: 9100,
    secure: false,
    regional: 'regional.invalid',
    portal: 'portal.invalid',
    login: 'login.invalid',
    gateway: 'gateway.invalid',
    ...host.servers,
  };
  const http = at.secure ? 'https' : 'http';
  const devServer = `${http}://${at.dev}:${at.devPort}/`;
  const dev = `${devServer}login/`;
  const byPublisher = ['minigame', 'ostrelH5', 'rIrid', 'ostrelIos', 'ostrelApp'].includes(evn);
  const isNalServer = byPublisher || !!host.minigameWeb;
  const own: Record<string, string> = {
    dorvGame: `${http}://${at.regional}/login/`,
    dev,
    wanba: `https://${at.portal}/login/login/`,
  };
  const isMiniGameIOS = evn === 'minigame' && host.os === 'ios';

  return {
    ...EDITIONS,
    ...SWITCHES,
    version,
    res_ver: told(sdk.res_ver) || `${version}.3`,
    isOnepack: !!host.native || !!host.isOnepack,
    isZuzezu: Number(sdk.cch_id) === 600,
    evn,
    rechargeLevel: SWITCHES.isDevelopAndMiniGame || evn === 'minigame' ? 'miniGame' : 'default',
    isNalServer,
    loginServer: isNalServer ? (evn === 'dev' ? `${dev}loginByGM/` : `https://${at.login}/login/`) : own[evn],
    gameServer: isNalServer
      ? `${SWITCHES.isWebSocket ? 'wss' : 'https'}://${at.gateway}/connect_ups?id=`
      : undefined,
    nalApiServer: `${evn === 'dev' ? devServer : `https://${at.gateway}/`}openapi.php`,
    /** Scheme of game connections to a server's own address. */
    secure: at.secure,
    testPlatform: host.testPlatform,
    /** Memory is scarce. */
    isMiniGameIOS,
    /** Number under which customer service is reached by VIPs; without one nothing is said of it. */
    vipContact: host.vipContact ?? '',
    /** Paying is closed. */
    isCloseCharge: isMiniGameIOS,
    /** Rich texts are drawn bold: their thin letters are hard to read there. */
    boldRich: !!host.native || sdk.platform === 'qq',
    /** Lighter visuals. */
    isQQMinigameAndorid: sdk.platform === 'qq' && host.os === 'android',
    /** Number of the channel; the login scene sets it. */
    platform: undefined as number | undefined,
    /** Where head images are uploaded; no edition sets it yet. */
    uploadImg: undefined as string | undefined,
  };
}

export type Config = ReturnType<typeof buildConfig>;

declare global {
  /** Set by the page before the scripts run. */
  var gameHost: Host | undefined;
}

/** The page runs inside a chat app, which keeps files of its own, whatever the channel. */
export const inMiniGame = (): boolean => !!globalThis.gameHost?.miniRuntime;

/** Which edition runs and what it may do. Read everywhere; a few members change at login. */
export default buildConfig(globalThis.gameHost);
