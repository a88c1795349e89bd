import { readdirSync, readFileSync } from 'node:fs';
import { expect, it } from 'vitest';

it('has every file of commands in its list', () => {
  const index = readFileSync(new URL('index.ts', import.meta.url), 'utf8');
  const files = readdirSync(new URL('.', import.meta.url)).filter(file => !/^index\.|\.test\.ts$/.test(file));
  expect(files.filter(file => !index.includes(` from './${file.slice(0, -3)}';`))).toEqual([]);
});
