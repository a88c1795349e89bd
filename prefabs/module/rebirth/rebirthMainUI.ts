/*
 * Lays out the rebirth window: tabs choose a kind, a slot takes the thing, a list shows what comes
 * back, and a price stands above the button that starts it. The class receives the steps through
 * chooseKind, choose and rebirthBtn.
 */
import { prefab } from '~/engine';
import rebirthMain from '~/gear/spare/rebirthMain';
import { button, column, iconButton, label, list, modal, skin, tabs } from '~/ui/kit';
import { slotCell } from '~/ui/kit/SlotCell';
import { priceTag } from '~/ui/kit/trade';
import Lang from '~/words/Lang';

/**
 * The tabs and both insets share a width of 548 inside a window of 604, which leaves 28 on each
 * side. The level line has a fixed height, so filling it later does not push its neighbours about.
 * The returned things are drawn with the cell at cell/emailItemItem, named by path and not
 * imported, so a rename there must be repeated here.
 */
export default prefab(
  rebirthMain,
  modal<rebirthMain>(
    Lang[102289],
    { w: 604 },
    tabs('tabs', [Lang[102281], Lang[100378], Lang[104203]], 'chooseKind', { w: 548 }),
    skin(
      'panelInset',
      { w: 548, h: 244, pad: [18, 16], gap: 6, align: 'center' },
      slotCell('slot', 'choose', { size: 112 }),
      label('thingName', Lang[102286], { size: 24, w: 480, h: 32, fit: true, align: 'center' }),
      label('level', '', { size: 20, h: 26, align: 'center' }),
      label('@hint', Lang[102287], { size: 18, quality: 3, hidden: true, h: 24, align: 'center' }),
      iconButton('', 'ui:btnHelp', 'helpBtn', { at: { right: 12, top: 12 } }),
    ),
    skin(
      'panelInset',
      { w: 548, h: 292, pad: [12, 10], gap: 8 },
      label('', Lang[102282], { size: 22, quality: 5, align: 'center', self: 'center' }),
      list('returned', 'cell/emailItemItem'),
    ),
    label('tip', '', { size: 18, align: 'center', self: 'center', w: 540, h: 24, fit: true }),
    column<rebirthMain>(
      { align: 'center', gap: 8 },
      priceTag('price', {}),
      button('#go', Lang[102289], 'rebirthBtn', { w: 200 }),
    ),
  ),
);
