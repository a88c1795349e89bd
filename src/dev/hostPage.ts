// The page around the game: starts it as an edition's host would (?host=rIrid&as=mid), lists what the host is told, and
// does what a host does by itself. It runs before the game, and is in no build.
import type { Host } from '~/boot/host';
import { type Bill, type Manner, manners, standInHost } from './standInHost';

const query = new URLSearchParams(location.search);
const evn = query.get('host') ?? '';
const port = globalThis.gameHost?.servers?.devPort ?? 9100;
const bills: Bill[] = [];
let canPay = !query.has('closed');
let manner: Manner = manners.find(one => one === query.get('manner')) ?? 'answers';

const panel = document.createElement('details');
panel.open = query.has('calls');
panel.style.cssText =
  'position:fixed;z-index:9;top:0;left:0;max-width:340px;max-height:100%;overflow:auto;padding:6px;' +
  'background:#101828ee;color:#dce6ff;font:12px/1.5 monospace;white-space:pre-wrap;word-break:break-all';
const title = document.createElement('summary');
title.textContent = `host: ${evn}`;
const list = document.createElement('ol');
panel.append(title);

/** Tokens are for the login server alone. */
const shown = (_: string, value: unknown) =>
  typeof value === 'string' ? value.replace(/dev-\w+/, '…') : value;

function note(call: string, ...values: unknown[]): void {
  const line = document.createElement('li');
  line.textContent = `${call} ${values.map(value => JSON.stringify(value, shown, 1)).join(', ')}`;
  list.prepend(line);
}

function button(text: string, press: () => unknown): void {
  const made = document.createElement('button');
  made.textContent = text;
  made.onclick = press;
  panel.append(made);
}

/** The server hears of the money from the till alone. */
async function pay(times = 1): Promise<void> {
  const bill = bills.shift();
  if (!bill) return note('nothing is to be paid');
  for (let i = 0; i < times; i++) {
    const told = new URLSearchParams({ order: bill.order, amount: String(bill.amount) });
    const answer = await fetch(`http://127.0.0.1:${port}/control/paid?${told}`, { method: 'POST' });
    note(answer.ok ? `paid ${bill.order}` : `not paid ${bill.order}`);
  }
  callGame(['ostrelGame', 'ostrelGameNative', 'ostrelIos', 'wanbaGame'], 'paySuccess');
}

/** Calls an adapter as a host does, by its name on the page. */
function callGame(names: readonly string[], method: string, ...values: unknown[]): void {
  type Adapter = Record<string, ((...told: unknown[]) => void) | undefined> | undefined;
  const page = globalThis as unknown as Record<string, Adapter>;
  for (const name of names) page[name]?.[method]?.(...values);
}

/** The player leaves the page for some seconds. */
function goAway(): void {
  const turn = (hidden: boolean) => {
    Object.defineProperty(document, 'hidden', { value: hidden, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  };
  turn(true);
  setTimeout(turn, 3000, false);
}

/** By edition: who is told that the player has signed out, and how. */
const signedOut: { readonly [evn: string]: readonly [adapter: string, method: string, result: unknown] } = {
  ostrelApp: ['ostrelGameNative', 'onLogoutComplete', 'success'],
  ostrelIos: ['ostrelIos', 'logoutComplete', 1],
  dorvGame: ['dorvGame', 'logoutSuccess', undefined],
};

button('paid', () => pay());
button('paid, told twice', () => pay(2));
button('not paid', () => {
  note(`cancelled ${bills.shift()?.order ?? ''}`);
  callGame(['ostrelGameNative', 'ostrelIos', 'dorvGame'], 'payComplete', 0, '支付已取消');
});
button('away for 3 s', goAway);
const [adapter, method, result] = signedOut[evn] ?? [];
if (adapter && method) button('signed out', () => callGame([adapter], method, result));
if (evn === 'minigame') {
  // Nothing in the game asks who the player is
  button('ask for the name', () => callGame(['miniGame'], 'authUserInfo'));
  button('open or close paying', () => {
    canPay = !canPay;
    note(`paying is ${canPay ? 'open' : 'closed'}: the game hears of it with its next report of the role`);
  });
}
const choice = document.createElement('select');
choice.append(...manners.map(one => new Option(`host ${one}`, one, false, one === manner)));
choice.onchange = () => {
  manner = choice.value as Manner;
};
panel.append(choice, list);
document.addEventListener('DOMContentLoaded', () => document.body.append(panel));

const host: Host = standInHost(evn, {
  account: query.get('as') ?? 'max',
  port,
  os: query.get('os') === 'ios' ? 'ios' : 'android',
  // A link that a player has shared names him
  launch: {
    scene: Number(query.get('launch') ?? 1104),
    query: Object.fromEntries([...query].filter(([name]) => name === 'sharePlayerId')),
  },
  canPay: () => canPay,
  manner: () => manner,
  note,
  till: bill => bills.push(bill),
});
globalThis.gameHost = { ...globalThis.gameHost, ...host };

/** What else this host is or has: &gameHost.loginData.cch_id=484&gameHost.settings.vosk=true. */
type Tree = { [key: string]: Tree | undefined };
for (const [path, text] of query) {
  const keys = path.split('.');
  const last = keys.pop()!;
  const record = keys.reduce<Tree | undefined>((at, key) => at?.[key], globalThis as unknown as Tree);
  if (keys.length && record) record[last] = /^(\d+|true|false)$/.test(text) ? JSON.parse(text) : text;
}

// The shell hands its token over when it likes
if (evn === 'ostrelIos')
  setInterval(() => {
    type Shell = { loginComplete(token: string): void } | undefined;
    const { ostrelIos } = globalThis as unknown as { ostrelIos: Shell };
    if (manner !== 'silent') ostrelIos?.loginComplete(`dev-${query.get('as') ?? 'max'}`);
  }, 500);

// The network's page tells who plays as soon as anybody listens
if (evn === 'wanba') {
  type Listener = { setGameInfo(...account: unknown[]): void };
  let wanbaGame: Listener | undefined;
  Object.defineProperty(globalThis, 'wanbaGame', {
    configurable: true,
    get: () => wanbaGame,
    set(listener: Listener) {
      wanbaGame = listener;
      const account = query.get('as') ?? 'max';
      listener.setGameInfo(account, `dev-${account}`, 'local', '', '', account, '', 1, '', '');
    },
  });
}
