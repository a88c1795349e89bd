import { prefab } from '~/engine';
import FetterUI from '~/heroes/FetterUI';
import { column, digits, flow, label, skin } from '~/ui/kit';

const NOTE = 320;

/** So far above the middle it lies over no price of what grows. */
const RISE = 110;

/** It stands over everything, but takes no touch. */
export default prefab(
  FetterUI,
  column(
    { justify: 'center', align: 'center', pad: [0, 0, 2 * RISE, 0] },
    column(
      { h: 100, justify: 'center', align: 'center' },
      // The number often comes over the lines of a panel
      skin('toast', { w: NOTE, h: 64, at: { left: -NOTE / 2, top: 18 } }),
      column({ name: 'light', w: 0, h: 0, at: { left: 0, top: 50 } }),
      digits('power', 'font', 'green-', '', { spacing: -5, align: 'center' }),
    ),
    // In the place of the lines
    column(
      { w: NOTE, h: 0 },
      skin(
        'toast',
        {
          name: 'note',
          w: NOTE,
          h: 44,
          at: { left: 0, top: 0 },
          hidden: true,
          justify: 'center',
          align: 'center',
        },
        label('hint', '', { size: 24, quality: 5, outline: 3, align: 'center' }),
      ),
    ),
    flow({ name: 'lines', dir: 'column', justify: 'start', w: 560 }),
  ),
);
