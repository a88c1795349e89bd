import { assemble } from './assemble';

// Everything of the game beyond the start: fetched behind the progress bar.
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
