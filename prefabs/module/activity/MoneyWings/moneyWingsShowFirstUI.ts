/*
 * Shows who holds the wings, with server and name. The hero's point lies 210 right of and 280
 * below the wings' corner, so move the two together.
 */
import { prefab } from '~/engine';
import MoneyWingsShowFirstUI from '~/events/wings/MoneyWingsShowFirstUI';
import { column, label, modal, sprite } from '~/ui/kit';
import Lang from '~/words/Lang';

export default prefab(
  MoneyWingsShowFirstUI,
  modal(
    '信仰之翼',
    { w: 600 },
    column(
      { h: 330 },
      sprite('', 'wings/pair', { at: { left: 62, top: 10 } }),
      column({ name: 'hero', at: { left: 272, top: 290 }, w: 2, h: 2 }),
    ),
    label('server', '', { size: 22, align: 'center', quality: 3 }),
    label('who', '', { size: 26, align: 'center', quality: 5 }),
    label('', Lang[104085], { size: 20, w: 500, self: 'center' }),
  ),
);
