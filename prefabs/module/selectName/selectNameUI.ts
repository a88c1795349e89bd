/*
 * Lays out the window where a new player types a name or rolls the dice for one, then sends it
 * with submit.
 */
import selectNameUI from '~/city/player/selectNameUI';
import { prefab } from '~/engine';
import { button, column, edit, iconButton, label, modal, row } from '~/ui/kit';

/**
 * The name field takes at most 6 characters. The mask comes after the rest and reaches far past
 * the window's edges, so it covers the whole window while it is present.
 */
export default prefab(
  selectNameUI,
  modal(
    '踏上云路',
    { w: 520, content: 'content', close: '', stays: true, gap: 24 },
    label('', '旅人，大家该怎么称呼你？', { size: 24, align: 'center' }),
    row(
      { justify: 'center', gap: 12 },
      edit('nameEdit', '请输入昵称', { w: 320, maxLength: 6, began: 'beganEditing', ended: 'endedEditing' }),
      iconButton('', 'icon/dice', 'changeRandomName'),
    ),
    button('', '出发', 'submit', { w: 220, self: 'center' }),
    column({ name: 'mask', at: { left: -400, right: -400, top: -800, bottom: -800 } }),
  ),
);
