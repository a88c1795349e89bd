import { format } from 'node:util';
import { afterAll, afterEach, beforeEach, expect, vi } from 'vitest';

/** What the console was told as an error since the last look, and during which test. */
const told: { error: Error; test?: string }[] = [];

// Files that share a process share this module, and so one wrapper
const { error: print } = console;
console.error = (...what) => {
  print(...what);
  const error = what.find(part => part instanceof Error) ?? new Error(format(...what));
  told.push({ error, test: expect.getState().currentTestName });
};

function look(): void {
  const [first, ...more] = told.splice(0);
  if (!first) return;
  const during = first.test ? ` during "${first.test}"` : '';
  const others = more.length ? `, the first of ${more.length + 1}` : '';
  const failure = new Error(`an error on the console${during}${others}. Who expects it mocks console.error`);
  // Its own place tells nothing
  failure.stack = '';
  failure.cause = first.error;
  throw failure;
}

/**
 * From here on an error on the console fails the test, since the game goes on after an exception. One that comes
 * between two tests fails the next. What a test mocks is mocked until its end.
 */
export function failOnErrors(): void {
  let isMocked = false;
  beforeEach(() => {
    isMocked = vi.isMockFunction(console.error);
    look();
  });
  afterEach(() => {
    if (!isMocked && vi.isMockFunction(console.error)) vi.mocked(console.error).mockRestore();
    look();
  });
  afterAll(look);
}
