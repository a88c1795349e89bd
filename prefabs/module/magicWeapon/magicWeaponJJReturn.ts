/*
 * Builds the return dialog from the same growth step as the raising dialog, with a 'returned'
 * caption in place of a price.
 */
import { prefab } from '~/engine';
import MagicWeaponReturn from '~/gear/magicWeapon/MagicWeaponReturn';
import { modal } from '~/ui/kit';
import { growthStep } from '~/ui/kit/GrowthStep';
import Lang from '~/words/Lang';

export default prefab(
  MagicWeaponReturn,
  modal(Lang[104225], {}, growthStep('step', { w: 504, faces: true, lines: 4, returned: Lang[101145] })),
);
