type Place = (
  i: number,
  w: number,
  h: number,
  n?: number,
  gx?: number,
  gy?: number,
) => [x: number, y: number];

/** Places of cells in a grid, `n` in a line, from the upper left. */
const layoutUtil: Record<'vertical' | 'horizontal', Place> = {
  vertical: (i, w, h, n = 1, gx = 0, gy = 0) => [(i % n) * (w + gx), -Math.floor(i / n) * (h + gy)],
  horizontal: (i, w, h, n = 1, gx = 0, gy = 0) => [Math.floor(i / n) * (w + gx), -(i % n) * (h + gy)],
};
export default layoutUtil;
