import type { Node } from '~/engine';
import { glide } from '../motion/feel';
import type tableView from './tableView';

const SECONDS = 0.25;

/** One row has gone from a list, or down to its end: the rows behind it move up into their new places. */
export function closeUp(list: tableView, before: readonly unknown[], now: readonly unknown[]): void {
  const from = before.findIndex((item, i) => item !== now[i]);
  if (from < 0 || before[from + 1] !== now[from]) return;
  list.getCells(cells => {
    for (const cell of cells) if (Number(cell.parent?.name) >= from) rise(cell);
  });
}

function rise(cell: Node): void {
  const home = -cell.height / 2 - cell.bottom;
  glide(cell, SECONDS, share => {
    cell.y = home - (1 - share) * cell.height;
  });
}
