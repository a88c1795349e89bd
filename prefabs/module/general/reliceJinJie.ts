/*
 * Builds the dialog for advancing a relic: bond and talents above, then the growth step, with
 * buttons for stepping back and for finding more material.
 */
import { prefab } from '~/engine';
import { stepBackButton, waysToMore } from '~/gear/equipment/besideGrow';
import { relicBond } from '~/gear/relics/RelicBond';
import ReliceJinJie from '~/gear/relics/ReliceJinJie';
import { talentList } from '~/gear/relics/talentList';
import { label, modal } from '~/ui/kit';
import { growthStep } from '~/ui/kit/GrowthStep';
import Lang from '~/words/Lang';

/**
 * The text for the highest stage is placed from the bottom edge, outside the stack, so it shifts
 * nothing when it appears.
 */
export default prefab(
  ReliceJinJie,
  modal<ReliceJinJie>(
    Lang[101419],
    {},
    relicBond('bond'),
    talentList(3),
    growthStep('step', { w: 504, faces: true, price: true, rows: 2 }),
    stepBackButton('btn_return'),
    waysToMore('btn_getAway'),
    label('@maxNode', Lang[100737], {
      size: 24,
      quality: 5,
      align: 'center',
      at: { left: 28, right: 28, bottom: 130 },
    }),
  ),
);
