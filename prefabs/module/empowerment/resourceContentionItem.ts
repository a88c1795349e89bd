/*
 * Lays out one opponent's card, where tapping the card calls 'look' and the button inside it calls
 * 'challenge'.
 */
import ResourceContentionItem from '~/contests/rob/ResourceContentionItem';
import { prefab } from '~/engine';
import { button, column, digits, label, skin, tapArea } from '~/ui/kit';
import { portrait } from '~/ui/kit/faces';
import { stamp } from '~/ui/kit/stamp';

/**
 * The 292 by 160 tap area at offset 6 leaves an even margin of 6 inside 304 by 172. Button and
 * stamp share the lower right corner, so showing the stamp means hiding the button.
 */
export default prefab(
  ResourceContentionItem,
  column(
    { w: 304, h: 172 },
    tapArea(
      '',
      'look',
      { w: 292, h: 160, at: { left: 6, top: 6 }, pressed: 0.97 },
      skin(
        'card',
        { at: { left: 0, right: 0, top: 0, bottom: 0 }, dir: 'row', pad: 14, gap: 14, align: 'start' },
        portrait('head', { size: 84, vip: ['vipFrame', 'vipNumber'] }),
        column(
          { grow: 1, gap: 6 },
          label('playerName', '', { size: 22, h: 30, w: 164, fit: true }),
          digits('power', 'tavrin_mainCity', 'main_fight_num-', '', { spacing: -9, scale: 0.8 }),
        ),
      ),
      button('@challengeButton', '挑战', 'challenge', { w: 150, h: 56, at: { right: 14, bottom: 12 } }),
      stamp('已击败', { name: 'beaten', hidden: true, at: { right: 20, bottom: 14 } }),
    ),
  ),
);
