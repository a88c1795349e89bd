/*
 * Builds the daily VIP gift page, a head above a reward list named gifts.
 */
import { tabPage } from '~/events/hub/TabPage';
import vipEverydayGiftsUI from '~/events/ladders/vipEverydayGiftsUI';
import { rewardList } from '~/ui/kit/rewardList';
import Lang from '~/words/Lang';

export default tabPage(
  vipEverydayGiftsUI,
  { title: 'VIP每日礼包', text: Lang[103132], picture: 'banner/glory', time: Lang[100387] },
  rewardList('gifts'),
);
