import FightShowItem from '~/battle/FightShowItem';
import { prefab } from '~/engine';
import { column, label, skin, sprite } from '~/ui/kit';

/** A block of the attribute panel. It grows downwards with its lines. */
export default prefab(
  FightShowItem,
  skin(
    'card',
    { w: 540, h: 122, anchor: [0, 1] },
    sprite('icon', '', { w: 80, h: 80, at: { left: 16, top: 20 } }),
    label('titleT', '', { size: 22, quality: 5, at: { left: 112, top: 12 } }),
    column({ name: 'lines', at: { left: 112, top: 46 } }),
  ),
);
