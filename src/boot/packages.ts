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

interface Load {
  waiting: (() => void)[];
  failures: number;
  /** Ends the pause after a failure. */
  hurry?: () => void;
}
/** Packages on their way. */
const coming = new Map<string, Load>();
const LONGEST_PAUSE = 15_000;

/** Told each time that scripts or tables could not be fetched, with the seconds until the next attempt. */
export const trouble: { tell?: (name: string, seconds: number) => void } = {};

export function addPackage(name: string, fetch: Fetch): void {
  fetchers[name] = fetch;
  arrived.delete(name);
}

/**
 * Fetches a script package, once. Goes on trying, with longer pauses each time, and at once when somebody else needs it.
 * Builds in one package bring everything at the first call.
 */
export function loadPackage(wanted: string, done = () => {}): void {
  const name = config.isOnepack ? 'module' : wanted;
  if (!fetchers[name] || arrived.has(name)) {
    done();
    return;
  }
  const load = coming.get(name) ?? { waiting: [], failures: 0 };
  load.waiting.push(done);
  if (coming.has(name)) load.hurry?.();
  else fetchPackage(name, load);
}

function fetchPackage(name: string, load: Load): void {
  coming.set(name, load);
  fetchers[name]!().then(
    found => {
      const tell = () => {
        arrived.set(name, found);
        coming.delete(name);
        for (const done of load.waiting) done();
      };
      if (config.isOnepack) found.modules.runAll(tell);
      else tell();
    },
    error => {
      console.error(`package ${name}`, error);
      const pause = Math.min(LONGEST_PAUSE, 1000 * 2 ** load.failures++);
      trouble.tell?.(name, pause / 1000);
      const stop = wallClock.after(pause, () => load.hurry?.());
      load.hurry = () => {
        stop();
        load.hurry = undefined;
        fetchPackage(name, load);
      };
    },
  );
}

/** A module by name, in whichever package it came; nothing before that is there. */
export function getModule<T>(name: string): T | undefined {
  const all = arrived.get('module')?.modules;
  const first = arrived.get('game')?.modules;
  return (all ?? (first?.has(name) ? first : undefined))?.request(name) as T | undefined;
}
