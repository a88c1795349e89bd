/*
 * Binds HolidayLotteryUI to the season lottery layout shared with the server merge event.
 */
import HolidayLotteryUI from '~/events/holiday/HolidayLotteryUI';
import { seasonLottery } from '~/events/holiday/SeasonLottery';

export default seasonLottery(HolidayLotteryUI);
