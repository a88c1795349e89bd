import { join } from './kit/join';
import { catalogue } from './lookups/catalogue';
import { charges } from './lookups/charges';
import { costs } from './lookups/costs';
import { derived } from './lookups/derived';
import { filters } from './lookups/filters';
import { firsts } from './lookups/firsts';
import { guides } from './lookups/guides';
import { rowsByKey, rowsDirect } from './lookups/rowsByKey';
import { convertObject, store } from './lookups/store';
import { rowLists, wholeTables } from './lookups/wholeTables';
import type { TablesRecord } from './rows';

/** The static tables. Rows are shared: every look-up gives out the stored row itself. */
class Tables {
  /** Absent until the first login has loaded the tables. */
  get data(): TablesRecord | undefined {
    return store.data;
  }

  set data(tables: TablesRecord | undefined) {
    store.data = tables;
  }

  readonly convertObject = convertObject;

  /** Takes all tables, or their JSON text, in place of those before. */
  addData(tables: TablesRecord | string): void {
    store.data = typeof tables === 'string' ? JSON.parse(tables) : tables;
    this.init();
  }

  init(): void {
    this.processTaskData();
  }

  /** Puts the game functions among the tasks, as tasks of type 3. */
  processTaskData(): void {
    const { data } = store;
    if (!data?.FunctionOpens) return;
    data.Tasks ??= {};
    for (const [id, row] of Object.entries(data.FunctionOpens)) {
      Object.assign(row, { type: 3, activityValue: 0, order: row.finishNum });
      data.Tasks[id] = row as unknown as (typeof data.Tasks)[string];
    }
    store.forget();
  }
}

const modelData = join(
  new Tables(),
  rowsByKey,
  rowsDirect,
  wholeTables,
  rowLists,
  filters,
  firsts,
  catalogue,
  derived,
  costs,
  charges,
  guides,
);

export type ModelData = typeof modelData;
export default modelData;
