/*
 * Lays out one log line, with the date over the time on the left and a rich text message beside
 * them.
 */
import { prefab } from '~/engine';
import ZhaoXiangLogItem from '~/officer/ZhaoXiangLogItem';
import { card, column, label, rich } from '~/ui/kit';

/**
 * The columns of 96 and 408 leave 48 of the 552 for the card's own spacing.
 */
export default prefab(
  ZhaoXiangLogItem,
  column(
    { w: 552, h: 82 },
    card(
      { h: 74 },
      column(
        { w: 96, align: 'center' },
        label('date', '12月31日', { size: 18, color: 0xb9c4e4, align: 'center' }),
        label('time', '00:00', { size: 20, align: 'center' }),
      ),
      rich('msgT', '', { size: 20, w: 408 }),
    ),
  ),
);
