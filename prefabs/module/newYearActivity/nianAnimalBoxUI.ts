/*
 * Shows what a box needs, what it holds and, below, either the claim button or a state text.
 */
import { prefab } from '~/engine';
import NianAnimalBoxUI from '~/events/festival/NianAnimalBoxUI';
import { button, column, label, modal } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import Lang from '~/words/Lang';

/**
 * The state text is placed by coordinates across the whole column and so lies over the button; the
 * two are not meant to be read together.
 */
export default prefab(
  NianAnimalBoxUI,
  modal(
    Lang[101970],
    { w: 520 },
    label('needs', '', { size: 22, self: 'center', align: 'center' }),
    rewardStrip('rewards', { size: 92, named: true, side: 'center' }),
    column(
      { h: 64, align: 'center', justify: 'center' },
      button('@claimButton', Lang[100240], 'claim', { w: 220 }),
      label('state', '', { size: 24, align: 'center', at: { left: 0, right: 0, top: 16 } }),
    ),
  ),
);
