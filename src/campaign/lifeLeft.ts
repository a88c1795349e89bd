/** Per cent of a squad's life that are left; any loss shows. */
export function lifeLeft(left: number, full: number): number {
  if (left >= full) return 100;
  return 100 - Math.max(1, Math.floor(100 - 100 * Number((left / full).toFixed(3))));
}
