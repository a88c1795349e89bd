/** What a browser's storage has of use here. */
export type TextStore = Pick<Storage, 'getItem' | 'setItem' | 'removeItem'>;

let replaced: TextStore | undefined;
/** Texts that the store would not take. They last as long as the page. */
const unsaved = new Map<string, string>();

/** Puts another store behind `storage`; without one the browser's is back. */
export function useStorage(store?: TextStore): void {
  replaced = store;
  unsaved.clear();
}

/** A store may be missing, forbidden or full: then `fallback` counts. */
function attempt<T>(use: (store: TextStore) => T, fallback: () => T): T {
  try {
    return use(replaced ?? globalThis.localStorage);
  } catch {
    return fallback();
  }
}

/** Texts that outlast the page. A text never stored is `undefined`, an empty one is ''. */
export const storage = {
  get(key: string): string | undefined {
    const text = unsaved.get(key);
    return (
      text ??
      attempt<string | undefined>(
        store => store.getItem(key) ?? undefined,
        () => undefined,
      )
    );
  },

  set(key: string, text: string): void {
    unsaved.delete(key);
    attempt<unknown>(
      store => store.setItem(key, text),
      () => unsaved.set(key, text),
    );
  },

  remove(key: string): void {
    unsaved.delete(key);
    attempt(
      store => store.removeItem(key),
      () => {},
    );
  },
};
