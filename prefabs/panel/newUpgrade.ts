import UpgradePanel from '~/city/UpgradePanel';
import { prefab } from '~/engine';
import { column, digits, figure, row, skin, title } from '~/ui/kit';

/** A new level, in the middle of the screen; touches go on to what lies below. */
export default prefab(
  UpgradePanel,
  column(
    { justify: 'center', align: 'center' },
    column(
      { name: 'content', w: 460, h: 300, align: 'center', justify: 'end', gap: 14 },
      // From edge to edge: its own ends fade
      skin('toast', { at: { left: -190, right: -190, top: 20, bottom: -20 }, opacity: 235 }),
      skin('shine', { at: { left: 70, top: -30 }, w: 320, h: 320 }),
      figure('', 'vfx/effect_lvUp', { at: { left: 230, top: 220 } }),
      digits('lvNode', 'fontAtlas', 'lv_', '1', { spacing: -5, align: 'center' }),
      skin('ribbon', { h: 76, minW: 320, pad: [0, 40, 8, 40], justify: 'center' }, title('', '等级提升')),
      row({ h: 40 }),
    ),
  ),
);
