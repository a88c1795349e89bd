import { getModule } from '~/boot/packages';
import type { Component } from '~/engine';
import type { Singles } from '~/modules.generated';
import type * as Message from '~/net/messages.generated';

type Loads = () => void;

/** What the game already asks of stores that are still to be built. Once one stands, its file holds. */
interface ToCome {
  SevenCamivalData: {
    /** Day of the role on which it stands. */
    days: number;
    init: Loads;
    updataTaskList(tasks: Message.TaskVo[]): void;
    haveNotGet(first?: number, last?: number): boolean;
    /** The open panel. */
    sevenUI: Component;
  };
}

type Standing = { readonly [N in keyof Singles]?: Singles[N] };
type Expected = { readonly [N in Exclude<keyof ToCome, keyof Singles>]?: Partial<ToCome[N]> };
interface Stores extends Standing, Expected {}

let find: (name: string) => unknown = getModule;

/** Stores come from elsewhere, for tests; without an argument from the game again. */
export function useStores(from: (name: string) => unknown = getModule): void {
  find = from;
}

/** The features' stores by name; one that isn't built yet is missing: `stores.mailData?.addEmailData?.(mails)`. */
export const stores: Stores = new Proxy({}, { get: (_, name) => find(name as string) });

/** Writes fields of a store, or of a record that it keeps; nothing while it isn't there. */
export function write<S extends object>(store: S | undefined, fields: Partial<S>): void {
  if (store) Object.assign(store, fields);
}
