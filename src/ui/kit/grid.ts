import type tableView from '../list/tableView';
import type { ListData } from '../list/viewCell';

/** How much of the next line is seen where there are more: it tells that the list scrolls. */
const PEEK = 0.3;

/** Fills a list that is as large as its cells need, up to so many beside and below one another. */
export function fillGrid<D extends ListData>(
  list: tableView,
  data: D,
  [columns, rows]: readonly [number, number],
): void {
  const { length } = data.array;
  const { node, view, content, cell } = list;
  const width = Math.min(columns, length) * cell!.width;
  const lines = Math.ceil(length / columns);
  const height = (lines > rows ? rows + PEEK : lines) * cell!.height;
  for (const part of [node, view, content]) part.setSize(width, height);
  list.initTableView(length, data, true, false);
}
