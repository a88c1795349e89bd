/*
 * Makes a 64 by 64 tap area around an icon inset by 2, with a childless num column at its lower
 * right.
 */
import { prefab } from '~/engine';
import { column, sprite, tapArea } from '~/ui/kit';
import LittleNode from '~/ui/widgets/LittleNode';

export default prefab(
  LittleNode,
  tapArea(
    '',
    'onClicked',
    { w: 64, h: 64, pressed: 0.94 },
    sprite('icon', '', { w: 60, h: 60, at: { left: 2, top: 2 } }),
    column({ name: 'num', scale: 0.75, at: { right: 0, top: 54 } }),
  ),
);
