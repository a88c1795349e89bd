import { getModule } from '~/boot/packages';
import type { Singles } from '~/modules.generated';

type Stores = { readonly [N in keyof Singles]?: Singles[N] };

let find: (name: string) => unknown = getModule;

/** Stores come from elsewhere, for tests; without an argument from the game again. */
export function useStores(from: (name: string) => unknown = getModule): void {
  find = from;
}

/** The features' stores by name; one is missing until the game has loaded: `stores.mailData?.addEmailData?.(mails)`. */
export const stores: Stores = new Proxy({}, { get: (_, name) => find(name as string) });

/** Writes fields of a store, or of a record that it keeps; nothing while it isn't there. */
export function write<S extends object>(store: S | undefined, fields: Partial<S>): void {
  if (store) Object.assign(store, fields);
}
