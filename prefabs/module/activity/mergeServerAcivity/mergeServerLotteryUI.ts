/*
 * Binds MergeServerLotteryUI to the same season lottery layout as the holiday event.
 */
import { seasonLottery } from '~/events/holiday/SeasonLottery';
import MergeServerLotteryUI from '~/events/merge/MergeServerLotteryUI';

export default seasonLottery(MergeServerLotteryUI);
