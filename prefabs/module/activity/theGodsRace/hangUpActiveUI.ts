/*
 * Builds the event's exchange page, giving exchangePage a title and picture.
 */
import HangUpActiveUI from '~/events/race/HangUpActiveUI';
import { exchangePage } from '~/events/shops/exchange';

export default exchangePage(HangUpActiveUI, {
  title: '糖画兑换',
  picture: 'bg/theGodsRace/theGodsHangUp_bg1',
});
