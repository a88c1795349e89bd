import CardItem from '~/campaign/CardItem';
import { prefab } from '~/engine';
import { column, skin, tapArea, title } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';

const all = { left: 0, right: 0, top: 0, bottom: 0 };
const centred = { justify: 'center', align: 'center' } as const;

/** A card that shows its back until it is turned. */
export default prefab(
  CardItem,
  tapArea(
    '',
    'onClicked',
    { w: 160, h: 220 },
    skin('btnRed', { name: 'back', at: all, ...centred }, title('', '?', { size: 80 })),
    skin('cardLight', { name: 'front', at: all, hidden: true, ...centred }, itemFace('face', { named: 140 })),
    column(
      { at: all },
      skin('selected', { name: 'chosen', at: { left: -8, right: -8, top: -8, bottom: -8 }, hidden: true }),
    ),
  ),
);
