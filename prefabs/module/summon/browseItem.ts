/*
 * Builds a cell of 112 by 140 around one item face, for the list in `browseUI`.
 */
import BrowseItem from '~/draws/BrowseItem';
import { prefab } from '~/engine';
import { column } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';

export default prefab(
  BrowseItem,
  column({ w: 112, h: 140, align: 'center' }, itemFace('face', { size: 96, named: 108 })),
);
