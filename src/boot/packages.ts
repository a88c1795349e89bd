import { wallClock } from '~/engine';
import type { ModuleTable } from './moduleTable';

/** What a script package brings: its modules by name, ready to run. */
export interface Package {
  modules: ModuleTable;
}

type Fetch = () => Promise<Package>;

/** Where packages come from. Replaced in tests. */
const fetchers: Record<string, Fetch> = {
  game: () =>
    import.meta.env.DEV ? import('./looseGamePackage').then(({ load }) => load()) : import('./gamePackage'),
};
const arrived = new Map<string, Package>();
const LONGEST_PAUSE = 15_000;

/** Told each time that a package could not be fetched, with the seconds until the next attempt. */
export const trouble: { tell?: (name: string, seconds: number) => void } = {};

export function addPackage(name: string, fetch: Fetch): void {
  fetchers[name] = fetch;
  arrived.delete(name);
}

/** Fetches a script package and runs its modules. Goes on trying, with longer pauses each time. */
export function loadPackage(name: string, done?: () => void, tries = 0): void {
  const fetch = fetchers[name];
  if (!fetch || arrived.has(name)) {
    done?.();
    return;
  }
  fetch().then(
    found => {
      arrived.set(name, found);
      found.modules.runAll(() => done?.());
    },
    error => {
      console.error(`package ${name}`, error);
      const pause = Math.min(LONGEST_PAUSE, 1000 * 2 ** tries);
      trouble.tell?.(name, pause / 1000);
      wallClock.after(pause, () => loadPackage(name, done, tries + 1));
    },
  );
}

/** A module of the game package by name; nothing before the package is there. */
export function getModule<T>(name: string): T | undefined {
  return arrived.get('game')?.modules.request(name) as T | undefined;
}
