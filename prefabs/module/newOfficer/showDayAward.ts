/*
 * Lays out a small dialog with a centred strip of named rewards over a single spot that the draw
 * button and a stamp share.
 */
import { prefab } from '~/engine';
import ShowDayAward from '~/officer/ShowDayAward';
import { button, column, modal } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import { stamp } from '~/ui/kit/stamp';
import Lang from '~/words/Lang';

/**
 * Button and stamp are both placed by coordinates in the same 200 by 64 column, so they overlap
 * and neither moves the other.
 */
export default prefab(
  ShowDayAward,
  modal(
    Lang[101922],
    {},
    rewardStrip('items', { size: 96, w: 504, side: 'center', named: true }),
    column(
      { h: 64, w: 200, self: 'center', align: 'center', justify: 'center' },
      button('@draw', Lang[100350], 'getAward', { w: 200, at: { left: 0, top: 0 } }),
      stamp(Lang[100243], { name: 'taken', at: { left: 34, top: 4 } }),
    ),
  ),
);
