import type tableView from '../list/tableView';
import { roomFor } from '../list/tableView';
import type viewCell from '../list/viewCell';
import type { CellData } from '../list/viewCell';

/** Fills a list that is as large as its cells need, up to so many beside and below one another. */
export function fillGrid<Cell extends viewCell>(
  list: tableView<Cell>,
  data: CellData<Cell>,
  [columns, rows]: readonly [number, number],
): void {
  const { length } = data.array;
  const { node, view, content, cell } = list;
  const width = Math.min(columns, length) * cell!.width;
  const height = roomFor(length / columns, rows) * cell!.height;
  for (const part of [node, view, content]) part.setSize(width, height);
  list.isCentred = true;
  list.initTableView(length, data, true, false);
}
