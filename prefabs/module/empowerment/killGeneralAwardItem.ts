/*
 * Lays out one floor's drops as a card with a caption above a reward strip.
 */
import KillGeneralAwardItem from '~/contests/killGeneral/KillGeneralAwardItem';
import { prefab } from '~/engine';
import { column, label, skin } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';

/**
 * Shared by row and card, so both stay equally wide.
 */
const WIDTH = 504;

export default prefab(
  KillGeneralAwardItem,
  column(
    { w: WIDTH, h: 140 },
    skin(
      'card',
      { w: WIDTH, h: 130, pad: [8, 16], gap: 4 },
      label('layer', '', { size: 20, h: 28, quality: 5 }),
      rewardStrip('drops', { size: 78 }),
    ),
  ),
);
