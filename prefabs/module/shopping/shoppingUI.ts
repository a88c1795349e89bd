/*
 * Lays out the shop page: tabs, a line with the money held, and the goods. The line's right end
 * and the goods area each hold two alternatives, and the class switches between them as the tab
 * changes what is sold.
 */
import { prefab } from '~/engine';
import ShoppingUI from '~/shop/ShoppingUI';
import { button, column, flow, iconButton, label, list, page, row, skin, sprite } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';
import { tabStrip } from '~/ui/kit/TabStrip';
import { priceTag } from '~/ui/kit/trade';
import Lang from '~/words/Lang';

/**
 * Holds a flow to the right end of the line at full height. The banner and the refresh controls
 * both use it and so lie on one another, which is why the refresh controls start hidden.
 */
const right = { at: { right: 0, top: 0, bottom: 0 }, justify: 'end', align: 'center' } as const;

/**
 * Goods and tabs are drawn with prefabs named by path, shoppingItem2 and titleItem. The empty
 * notice shares the column with the list and invites the player to join a guild, so it should show
 * just when there is nothing to list for that reason.
 */
export default prefab(
  ShoppingUI,
  page(
    '商城',
    { close: 'onclose' },
    tabStrip('tabs', 'open', { cell: 'module/shopping/titleItem' }),
    row(
      { h: 56, align: 'center' },
      skin(
        'panelInset',
        { w: 210, h: 52, pad: [0, 8, 0, 12], justify: 'between', dir: 'row', align: 'center' },
        flow(
          { h: 40, gap: 6, justify: 'start', align: 'center' },
          sprite('currency', '', { w: 36, h: 36 }),
          label('held', '0', { size: 24 }),
        ),
        iconButton('@addGem', 'ui:btnPlus', 'gotoCharge', { w: 40, h: 40 }),
      ),
      flow(
        { name: 'banner', ...right, gap: 0 },
        label('', `${Lang[103133].toUpperCase()}${Lang[103134]}`, { size: 20 }),
        label('', `${Lang[103135]}${Lang[103136]}`, { size: 26, quality: 5 }),
      ),
      flow(
        { name: 'refreshing', ...right, gap: 12, hidden: true },
        priceTag('cost', { icon: 'icon/item/contribution' }),
        button('', Lang[100285], 'refreshCorpsShopRequest', { look: 'Blue' }),
      ),
    ),
    column(
      { grow: 1 },
      list('list', 'module/shopping/shoppingItem2', { grow: 1 }),
      nothing('empty', '加入公会后，这里每天都有新货', { icon: 'sign/banner' }),
    ),
  ),
);
