/*
 * Makes the shared item cell with ExpItem as its class; the food list of runesCultivateUI loads it
 * by path.
 */
import ExpItem from '~/ui/kit/ExpItem';
import { thingCell } from '~/ui/kit/faces';

export default thingCell(ExpItem);
