/*
 * A small cell for pet food, an untouched face of 78 in a box of 86 by 80.
 */
import { prefab } from '~/engine';
import BeastFood from '~/pets/BeastFood';
import { column } from '~/ui/kit';
import { itemFace } from '~/ui/kit/faces';

export default prefab(
  BeastFood,
  column({ w: 86, h: 80, align: 'center' }, itemFace('face', { size: 78, untouched: true })),
);
