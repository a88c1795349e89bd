import { expect, test } from 'vitest';
import { tables } from '../world/tables';
import { BROKEN, neededCharacters } from './cutFonts';

test('the cut fonts have every letter of the tables, also of names that are put together', () => {
  const { text = '', title = '' } = neededCharacters();
  const texts = Object.values(tables)
    .flatMap(rows => Object.values<object>(rows))
    .flatMap(row => Object.values(row))
    .filter(value => typeof value === 'string');
  const lacking = [...new Set(texts.join(''))].filter(
    letter => letter > ' ' && !(text.includes(letter) && (title.includes(letter) || BROKEN.test(letter))),
  );
  expect(texts.length).toBeGreaterThan(1000);
  expect(lacking, 'add the folder that writes them to ALL in scripts/cutFonts.ts').toEqual([]);
});
