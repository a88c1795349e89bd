/*
 * Builds the object that the game takes for its host, shaped by the edition's name. Calls are
 * noted, a payment becomes a bill for the till, and a reply goes back through a callback among the
 * arguments or through an adapter on the global object. Whether and how often a reply comes
 * depends on the manner in force at that moment. Outside the mini-game a payment gets no reply
 * from here: whoever holds the till has to settle the bill.
 */
import type { Fields, Host, Launch, MiniSdk, Outcome } from '~/boot/host';

/** How a host answers what the game asks of it. */
export const manners = ['answers', 'twice', 'refuses', 'silent'] as const;
export type Manner = (typeof manners)[number];

/** What the player would pay outside the game: the order and its amount. */
export interface Bill {
  order: string;
  amount: number;
}

interface Options {
  /** The sample account that the host has signed in. */
  account?: string;
  /** Port of the local world. */
  port?: number | string;
  os?: Host['os'];
  /**
   * A function, not a value, so that a change of manner counts from the next reply on without
   * building the host anew.
   */
  manner?: () => Manner;
  /** How the chat app has opened the game: at the place 1104 by default, which is the player's own list. */
  launch?: Launch;
  /** Whether the chat app lets players pay. */
  canPay?: () => boolean;
  /** Told of every call, with what it was given. */
  note: (call: string, ...values: unknown[]) => void;
  till?: (bill: Bill) => void;
}

type Callback = (result: unknown) => void;
type Adapters = Record<string, Record<string, (...values: unknown[]) => void> | undefined>;

/**
 * Adapters are looked up by name when a reply is due, so one that is registered after the host was
 * built is still found, and an absent one is skipped.
 */
const adapters = globalThis as unknown as Adapters;
const isCallback = (value: unknown): value is Callback => typeof value === 'function';

const portalCalls = [
  'OsTrelUploadCreate',
  'OsTrelUploadEnter',
  'OsTrelUploadLevelUp',
  'OsTrelUploadChangeName',
  'OsTrelShare',
  'OsTrelCollect',
  'OsTrelAddShortcut',
  'OsTrelRealNameVerify',
  'OsTrelFollow',
  'OsTrelChatMonitoring',
] as const;

/** What a mini-game's host answers; the others just succeed. */
const miniAnswers: { readonly [N in keyof MiniSdk]?: (account: string, wish: Fields) => unknown } = {
  login: account => ({ data: { access_token: `dev-${account}` } }),
  hostLogin: account => ({ token: `dev-${account}`, userId: account }),
  loadAd: () => ({ code: 200 }),
  // Accepts every template asked for: ['a', 'b'] gives { a: 'accept', b: 'accept' }.
  subscribeMessage: (_, { tmplIds }) => Object.fromEntries((tmplIds as string[]).map(id => [id, 'accept'])),
};
const miniCalls = [
  'login',
  'hostLogin',
  'appShare',
  'userShare',
  'commitPay',
  'hostPay',
  'collectRole',
  'checkWord',
  'openService',
  'getCity',
  'subscribeMessage',
  'loadAd',
] as const satisfies (keyof MiniSdk)[];

const runtimeCalls = [
  'setKeepScreenOn',
  'showShareMenu',
  'setClipboardData',
  'hideKeyboard',
  'triggerGC',
  'removeOldAssets',
  'exitMiniProgram',
] as const;

/** The chat app tells when the player leaves the game and comes back. */
const whenTurned = (isHidden: boolean, tell: () => void): void =>
  globalThis.document?.addEventListener('visibilitychange', () => {
    // The event comes for both directions, so each listener compares the page's present state with
    // the one it waits for.
    if (document.hidden === isHidden) tell();
  });

