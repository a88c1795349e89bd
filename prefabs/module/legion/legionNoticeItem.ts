/*
 * Lays out one message row that can be tapped as a whole, which calls saveMethod.
 */
import { prefab } from '~/engine';
import LegionNoticeItem from '~/legion/home/LegionNoticeItem';
import { card, column, label, tapArea } from '~/ui/kit';

/**
 * The row is 84 high and its card 76, leaving 8 between neighbours.
 */
export default prefab(
  LegionNoticeItem,
  column(
    { w: 504, h: 84 },
    tapArea(
      '',
      'saveMethod',
      { w: 504, h: 76, pressed: 0.97 },
      card({ w: 504, h: 76 }, label('msgT', '', { size: 20, w: 470, h: 56, fit: true, wrap: true })),
    ),
  ),
);
