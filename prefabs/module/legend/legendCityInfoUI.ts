/*
 * Builds the dialog for one stage: its number, the two powers compared, the rewards for clearing
 * it and the challenge button. Stamps mark rewards already received and a perfect clear.
 */
import legendCityInfoUI from '~/contests/legends/legendCityInfoUI';
import { prefab } from '~/engine';
import { button, column, digits, label, modal, skin } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';
import { stamp } from '~/ui/kit/stamp';

/**
 * Puts a caption over a number drawn with image digits; `font` is the prefix that gives each side
 * its own digit style.
 */
const power = (text: string, name: 'own' | 'enemy', font: string) =>
  column<legendCityInfoUI>(
    { w: 230, gap: 6, align: 'center' },
    label('', text, { size: 20, align: 'center' }),
    digits(name, 'tavrin_legend', font, '', { align: 'center' }),
  );

/**
 * The challenge button and the `perfect` stamp lie in the same 220 by 60 box, so they should not
 * be shown together.
 */
export default prefab(
  legendCityInfoUI,
  modal(
    '传说之路',
    {},
    digits('number', 'tavrin_legend', 'legend_checkpoint_num-', '', { self: 'center', align: 'center' }),
    skin(
      'panelInset',
      { dir: 'row', h: 100, justify: 'center', align: 'center' },
      power('我方战力', 'own', 'legend_user_num-'),
      power('敌方战力', 'enemy', 'legend_enemy_num-'),
    ),
    skin(
      'card',
      { h: 160, pad: [10, 16], gap: 6 },
      label('', '通关即获得', { size: 20, quality: 5 }),
      rewardStrip('rewards', { size: 96 }),
      stamp('已领取', { name: 'received', scale: 0.75, at: { right: 0, top: -12 } }),
    ),
    column(
      { h: 60, w: 220, self: 'center' },
      button('@challengeButton', '挑战', 'challengeRequest', { w: 220, at: { left: 0, top: 0 } }),
      stamp('完美通关', { name: 'perfect', at: { left: 44, top: 2 } }),
    ),
  ),
);
