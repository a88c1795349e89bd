import type { Host, Servers } from './host';

export type { Host };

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
export type Edition = keyof typeof EDITIONS;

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
  payLv: 10,
  showlogo: false,
  isCheckAgree: true,
};

/** A short text of the host's; what is none counts as missing. */
const told = (value: unknown) => (typeof value === 'string' ? value.slice(0, 32) : '');

const LOCAL = /^(localhost|127\.\d+\.\d+\.\d+)(:\d+)?$/;

/** An address at a host: tokens go there, and only on this machine in the clear. */
export const addressAt = (scheme: 'http' | 'ws', host: string, path = '', secure = !LOCAL.test(host)) =>
  `${scheme}${secure ? 's' : ''}://${host}/${path}`;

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
  const devServer = addressAt('http', `${at.dev}:${at.devPort}`, '', at.secure || undefined);
  const dev = `${devServer}login/`;
  const byPublisher = ['minigame', 'ostrelH5', 'rIrid', 'ostrelIos', 'ostrelApp'].includes(evn);
  const isNalServer = byPublisher || !!host.minigameWeb;
  const own: Record<string, string> = {
    dorvGame: addressAt('http', at.regional, 'login/'),
    dev,
    wanba: addressAt('http', at.portal, 'login/login/'),
  };
  const {
    vosk = false,
    showSubscribe = false,
    isDevelopAndMiniGame = evn !== 'dorvGame',
  } = host.settings ?? {};
  const isMiniGameIOS = evn === 'minigame' && host.os === 'ios';

  return {
    ...EDITIONS,
    ...SWITCHES,
    version,
    res_ver: told(sdk.res_ver) || `${version}.3`,
    isOnepack: !!host.native || !!host.isOnepack,
    isZuzezu: Number(sdk.cch_id) === 600,
    evn,
    vosk,
    showSubscribe,
    isDevelopAndMiniGame,
    rechargeLevel:
      isDevelopAndMiniGame || evn === 'minigame' ? 'miniGame' : evn === 'dorvGame' ? evn : 'default',
    isNalServer,
    loginServer: isNalServer
      ? evn === 'dev'
        ? `${dev}loginByGM/`
        : addressAt('http', at.login, 'login/')
      : own[evn],
    gameServer: isNalServer
      ? addressAt(SWITCHES.isWebSocket ? 'ws' : 'http', at.gateway, 'connect_ups?id=')
      : undefined,
    nalApiServer: `${evn === 'dev' ? devServer : addressAt('http', at.gateway)}openapi.php`,
    /** Game connections are secure on this machine, too. */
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
    /** How a chat app has opened the game, and with what. */
    onShow: undefined as number | undefined,
    query: undefined as Record<string, unknown> | undefined,
    /** Number of the channel; the login scene sets it. */
    platform: undefined as number | undefined,
    /** Where head images are uploaded; no edition sets it yet. */
    uploadImg: undefined as string | undefined,
  };
}

export type Config = ReturnType<typeof buildConfig>;

/** The page runs inside a chat app, which keeps files of its own, whatever the channel. */
export const inMiniGame = (): boolean => !!globalThis.gameHost?.miniRuntime;

/** Which edition runs and what it may do. Read everywhere; a few members change at login. */
export default buildConfig(globalThis.gameHost);
