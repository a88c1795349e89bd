/*
 * Shows a hero's magic on a board of four seats and six values, with buttons below for the bag,
 * for joining and for ways to get more.
 */
import { prefab } from '~/engine';
import MagicUI from '~/heroes/MagicUI';
import { seatBoard } from '~/heroes/SeatBoard';
import { button, dot, flow, modal } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * Three buttons of 168 and two gaps of 20 take 544 of the 604.
 */
export default prefab(
  MagicUI,
  modal<MagicUI>(
    Lang[104019],
    { w: 604 },
    seatBoard('board', { seats: 4, values: 6 }),
    flow<MagicUI>(
      { name: 'buttons', justify: 'center', gap: 20 },
      button('', Lang[104022], 'openBag', { look: 'Blue', w: 168, size: 24 }),
      button('', Lang[104023], 'openJoining', { w: 168, size: 24 }, dot('joinDot')),
      button('@more', '获取途径', 'getMore', { look: 'Blue', w: 168, size: 24 }),
    ),
  ),
);
