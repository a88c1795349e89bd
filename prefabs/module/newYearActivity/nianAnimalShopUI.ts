/*
 * Shows a shop in a modal: the tokens held at the top, the goods as rows of a shared cell, and a
 * fixed note below.
 */
import { prefab } from '~/engine';
import NianAnimalShopUI from '~/events/festival/NianAnimalShopUI';
import { heldTokens } from '~/events/shops/exchange';
import { label, list, modal } from '~/ui/kit';
import Lang from '~/words/Lang';

export default prefab(
  NianAnimalShopUI,
  modal(
    '年兽商店',
    { w: 632, h: 860, pad: [56, 12, 16, 12] },
    heldTokens(Lang[101975]),
    list('list', 'cell/goodsRow'),
    label('', Lang[101976], { size: 18, self: 'center', align: 'center' }),
  ),
);
