import { prefab } from '~/engine';
import BeastUp from '~/pets/BeastUp';
import { column, iconButton, label, skin, sprite, use } from '~/ui/kit';
import { growthStep } from '~/ui/kit/GrowthStep';
import beastSkillItem from './beastSkillItem';
import fightingBeastUI, { LIST } from './fightingBeastUI';

const form = (name = '') =>
  column<BeastUp>(
    { name: name as '', w: 270, h: 400, align: 'center', gap: 8 },
    label('names[]', '', { size: 24, align: 'center' }),
    column(
      { h: 250, w: 270 },
      column({ name: 'models[]', w: 0, h: 0, scale: 1.4, at: { left: 135, top: 230 } }),
    ),
    use('skills[]', () => beastSkillItem),
  );

export default prefab(
  BeastUp,
  column(
    { pad: [LIST + 12, 0, 0, 0] },
    column(
      { grow: 1, justify: 'center' },
      column(
        { h: 400 },
        column({ at: { left: 20, top: 0 } }, form()),
        column({ at: { right: 20, top: 0 } }, form('nextForm')),
        sprite('@arrow', 'ui:arrowRight', { at: { left: 280, top: 150 } }),
      ),
    ),
    skin(
      'dialog',
      { h: 190, pad: [20, 24], align: 'center', justify: 'center' },
      growthStep('step', { w: 540, price: true }),
      label('@top', '已进化为终极战宠', {
        size: 26,
        quality: 5,
        at: { left: 0, right: 0, top: 76 },
        align: 'center',
      }),
      iconButton('', 'ui:btnHelp', 'help', { at: { right: 20, top: 20 } }),
    ),
  ),
  fightingBeastUI,
  'otherPanel',
);
