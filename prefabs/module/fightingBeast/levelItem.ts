/*
 * Shows the level-up banner, a success image above a number drawn with digit sprites; beastUpLevel
 * keeps it hidden at first.
 */
import { prefab } from '~/engine';
import LevelItem from '~/pets/LevelItem';
import { column, digits, sprite } from '~/ui/kit';

export default prefab(
  LevelItem,
  column(
    { w: 400, h: 130, align: 'center', gap: 6 },
    sprite('@image', 'tavrin_fightBeast:beastLevelUp_success'),
    digits('number', 'tavrin_fightBeast', 'beastSkill_num-', '0-', { align: 'center' }),
  ),
);
