/*
 * Shows one log entry on a card: date over time on the left, the text beside them and a mark
 * pinned near the right edge. The cell is 8 higher than the card, which keeps stacked entries
 * apart.
 */
import { prefab } from '~/engine';
import { card, column, label, rich } from '~/ui/kit';
import { GameLogItem } from '~/ui/kit/GameLog';

export default prefab(
  GameLogItem,
  column(
    { w: 504, h: 82 },
    card(
      { h: 74 },
      column(
        { w: 96, align: 'center' },
        label('date', '', { size: 18, color: 0xb9c4e4, align: 'center', w: 96 }),
        label('time', '', { size: 20, align: 'center', w: 96 }),
      ),
      rich('text', '', { size: 20, w: 316 }),
      label('mark', '', { size: 30, w: 40, align: 'center', at: { right: 14, top: 17 } }),
    ),
  ),
);
