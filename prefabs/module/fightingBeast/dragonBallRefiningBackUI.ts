/*
 * Shows the dialog for turning a dragon ball back a stage, as a growth step with a price and a
 * heading for what is returned.
 */
import { prefab } from '~/engine';
import dragonBallRefiningBackUI from '~/pets/dragonBallRefiningBackUI';
import { modal } from '~/ui/kit';
import { growthStep } from '~/ui/kit/GrowthStep';

export default prefab(
  dragonBallRefiningBackUI,
  modal(
    '龙珠退化',
    {},
    growthStep('step', { w: 504, faces: true, lines: 2, returned: '退化返还', price: true }),
  ),
);
