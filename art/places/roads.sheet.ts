/*
 * Lays one road picture per region on the board, the region's index giving the picture number from
 * 10001 up.
 */
import type { Sheet } from '../gallery/board';
import { pictures } from '../index';
import './index';
import { regions } from './regions';

const sheet: Sheet = board => {
  regions.forEach(({ name }, i) => {
    board.put(pictures.picture(`fight/field/${10001 + i}`), { width: 300, height: 583, caption: name });
  });
};
export default sheet;
