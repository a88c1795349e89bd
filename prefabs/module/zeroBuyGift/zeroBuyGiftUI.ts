/*
 * Builds the window for zero-price gifts: a scrolling strip of names between two arrows, a banner
 * with the price paid and returned, the goods with their buy button, and the time left. The strip
 * picks the gift, and ZeroBuyGiftUI fills in the rest by name. When nothing is on offer, the
 * content column gives way to the empty notice.
 */
import { prefab } from '~/engine';
import ZeroBuyGiftUI from '~/shop/recharge/ZeroBuyGiftUI';
import { column, flow, iconButton, label, list, modal, row, sprite, title } from '~/ui/kit';
import { goodsCell } from '~/ui/kit/GoodsCell';
import { nothing } from '~/ui/kit/nothing';
import { timeLine } from '~/ui/kit/TimeLine';
import Lang from '~/words/Lang';

/**
 * One line of the banner: caption, diamond picture and amount. The name is limited to the two
 * labels the component knows, and the amount reads 0 until it is filled.
 */
const diamonds = (caption: string, name: 'paid' | 'returned') =>
  flow<ZeroBuyGiftUI>(
    { h: 36, gap: 6, justify: 'start', align: 'center' },
    label('', caption, { size: 20 }),
    sprite('', 'icon/item/diamond', { w: 32, h: 32 }),
    label(name, '0', { size: 28, quality: 5 }),
  );

/**
 * The modal is 632 wide with 16 of padding on both sides, which leaves 600; the banner and the
 * goods cell are set to that width by hand. The two arrows share a name, left first, but call
 * different handlers.
 */
export default prefab(
  ZeroBuyGiftUI,
  modal(
    '零元礼包',
    { w: 632, h: 580, pad: [50, 16, 22, 16] },
    column(
      { name: 'content', gap: 12, grow: 1 },
      row(
        { h: 62, gap: 4, align: 'center', justify: 'center' },
        iconButton('@arrows[]', 'ui:arrowLeft', 'scrollToLeft'),
        list('names', 'module/zeroBuyGift/zeroBuyGiftItem', { across: true, h: 60, w: 492, grow: 0 }),
        iconButton('@arrows[]', 'ui:arrowRight', 'scrollToRight'),
      ),
      column(
        { h: 178, w: 600 },
        sprite('', 'banner/fortune', { at: { left: 0, top: 0 }, w: 600, h: 178 }),
        column(
          { at: { left: 24, top: 18 }, gap: 6 },
          title('', '全额返还', { size: 42, align: 'left' }),
          diamonds('现在支付', 'paid'),
          diamonds('次日返还', 'returned'),
        ),
      ),
      goodsCell('goods', 'btn_buyGift', { isPack: true, w: 600 }),
      flow({ h: 30, justify: 'center' }, timeLine('time', Lang[100360])),
      label('', Lang[105077], { size: 18, self: 'center', align: 'center', color: 0xb9c4e4 }),
    ),
    nothing('empty', '礼包都已结束'),
  ),
);
