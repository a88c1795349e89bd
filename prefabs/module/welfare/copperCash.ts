/*
 * Fills the shared cash page with a pile of coins and a line for the amount gained. Twenty hidden
 * coins wait under one name at the middle of the pile, for CopperCashUI to show and move.
 */
import CopperCashUI from '~/events/welfare/CopperCashUI';
import { cashPage } from '~/events/welfare/cashTree';
import { column, flow, label, sprite } from '~/ui/kit';
import Lang from '~/words/Lang';

const PILE = 176;
const COIN = 48;
const COINS = 20;

/**
 * The inner column has no size and stands at 176 / 2 = 88 both ways. A coin is shifted by -48 / 2
 * = -24, so its middle falls on that point and offsets can be counted from the centre of the pile.
 */
export default cashPage(
  CopperCashUI,
  { title: '金币兑换', text: '每天前几次免费', picture: 'banner/treasure', hint: Lang[102255] },
  column(
    { w: PILE, h: PILE, z: 1 },
    sprite('@pile', 'icon/item/coins', { w: PILE, h: PILE }),
    column(
      { w: 0, h: 0, at: { left: PILE / 2, top: PILE / 2 } },
      Array.from({ length: COINS }, () =>
        sprite<CopperCashUI>('@coins[]', 'icon/money', {
          w: COIN,
          h: COIN,
          hidden: true,
          at: { left: -COIN / 2, top: -COIN / 2 },
        }),
      ),
    ),
  ),
  flow(
    { h: 56, gap: 10, align: 'center' },
    label('', '每次获得', { size: 24 }),
    label('amount', '0', { size: 44, quality: 5 }),
  ),
);
