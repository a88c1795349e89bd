/*
 * Shows a named item face and a hidden check mark, whose offsets of -6 push it past the upper
 * right corner.
 */
import { prefab } from '~/engine';
import WordItem from '~/ui/items/WordItem';
import { column, skin } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';

export default prefab(
  WordItem,
  column(
    { w: 104, h: 132 },
    itemFace('face', { named: true }),
    skin('checkOn', { name: 'claimed', hidden: true, at: { right: -6, top: -6 } }),
  ),
);