/** A host for each edition, as far as the game can tell. Its tokens are those of the local world's sample accounts. */
export function standInHost(
  evn: string,
  {
    account = 'max',
    port = 9100,
    os = 'android',
    manner = () => 'answers',
    launch = { scene: 1104, query: {} },
    canPay = () => true,
    note,
    till,
  }: Options,
): Host {
  const token = `dev-${account}`;
  /** Lets it answer in its present manner. */
  const reply = (good: () => void, bad: () => void = () => {}) => {
    const how = manner();
    if (how === 'refuses') bad();
    else if (how !== 'silent') good();
    // With 'twice' the branch above has already called good once, so this is the second call;
    // 'answers' calls it once, 'refuses' calls bad once, and 'silent' calls neither.
    if (how === 'twice') good();
  };
  const login = { access_token: token, cch_id: 185, app_id: 101_232, md_id: 200_000, rand: 1 };
  const at = `127.0.0.1:${port}`;
  // Every edition spreads this first and then overrides what differs, so an override has to come
  // after the spread.
  const common: Host = {
    sdkConfig: { enable: true, evn, cch_id: login.cch_id, app_id: login.app_id },
    os,
    servers: { devPort: Number(port), login: at, gateway: at, regional: at, portal: at },
    settings: {
      channelService: at,
      gameList: at,
      pictures: 'pictures.invalid',
      title: '云路英雄',
      group: '123456789',
    },
  };
  const portalCall =
    (name: string) =>
    (...values: unknown[]) => {
      // Callbacks are left out of the note and found by their type, so they may stand at any
      // position among the arguments.
      note(name, ...values.filter(value => !isCallback(value)));
      const callback = values.find(isCallback);
      if (callback)
        reply(
          () => callback(1),
          () => callback(0),
        );
    };
  // The name of the adapter that the app editions at the end answer through; any edition but
  // dorvGame uses the first one's.
  const native = evn === 'dorvGame' ? 'dorvGame' : 'ostrelGameNative';

  if (evn === 'ostrelH5' || evn === 'rIrid') {
    return {
      ...common,
      loginData: login,
      portal: {
        ...Object.fromEntries(portalCalls.map(name => [name, portalCall(name)])),
        // The bill is all that comes of this call: even a callback among its arguments would not
        // be called.
        OsTrelPay(order) {
          note('OsTrelPay', order);
          till?.({ order: String(order.orderNo), amount: Number(order.amt) });
        },
      },
    };
  }

  if (evn === 'ostrelIos') {
    const handler = (name: string) => ({
      postMessage(message: unknown) {
        note(name, message);
        const { orderNumber, amount } = message as Record<string, unknown>;
        if (name === 'pay') till?.({ order: String(orderNumber), amount: Number(amount) });
        if (name === 'logout')
          reply(
            () => adapters.ostrelIos?.logoutComplete?.(1),
            () => adapters.ostrelIos?.logoutComplete?.(0, 'refused'),
          );
      },
    });
    const names = ['pay', 'reportInfo', 'logout'];
    // The shell's handlers are not part of the returned host: building it has the side effect of
    // replacing webkit on the global object.
    globalThis.webkit = { messageHandlers: Object.fromEntries(names.map(name => [name, handler(name)])) };
    return { ...common, os: 'ios' };
  }

  if (evn === 'minigame') {
    const call = (name: keyof MiniSdk) => (fields: Record<string, unknown> & Outcome) => {
      // The callbacks are taken out, so that the note and the answers see plain fields only.
      const { success, fail, ...told } = fields;
      note(name, told);
      // The amount comes in hundredths: 600 makes a bill of 6. Calls that pay nothing get a
      // meaningless bill too, which the next line keeps from the till.
      const bill = { order: String(told.app_order_no), amount: Number(told.order_amt) / 100 };
      if (name === 'commitPay' || name === 'hostPay') till?.(bill);
      // For getCity, canPay is asked at the time of the reply, and 0 means that paying is open.
      // Calls without an entry in miniAnswers succeed with undefined.
      reply(
        () =>
          success?.(
            name === 'getCity'
              ? { data: { is_switch: canPay() ? 0 : 1 } }
              : miniAnswers[name]?.(account, told as Fields),
          ),
        () => fail?.({ code: 1 }),
      );
    };
    return {
      ...common,
      sdkConfig: { ...common.sdkConfig, cch_id: 484, app_id: 101_329, platform: 'wx' },
      settings: { ...common.settings, showSubscribe: true },
      is_switch: 0,
      miniRuntime: true,
      hostjs: { instance: { canPay } },
      runtime: {
        ...Object.fromEntries(runtimeCalls.map(name => [name, (wish?: unknown) => note(name, wish)])),
        // Each registration adds a listener that is not removed, so registering twice tells twice.
        onShow: back => whenTurned(false, back),
        onHide: away => whenTurned(true, away),
        getLaunchOptionsSync: () => launch,
        getSystemInfoSync: () => ({ brand: 'host', model: 'page' }),
      },
      hostMiniSdk: {
        ...Object.fromEntries(miniCalls.map(name => [name, call(name)])),
        // A refusal goes through success as well; only the word passed tells the two apart.
        userAuth({ success, ...wish }) {
          note('userAuth', wish);
          reply(
            () => success('success'),
            () => success('fail'),
          );
        },
      },
    };
  }

  if (evn === 'wanba') {
    return {
      ...common,
      G: {
        loginSuccess: data => note('loginSuccess', data),
        // The price comes in tenths, so 60 makes a bill of 6. The order is the fifth argument,
        // which is index 3 once the price is taken off.
        recharge(tenths, ...rest) {
          note('recharge', tenths, ...rest);
          till?.({ order: rest[3], amount: tenths / 10 });
        },
        shareMsg() {
          note('shareMsg');
          // No second function is given, so a refusal looks the same as silence here.
          reply(() => adapters.wanbaGame?.sharesuccess?.());
        },
        shortCut: () => note('shortCut'),
      },
    };
  }

  // Any edition not matched above ends here, an unknown or empty name included.
  return {
    ...common,
    native: true,
    callStatic(target, method, ...values) {
      note(`${target}.${method}`, ...values);
      const adapter = adapters[native];
      if (method === 'login' || method === 'userLogin') {
        // Each adapter reads its own layout, split by bars, so the order of the parts matters.
        // Under ios the first adapter gets the bare token instead.
        const parts = { ostrelGameNative: `${token}|101232|185|200000|1.0`, dorvGame: `${account}|${token}` };
        const message = os === 'ios' && native === 'ostrelGameNative' ? token : parts[native];
        reply(
          () => adapter?.loginComplete?.('success', message),
          () => adapter?.loginComplete?.('fail', 'refused'),
        );
      }
      if (method === 'userSwitch' || method === 'logout')
        reply(() => adapter?.switchUserComplete?.('success'));
      if (method === 'exitGame' || method === 'doExitGame')
        reply(() => adapter?.onExitGameComplete?.('success'));
      // Every call is tried as a payment; billOf gives undefined for methods that are none.
      const bill = billOf(method, values);
      if (bill) till?.(bill);
    },
  };
}

/** What the app's own till reads from a payment. */
function billOf(method: string, values: (string | number)[]): Bill | undefined {
  const texts = values.map(String);
  // The prefix also matches longer method names. These branches differ only in where the order
  // stands: index 7 here, index 2 below.
  if (method.startsWith('payWithAmount')) return { amount: Number(texts[0]), order: texts[7]! };
  if (method.startsWith('payWithPrice')) return { amount: Number(texts[0]), order: texts[2]! };
  if (method !== 'pay') return undefined;
  // With more than two values, the amount stands at index 10 and the order at index 5.
  if (texts.length > 2) return { amount: Number(texts[10]), order: texts[5]! };
  // Otherwise the first value holds everything, joined by ampersands: '6&a&b&c&o1' gives the
  // amount 6 and the order 'o1'.
  const parts = texts[0]!.split('&');
  return { amount: Number(parts[0]), order: parts[4]! };
}
