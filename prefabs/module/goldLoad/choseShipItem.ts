/*
 * Draws one kind of ship as a card with its picture, title and rewards, and a frame around it when
 * chosen.
 */
import choseShipItem from '~/contests/goldRoad/choseShipItem';
import { prefab } from '~/engine';
import { column, label, skin, sprite } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';

const WIDTH = 564;
/**
 * Height of the card alone. The item is 10 taller, which keeps the cards apart and leaves room for
 * the frame that reaches 2 beyond them.
 */
const HEIGHT = 136;

export default prefab(
  choseShipItem,
  column(
    { w: WIDTH, h: HEIGHT + 10 },
    skin(
      'card',
      { dir: 'row', w: WIDTH, h: HEIGHT, pad: [8, 16], gap: 16, align: 'center' },
      sprite('ship', '', { w: 130, h: 115 }),
      column({ grow: 1, gap: 6 }, label('title', '', { size: 22 }), rewardStrip('rewards', { size: 76 })),
      skin('selected', { name: 'chosen', at: { left: -2, right: -2, top: -2, bottom: -2 } }),
    ),
  ),
);
