/** A value object of its own with equal fields: lists are copied, table rows stay shared. */
export function copyOf<T extends object>(vo: T): T {
  const fields = Object.entries(vo).map(([name, value]) => [name, Array.isArray(value) ? [...value] : value]);
  return Object.assign(Object.create(Object.getPrototypeOf(vo)), Object.fromEntries(fields));
}
