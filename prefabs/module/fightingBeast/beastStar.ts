/*
 * Fills the page below the pet with present and next attributes side by side, above a growth step
 * that shows its price.
 */
import BeastStar from '~/pets/BeastStar';
import { row, use } from '~/ui/kit';
import { growthStep } from '~/ui/kit/GrowthStep';
import beastStarAttrItem from './beastStarAttrItem';
import { petPage } from './fightingBeastUI';

/**
 * Both sides use the same prefab, so a change to it shows in the two places at once.
 */
export default petPage(
  BeastStar,
  row(
    { gap: 16 },
    use('now', () => beastStarAttrItem),
    use('next', () => beastStarAttrItem),
  ),
  growthStep('step', { w: 540, price: { digits: 7 } }),
);
