import type { Table, TableName, Tables, TablesRecord } from '../rows';

export type Key = string | number;

/** Rows of a table by the values of some columns. */
type Index = Map<string, unknown[]>;

/** All tables, with the lists and indexes that were asked for so far. */
class Store {
  /** Absent until the first login has loaded the tables. */
  private tables: TablesRecord | undefined;
  private lists = new Map<TableName, unknown[]>();
  private indexes = new Map<string, Index>();

  get data(): TablesRecord | undefined {
    return this.tables;
  }

  set data(tables: TablesRecord | undefined) {
    this.tables = tables;
    this.forget();
  }

  /** Drops what was worked out, after rows came or went. */
  forget(): void {
    this.lists.clear();
    this.indexes.clear();
  }

  table<N extends TableName>(name: N): Table<Tables[N]> | undefined {
    return this.tables?.[name] as Table<Tables[N]> | undefined;
  }

  /** All rows in key order. Shared: copy the list before giving it away. */
  rows<N extends TableName>(name: N): readonly Tables[N][] {
    let rows = this.lists.get(name) as Tables[N][] | undefined;
    if (!rows) {
      const table = this.table(name) ?? {};
      // Some tables carry a member "keys" that is no row
      rows = Object.keys(table).flatMap(key => (key === 'keys' ? [] : [table[key]]));
      this.lists.set(name, rows);
    }
    return rows;
  }

  /** Rows whose columns read like the wanted values, a number like its text. Shared, too. */
  matching<N extends TableName>(
    name: N,
    columns: readonly (keyof Tables[N])[],
    wanted: readonly unknown[],
  ): readonly Tables[N][] {
    const id = `${name} ${columns.join(' ')}`;
    let index = this.indexes.get(id);
    if (!index) {
      index = new Map();
      for (const row of this.rows(name)) {
        const key = keyOf(columns.map(column => row[column]));
        const same = index.get(key);
        if (same) same.push(row);
        else index.set(key, [row]);
      }
      this.indexes.set(id, index);
    }
    return (index.get(keyOf(wanted)) ?? []) as Tables[N][];
  }
}

const keyOf = (values: readonly unknown[]): string =>
  values.length === 1 ? `${values[0] ?? ''}` : values.map(value => value ?? '').join('|');

export const store = new Store();

/** The row under a key; for the key -1 or without the table a new empty record. */
export function convertObject<R>(table: Table<R> | undefined, key: Key | undefined): R | undefined {
  if (!table || Number(key) === -1) return {} as R;
  return Object.hasOwn(table, key as Key) ? table[key as Key] : undefined;
}
