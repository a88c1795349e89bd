// From the words of a path to symbols and colours.
import { icons } from './icons.generated';
import { type Material, materialOf, withoutStuff } from './materials';
import { corners, families, rounds, words } from './words';

export interface Symbols {
  main: string;
  /** A small second symbol. */
  corner?: string;
}

/** A steady number from a text. */
export function hash(text: string): number {
  let value = 2166136261;
  for (let i = 0; i < text.length; i++) value = Math.imul(value ^ text.charCodeAt(i), 16777619);
  return value >>> 0;
}

const names = Object.keys(icons);

/** The n-th symbol of a family, from 1; later rounds carry a mark in the corner. */
function member(family: string[], n: number): Symbols {
  const at = Math.max(0, n - 1);
  const round = Math.floor(at / family.length);
  return {
    main: family[at % family.length]!,
    corner: round ? rounds[(round - 1) % rounds.length] : undefined,
  };
}

const isSymbol = (name: string) => Object.hasOwn(icons, name);
const ofWord = (word: string) => (Object.hasOwn(words, word) ? words[word] : undefined);

/** "newYear_boss2" → new, year, boss. */
const pieces = (name: string) =>
  name
    .replace(/([a-z])([A-Z])/g, '$1 $2')
    .toLowerCase()
    .split(/[^a-z]+/)
    .filter(Boolean);

/** The symbol for a word, for the symbol's own name, either after a stuff, or for a word inside a longer name. */
export function knownSymbol(name: string): string | undefined {
  const whole = ofWord(name.toLowerCase());
  if (whole) return whole;
  if (isSymbol(name)) return name;
  const bare = withoutStuff(name);
  if (bare !== name) return knownSymbol(bare);
  const parts = pieces(name);
  for (const part of parts.reverse()) {
    const found = ofWord(part) ?? ofWord(part.replace(/s$/, '')) ?? (isSymbol(part) ? part : undefined);
    if (found) return found;
  }
  return undefined;
}

/** What a word says; nothing for one that nobody knows. */
function ofName(folder: string, name: string): Symbols | undefined {
  const [, word = '', number] = /^(.*?)[-_]?(\d+)?$/.exec(name)!;
  const n = Number(number ?? 1);
  if (folder === 'gem' && corners[word]) return { ...member(families.gem!, n), corner: corners[word] };
  const family = families[word] ?? (word ? undefined : families[folder]);
  if (family && (number || !ofWord(word))) return member(family, n);
  const main = knownSymbol(name) ?? knownSymbol(word);
  return main && isSymbol(main) ? { main } : undefined;
}

/** Where nothing fits: one of the folder's family, or any symbol, but always the same. */
function guess(folder: string, name: string): Symbols {
  const any = families[folder] ?? names;
  return { main: any[hash(name) % any.length]! };
}

const oneSymbol = (folder: string, name: string) => ofName(folder, name) ?? guess(folder, name);

/** A path's last folder, and what its name is made of: "icon/item/chest+gem" → item, chest, gem. */
function partsOf(path: string): [folder: string, first: string, second?: string] {
  const parts = path.split('/');
  const [first = '', second] = (parts.pop() ?? '').split('+');
  return [(parts.pop() ?? '').toLowerCase(), first, second];
}

export function symbolsOf(path: string): Symbols {
  const [folder, first, second] = partsOf(path);
  const found = oneSymbol(folder, first);
  if (second) found.corner = oneSymbol(folder, second).main;
  return found;
}

/** Whether a word of the path is known to nobody, so that its sign says nothing. */
export function isGuess(path: string): boolean {
  const [folder, ...parts] = partsOf(path);
  return parts.some(name => name !== undefined && !ofName(folder, name));
}

export interface Stuff {
  main: Material;
  corner: Material;
}

/** What the symbols of a thing are made of. */
export function stuffOf(path: string, { main, corner = '' }: Symbols): Stuff {
  const [folder, first, second = ''] = partsOf(path);
  return {
    main: materialOf(folder, pieces(first), main, Number(/\d+$/.exec(first)?.[0])),
    corner: materialOf(folder, pieces(second), corner),
  };
}
