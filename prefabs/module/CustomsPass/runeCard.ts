/*
 * Lays a back, a hidden front and a hidden chosen frame over one another on a card that calls
 * onClicked.
 */
import CardItem from '~/battle/CardItem';
import { prefab } from '~/engine';
import { column, skin, sprite, tapArea, title } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';

/**
 * Fits both faces to the card's 160 by 220. The chosen frame goes 8 beyond on every side, making
 * 176 by 236.
 */
const all = { left: 0, right: 0, top: 0, bottom: 0 };
const centred = { justify: 'center', align: 'center' } as const;

/** A card that shows its back until it is turned. */
export default prefab(
  CardItem,
  tapArea(
    '',
    'onClicked',
    { w: 160, h: 220 },
    skin(
      'dialog',
      { name: 'back', at: all, ...centred },
      sprite('', 'plate/rune', { w: 96, h: 96, at: { left: 32, top: 40 } }),
      title('', '?', { size: 56, at: { left: 66, top: 144 } }),
    ),
    skin('cardLight', { name: 'front', at: all, hidden: true, ...centred }, itemFace('face', { named: 140 })),
    column(
      { at: all },
      skin('selected', { name: 'chosen', at: { left: -8, right: -8, top: -8, bottom: -8 }, hidden: true }),
    ),
  ),
);
