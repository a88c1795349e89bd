import type BattlePage from '~/battle/battlePage';
import { Archive, files } from '~/data/archive';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import { addPrefabs, director, loadFonts } from '~/engine';
import { decode } from '~/net/codec';
import type Uicreator from '~/ui/uicreator';
import { missing } from '~art/index';
import testScene from '~prefabs/scene/test';
import { getModule, loadPackage } from './packages';
import { loadScene } from './scenes';

/** One call in the address: "showToast('hello')" or just "showToast". Arguments are JSON with either quote. */
export function readCall(text: string): { name: string; args: unknown[] } | undefined {
  const [, name, list] = /^(\w+)(?:\((.*)\))?$/s.exec(text.trim()) ?? [];
  if (!name) return undefined;
  const json = (list ?? '').replace(/'((?:[^'\\]|\\.)*)'/g, (_, inner: string) =>
    JSON.stringify(inner.replace(/\\'/g, "'")),
  );
  try {
    return { name, args: JSON.parse(`[${json}]`) };
  } catch {
    console.error(`can't read the arguments of ${text}`);
    return undefined;
  }
}

/** Calls show functions by the address: /?open=showConfirmLayer('Sure?')&open=showToast('hi'). */
function openFromAddress(query: URLSearchParams): void {
  const uicreator = getModule<typeof Uicreator>('uicreator')!;
  for (const text of query.getAll('open')) {
    const call = readCall(text);
    const show = call && (uicreator as unknown as Record<string, (...args: unknown[]) => void>)[call.name];
    if (show) show(...call.args);
    else console.error(`nothing is shown by ${text}`);
  }
  if (query.has('battle')) getModule<typeof BattlePage>('battlePage')!.open(query);
}

/** Fills the static tables and, as after the login of a sample account, the stores. */
async function loadData(account: string): Promise<void> {
  const archive = new Archive(await files.fetchText('data.pack'));
  const tables = {};
  archive.read(0, archive.names.length, tables);
  modelData.addData(tables);
  const reply = await fetch(`account/${account}`);
  const body = decode('loginBack', new Uint8Array(await reply.arrayBuffer()));
  const head = { cmd: 'login', result: 1, sendTime: Date.now() };
  gameRoleDataManager.initUser({ head, body });
  gameRoleDataManager.initUserData({ head, body });
}

/**
 * The page for developers: an empty city, or the scene named (?scene=mainCityNew), and the panels that the address
 * opens, as a sample account (?as=mid). It has no server: requests stay unanswered.
 */
export function startDevPage(query: URLSearchParams): void {
  addPrefabs({ 'scene/test': testScene });
  loadPackage('game', async () => {
    await Promise.all([loadFonts('all'), loadData(query.get('as') ?? 'max')]);
    getModule<{ sendData?: unknown }>('netEngine')!.sendData = () => {};
    loadScene(query.get('scene') ?? 'test', () => {
      openFromAddress(query);
      Object.assign(globalThis, { pageReady: true });
    });
  });
  Object.assign(globalThis, { director, getModule, missingPictures: missing });
}
