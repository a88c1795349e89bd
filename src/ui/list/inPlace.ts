import type tableView from './tableView';
import type { ListData } from './viewCell';

/**
 * Shows rows that change while the player looks at them: as long as they are the same ones, each keeps its place,
 * though what was claimed or bought up would stand last. `showInPlace(this.list, shopOrder(offers), { page: this })`
 */
export function showInPlace<Row extends { id: number }>(
  list: tableView,
  rows: readonly Row[],
  data: object = {},
): void {
  const shown = ((list.getData() as ListData<Row> | undefined)?.array ?? []).map(({ id }) => id);
  const isSame = shown.length === rows.length && rows.every(({ id }) => shown.includes(id));
  const array = isSame ? rows.toSorted((a, b) => shown.indexOf(a.id) - shown.indexOf(b.id)) : rows;
  if (isSame) list.renew({ ...data, array });
  else list.show({ ...data, array });
}
