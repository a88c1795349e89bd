/*
 * Lays out one tappable stage cell for the hero event strip: a reward face, a selection frame that
 * starts hidden and a passed stamp.
 */
import { prefab } from '~/engine';
import topItem from '~/events/coming/topItem';
import { skin, tapArea } from '~/ui/kit';
import { CAPTION, itemFace } from '~/ui/kit/faces';
import { stamp } from '~/ui/kit/stamp';

const SIDE = 92;

/**
 * The frame is 104 square around a 92 face. The top padding of 6 and the centring leave 6 on each
 * side, so the frame surrounds the face evenly.
 */
export default prefab(
  topItem,
  tapArea(
    '',
    'onClick',
    { w: SIDE + 12, h: SIDE + CAPTION + 6, pressed: 0.94, align: 'center', pad: [6, 0, 0, 0] },
    itemFace('face', { size: SIDE, named: true, untouched: true }),
    skin('selected', { name: 'selected', hidden: true, at: { left: 0, top: 0 }, w: SIDE + 12, h: SIDE + 12 }),
    stamp('已通关', { name: 'hadPass', scale: 0.72, at: { left: -14, top: 24 } }),
  ),
);
