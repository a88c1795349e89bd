import type { Tree } from '~/engine';
import { column, label, sprite, title } from '~/ui/kit';
import { timeLine } from '~/ui/kit/TimeLine';
import Lang from '~/words/Lang';
import type specialGiftsUI from './specialGiftsUI';

/** The voucher itself: what it is worth, when it counts, and for how long. */
export const voucherTree = <C extends specialGiftsUI>(): Tree<C> =>
  column<specialGiftsUI>(
    { h: 200, w: 560, self: 'center' },
    sprite('', 'banner/fortune', { at: { left: 0, top: 0 }, w: 560, h: 200 }),
    column(
      { at: { left: 24, top: 14 }, gap: 4 },
      title('heading', '特惠礼包', { size: 32, align: 'left' }),
      title('worth', '', { size: 44, h: 52, align: 'left', quality: 5 }),
      label('terms', '', { size: 20, h: 28 }),
      timeLine('time', Lang[100387]),
    ),
  ) as Tree<C>;
