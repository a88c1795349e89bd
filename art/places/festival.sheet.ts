/*
 * Lays the festival's pictures out on a gallery board: three captioned scenes first, then the nine
 * puzzle pieces and the card back.
 */
import type { Sheet } from '../gallery/board';
import { pictures } from '../index';

const sheet: Sheet = board => {
  for (const name of ['nian_alive', 'nian_die', 'nian_town'])
    board.put(pictures.picture(`bg/newYearActivity/${name}`), { caption: name });
  board.line();
  for (let i = 1; i <= 9; i++) board.put(pictures.picture(`newYear/card3_${i}`));
  board.put(pictures.picture('newYear/newYear_cardBG'));
};
export default sheet;
