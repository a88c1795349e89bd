/*
 * Shows the lucky draw from top to bottom: the highest win, the reels, the cost with the button
 * that calls Rolling, and the draws left. The amounts are picture digits that start at 0.
 */
import { tabPage } from '~/events/hub/TabPage';
import LuckyDrawing from '~/events/wheels/LuckyDrawing';
import { reels } from '~/events/wheels/Reels';
import { button, column, digits, dot, flow, label, skin, sprite } from '~/ui/kit';
import Lang from '~/words/Lang';

const line = { gap: 8, justify: 'center', align: 'center' } as const;
/**
 * Spread into digits after the name, so the order is font, prefix, starting text. Without "as
 * const" it would be a plain array, which TypeScript won't spread into fixed parameters.
 */
const small = ['font', 'LuckyDrawing_little-', '0'] as const;

export default tabPage(
  LuckyDrawing,
  { title: '幸运抽奖', text: '花小钱，中大奖', picture: 'banner/treasure', time: Lang[100590] },
  skin(
    'cardLight',
    { grow: 1, pad: 24, gap: 28, justify: 'center', align: 'center' },
    flow(
      { h: 52, ...line },
      label('', '本次最高可得', { size: 26 }),
      digits('highnum', 'font', 'LuckyDrawing_', '0'),
      sprite('', 'icon/gold', { w: 44, h: 44 }),
    ),
    reels('reels'),
    column(
      { gap: 12, align: 'center' },
      flow({ h: 36, ...line }, sprite('', 'icon/gold', { w: 32, h: 32 }), digits('costgold', ...small)),
      button('rollbtn', Lang[100589], 'Rolling', { w: 240 }, dot('red')),
      label('', Lang[105037], { size: 20, color: 0xb9c4e4 }),
    ),
    column(
      { h: 72, gap: 8, align: 'center' },
      flow({ h: 32, ...line }, label('', '剩余次数', { size: 22 }), digits('lessnum', ...small)),
      label('way', '', { size: 20, quality: 5, align: 'center' }),
    ),
  ),
);
