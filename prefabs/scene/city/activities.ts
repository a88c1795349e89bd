/*
 * Lays out the activity row: one hidden cell for each entry of activityButtons, in that order,
 * then the button that unfolds the rest. Each cell carries its own name and also joins items[], so
 * the order of the list follows the order of the table.
 */
import type ActivityItem from '~/city/ActivityItem';
import { activityButtons } from '~/city/activityButtons';
import ControlAllActive from '~/city/ControlAllActive';
import { prefab } from '~/engine';
import { column, dot, flow, label, skin, sprite, tapArea, use } from '~/ui/kit';

/**
 * Room for seven cells of 84 and six gaps of 3: 588 + 18 = 606. Change these sizes together.
 */
const W = 606;
const GAP = 3;

import activityItem from './activityItem';

/** Events and offers: a row under the header, from which the rest unfolds. */
export default prefab(
  ControlAllActive,
  column(
    { w: W, h: 82 },
    column({ name: 'beside', hidden: true, at: { left: -100, top: -200 }, w: W + 200, h: 2000 }),
    skin('panel', {
      name: 'ground',
      hidden: true,
      at: { left: -8, top: -4 },
      w: W + 16,
      h: 98,
      anchor: [0.5, 1],
    }),
    flow(
      { name: 'cells', w: W, wrap: true, gap: GAP, justify: 'start', at: { left: 0, top: 0 } },
      ...activityButtons.map(({ name }) =>
        use<ControlAllActive, ActivityItem>([`#${name}`, 'items[]'], () => activityItem, { hidden: true }),
      ),
      tapArea(
        '@more',
        'unfold',
        { w: 84, h: 82, align: 'center', pressed: 0.92, hidden: true },
        sprite('', 'plate/box', { w: 46, h: 46 }),
        label('moreT', '更多', { size: 18, align: 'center', at: { left: 0, right: 0, top: 40 } }),
        dot('moreRed', { at: { right: 12, top: -4 } }),
      ),
    ),
  ),
);
