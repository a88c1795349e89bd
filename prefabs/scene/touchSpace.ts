import { prefab } from '~/engine';
import { column, figure } from '~/ui/kit';
import TouchSpark from '~/ui/motion/TouchSpark';

/** Lies over a whole scene. */
export default prefab(
  TouchSpark,
  column({}, figure('touchEffect', 'vfx/touchEffect', { hidden: true, at: { left: '50%', top: '50%' } })),
);
