/*
 * Builds the cell of a chooser from the shared thingCell layout.
 */
import ChoiceGeneralItem from '~/ui/kit/ChoiceGeneralItem';
import { thingCell } from '~/ui/kit/faces';

export default thingCell(ChoiceGeneralItem);
