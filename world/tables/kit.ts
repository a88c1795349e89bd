import type { AttrMap } from '~/data/rows';

/** Small tools for writing tables. */

/** Rows by their ids. */
export function table<R extends { id: number }>(rows: readonly R[]): Record<number, R> {
  const found: Record<number, R> = {};
  for (const row of rows) {
    if (found[row.id]) throw new Error(`two rows with id ${row.id}`);
    found[row.id] = row;
  }
  return found;
}

/** Whole numbers from one to another, both included. */
export const range = (from: number, to: number): number[] =>
  Array.from({ length: Math.max(0, to - from + 1) }, (_, i) => from + i);

/** A number that reads well: two figures, then zeros; small ones are only rounded. Long ladders need three. */
export function neat(value: number, figures = 2): number {
  const unit = 10 ** Math.max(0, Math.floor(Math.log10(Math.abs(value) || 1)) + 1 - figures);
  return Math.round(value / unit) * unit;
}

/** A share with at most four decimals. */
export const share = (value: number): number => Math.round(value * 10_000) / 10_000;

/** Item list: [id, count] pairs in the form of the tables. Counts below 1 fall away. */
export const items = (...pairs: (readonly [number, number])[]): string =>
  pairs
    .filter(([, count]) => count >= 1)
    .map(([id, count]) => `${id}_${Math.round(count)}`)
    .join(',');

/** The same with the kind of each thing: 2 item, 3 equipment, 4 hero … */
export const things = (...entries: (readonly [type: number, id: number, count: number])[]): string =>
  entries
    .filter(([, , count]) => count >= 1)
    .map(entry => entry.join('_'))
    .join(',');

/** For levels that give nothing yet. */
export const nothing: AttrMap = {};

/** Both attacks at once, as gear and growth give them. */
export const attack = (value: number) => ({ phyAtk: value, magAtk: value });
export const defence = (value: number) => ({ phyDef: value, magDef: value });

/** An equal share on all five base attributes. */
export const allBase = (value: number) => ({
  phyAtk: value,
  magAtk: value,
  phyDef: value,
  magDef: value,
  hpMax: value,
});

// Attribute ids as the tables name them
export const ATK = '10022,10028';
export const PHY_DEF = '10025';
export const MAG_DEF = '10031';
export const HP = '10041';

// Things that many tables hand out
export const COINS = 10001;
export const DIAMONDS = 10002;
export const EXP = 10003;
export const HERO_EXP = 10004;
export const HONOR = 10006;
export const LIVENESS = 10007;
export const PRESTIGE = 10008;
export const CONTRIBUTION = 10015;
/** Of the help box: for asking friends, and for their help. */
export const HELPS = 10022;
export const ASSISTS = 10023;

/** Heroes and gear come in these stars. */
export const stars = [2, 3, 4, 5, 6, 7] as const;

/** How strong a thing of a star and rarity is, against star 4. */
export const worth = (star: number, rarity = 0): number =>
  [0.5, 0.5, 0.7, 0.85, 1, 1.3, 1.7, 2.2][star] * (1 + 0.12 * rarity);
