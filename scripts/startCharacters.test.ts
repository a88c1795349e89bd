/*
 * Compares the characters that the first scenes need with the list kept beside the start fonts; a
 * failure prints the missing ones.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { startCharacters } from './startCharacters';

test('the start fonts have every character of the first scenes (else: npx tsx scripts/fonts.ts start)', () => {
  const has = readFileSync(new URL('../src/engine/text/fonts/start.txt', import.meta.url), 'utf8');
  expect([...startCharacters()].filter(c => !has.includes(c)).join('')).toBe('');
});
