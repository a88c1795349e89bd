/*
 * Lays out the task bar, all of it one tap area. The claimable ground fills the same space as the
 * plain one, so showing it moves nothing. Effect and hint are centred on the scroll: 12 + 52 / 2 =
 * 38 from the left.
 */
import NewTask from '~/city/NewTask';
import { prefab } from '~/engine';
import { column, figure, rich, skin, sprite, tapArea } from '~/ui/kit';

const EVERYWHERE = { at: { left: 0, right: 0, top: 0, bottom: 0 } };

/** The bar with the task of the main line. */
export default prefab(
  NewTask,
  tapArea(
    '',
    'clickSelf',
    { w: 410, h: 84, dir: 'row', pad: [8, 14, 10, 12], gap: 12 },
    skin('tip', { ...EVERYWHERE }),
    skin('cardLight', { name: 'claimable', hidden: true, ...EVERYWHERE }),
    sprite('@scroll', 'icon/scroll', { w: 52, h: 52 }),
    figure('', 'vfx/effect_task', { scale: 0.55, at: { left: 38, top: 40 } }),
    column(
      { grow: 1, gap: 4 },
      rich('taskT', ' ', { size: 22, wrap: false }),
      rich('awardT', ' ', { size: 18, wrap: false }),
    ),
    sprite('midHint', '', { w: 64, h: 64, at: { left: 6, top: 8 } }),
  ),
);
