/*
 * Builds the gem dialog of a hero: a board of eight seats, a line for the bonus, and buttons to
 * the bag, joining, souls and the ways to get more.
 */
import { prefab } from '~/engine';
import GeneralGemUI from '~/heroes/GeneralGemUI';
import { seatBoard } from '~/heroes/SeatBoard';
import { button, dot, flow, modal, rich } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * Four buttons and three gaps need 4 x 128 + 3 x 10 = 542, just inside the 548 of the bonus line,
 * so a wider or fifth button would not fit beside them.
 */
const look = { w: 128, minW: 128, size: 22 } as const;

export default prefab(
  GeneralGemUI,
  modal<GeneralGemUI>(
    Lang[100605],
    { w: 604 },
    seatBoard('board', { seats: 8, values: 4, ground: 'bg/general/gem_bg' }),
    rich('bonus', '', { size: 20, w: 548, align: 'center' }),
    flow<GeneralGemUI>(
      { name: 'buttons', justify: 'center', gap: 10 },
      button('', Lang[101348], 'openBag', { ...look, look: 'Blue' }),
      button('', Lang[101346], 'openJoining', look, dot('joinDot')),
      button('@souls', Lang[104133], 'openSouls', look, dot('soulDot')),
      button('@more', '获取途径', 'getMore', { ...look, look: 'Blue' }),
    ),
  ),
);
