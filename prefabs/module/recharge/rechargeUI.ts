/*
 * Lays out the recharge window: a card with the VIP level and the progress to the next one, above
 * a list of goods and a closing hint.
 */
import { prefab } from '~/engine';
import RechargeUI from '~/shop/recharge/RechargeUI';
import { bar, button, column, digits, label, list, modal, skin } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * The rows are drawn with the rechargeItem prefab, found by its path under prefabs, so moving that
 * file means changing the string too.
 */
export default prefab(
  RechargeUI,
  modal(
    '充值',
    { w: 640, h: 880, pad: [56, 16, 20, 16] },
    skin(
      'card',
      { dir: 'row', h: 112, pad: [10, 16], gap: 16, align: 'center' },
      digits('vip', 'tavrin_mainCity', 'main_vip_num-', '-0', { spacing: -6, align: 'center', w: 96 }),
      column(
        { grow: 1, gap: 8 },
        label('next', ' ', { size: 20, h: 28 }),
        bar('reached', 'Gold', { h: 28, text: 'reachedText' }),
      ),
      button('@look', Lang[100460], 'lookVip', { look: 'Blue', size: 22 }),
    ),
    list('rows', 'module/recharge/rechargeItem'),
    label('hint', Lang[102082], { size: 18, align: 'center', self: 'center', color: 0xb9c4e4 }),
  ),
);
