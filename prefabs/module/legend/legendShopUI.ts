/*
 * Builds the 传说商店 modal: a balance strip, a purchase limit notice and the goods list. Stars stand
 * on the left and diamonds on the right, pushed apart by `gap()`.
 */
import legendShopUI from '~/contests/legends/legendShopUI';
import { prefab } from '~/engine';
import { flow, gap, HIGHEST, iconButton, label, list, modal, row, skin, sprite } from '~/ui/kit';

/**
 * The plus button beside the diamonds calls `insufficientPanel`. The diamonds label is fitted into
 * 110, so large balances stay inside the strip.
 */
export default prefab(
  legendShopUI,
  modal(
    '传说商店',
    { w: 640, h: HIGHEST, pad: [56, 16, 20, 16] },
    skin(
      'panelInset',
      { dir: 'row', h: 60, pad: [0, 16], gap: 8, align: 'center' },
      flow(
        { w: 130, h: 44, gap: 6, justify: 'start', align: 'center' },
        skin('star', { w: 34, h: 34 }),
        label('stars', '', { size: 24, quality: 5 }),
      ),
      gap(),
      row(
        { gap: 8, align: 'center' },
        sprite('', 'icon/gold', { w: 34, h: 34 }),
        label('diamonds', '', { size: 22, w: 110, h: 30, fit: true }),
        iconButton('', 'ui:btnPlus', 'insufficientPanel'),
      ),
    ),
    label('', '本店商品限购一次', { size: 20, h: 28, align: 'center' }),
    list('list', 'module/legend/legendShopItem'),
  ),
);
