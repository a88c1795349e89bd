/*
 * Builds a cell of 100 by 134 that holds one named item face of size 88.
 */
import { prefab } from '~/engine';
import FriendShowItem from '~/social/FriendShowItem';
import { column } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';

export default prefab(
  FriendShowItem,
  column({ w: 100, h: 134, align: 'center' }, itemFace('face', { size: 88, named: 98 })),
);
