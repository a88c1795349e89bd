/*
 * Builds the dialog for raising a magic weapon by a step, with the step's price, a hint and the
 * skill box. A button at the bottom leads to btn_return.
 */
import { prefab } from '~/engine';
import MagicWeaponJJ from '~/gear/magicWeapon/MagicWeaponJJ';
import { skillBox } from '~/gear/magicWeapon/skillBox';
import { button, iconButton, label, modal, row } from '~/ui/kit';
import { growthStep } from '~/ui/kit/GrowthStep';
import Lang from '~/words/Lang';

/**
 * The hint starts empty but has a fixed height of 28, so the skill box below doesn't move when a
 * text appears.
 */
export default prefab(
  MagicWeaponJJ,
  modal(
    Lang[104179],
    {},
    growthStep('step', { w: 504, faces: true, lines: 4, price: true }),
    label('hint', '', { size: 20, quality: 5, align: 'center', self: 'center', h: 28 }),
    skillBox(),
    row(
      { justify: 'between', align: 'center' },
      iconButton('', 'ui:btnHelp', 'btn_detial'),
      button('', Lang[101146], 'btn_return', { look: 'Blue', h: 52, size: 22 }),
    ),
  ),
);
