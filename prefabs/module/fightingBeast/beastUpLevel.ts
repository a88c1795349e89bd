/*
 * Lays out the level page below the pet: present and next attributes, a row of foods to tap for
 * experience, and a growth step with a bar.
 */
import BeastUpLevel from '~/pets/BeastUpLevel';
import { column, label, list, row, use } from '~/ui/kit';
import { growthStep } from '~/ui/kit/GrowthStep';
import beastLevelAttrItem from './beastLevelAttrItem';
import { petPage } from './fightingBeastUI';
import levelItem from './levelItem';

/**
 * The banner starts hidden. Its column is placed by at, 160 above the top and with z 9, so showing
 * it does not move the rows.
 */
export default petPage(
  BeastUpLevel,
  row(
    { gap: 16 },
    use('now', () => beastLevelAttrItem),
    use('next', () => beastLevelAttrItem),
  ),
  list('foods', 'module/fightingBeast/beastFood', { across: true, h: 80, w: 516, grow: 0 }),
  label('', '点击战宠口粮 , 即可增加经验', { size: 18, quality: 5, align: 'center' }),
  growthStep('step', { w: 516, bar: true }),
  column(
    { at: { left: 104, top: -160 }, z: 9 },
    use('banner', () => levelItem, { hidden: true }),
  ),
);
