/*
 * Lays out the dialog that takes a hero's awakening back. From top to bottom come the hero, the
 * name before and after with an arrow between, a red text, and the growth step with its price. The
 * labels start empty, so GeneralAwakeReturn has to fill them by name.
 */
import { prefab } from '~/engine';
import GeneralAwakeReturn from '~/heroes/GeneralAwakeReturn';
import { flow, label, modal, sprite } from '~/ui/kit';
import { growthStep } from '~/ui/kit/GrowthStep';
import { heroHeader } from '~/ui/kit/HeroHeader';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';

/**
 * The first name is aligned right and the second left, so both keep close to the arrow whatever
 * their length. Two lines of 24 fit into the 50 of the red text.
 */
export default prefab(
  GeneralAwakeReturn,
  modal(
    Lang[101275],
    {},
    heroHeader('header', { h: 230, size: 0.85, voice: 'never', self: 'center' }),
    flow(
      { gap: 10, self: 'center', align: 'center' },
      label('heroName1', '', { size: 20, w: 232, h: 28, fit: true, align: 'right' }),
      sprite('', 'ui:arrowRight', { scale: 0.7 }),
      label('heroName2', '', { size: 20, w: 232, h: 28, fit: true }),
    ),
    label('loseShuXingT', '', {
      size: 18,
      w: 504,
      h: 50,
      lineHeight: 24,
      wrap: true,
      align: 'center',
      color: ColorType.TAVRIN_RED,
    }),
    growthStep('step', { w: 504, returned: Lang[101145], price: true }),
  ),
);
