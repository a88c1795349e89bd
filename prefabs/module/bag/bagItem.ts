/*
 * Makes the bag's grid cell from the shared thing cell, bound to BagItem.
 */
import BagItem from '~/gear/bag/BagItem';
import { thingCell } from '~/ui/kit/faces';

export default thingCell(BagItem);
