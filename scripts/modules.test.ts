/*
 * Fails as soon as the stored list differs from one made anew.
 */
import { readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import { LIST, listModules } from './modules';

it('lists the modules that there are', () => {
  expect(readFileSync(LIST, 'utf8') === listModules(), 'run npx tsx scripts/modules.ts').toBe(true);
});
