import { wallClock } from '~/engine';
import config from './config';
import type { ModuleTable } from './moduleTable';

/** What a script package brings: its modules by name, ready to run. */
export interface Package {
  modules: ModuleTable;
}

type Fetch = () => Promise<Package>;

/**
 * Where packages come from: `game` holds what signing in needs, `module` everything. Replaced in tests.
 */
const fetchers: Record<string, Fetch> = {
  game: () => import('./gamePackage'),
  module: () =>
    import.meta.env.DEV
      ? import('./looseModulePackage').then(({ load }) => load())
      : import('./modulePackage'),
};
const arrived = new Map<string, Package>();
/** Packages on their way, with all who wait for them. */
const coming = new Map<string, (() => void)[]>();
const LONGEST_PAUSE = 15_000;

/** Told each time that scripts or tables could not be fetched, with the seconds until the next attempt. */
export const trouble: { tell?: (name: string, seconds: number) => void } = {};

export function addPackage(name: string, fetch: Fetch): void {
  fetchers[name] = fetch;
  arrived.delete(name);
}

/**
 * Fetches a script package, once. Goes on trying, with longer pauses each time. Builds in one package bring everything
 * at the first call.
 */
export function loadPackage(wanted: string, done = () => {}): void {
  const name = config.isOnepack ? 'module' : wanted;
  if (!fetchers[name] || arrived.has(name)) done();
  else if (coming.has(name)) coming.get(name)!.push(done);
  else {
    coming.set(name, [done]);
    fetchPackage(name);
  }
}

function fetchPackage(name: string, tries = 0): void {
  fetchers[name]!().then(
    found => {
      const tell = () => {
        arrived.set(name, found);
        const all = coming.get(name) ?? [];
        coming.delete(name);
        for (const done of all) done();
      };
      if (config.isOnepack) found.modules.runAll(tell);
      else tell();
    },
    error => {
      console.error(`package ${name}`, error);
      const pause = Math.min(LONGEST_PAUSE, 1000 * 2 ** tries);
      trouble.tell?.(name, pause / 1000);
      wallClock.after(pause, () => fetchPackage(name, tries + 1));
    },
  );
}

/** A module by name, in whichever package it came; nothing before that is there. */
export function getModule<T>(name: string): T | undefined {
  const all = arrived.get('module')?.modules;
  const first = arrived.get('game')?.modules;
  return (all ?? (first?.has(name) ? first : undefined))?.request(name) as T | undefined;
}
