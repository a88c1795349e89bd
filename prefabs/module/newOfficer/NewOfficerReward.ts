/*
 * Builds the screen that announces a promotion: a shine behind a ribbon, the new badge and a
 * button. Both the backdrop and the button get closePanel, so a tap beside the contents closes it
 * too.
 */
import { prefab } from '~/engine';
import NewOfficerReward from '~/officer/NewOfficerReward';
import { titleBadge } from '~/officer/TitleBadge';
import { backdrop, button, closePanel, column, row, skin, title } from '~/ui/kit';
import Lang from '~/words/Lang';

/**
 * The bottom padding of 240 raises the contents by 120, since the outer column centres them. The
 * shine has a place of its own and comes first, so it lies behind the rest.
 */
export default prefab(
  NewOfficerReward,
  column(
    { justify: 'center', align: 'center' },
    backdrop(closePanel, 200),
    column(
      { w: 520, align: 'center', gap: 28, pad: [0, 0, 240, 0] },
      skin('shine', { name: 'bg_light', w: 520, h: 520, at: { left: 0, top: -60 } }),
      skin('ribbon', { h: 76, minW: 320, pad: [0, 40, 8, 40], justify: 'center' }, title('', '晋升成功')),
      titleBadge('badge'),
      // The gain of power is told here, in the middle of the screen
      row({ h: 60 }),
      button('', Lang[100140], closePanel, { w: 200 }),
    ),
  ),
);
