/*
 * Checks that the list in index.ts imports each command file of this folder, and that merging
 * handler sets refuses an accidental duplicate.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import { type Handlers, instead, together } from '../handler';

it('has every file of commands in its list', () => {
  const index = readFileSync(new URL('index.ts', import.meta.url), 'utf8');
  const files = readdirSync(new URL('.', import.meta.url)).filter(file => !/^index\.|\.test\.ts$/.test(file));
  // The match is on text, so an import must keep this exact form, with single quotes and the
  // semicolon.
  expect(files.filter(file => !index.includes(` from './${file.slice(0, -3)}';`))).toEqual([]);
});

it('has one handler for a command; another may only take its place on purpose', () => {
  const first: Handlers = { login: () => ({ sid: 'first' }) };
  expect(() => together(first, { login: () => ({}) })).toThrow('"login" has two handlers');
  const later = instead<'login'>(() => ({}));
  expect(together(first, { login: later }).login).toBe(later);
});
