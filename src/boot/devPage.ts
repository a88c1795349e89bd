import { addPrefabs, director, loadFonts } from '~/engine';
import type { uicreator as Uicreator } from '~/ui/uicreator';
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
}

/** The page for developers: an empty city and the panels that the address names. */
export function startDevPage(query: URLSearchParams): void {
  addPrefabs({ 'scene/test': testScene });
  loadPackage('game', async () => {
    await loadFonts('all');
    loadScene('test', () => openFromAddress(query));
  });
  Object.assign(globalThis, { director, getModule });
}
