/*
 * Sets out the icons under headings: numbered kinds on the frames of their grades, then single
 * words and families, and last a mixed group of small icons, plates, combined symbols and high
 * rune numbers. Framed icons go through put; small icons and plates go to the board without a
 * frame.
 */
import { pictures } from '~art/index';
import { families, words } from '../icons/words';
import { cell, type Sheet } from './board';

/** Every kind at every grade, then every word and every family. */
const sheet: Sheet = board => {
  const put = (path: string, grade: number, size = 84) =>
    board.add(
      cell(size, pictures.frame('ui', `quality${grade}`), pictures.picture(path)),
      size,
      size,
      path.replace(/^icon\//, ''),
    );
  board.heading('kinds at grades 1 to 10');
  const kinds = 'gem/attack gem/life rune stone/ magic/ dragonball/ contract/ emblem/ skill/';
  for (const kind of kinds.split(' ')) {
    board.line();
    // The joint depends on the kind: 'stone/' gives icon/stone/3, 'rune' gives icon/rune/3 and
    // 'gem/attack' gives icon/gem/attack-3.
    for (let n = 1; n <= 10; n++)
      put(`icon/${kind}${kind.endsWith('/') ? '' : kind === 'rune' ? '/' : '-'}${n}`, n);
  }
  board.heading('words');
  Object.keys(words).forEach((word, i) => {
    // The grade has no meaning here; it runs from 1 to 7 and starts again.
    put(`icon/item/${word}`, 1 + (i % 7), 70);
  });
  for (const [name, family] of Object.entries(families)) {
    board.heading(name);
    // Only the length of a family counts here, as its pictures are numbered from 1.
    family.forEach((_, i) => {
      put(`icon/${name}/${i + 1}`, 1 + (i % 7), 70);
    });
  }
  board.heading('small, plates, two symbols, later rounds');
  for (const word of [
    'money',
    'gold',
    'exp',
    'power',
    'castle',
    'heroes',
    'backpack',
    'pet',
    'chat',
    'mail',
    'time',
  ]) {
    board.put(pictures.picture(`icon/${word}`), { caption: word });
  }
  board.line();
  for (const word of [
    'arena',
    'legion',
    'copy',
    'welfare',
    'shop',
    'mail',
    'draw',
    'boss',
    'rank',
    'holiday',
    'fund',
  ]) {
    board.put(pictures.picture(`plate/${word}`), { caption: word });
  }
  board.line();
  for (const name of [
    'chest+gem',
    'box+weapon',
    'scroll+fire',
    'bag+rune',
    'fragment+horn',
    'stone-fire',
    'stone-ice',
  ]) {
    put(`icon/item/${name}`, 5);
  }
  for (const n of [30, 60, 90, 120]) put(`icon/rune/${n}`, 6);
};
export default sheet;
