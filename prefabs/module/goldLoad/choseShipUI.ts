/*
 * Lets the player choose a ship before joining the trade road. The ships stand in a list, with the
 * price in gold and the number of runs below, and two buttons call raise for a better ship and
 * sail to set out. The hours of double rewards are plain text, so a changed schedule needs a new
 * text here.
 */
import choseShipUI from '~/contests/goldRoad/choseShipUI';
import { prefab } from '~/engine';
import { button, flow, gap, label, list, modal, row, skin, sprite } from '~/ui/kit';

/**
 * The price sits in a row with a name, so text, icon and number can be hidden together.
 */
export default prefab(
  choseShipUI,
  modal(
    '选择商船',
    { w: 620, h: 860 },
    label('', '双倍期间（11点-13点、23点-1点）必得至尊商船宝箱', {
      size: 20,
      w: 560,
      h: 30,
      fit: true,
      align: 'center',
      quality: 5,
    }),
    list('list', 'module/goldLoad/choseShipItem'),
    row(
      { h: 36, align: 'center' },
      flow(
        { name: 'priceRow', h: 34, gap: 6, justify: 'start', align: 'center' },
        label('', '消耗：', { size: 20 }),
        sprite('', 'icon/gold', { w: 32, h: 32 }),
        label('price', '', { size: 22, quality: 5 }),
      ),
      gap(),
      flow(
        { h: 34, gap: 6, justify: 'end', align: 'center' },
        label('', '工作次数：', { size: 20 }),
        label('works', '', { size: 22, quality: 5 }),
      ),
    ),
    skin('divider', { h: 8 }),
    row(
      { h: 60, justify: 'center', gap: 40 },
      button('', '提升品质', 'raise', { look: 'Blue', w: 200 }),
      button('', '加入商路', 'sail', { w: 200 }),
    ),
  ),
);
