/*
 * Builds a small dialog with one wrapped message above two buttons, one leading to lookVipLv and
 * the other to rechargeBtn.
 */
import rechargeTipUI from '~/draws/rechargeTipUI';
import { prefab } from '~/engine';
import { button, label, modal, row } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * Handlers are given as strings, onclose included, so renaming a method in the bound class needs
 * the same change here.
 */
export default prefab(
  rechargeTipUI,
  modal(
    Lang[100224],
    { close: 'onclose', gap: 32 },
    label('', Lang[100461], { size: 24, quality: 5, wrap: true, align: 'center', margin: [20, 0, 0, 0] }),
    row(
      { gap: 40, justify: 'center' },
      button('#btn_check', Lang[100460], 'lookVipLv', { look: 'Blue', w: 180 }),
      button('#btn_recharge', Lang[100349], 'rechargeBtn', { w: 180 }),
    ),
  ),
);
