/*
 * Lays out the heroes, their forms and the foes on a board as stills captioned with id and key,
 * then heroes and foes again at small size without captions.
 */
import type { Sheet } from '../gallery/board';
import { foes, forms, heroes, type Member } from './cast';
import { still } from './still';

const sheet: Sheet = board => {
  const show = (list: readonly Member[], scale: number, captions = true) => {
    for (const { id, key } of list)
      board.add(
        still(`fight/spine/${id}`, scale),
        190 * scale,
        236 * scale,
        captions ? `${id} ${key}` : undefined,
      );
  };
  board.heading('Heroes');
  show(heroes, 1);
  board.heading('Their changed forms');
  show(forms, 1);
  board.heading('At 60 pixels');
  // 0.27 of the cell's height of 236 gives about 64 pixels.
  show(heroes, 0.27, false);
  board.heading('Foes');
  show(foes, 1);
  show(foes, 0.27, false);
};
export default sheet;
