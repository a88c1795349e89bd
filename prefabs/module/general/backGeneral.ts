/*
 * Shows the dialog for turning a hero back a stage: the hero, the names before and after with an
 * arrow between them, and a growth step.
 */
import { prefab } from '~/engine';
import BackGeneral from '~/heroes/BackGeneral';
import { flow, label, modal, sprite } from '~/ui/kit';
import { growthStep } from '~/ui/kit/GrowthStep';
import { heroHeader } from '~/ui/kit/HeroHeader';
import Lang from '~/words/Lang';

/**
 * The returned option gives the step its heading for what comes back. Its five lines match those
 * of the step in generalAdvance.
 */
export default prefab(
  BackGeneral,
  modal(
    Lang[101146],
    {},
    heroHeader('header', { h: 230, size: 0.85, voice: 'always', self: 'center' }),
    flow(
      { gap: 10, self: 'center', align: 'center' },
      label('heroName1', '', { size: 24 }),
      sprite('', 'ui:arrowRight', { scale: 0.7 }),
      label('heroName2', '', { size: 24 }),
    ),
    growthStep('step', { w: 504, lines: 5, returned: Lang[101145], price: true }),
  ),
);
