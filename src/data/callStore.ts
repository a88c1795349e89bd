import { getModule } from '~/boot/packages';
import { noteUnbuilt } from '~/boot/unbuilt';

/** Where stores are found by name. Replaced in tests. */
export const stores = { find: (name: string): unknown => getModule(name) };

/** Calls an operation of a feature's store; a feature that isn't there yet is skipped. */
export function callStore(name: string, operation: string, ...args: unknown[]): unknown {
  const store = stores.find(name) as Record<string, unknown> | undefined;
  if (!store) return undefined;
  const call = store[operation];
  if (typeof call === 'function') return call.apply(store, args);
  noteUnbuilt(`${name}.${operation}`);
  return undefined;
}

/** Writes fields of a feature's store, or of a record that it keeps; nothing while either isn't there. */
export function setStore(name: string, fields: object, part?: string): void {
  const store = stores.find(name) as Record<string, object | undefined> | undefined;
  const target = part ? store?.[part] : store;
  if (target) Object.assign(target, fields);
}
