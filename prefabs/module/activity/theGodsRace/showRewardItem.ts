/*
 * Builds the gift cell used by selectRewardItem from the shared thingCell.
 */
import ShowRewardItem from '~/events/race/ShowRewardItem';
import { thingCell } from '~/ui/kit/faces';

export default thingCell(ShowRewardItem);
