/*
 * Builds the dialog that takes a relic's advance back: its talents above, and below a growth step
 * captioned for what is returned.
 */
import { prefab } from '~/engine';
import ReliceJinJieReturn from '~/gear/relics/ReliceJinJieReturn';
import { talentList } from '~/gear/relics/talentList';
import { modal } from '~/ui/kit';
import { growthStep } from '~/ui/kit/GrowthStep';
import Lang from '~/words/Lang';

export default prefab(
  ReliceJinJieReturn,
  modal<ReliceJinJieReturn>(
    Lang[101424],
    {},
    talentList(4),
    growthStep('step', { w: 504, faces: true, returned: Lang[101145], price: true }),
  ),
);
