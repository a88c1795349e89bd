/*
 * Lays out the waiting sign as two separately named parts, a backdrop over the whole area and a
 * spinner in the middle; both start hidden.
 */
import { prefab } from '~/engine';
import { backdrop, column, skin } from '~/ui/kit';
import WaitIndicator from '~/ui/notices/WaitIndicator';

const EVERYWHERE = { at: { left: 0, right: 0, top: 0, bottom: 0 } };

export default prefab(
  WaitIndicator,
  column(
    { justify: 'center', align: 'center' },
    column({ name: 'mask', hidden: true, ...EVERYWHERE }, backdrop('', 60)),
    column(
      { name: 'content', hidden: true, justify: 'center', align: 'center' },
      skin('tip', { at: { left: -24, top: -24 }, w: 120, h: 120 }),
      column({ name: 'rotationNode' }, skin('spinner')),
    ),
  ),
);
