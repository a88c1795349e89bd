import { defineConfig } from 'vitest/config';
import base from '../vitest.config.ts';

/** Plays instead of testing. */
export default defineConfig({
  ...base,
  test: {
    ...base.test,
    projects: undefined,
    include: ['tests/chance.ts'],
    testTimeout: 0,
    disableConsoleIntercept: true,
  },
});
