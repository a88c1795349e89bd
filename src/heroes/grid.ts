/** The grid on which a team stands: cells 1 to 9, three a row, the front row first. */
const PER_ROW = 3;

export const rowOf = (cell: number): number => Math.ceil(cell / PER_ROW);
export const placeOf = (cell: number): number => cell - PER_ROW * (rowOf(cell) - 1);

/**
 * Where a hero would go who is dragged from a cell: to the last one of its row that the touch came over. One of another
 * row calls it off; its own, and the ground between them, change nothing.
 */
export function aim(from: number, to: number | undefined, over: number | undefined): number | undefined {
  if (!over || over === from) return to;
  return rowOf(over) === rowOf(from) ? over : undefined;
}

/** Is a point, told from the middle of a box, within the diamond that the box holds? */
export const isInDiamond = (x: number, y: number, width: number, height: number): boolean =>
  Math.abs(x) / width + Math.abs(y) / height < 0.5;
