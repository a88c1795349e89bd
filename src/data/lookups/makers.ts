import type { TableName, Tables } from '../rows';
import { convertObject, type Key, store } from './store';

type Column<N extends TableName> = keyof Tables[N] & string;
/** A column to compare; "=" before its name asks for the same type as well. */
type Match<N extends TableName> = Column<N> | `=${Column<N>}`;
type Wanted<M extends readonly unknown[]> = { -readonly [I in keyof M]: Key | undefined };

/** How rows write a rarity: those of things without one leave it out, or write 0. */
export const writtenAs = (rarity: Key | undefined): (Key | undefined)[] =>
  Number(rarity) ? [rarity] : [undefined, 0];

/** The row under a key; for -1, or without the table, an empty record. */
export const byKey =
  <N extends TableName>(name: N) =>
  (id: Key | undefined) =>
    convertObject(store.table(name), id);

/** The row under a key, with no rule for -1. */
export const direct =
  <N extends TableName>(name: N) =>
  (id: Key): Tables[N] | undefined =>
    store.table(name)?.[id];

/** The table itself, rows by key. */
export const whole =
  <N extends TableName>(name: N) =>
  (_ignored?: unknown) =>
    store.table(name);

/** A new list of all rows. */
export const all =
  <N extends TableName>(name: N) =>
  (_ignored?: unknown): Tables[N][] => [...store.rows(name)];

function find<N extends TableName, const M extends readonly Match<N>[]>(name: N, matches: M) {
  const columns = matches.map(match => match.replace('=', '') as Column<N>);
  const strict = columns.filter((_, i) => matches[i][0] === '=');
  return (wanted: readonly unknown[]): readonly Tables[N][] => {
    const rows = store.matching(name, columns, wanted);
    if (!strict.length || !rows.length) return rows;
    return rows.filter(row => strict.every(column => row[column] === wanted[columns.indexOf(column)]));
  };
}

/** A new list of the rows that match, in key order. */
export function where<N extends TableName, const M extends readonly Match<N>[]>(name: N, ...matches: M) {
  const rows = find(name, matches);
  return (...wanted: Wanted<M>): Tables[N][] => [...rows(wanted)];
}

/** The first row that matches; what stands for "none" differs, and callers test for it. */
export function first<N extends TableName, const M extends readonly Match<N>[], None = undefined>(
  name: N,
  matches: M,
  none?: None,
) {
  const rows = find(name, matches);
  return (...wanted: Wanted<M>): Tables[N] | None => rows(wanted)[0] ?? (none as None);
}
