/*
 * Reads the sources of sign-in, channels and net as plain text, collects by pattern the panels
 * they open and the stores they name, and checks that importing gamePackage alone has registered
 * them all.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { expect, test } from 'vitest';
import { findPrefab } from '~/engine';
import { type Opener, openers } from '~/ui/openers';
import { modules } from './gamePackage';

const at = (path: string) => fileURLToPath(new URL(path, import.meta.url));
const sources = ['../login', '../channels', '../net'].flatMap(folder =>
  readdirSync(at(folder))
    .filter(file => /(?<!\.test|\.generated)\.ts$/.test(file))
    .map(file => readFileSync(at(`${folder}/${file}`), 'utf8')),
);
/**
 * Gathers the first capture group of each match, without duplicates.
 */
const named = (texts: string[], pattern: RegExp) => [
  ...new Set(texts.flatMap(text => [...text.matchAll(pattern)].map(([, name]) => name!))),
];

test('the sign-in has all that it opens and looks up, before the rest of the game has come', () => {
  const opened = named(sources, /\buicreator\.(\w+)/g).flatMap(
    name => (openers as Record<string, Opener | undefined>)[name]?.path ?? [],
  );
  const panels = new Set(['scene/login', 'panel/toastLayer', 'panel/waitIndicator', ...opened]);
  // With the cells of their lists
  for (const path of panels) {
    const text = readFileSync(at(`../../prefabs/${path}.ts`), 'utf8');
    for (const inner of named([text], /'((?:module|panel|cell)\/[\w/]+)'/g)) panels.add(inner);
  }
  expect([...panels].filter(path => !findPrefab(path))).toEqual([]);
  // Proves that the search got down to a nested cell; a pattern that matched nothing would pass
  // the check above.
  expect(panels).toContain('module/selectSer/selectSerRightItem');

  const asked = named(sources, /\bstores\.(\w+)/g);
  expect(asked.filter(name => !modules.has(name))).toEqual([]);
});
