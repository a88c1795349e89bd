import type tableView from './tableView';
import type viewCell from './viewCell';
import type { CellData } from './viewCell';

/**
 * Fills a list anew while what is being read stays where it is, whatever has come or gone before it. At its start the
 * list shows what is new.
 */
export function reloadInPlace<Cell extends viewCell>(list: tableView<Cell>, data: CellData<Cell>): void {
  const before = list.getData().array;
  const extent = list._cellSize?.height;
  const { y } = list.getScrollOffset();
  list.reload(data);
  if (!extent || y <= 0) return;
  const first = Math.floor(y / extent);
  const kept = before.findIndex((item, at) => at >= first && data.array.includes(item));
  const moved = kept < 0 ? 0 : data.array.indexOf(before[kept]) - kept;
  if (!moved) return;
  list.scrollToOffset({ y: y + moved * extent });
  // No picture is drawn before the cells have followed
  list.update(0);
}
