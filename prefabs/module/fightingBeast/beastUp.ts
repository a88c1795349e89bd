/*
 * Lays out the evolution page of a pet: the present form, an arrow and the next form above a
 * dialog with the growth step. It is built on the panel of fightingBeastUI under 'otherPanel', but
 * brings its own layout instead of going through petPage.
 */
import { prefab } from '~/engine';
import BeastUp from '~/pets/BeastUp';
import { column, flow, iconButton, label, skin, sprite, use } from '~/ui/kit';
import { growthStep } from '~/ui/kit/GrowthStep';
import beastSkillItem from './beastSkillItem';
import fightingBeastUI, { LIST } from './fightingBeastUI';

/**
 * Each call adds one entry to names, models and skills, so the order of the calls sets the index:
 * 0 for the present form, 1 for the next. The model hangs on a point at left 130, the middle of
 * 260.
 */
const form = (name = '') =>
  column<BeastUp>(
    { name: name as '', w: 260, h: 400, align: 'center', gap: 8 },
    label('names[]', '', { size: 24, align: 'center' }),
    column(
      { h: 250, w: 260 },
      column({ name: 'models[]', w: 0, h: 0, scale: 1.25, at: { left: 130, top: 230 } }),
    ),
    use('skills[]', () => beastSkillItem),
  );

/**
 * The top padding of LIST + 12 = 140 keeps the forms clear of the pet list. The second form has a
 * name of its own, so it can be hidden whole, with its label, model and skill.
 */
export default prefab(
  BeastUp,
  column(
    { pad: [LIST + 12, 0, 0, 0] },
    column(
      { grow: 1, justify: 'center' },
      // The last form stands alone in the middle
      flow({ h: 400, gap: 10, self: 'center' }, form(), sprite('@arrow', 'ui:arrowRight'), form('nextForm')),
    ),
    skin(
      'dialog',
      { h: 250, pad: [20, 24], align: 'center', justify: 'center' },
      growthStep('step', { w: 540, price: true }),
      label('@top', '已进化为终极战宠', {
        size: 26,
        quality: 5,
        at: { left: 0, right: 0, top: 106 },
        align: 'center',
      }),
      iconButton('', 'ui:btnHelp', 'help', { at: { right: 20, top: 20 } }),
    ),
  ),
  fightingBeastUI,
  'otherPanel',
);
