// Cuts the icon set down to the symbols in use: npx tsx scripts/art-icons.ts  →  art/icons/icons.generated.ts
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { optimize } from 'svgo';
import { withoutStuff } from '../art/icons/materials';
import { families, words } from '../art/icons/words';
import { tables } from '../world/tables';

type IconSet = { icons: Record<string, { body: string }> };

// Makes the relative paths below count from the folder above scripts, wherever the command is
// started.
process.chdir(new URL('..', import.meta.url).pathname);
const { icons }: IconSet = JSON.parse(
  readFileSync('node_modules/@iconify-json/game-icons/icons.json', 'utf8'),
);

const used = new Set([...Object.values(words), ...Object.values(families).flat()]);
/**
 * Names from the word lists must exist, so a typo stops the run before anything is written. Names
 * found later in code or tables are merely skipped when unknown.
 */
const unknown = [...used].filter(name => !icons[name]);
if (unknown.length) throw new Error(`No such symbols: ${unknown.join(' ')}`);

// Code and tables may also name a symbol itself: 'icon/item/anvil', symbol('anvil')
const sources = ['src', 'prefabs', 'world', 'art'].flatMap(folder =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' }).map(file => `${folder}/${file}`),
);
for (const file of sources) {
  // Names that occur only in generated files do not count as used.
  if (!file.endsWith('.ts') || file.endsWith('.generated.ts')) continue;
  const text = readFileSync(file, 'utf8');
  // For 'icon/item/anvil' the match captures 'item/anvil', and for symbol('anvil') it captures
  // 'anvil'.
  for (const [, names = ''] of text.matchAll(
    /(?:\b(?:icon|skill|item)\/|\bsymbol\w*\([^'"`\n]*['"`])([\w/+-]+)/g,
  )) {
    // Each part between slashes or plus signs is tried alone, so folder words drop out unless a
    // symbol has that name.
    for (const name of names.split(/[/+]/)) if (icons[name]) used.add(name);
  }
}

const cells = Object.values(tables)
  .flatMap(rows => Object.values<object>(rows))
  .flatMap(row => Object.values(row));
for (const cell of cells) {
  if (typeof cell !== 'string' || !cell.startsWith('icon/')) continue;
  for (const name of cell.split(/[/+]/)) {
    // The full name goes first; only if no symbol has it is the result of withoutStuff tried.
    const symbol = icons[name] ? name : withoutStuff(name);
    if (icons[symbol]) used.add(symbol);
  }
}

const plugins = [{ name: 'convertPathData' as const, params: { floatPrecision: 0 } }];

/** The shortest way to write a symbol's path in whole units. */
function path(name: string): string {
  // Takes only the first path of the body; a symbol without one makes the destructuring throw.
  const [, drawn] = / d="([^"]+)"/.exec(icons[name]!.body)!;
  const { data } = optimize(`<svg xmlns="http://www.w3.org/2000/svg"><path d="${drawn}"/></svg>`, {
    plugins,
  });
  return / d="([^"]*)"/.exec(data)?.[1] ?? '';
}

/**
 * Sorting keeps the output the same whatever order the names were found in.
 */
const lines = [...used].sort().map(name => `  '${name}': '${path(name)}',\n`);
writeFileSync(
  'art/icons/icons.generated.ts',
  `// Made by scripts/art-icons.ts. Symbols by game-icons.net, CC BY 3.0.\nexport const icons: Record<string, string> = {\n${lines.join('')}};\n`,
);
console.log(`${used.size} symbols`);
