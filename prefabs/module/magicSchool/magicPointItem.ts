/*
 * Lays out one skill of magicPointUI: a face with a level below it, a selection frame and a dot.
 */
import { prefab } from '~/engine';
import magicPointItem from '~/support/magicPointItem';
import { dot, label, skin, tapArea } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';

/**
 * Side of the square face; the tap area adds 26 below it for the level text.
 */
const SIDE = 68;
/**
 * Shifts the frame out by 5, half of the 10 it is larger than the face, so it stands out evenly on
 * all sides.
 */
const edge = { left: -5, top: -5 };

export default prefab(
  magicPointItem,
  tapArea(
    '',
    'tap',
    { w: SIDE, h: SIDE + 26, pressed: 0.94 },
    itemFace('face', { size: SIDE, untouched: true }),
    skin('selected', { name: 'selected', hidden: true, at: edge, w: SIDE + 10, h: SIDE + 10 }),
    label('level', '', { size: 18, w: SIDE, h: 26, align: 'center', fit: true }),
    dot('dot'),
  ),
);
