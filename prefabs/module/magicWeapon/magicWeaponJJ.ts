import { prefab } from '~/engine';
import MagicWeaponJJ from '~/gear/magicWeapon/MagicWeaponJJ';
import { button, iconButton, label, modal, row, skin } from '~/ui/kit';
import { growthStep } from '~/ui/kit/GrowthStep';
import Lang from '~/ui/Lang';

export default prefab(
  MagicWeaponJJ,
  modal(
    Lang[104179],
    {},
    growthStep('step', { w: 504, faces: true, lines: 4, price: true }),
    label('hint', '', { size: 20, quality: 5, align: 'center', self: 'center', h: 28 }),
    skin(
      'panelInset',
      { h: 96, pad: [10, 16], gap: 2 },
      label('', Lang[104180], { size: 20, quality: 5 }),
      label('skill', '', { size: 18, w: 472, wrap: true }),
    ),
    row(
      { justify: 'between', align: 'center' },
      iconButton('', 'ui:btnHelp', 'btn_detial'),
      button('', Lang[101146], 'btn_return', { look: 'Blue', h: 52, size: 22 }),
    ),
  ),
);
