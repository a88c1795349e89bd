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
      skin('glow', { at: { left: -44, top: -44 }, w: 160, h: 160, opacity: 120 }),
      column({ name: 'rotationNode' }, skin('spinner')),
    ),
  ),
);
