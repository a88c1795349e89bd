/*
 * Imports scripts and prefabs file by file and hands what came to assemble. load registers the
 * figures first, then has settle turn each table of loaders into a table of loaded files, scripts
 * before prefabs.
 */
import './gamePackage';
import { useFigures } from '~/engine';
import { figures } from '~art/figures';
import '~art/index';
import { assemble } from './assemble';
import type { Package } from './packages';

type Loads = Record<string, () => Promise<{ default?: unknown }>>;

/**
 * Without `eager` the glob gives functions, and a file is imported only when its function is
 * called.
 */
const files: Loads = import.meta.glob<{ default?: unknown }>([
  '../**/*.ts',
  '!../**/*.test.ts',
  '!../**/{bench,testing}.ts',
  '!../engine/**',
  '!../boot/**',
  '!../dev/**',
  '!../net/schema/**',
]);
const prefabs: Loads = import.meta.glob<{ default?: unknown }>('../../prefabs/**/*.ts');

async function settle(loads: Loads): Promise<Record<string, { default?: unknown } | undefined>> {
  // The catch belongs to each single load, since Promise.all would reject at the first failure. A
  // failed path stays in the table with undefined as its value.
  const entries = Object.entries(loads).map(async ([path, load]) => {
    const file = await load().catch(error => {
      console.warn(`${path} doesn't load: ${error}`);
      return undefined;
    });
    return [path, file] as const;
  });
  return Object.fromEntries(await Promise.all(entries));
}

/** The same package while developing: a file that doesn't load is reported, and the rest goes on. */
export async function load(): Promise<Package> {
  useFigures(figures);
  return assemble(await settle(files), await settle(prefabs));
}
