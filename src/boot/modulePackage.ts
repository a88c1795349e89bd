/*
 * Bundles scripts and prefabs through eager globs, so that importing it is enough to have the
 * assembled modules.
 */
import './gamePackage';
import { useFigures } from '~/engine';
import { figures } from '~art/figures';
import '~art/index';
import { assemble } from './assemble';

// Runs before assemble, but after the globbed files, which are evaluated as static imports.
useFigures(figures);

// The whole game, with what signing in has brought already.
export const { modules } = assemble(
  import.meta.glob<{ default?: unknown }>(
    [
      '../**/*.ts',
      '!../**/*.test.ts',
      '!../**/{bench,testing}.ts',
      '!../engine/**',
      '!../boot/**',
      '!../dev/**',
      '!../net/schema/**',
    ],
    { eager: true },
  ),
  import.meta.glob<{ default?: unknown }>('../../prefabs/**/*.ts', { eager: true }),
);
