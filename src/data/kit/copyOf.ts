/** A value object of its own with equal fields: lists are copied, table rows stay shared. */
export function copyOf<T extends object>(vo: T): T {
  const copy = Object.assign(Object.create(Object.getPrototypeOf(vo)), vo);
  for (const name in copy) if (Array.isArray(copy[name])) copy[name] = [...copy[name]];
  return copy;
}
