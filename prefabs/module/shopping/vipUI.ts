/*
 * Lays out the VIP page: the player's own level and progress on top, and below it a browsable
 * level with its privileges, a picture or hero and a gift pack. The arrows and the charge button
 * share clickHandler, which tells them apart by number: 1 for back, 2 for forward, 3 for charging.
 */
import { prefab } from '~/engine';
import VipUI from '~/shop/recharge/VipUI';
import {
  bar,
  button,
  column,
  digits,
  flow,
  iconButton,
  label,
  list,
  page,
  row,
  skin,
  sprite,
} from '~/ui/kit';
import { goodsCell } from '~/ui/kit/GoodsCell';
import Lang from '~/words/Lang';

/**
 * The digits of the level being viewed, needed twice: over the privileges and over the gift. Both
 * must be set together or the two headings disagree.
 */
const title = (name: 'vipUp' | 'vipDown') =>
  digits<VipUI>(name, 'tavrin_vip', 'vip_num-', '-0', { spacing: -5, align: 'center', self: 'center' });

/**
 * The noMax line holds the words and amounts for the next level, under one name so it can go as a
 * whole at the top level. The hero column is a point without size at 474, the middle of the
 * picture, which starts at 394 and is 160 wide. The privileges use the vipTxtItem prefab by its
 * path.
 */
export default prefab(
  VipUI,
  page(
    'VIP',
    {},
    skin(
      'panel',
      { h: 132, dir: 'row', pad: 16, gap: 16, align: 'center' },
      column(
        { w: 120, align: 'center' },
        digits('vipNode', 'tavrin_vip', 'vip_num-', '-0', { spacing: -5, align: 'center' }),
      ),
      column(
        { grow: 1, gap: 8, justify: 'center' },
        flow(
          { name: 'noMax', h: 32, gap: 6, justify: 'start', align: 'center' },
          label('', Lang[102160], { size: 20 }),
          label('moneyT', '', { size: 22, quality: 5 }),
          label('', Lang[102161].trim(), { size: 20 }),
          label('upVipT', '', { size: 22, quality: 5 }),
        ),
        bar('progress', 'Gold'),
        label('progressT', '', { size: 18, h: 24 }),
      ),
      button('@charge', '充值', 'clickHandler', { arg: 3 }),
    ),
    skin(
      'panel',
      { grow: 1, pad: 16, gap: 10 },
      row(
        { h: 52, justify: 'between', align: 'center' },
        iconButton('@vip_last_normal', 'ui:arrowLeft', 'clickHandler', { arg: 1 }),
        title('vipUp'),
        iconButton('@vip_next_normal', 'ui:arrowRight', 'clickHandler', { arg: 2 }),
      ),
      column(
        { grow: 1 },
        skin(
          'parchment',
          { w: 370, pad: 16, at: { left: 0, top: 0, bottom: 0 } },
          list('privileges', 'module/shopping/vipTxtItem', { grow: 1 }),
        ),
        sprite('picture', '', { w: 160, h: 160, at: { left: 394, top: '30%' } }),
        column({ name: 'hero', w: 0, h: 0, at: { left: 474, top: '85%' } }),
      ),
      title('vipDown'),
      goodsCell('gift', 'buySuperKacRequest', { isPack: true, lines: 2, w: 576 }),
    ),
  ),
);
