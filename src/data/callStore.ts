import { getModule } from '~/boot/packages';
import { noteUnbuilt } from '~/boot/unbuilt';
import type { Stores } from './stores';

/** Where stores are found by name. Replaced in tests. */
export const stores = { find: (name: string): unknown => getModule(name) };

type Call = (...args: never[]) => unknown;
type CallsOf<S> = { [K in keyof S]-?: NonNullable<S[K]> extends Call ? K : never }[keyof S];
type ArgumentsOf<F> = F extends (...args: infer A) => unknown ? A : never;
type ResultOf<F> = F extends (...args: never[]) => infer R ? R : never;

/** What a store offers, takes and answers: known for those that exist, anything for those that are still to come. */
type Operation<N> = N extends keyof Stores ? CallsOf<Stores[N]> : string;
type Member<N, O> = N extends keyof Stores
  ? O extends keyof Stores[N]
    ? NonNullable<Stores[N][O]>
    : never
  : (...args: unknown[]) => unknown;

/** Calls an operation of a feature's store; a feature that isn't there yet is skipped. */
export function callStore<N extends string, O extends Operation<N>>(
  name: N,
  operation: O,
  ...args: ArgumentsOf<Member<N, O>>
): ResultOf<Member<N, O>> | undefined {
  const store = stores.find(name) as Record<string, unknown> | undefined;
  if (!store) return undefined;
  const call = store[operation as string];
  if (typeof call === 'function') return call.apply(store, args) as ResultOf<Member<N, O>>;
  noteUnbuilt(`${name}.${String(operation)}`);
  return undefined;
}

/** Writes fields of a feature's store, or of a record that it keeps; nothing while either isn't there. */
export function setStore<N extends string>(
  name: N,
  fields: N extends keyof Stores ? Partial<Stores[N]> : object,
): void;
export function setStore(name: string, fields: object, part: string): void;
export function setStore(name: string, fields: object, part?: string): void {
  const store = stores.find(name) as Record<string, object | undefined> | undefined;
  const target = part ? store?.[part] : store;
  if (target) Object.assign(target, fields);
}
