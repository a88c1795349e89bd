/*
 * Lays out one row of the star reward preview: the number of stars to reach and, beneath it, the
 * rewards for reaching it.
 */
import SecretTakeLookItem from '~/contests/secretArea/SecretTakeLookItem';
import { prefab } from '~/engine';
import { column, flow, label, skin } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';

const WIDTH = 504;

/**
 * The cell is 10 taller than its card, which keeps neighbouring rows apart.
 */
export default prefab(
  SecretTakeLookItem,
  column(
    { w: WIDTH, h: 144 },
    skin(
      'card',
      { w: WIDTH, h: 134, pad: [8, 16], gap: 6 },
      flow(
        { h: 30, gap: 6, justify: 'start', align: 'center' },
        label('', '达到', { size: 20 }),
        label('startNum', '', { size: 22, quality: 5 }),
        label('', '星', { size: 20 }),
      ),
      rewardStrip('content', { size: 78 }),
    ),
  ),
);
