/*
 * Lays out the window where stars buy an attribute bonus between fights. It shows the stars at
 * hand, three bonus cards to tap and the bonuses already held. A tap sends the card's place to
 * choose, and the button below calls buy.
 */
import SecretAddPanel, { BonusCard } from '~/contests/secretArea/SecretAddPanel';
import { bonusBoard } from '~/contests/secretArea/secretBonuses';
import { prefab } from '~/engine';
import { button, flow, label, modal, row, skin, sprite, tapArea, use } from '~/ui/kit';

/**
 * Shared by the card and the tap area around it, so that the two stay the same size. Three cards
 * and two gaps of 16 take 536 of the window's 604.
 */
const WIDTH = 168;
const HEIGHT = 216;

/**
 * The chosen frame starts hidden and reaches 3 past the card on each side, which makes it 174 by
 * 222.
 */
const bonus = prefab(
  BonusCard,
  skin(
    'card',
    { w: WIDTH, h: HEIGHT, pad: [12, 8], gap: 4, align: 'center' },
    skin('selected', { name: 'chosen', hidden: true, at: { left: -3, right: -3, top: -3, bottom: -3 } }),
    sprite('icon', '', { w: 84, h: 84 }),
    label('title', '', { size: 22, align: 'center' }),
    label('share', '', { size: 24, quality: 2, align: 'center' }),
    flow(
      { h: 32, gap: 4, align: 'center' },
      label('', '消耗：', { size: 20 }),
      label('price', '', { size: 22, quality: 5 }),
      skin('star', { w: 26, h: 26 }),
    ),
  ),
);

/**
 * One bonus prefab serves the three places, 0 to 2, and the cards gather in that same order, so
 * the number sent to choose is also the card's index. Closing goes through leave.
 */
export default prefab(
  SecretAddPanel,
  modal(
    '属性加成',
    { w: 604, close: 'leave', stays: true },
    flow(
      { h: 36, gap: 8, self: 'center', align: 'center' },
      label('', '当前可用', { size: 22 }),
      skin('star', { w: 28, h: 28 }),
      label('usable', '', { size: 24, quality: 5 }),
    ),
    row(
      { gap: 16, justify: 'center' },
      [0, 1, 2].map(place =>
        tapArea<SecretAddPanel>(
          '',
          'choose',
          { w: WIDTH, h: HEIGHT, arg: place, pressed: 0.96 },
          use('cards[]', () => bonus),
        ),
      ),
    ),
    skin(
      'panelInset',
      { pad: [12, 16], gap: 4 },
      label('', '当前加成', { size: 22, quality: 5 }),
      bonusBoard('bonuses[]', 512),
    ),
    button('', '继续挑战', 'buy', { self: 'center', w: 220 }),
  ),
);
