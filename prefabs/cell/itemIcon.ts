/*
 * Wraps one item face, marked untouched, in a 104 by 104 column.
 */
import { prefab } from '~/engine';
import ItemIcon from '~/ui/items/ItemIcon';
import { column } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';

export default prefab(ItemIcon, column({ w: 104, h: 104 }, itemFace('face', { untouched: true })));
