/*
 * Shows the dialog for advancing a dragon ball: a growth step with faces and a price, then one
 * button for turning the ball back and one for the ways to get more.
 */
import { prefab } from '~/engine';
import dragonBallRefiningUI from '~/pets/dragonBallRefiningUI';
import { button, modal, row } from '~/ui/kit';
import { growthStep } from '~/ui/kit/GrowthStep';

export default prefab(
  dragonBallRefiningUI,
  modal(
    '龙珠进阶',
    {},
    growthStep('step', { w: 504, faces: true, lines: 2, price: true, rows: 2 }),
    row(
      { justify: 'between', align: 'center' },
      button('', '退化', 'btn_back', { look: 'Blue', h: 52, size: 22 }),
      button('', '获取途径', 'btn_getAway', { look: 'Blue', h: 52, size: 22 }),
    ),
  ),
);
