/*
 * Announces a newly opened function: a dark mask, a ribbon, the icon with effects around it, and a
 * box with name and description. A tap on the mask calls onClose on NewFuncPanel. The shine and
 * the figure share the centre of the icon's box, as 100 + 320 / 2 = 260 and -65 + 320 / 2 = 95.
 */
import NewFuncPanel from '~/city/NewFuncPanel';
import { prefab } from '~/engine';
import { column, figure, label, skin, sprite, tapArea, title } from '~/ui/kit';

/**
 * Used for the tap area and for the mask inside it, so the darkened surface and the surface that
 * closes the panel are the same size.
 */
const EVERYWHERE = { at: { left: 0, right: 0, top: 0, bottom: 0 } };

/** A function that has just opened. */
export default prefab(
  NewFuncPanel,
  column(
    { justify: 'center', align: 'center' },
    tapArea('', 'onClose', { ...EVERYWHERE, silent: true }, skin('dark', { name: 'mask', ...EVERYWHERE })),
    skin('ribbon', { h: 76, minW: 320, pad: [0, 40, 8, 40], justify: 'center' }, title('', '新功能开启')),
    column(
      { w: 520, h: 190, justify: 'center', align: 'center' },
      skin('shine', { name: 'effectUp', hidden: true, at: { left: 100, top: -65 }, w: 320, h: 320 }),
      figure('effectDown', 'vfx/functionOpen_down', { hidden: true, at: { left: 260, top: 95 } }),
      sprite('icon', '', { w: 120, h: 120 }),
    ),
    skin(
      'dialog',
      { w: 480, pad: [26, 28, 30, 28], gap: 12, align: 'center' },
      label('nameT', ' ', { size: 28, quality: 5, align: 'center', outline: 3 }),
      label('funcDescT', ' ', { size: 22, align: 'center', w: 420, h: 64, wrap: true }),
    ),
  ),
);
