/*
 * Builds the window for changing the player's name: an input with a dice for a random name, a
 * note, the price and the confirm button. The input reports its changes and the start and end of
 * editing to ChoseName.
 */
import ChoseName from '~/city/player/ChoseName';
import { prefab } from '~/engine';
import { button, column, edit, flow, iconButton, label, modal, row } from '~/ui/kit';
import { priceTag } from '~/ui/kit/trade';
import Lang from '~/words/Lang';

/**
 * The mask comes last, so it lies over the other content. Its negative offsets stretch it 400 past
 * the sides and 800 past the top and bottom, far outside the window. Without them it would end at
 * the window's own bounds.
 */
export default prefab(
  ChoseName,
  modal(
    '更改名字',
    { w: 520, gap: 20 },
    row(
      { justify: 'center', gap: 12 },
      edit('newName', '请输入昵称', {
        w: 320,
        changed: 'newNameChange',
        began: 'editingDidBegan',
        ended: 'editingDidEnded',
      }),
      iconButton('', 'icon/dice', 'changeRandomName'),
    ),
    label('', Lang[100212], { size: 18, w: 464, h: 52, wrap: true, lineHeight: 26, align: 'center' }),
    flow(
      { h: 36, gap: 8, justify: 'center', align: 'center' },
      label('', Lang[100211], { size: 22 }),
      priceTag('costNumT'),
    ),
    button('', Lang[100140], 'request', { w: 200, self: 'center', dear: true }),
    column({ name: 'inputMask', at: { left: -400, right: -400, top: -800, bottom: -800 } }),
  ),
);
