/*
 * Shows the wings in a dialog with a line of text and a button that calls btn_clickJiFa. The
 * button starts without words; its text is reached through the name caption.
 */
import { prefab } from '~/engine';
import MoneyWingsClickAwakeUI from '~/events/wings/MoneyWingsClickAwakeUI';
import { button, column, label, modal, sprite } from '~/ui/kit';

export default prefab(
  MoneyWingsClickAwakeUI,
  modal(
    '信仰之翼',
    { w: 600 },
    label('', '本服伙伴都以你为荣，所有跨服勇者都将听闻您的威名', {
      size: 22,
      align: 'center',
      quality: 5,
      w: 480,
      self: 'center',
    }),
    column({ h: 330, justify: 'center', align: 'center' }, sprite('@wings', 'wings/pair')),
    label('left', '', { size: 22, align: 'center' }),
    column(
      { h: 64, align: 'center' },
      button('@activate', '', 'btn_clickJiFa', { caption: 'caption', w: 220 }),
    ),
  ),
);
