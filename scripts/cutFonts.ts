// Cuts fonts down to the characters that the game itself writes. It happens by itself, whenever a page is built or
// served. What only players write comes from the whole font, which is fetched when such a character is first seen.
import { mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { Plugin } from 'vite';

const root = fileURLToPath(new URL('..', import.meta.url));
const WHOLE = join(root, 'src/engine/text/fonts');
const CUT = join(root, 'build/fonts');

/** What can speak before the other fonts are there; the city waits for them. */
const FIRST = [
  'src/boot',
  'src/channels',
  'src/login',
  'src/net',
  'prefabs/scene/game.ts',
  'prefabs/scene/login.ts',
  'prefabs/module/loginServer',
  'prefabs/module/selectSer',
  'prefabs/module/mail/emailTip.ts',
  'prefabs/panel/confirmLayer.ts',
  'prefabs/panel/waitIndicator.ts',
];
const ALL = ['src', 'prefabs', 'world', 'art'];
/** Beside their own words the first scenes show those of errors, waiting and signing in that servers send. */
const ALWAYS = '·…—“”‘’（）《》【】、。，：；？！％￥账号密码服务器维护公告登录进入游戏失败成功请稍候重试区';
const ASCII = Array.from({ length: 95 }, (_, i) => String.fromCharCode(32 + i)).join('');
/** Letters that the typeface of titles has as a solid block: that of all other texts stands in for them. */
export const BROKEN = /回/;
/** Titles are no longer than this. */
export const SHORT = 8;

const isSource = (path: string) => /(?<!\.test|\.generated)\.ts$/.test(path);

/** Nothing for a file that is gone, or not there yet. */
const read = (path: string) => {
  try {
    return readFileSync(path, 'utf8');
  } catch {
    return '';
  }
};

function sources(paths: readonly string[]): string {
  const files = (path: string): string[] => {
    if (path.endsWith('.ts')) return [path];
    const found = readdirSync(join(root, path), { recursive: true, encoding: 'utf8' });
    return found.filter(isSource).map(file => join(path, file));
  };
  return paths
    .flatMap(files)
    .map(file => read(join(root, file)))
    .join('\n');
}

const unique = (text: string) =>
  [...new Set(text)]
    .filter(c => c >= ' ')
    .sort()
    .join('');

/** What may be a title: short texts, and the pieces that others are put together from. */
const shortTexts = (code: string): string =>
  code
    .split(/['"`\n]|\$\{.*?\}/)
    .filter(text => text.length <= SHORT)
    .join('');

/** The characters that the first scenes need of each font, and those that the whole game does. */
export function neededCharacters(): Record<string, string> {
  const all = sources(ALL);
  const texts = new Map([...all.matchAll(/^ {2}(1\d{5}): (.*),$/gm)].map(([, id, text]) => [id, text]));
  const first = sources(FIRST);
  const start = first + [...first.matchAll(/\b1\d{5}\b/g)].map(([id]) => texts.get(id) ?? '').join('\n');
  return {
    'text-start': unique(ASCII + ALWAYS + start),
    'title-start': unique(ASCII + shortTexts(start)).replace(BROKEN, ''),
    text: unique(ASCII + ALWAYS + all),
    title: unique(ASCII + shortTexts(all)).replace(BROKEN, ''),
  };
}

/**
 * Makes all fonts as soon as one of them needs other characters. The large ones leave out what the first ones have; their
 * lists name it all the same, since they tell the game what it can write.
 */
async function cutFonts(): Promise<void> {
  const needed = neededCharacters();
  const lists = Object.entries(needed);
  if (lists.every(([name, characters]) => read(join(CUT, `${name}.txt`)) === characters)) return;
  const { default: subset } = await import('subset-font');
  mkdirSync(CUT, { recursive: true });
  for (const [name, characters] of lists) {
    const known = new Set(needed[`${name}-start`]);
    const own = [...characters].filter(c => !known.has(c)).join('');
    const whole = readFileSync(join(WHOLE, `${name.replace('-start', '')}.woff2`));
    const cut = await subset(whole, own, { targetFormat: 'woff2', noHinting: true, keepFeatures: [] });
    // Others may be reading it
    const fresh = join(CUT, `${name}.${process.pid}`);
    writeFileSync(fresh, cut);
    renameSync(fresh, join(CUT, `${name}.woff2`));
  }
  // Last, so that what is broken off is begun again
  for (const [name, characters] of lists) writeFileSync(join(CUT, `${name}.txt`), characters);
}

/** Of many changes at once, as when branches are changed, the first waits for the others. */
const TOGETHER = 100;
let cutting: Promise<void> | undefined;
const cutSoon = (): Promise<void> => {
  cutting ??= new Promise(done => setTimeout(done, TOGETHER)).then(() => {
    cutting = undefined;
    return cutFonts();
  });
  return cutting;
};

export const cutsFonts = (): Plugin => ({
  name: 'cuts-fonts',
  buildStart: cutFonts,
  /** A page that is loaded again has the letters of the new text. */
  async watchChange(path) {
    if (isSource(path)) await cutSoon();
  },
});
