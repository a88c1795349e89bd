/*
 * Lays out the step back from refining, using the shared growth step with faces, a price and a
 * caption for what is returned.
 */
import { prefab } from '~/engine';
import RefiningBackUI from '~/gear/equipment/RefiningBackUI';
import { modal } from '~/ui/kit';
import { growthStep } from '~/ui/kit/GrowthStep';
import Lang from '~/words/Lang';

export default prefab(
  RefiningBackUI,
  modal(
    Lang[101146],
    {},
    growthStep('step', { w: 504, faces: true, lines: 2, returned: Lang[101145], price: true }),
  ),
);
