/*
 * Holds the character lists that the fonts are cut to against the finished tables. The lists are
 * gathered from source text, so a name that is put together while the tables are made could have a
 * letter that no source shows.
 */
import { expect, test } from 'vitest';
import { tables } from '../world/tables';
import { BROKEN, neededCharacters, SHORT } from './cutFonts';

/** Letters that a font lacks, whatever it leaves to that of all other texts. */
const lacking = (texts: readonly string[], font = '') =>
  [...new Set(texts.join(''))].filter(
    letter => letter > ' ' && !font.includes(letter) && !BROKEN.test(letter),
  );

test('the cut fonts have every letter of the tables, also of names that are put together', () => {
  const { text, title } = neededCharacters();
  // Goes through tables, rows and columns; only columns that are strings themselves count.
  const textsOf = (all: object) =>
    Object.values(all)
      .flatMap(rows => Object.values<object>(rows))
      .flatMap(row => Object.values(row))
      .filter(value => typeof value === 'string');
  // Players' names are no titles
  const { Names, ...named } = tables;
  const titles = textsOf(named).filter(({ length }) => length <= SHORT);
  // With hardly any titles found, the check of their letters would pass without proving anything.
  expect(titles.length).toBeGreaterThan(1000);
  const where = 'add the folder that writes them to ALL in scripts/cutFonts.ts';
  expect(lacking(textsOf(tables), text), where).toEqual([]);
  expect(lacking(titles, title), where).toEqual([]);
});

test('the first scenes have the letters of their titles', () => {
  expect(lacking(['云路英雄', '校验', '选择服务器'], neededCharacters()['title-start'])).toEqual([]);
});
