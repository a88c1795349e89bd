/*
 * Lays the pictures of the places out on a gallery board to be looked at together. Each is asked
 * for by its path, as elsewhere, and handed to the board in a fixed order: banners, then after a
 * line the login picture, battles, page, generals and the eleven chapters.
 */
import type { Sheet } from '../gallery/board';
import { pictures } from '../index';
import { banners } from './banners';

const sheet: Sheet = board => {
  for (const name of Object.keys(banners)) board.put(pictures.picture(`banner/${name}`), { caption: name });
  board.line();
  board.put(pictures.picture('loginGame_bg'), { width: 400, height: 778, caption: 'login' });
  for (const n of [2, 3])
    board.put(pictures.picture(`fight/fightBg/fight_bg_${n}`), {
      width: 400,
      height: 778,
      caption: `battle ${n}`,
    });
  for (const n of [7, 11])
    board.put(pictures.picture(`fight/fightBg/fight_bg_${n}`), {
      width: 400,
      height: 778,
      caption: `battle ${n}`,
    });
  board.put(pictures.picture('bg/page'), { width: 400, height: 710, caption: 'page' });
  for (const name of ['tavrin_general_bg', 'general_jj', 'general_zs'])
    board.put(pictures.picture(`bg/general/${name}`), { width: 400, height: 431 });
  for (let i = 1; i <= 11; i++) board.put(pictures.picture(`chapter/q_${i}`), { width: 160, height: 100 });
};
export default sheet;
