import type { Cell } from './board';

/** One mark of a way that is shown on the ground. */
export interface Piece {
  cell: Cell;
  piece: 'stay' | 'start' | 'line' | 'turn' | 'end';
  /** Clockwise. */
  angle: number;
}

/** Direction from one cell to its neighbour: 0 to the right, then clockwise. */
function angleTo(from: Cell, to: Cell): number {
  if (to.x !== from.x) return to.x > from.x ? 0 : 180;
  return to.y > from.y ? -90 : 90;
}

/** A turn joins two edges; at 0 these are the lower and the left one. */
const turns: Readonly<Record<string, number>> = { '90 180': 0, '-90 180': 90, '-90 0': 180, '0 90': -90 };

/** The marks that draw a way from cell to cell. */
export function piecesOf(path: readonly Cell[]): Piece[] {
  return path.map((cell, i) => {
    const before = path[i - 1];
    const after = path[i + 1];
    if (!before)
      return after
        ? { cell, piece: 'start', angle: angleTo(cell, after) }
        : { cell, piece: 'stay', angle: 0 };
    if (!after) return { cell, piece: 'end', angle: angleTo(before, cell) };
    const edges = [angleTo(cell, before), angleTo(cell, after)].sort((a, b) => a - b);
    const turn = turns[edges.join(' ')];
    if (turn !== undefined) return { cell, piece: 'turn', angle: turn };
    return { cell, piece: 'line', angle: before.x === after.x ? 90 : 0 };
  });
}
