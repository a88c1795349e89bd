/*
 * Lays out the dialog for raising a magic level: a caption, the growth step with its price, a
 * hint, and buttons for the rules and the skills. magicLevelUI drives the step.
 */
import { prefab } from '~/engine';
import magicLevelUI from '~/support/magicLevelUI';
import { studyPrice } from '~/support/studyPrice';
import { button, dot, iconButton, label, modal, row } from '~/ui/kit';
import { growthStep } from '~/ui/kit/GrowthStep';
import Lang from '~/words/Lang';

/**
 * The step shows a bar and up to four lines and takes its price part from studyPrice, whereas the
 * one in magicPointLevelUpUI has neither bar nor price.
 */
export default prefab(
  magicLevelUI,
  modal(
    Lang[105115],
    { w: 600, pad: [56, 28, 24, 28] },
    label('caption', '', { size: 26, align: 'center', self: 'center', quality: 5 }),
    growthStep('step', { w: 540, bar: true, lines: 4, price: studyPrice }),
    label('hint', '', { size: 20, align: 'center', self: 'center' }),
    row(
      { gap: 20, justify: 'center', align: 'center' },
      iconButton('', 'ui:btnHelp', 'showRules'),
      button('', '专精', 'showSkills', { look: 'Blue', w: 160 }, dot('dot')),
    ),
  ),
);
