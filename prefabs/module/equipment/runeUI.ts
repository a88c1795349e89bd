/*
 * Shows a hero's runes on a board of six seats and four values, with the bonus text below and a
 * button that leads to sources of more runes.
 */
import { prefab } from '~/engine';
import RuneUI from '~/heroes/RuneUI';
import { seatBoard } from '~/heroes/SeatBoard';
import { button, modal, rich } from '~/ui/kit';

export default prefab(
  RuneUI,
  modal(
    '符文',
    { w: 604 },
    seatBoard('board', { seats: 6, values: 4, ground: 'bg/rune/rune_bghigh' }),
    rich('bonus', '', { size: 18, w: 548, align: 'center' }),
    button('@more', '获取途径', 'getMore', { look: 'Blue', w: 168, size: 24, self: 'center' }),
  ),
);
