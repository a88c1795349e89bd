/*
 * Builds the mine shop: the player's score in a strip on top, and below it the goods list, whose
 * rows come from crossMineShopItem by path. Renaming that file breaks the list.
 */
import CrossMineShopUI from '~/contests/mine/CrossMineShopUI';
import { prefab } from '~/engine';
import { flow, HIGHEST, label, list, modal, skin } from '~/ui/kit';
import Lang from '~/words/Lang';

export default prefab(
  CrossMineShopUI,
  modal(
    '矿战商店',
    { w: 640, h: HIGHEST, pad: [56, 16, 20, 16] },
    skin(
      'panelInset',
      { h: 56, pad: [0, 16], justify: 'center' },
      flow(
        { h: 36, gap: 4, justify: 'start', align: 'center' },
        label('', Lang[100831], { size: 22 }),
        label('score', '', { size: 24, quality: 5 }),
      ),
    ),
    list('list', 'module/crossMine/crossMineShopItem'),
  ),
);
