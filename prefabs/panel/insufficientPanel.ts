/*
 * Builds the window that tells where to get an item the player is short of. The item itself stands
 * on top, with its name, the number owned and a description. Below come the list of sources, a
 * notice for when there are none, and a purchase offer. The last two start hidden, and
 * InsufficientPanel shows them as needed.
 */
import { prefab } from '~/engine';
import { column, label, list, modal, row, skin, sprite, tapArea } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import InsufficientPanel from '~/ui/panels/InsufficientPanel';

/**
 * Stretches the offer's background over its whole box. It is spread into a new object there,
 * though the inner at object remains shared.
 */
const EVERYWHERE = { at: { left: 0, right: 0, top: 0, bottom: 0 } };

/**
 * The icon is 84 wide in a 104 wide frame, so its left of 10 centres it. The list is given upTo 3,
 * which bounds how far it makes the window grow. The background, title and button pictures of the
 * offer are empty here and must be set before the offer is shown.
 */
export default prefab(
  InsufficientPanel,
  modal(
    '获取途径',
    { close: 'closeBtn' },
    row(
      { h: 112, gap: 16, align: 'center' },
      column(
        { w: 104, h: 104 },
        sprite('item_flame_bg', '', { w: 104, h: 104 }),
        sprite('item_icon', '', { w: 84, h: 84, at: { left: 10, top: 6 } }),
      ),
      column(
        { grow: 1, gap: 8 },
        row(
          { justify: 'between', align: 'center' },
          label('item_name', '', { size: 26, w: 200, h: 34, fit: true }),
          label('haveNum', '', { size: 20, w: 170, h: 30, align: 'right', fit: true }),
        ),
        label('item_describe', '', { size: 20, w: 380, h: 52, wrap: true }),
      ),
    ),
    list('tableView', 'cell/insufficientItem', { upTo: 3 }),
    column(
      { name: 'none', hidden: true, h: 104, justify: 'center', align: 'center' },
      label('', '暂时没有获取途径', { size: 22, align: 'center', opacity: 170 }),
    ),
    column(
      { name: 'insuBuyNode', hidden: true, h: 192 },
      sprite('itemBg', '', { ...EVERYWHERE }),
      sprite('icon_title', '', { at: { left: 16, top: 10 }, w: 200, h: 44 }),
      rewardStrip('itemShowNode', { size: 84, named: true, at: { left: 20, top: 62 }, w: 280 }),
      tapArea(
        '',
        'buyBtn',
        { at: { right: 18, top: 82 }, pressed: 0.94 },
        skin(
          'btnGold',
          { w: 150, h: 64, pad: [0, 0, 6, 0], justify: 'center', align: 'center' },
          sprite('icon_button', ''),
        ),
      ),
    ),
  ),
);
