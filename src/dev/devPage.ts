import { getModule, loadPackage } from '~/boot/packages';
import { loadScene } from '~/boot/scenes';
import ConnectType from '~/data/enums/ConnectType';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { Archive, files, unpacking } from '~/data/loading/archive';
import modelData from '~/data/modelData';
import { askAll } from '~/data/server/information';
import timeUtil from '~/data/timeUtil';
import testScene from '~/dev/testScene';
import { addPrefabs, director, loadFonts, Prefab, timers } from '~/engine';
import loginServiceProxy, { type LoginServerReply } from '~/net/loginServiceProxy';
import type { loginBack } from '~/net/messages.generated';
import netEngine from '~/net/netEngine';
import type { Reply } from '~/net/SendData';
import serviceProxy from '~/net/serviceProxy';
import gameContext from '~/ui/gameContext';
import type Uicreator from '~/ui/uicreator';
import { missing } from '~art/index';
import { reportCrowded } from './crowded';
import { emptyPlace, isPart } from './emptyHub';

/** Where the sample accounts have their roles. */
const SERVER = 121;

/** What a module holds: "packageData.equipList.0". */
const find = (path: string): unknown => {
  const [module = '', ...keys] = path.split('.');
  const found = keys.reduce<unknown>(
    (from, key) => (from as Record<string, unknown>)?.[key],
    getModule(module),
  );
  if (found === undefined) console.error(`there is no ${path}`);
  return found;
};

/**
 * One call in the address: "showToast('hello')" or just "showToast". Arguments are JSON with either quote, or what a
 * module holds: "createEquipment(packageData.equipList.0, true)".
 */
export function readCall(text: string): { name: string; args: unknown[] } | undefined {
  const [, name, list] = /^(\w+)(?:\((.*)\))?$/s.exec(text.trim()) ?? [];
  if (!name) return undefined;
  const parts = /'((?:[^'\\]|\\.)*)'|"(?:[^"\\]|\\.)*"|[a-z]\w*(?:\.\w+)+/gi;
  const json = (list ?? '').replace(parts, (part, inner?: string) => {
    if (inner !== undefined) return JSON.stringify(inner.replace(/\\'/g, "'"));
    return part.startsWith('"') ? part : JSON.stringify({ heldAt: part });
  });
  try {
    const args = JSON.parse(`[${json}]`, (_, value) => (value?.heldAt ? find(value.heldAt) : value));
    return { name, args };
  } catch {
    console.error(`can't read the arguments of ${text}`);
    return undefined;
  }
}

/** Calls show functions by the address: /?open=showConfirmLayer('Sure?')&open=showToast('hi'). */
export function openFromAddress(query: URLSearchParams): void {
  const uicreator = getModule<typeof Uicreator>('uicreator')!;
  for (const text of query.getAll('open')) {
    const call = readCall(text);
    const show = call && (uicreator as unknown as Record<string, (...args: unknown[]) => void>)[call.name];
    if (!show) console.error(`nothing is shown by ${text}`);
    else if (!call.args.length && isPart(call.name)) show(...emptyPlace(call.name));
    else show(...call.args);
  }
  if (query.has('battle')) void import('./battlePage').then(({ openBattle }) => openBattle(query));
  if (query.has('blocks'))
    void import('~art/gallery/blocks').then(({ showBlocks }) => showBlocks(query.get('blocks')!));
}

/** Closes all panels and calls that show function: many can be looked at one after the other. */
function openNext(text: string): void {
  gameContext.mainCity?.removeAllModule?.();
  openFromAddress(new URLSearchParams({ open: text }));
}

/** The port of a local world that the page's server starts. */
async function startedWorld(): Promise<string> {
  const answer = await fetch('world');
  if (!answer.ok) throw new Error('the local world does not start: the server tells why');
  return answer.text();
}

/** Signs in with an account's secret, the short way, and fills the stores: for all that begins within the game. */
export async function signIn(
  secret: string | undefined,
  port: number | string,
  bindCode?: string,
): Promise<void> {
  // What signing in again takes
  gameRoleDataManager.setPlatfromInfo({ secretCode: secret, bindCode });
  gameRoleDataManager.serverInfo = { zoneid: SERVER, name: '', ip: '127.0.0.1', port, state: 1 };
  netEngine.init(ConnectType.webSocket, `ws://127.0.0.1:${port}/websocket`);
  const reply = await new Promise<Reply<loginBack>>(done =>
    netEngine.connect(() => loginServiceProxy.login({ secret, serverId: SERVER }, done)),
  );
  timeUtil.initServerTime(reply.body.serverDate / 1000);
  gameRoleDataManager.initUser(reply);
  gameRoleDataManager.initUserData(reply);
  const known = new Promise<void>(askAll);
  // Answers come in the order of the questions: with this one, panels find all that they count with
  await Promise.all([known, new Promise<unknown>(done => serviceProxy.heartbeat(done))]);
}

/** Signs in to the local world as a sample account, once the tables are there. */
export async function signInAs(openid: string): Promise<void> {
  const port = globalThis.gameHost?.servers?.devPort ?? (await startedWorld());
  netEngine.init(ConnectType.http, `http://127.0.0.1:${port}/login/loginGame`);
  const { secret, bindCode } = await new Promise<LoginServerReply>(done =>
    loginServiceProxy.loginServer({ formatSendBody: () => ({ openid }) }, done),
  );
  const servers = await fetch(`http://127.0.0.1:${port}/gameServer`);
  gameRoleDataManager.serverList = (await servers.json()).server;
  const tables = {};
  const unpack = unpacking(new Archive(await files.fetchText('data.pack')), tables);
  while (!unpack());
  modelData.addData(tables);
  await signIn(secret, port, bindCode);
}

/**
 * The page for developers: an empty city, or the scene named (?scene=mainCityNew), and the panels that the address
 * opens, as a sample account (?as=mid).
 */
export function startDevPage(query: URLSearchParams): void {
  Prefab.laidOut = reportCrowded;
  addPrefabs({ 'scene/test': testScene });
  loadPackage('module', async () => {
    await Promise.all([loadFonts('all'), signInAs(query.get('as') ?? 'max')]);
    // Panels open once the scene has started
    const open = () => {
      openFromAddress(query);
      Object.assign(globalThis, { pageReady: true });
    };
    loadScene(query.get('scene') ?? 'test', () => timers.scheduleOnce(query, open, 0.1));
  });
  Object.assign(globalThis, { director, getModule, missingPictures: missing, openNext });
}
