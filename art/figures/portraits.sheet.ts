/*
 * Lays out the heads of heroes, foes, pets and beasts on framed tiles, then a row of general
 * pictures and a row of faces.
 */
import { type Board, cell, type Sheet } from '../gallery/board';
import { pictures } from '../index';
import { beasts, pets } from './beasts';
import { foes, heroes } from './cast';
import './pictures';

const sheet: Sheet = (board: Board) => {
  // i % 6 runs the frames from quality2 to quality7; the seventh head is back at quality2.
  [...heroes, ...foes, ...pets, ...beasts].forEach(({ id }, i) => {
    board.add(
      cell(104, pictures.frame('ui', `quality${2 + (i % 6)}`), pictures.picture(`head/${id}`), 1),
      104,
      104,
    );
  });
  board.line();
  for (const id of [1, 2, 8, 15, 22, 107]) board.put(pictures.picture(`general/${id}`));
  board.line();
  for (const name of ['attack', 'heroine_body_610004', '205'])
    board.put(pictures.picture(`Face/${name}`), { width: 390, height: 420 });
};
export default sheet;
