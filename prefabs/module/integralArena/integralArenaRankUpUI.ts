/*
 * Builds the dialog for the next rank: its badge, the score it takes and its rewards.
 */
import { danBadge } from '~/contests/integral/DanBadge';
import IntegralArenaRankUpUI from '~/contests/integral/IntegralArenaRankUpUI';
import { prefab } from '~/engine';
import { column, flow, gap, label, modal, row, skin } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import Lang from '~/words/Lang';

/**
 * In the header row, `gap()` pushes the score group to the right edge. That group is packed to its
 * end within 140, so the number stays at the edge and a longer one grows leftwards.
 */
export default prefab(
  IntegralArenaRankUpUI,
  modal(
    Lang[101567],
    { w: 480 },
    column({ h: 200, align: 'center' }, danBadge('dan')),
    skin(
      'card',
      { pad: [12, 16], gap: 8 },
      row(
        { h: 28, gap: 8, align: 'center' },
        label('', Lang[101554], { size: 20, quality: 5 }),
        gap(),
        flow(
          { h: 28, w: 140, gap: 6, justify: 'end', align: 'center' },
          label('', Lang[101555], { size: 20 }),
          label('score', '', { size: 20, quality: 5 }),
        ),
      ),
      rewardStrip('rewards', { size: 84, side: 'center' }),
    ),
    label('', Lang[101556], { size: 20, align: 'center' }),
  ),
);
