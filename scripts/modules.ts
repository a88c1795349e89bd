// Lists the game's modules by their names: npx tsx scripts/modules.ts. It happens by itself, whenever a page is built or
// served.
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { Plugin } from 'vite';

const src = fileURLToPath(new URL('../src', import.meta.url));
export const LIST = join(src, 'modules.generated.ts');
/** These find one another by import alone. */
const APART = /^(engine|boot|dev|net\/schema)\/|\.(test|generated)\.ts$|(^|\/)(bench|testing)\.ts$/;
const CLASS = /^(abstract )?class /;
/** A base class that others complete: `class Store<Q extends Question>`. */
const OPEN = /class \w+<[^=]+$/;

interface Module {
  name: string;
  path: string;
  /** The line of its default export, up to a brace. */
  what: string;
}

function modules(): Module[] {
  const found: Module[] = [];
  for (const file of readdirSync(src, { recursive: true, encoding: 'utf8' })) {
    const path = file.replaceAll('\\', '/').slice(0, -3);
    // Some may be gone again while the page is served
    if (!file.endsWith('.ts') || APART.test(`${path}.ts`) || !existsSync(join(src, file))) continue;
    const what = /^export default ([^{\n]+)/m.exec(readFileSync(join(src, file), 'utf8'))?.[1];
    if (what) found.push({ name: path.slice(path.lastIndexOf('/') + 1), path, what });
  }
  return found.sort((a, b) => (a.name < b.name ? -1 : 1));
}

/** The text of the list. Of two files with one name the game would find only one. */
export function listModules(): string {
  const all = modules();
  const twice = all.filter(({ name }, i) => name === all[i - 1]?.name || name === all[i + 1]?.name);
  if (twice.length) {
    const files = twice.map(({ path }) => `src/${path}.ts`).join(', ');
    throw new Error(`The game finds modules by their files' names, each needs its own: ${files}`);
  }
  const lines = (chosen: Module[], type: string) =>
    chosen.map(({ name, path }) => `  ${name}: ${type}import('./${path}').default;\n`).join('');
  const classes = all.filter(({ what }) => CLASS.test(what) && !OPEN.test(what));
  const singles = all.filter(({ what }) => !CLASS.test(what));
  return `// Made by scripts/modules.ts: the modules of the game by their files' names, as the game finds them.

/** Panels, cells and whatever else has a class. */
export interface Classes {
${lines(classes, '')}}

/** Stores and whatever else there is once. */
export interface Singles {
${lines(singles, 'typeof ')}}
`;
}

function writeModules(): void {
  const text = listModules();
  if (readFileSync(LIST, 'utf8') !== text) writeFileSync(LIST, text);
}

export const listsModules = (): Plugin => ({
  name: 'lists-modules',
  buildStart: writeModules,
  watchChange(path, { event }) {
    if (event !== 'update' && path.endsWith('.ts')) writeModules();
  },
});

if (process.argv[1] === fileURLToPath(import.meta.url)) writeModules();
