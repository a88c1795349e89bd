/*
 * Checks that the pictures named by sources and tables exist and that different things can be told
 * apart. The first test gathers quoted words and table cells, asks `pictures` for those that look
 * like paths, and then reads `missing()`, so the asking has to come first. The second groups table
 * rows by their look and expects one name in each group.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { gradeOf, imageOf } from '~/data/itemKinds';
import { missing, pictures } from '~art/index';
import { tables } from '../../world/tables';
import { stuffOf, symbolsOf } from './resolve';

/** Signs and things, as code and tables name them. */
const PATH = /^(?:icon|sign|plate|skill|item)(?:\/[\w+-]+)+$/;

/**
 * The folders are relative, so the tests have to run from the project's root.
 */
const sources = ['src', 'prefabs', 'world'].flatMap(folder =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter(file => /(?<!\.test|\.generated)\.ts$/.test(file))
    .map(file => readFileSync(`${folder}/${file}`, 'utf8')),
);

test('each sign that code and tables name says something', () => {
  // The closing quote must equal the opening one, and `$` and braces are no word characters, so a
  // path put together in a template is not found here.
  const quoted = sources.flatMap(text =>
    [...text.matchAll(/(['"`])([\w/+-]+)\1/g)].map(([, , word]) => word!),
  );
  const cells = Object.values(tables)
    .flatMap(rows => Object.values<object>(rows))
    .flatMap(row => Object.values(row));
  const functions = [tables.ItemGetWays, tables.Talents, tables.FunctionOpens].flatMap(rows =>
    Object.values<{ icon: string }>(rows),
  );
  // These tables hold the icon without its folder, so `item/` is put before it.
  const named = [...quoted, ...cells, ...functions.map(({ icon }) => `item/${icon}`)];
  for (const path of new Set(named)) if (PATH.test(String(path))) pictures.picture(path);
  expect(
    missing(),
    'Nobody knows these words: give them a symbol in art/icons/words.ts, then run `npx tsx scripts/art-icons.ts`',
  ).toEqual([]);
});

test('things that differ look different', () => {
  const { Items, Equipments, Relics, MagicWeapons } = tables;
  const seen = new Map<string, string[]>();
  for (const row of [Items, Equipments, Relics, MagicWeapons].flatMap(rows => Object.values(rows))) {
    const path = imageOf(row);
    const symbols = symbolsOf(path);
    // Two `icon/` paths can lead to the same figure, so these are compared by symbols and stuff;
    // other paths stand for themselves. The grade counts too, so one figure in two grades passes.
    const picture = path.startsWith('icon/') ? { symbols, stuff: stuffOf(path, symbols) } : path;
    const look = JSON.stringify([gradeOf(row), picture]);
    seen.set(look, [...(seen.get(look) ?? []), row.name]);
  }
  expect([...seen.values()].filter(names => names.length > 1)).toEqual([]);
});
