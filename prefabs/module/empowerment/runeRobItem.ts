/*
 * Lays out one opponent as a tall card: runes on top, then the hero, name and power, and the
 * challenge button at the bottom.
 */
import RuneRobItem from '~/contests/rob/RuneRobItem';
import { prefab } from '~/engine';
import { button, column, digits, label, skin } from '~/ui/kit';
import { stamp } from '~/ui/kit/stamp';

/**
 * The card is 10 narrower, 192, and its side padding of 8 leaves 176, just enough for the 172-wide
 * name label.
 */
const WIDTH = 202;

/**
 * The 'robbed' stamp starts hidden over the button's place.
 */
export default prefab(
  RuneRobItem,
  column(
    { w: WIDTH, h: 550, align: 'center' },
    skin(
      'card',
      { w: WIDTH - 10, h: 546, pad: [14, 8, 16, 8], gap: 8, align: 'center' },
      label('runes', '', { size: 22, quality: 5, h: 30, align: 'center' }),
      column({ grow: 1 }, column({ name: 'hero', w: 0, h: 0, at: { left: '50%', bottom: 24 } })),
      label('playerName', '', { size: 20, w: 172, h: 28, fit: true, align: 'center' }),
      digits('power', 'tavrin_mainCity', 'main_fight_num-', '', { spacing: -9, scale: 0.8, align: 'center' }),
      column(
        { w: 160, h: 66, justify: 'center', align: 'center' },
        button('@challengeButton', '挑战', 'challenge', { w: 150, at: { left: 5, top: 3 } }),
        stamp('已抢夺', { name: 'robbed', hidden: true, at: { left: 14, top: 5 } }),
      ),
    ),
  ),
);
