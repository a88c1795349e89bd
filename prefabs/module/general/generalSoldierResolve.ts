/*
 * Lists emblem fragments in a grid, with the capacity above and a button below that calls
 * resolveBtn. The list finds its item layout by path, so moving or renaming
 * generalSoldierResolveItem means changing that string too.
 */
import { prefab } from '~/engine';
import GeneralSoldierResolve from '~/heroes/GeneralSoldierResolve';
import { button, label, list, modal, row } from '~/ui/kit';
import Lang from '~/words/Lang';

export default prefab(
  GeneralSoldierResolve,
  modal(
    '纹章残片',
    { w: 608, h: 780, pad: [56, 24, 24, 24] },
    row(
      { justify: 'between', h: 32, align: 'center' },
      label('capacity', '', { size: 22, quality: 5, w: 220 }),
      label('', Lang[101349], { size: 20 }),
    ),
    list('grid', 'module/general/generalSoldierResolveItem'),
    button('resolveButton', Lang[100800], 'resolveBtn', { w: 200, self: 'center' }),
  ),
);
