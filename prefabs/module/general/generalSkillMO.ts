/*
 * Shows a skill before and after a step as two cards with an arrow between, and the growth step
 * with its price below.
 */
import { prefab } from '~/engine';
import GeneralSkillMO from '~/heroes/GeneralSkillMO';
import { column, label, modal, row, skin, sprite } from '~/ui/kit';
import { growthStep } from '~/ui/kit/GrowthStep';
import Lang from '~/words/Lang';

/**
 * Builds one card. Calling it twice puts two entries each into names[] and effects[], the left
 * card's first. The effect's width of 236 is the card's 252 less 8 of padding on both sides.
 */
const level = (quality: number) =>
  skin<GeneralSkillMO>(
    'card',
    { w: 252, h: 136, pad: [14, 8], gap: 10, align: 'center' },
    label('names[]', '', { size: 24, quality, align: 'center' }),
    label('effects[]', '', { size: 18, wrap: true, w: 236, align: 'center', anchor: [0.5, 1] }),
  );

/**
 * The text for the highest level is placed freely in the same column as the growth step, so
 * showing or hiding it moves nothing else.
 */
export default prefab(
  GeneralSkillMO,
  modal(
    Lang[105363],
    { w: 608 },
    label('', Lang[105364], { size: 22, quality: 5, self: 'center' }),
    row({ justify: 'between', align: 'center' }, level(3), sprite('', 'ui:arrowRight'), level(2)),
    column(
      { h: 172, justify: 'end', align: 'center' },
      growthStep('step', { w: 500, price: true }),
      label('@maxNode', Lang[101162], { size: 24, quality: 5, align: 'center', at: { left: 276, top: 70 } }),
    ),
  ),
);
