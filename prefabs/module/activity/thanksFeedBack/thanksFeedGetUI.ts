/*
 * Builds the modal for earning coupons, a reward list with its own text on the go buttons.
 */
import { prefab } from '~/engine';
import ThanksFeedGetUI from '~/events/wheels/ThanksFeedGetUI';
import { modal } from '~/ui/kit';
import { rewardList } from '~/ui/kit/rewardList';
import Lang from '~/words/Lang';

export default prefab(
  ThanksFeedGetUI,
  modal(`获取${Lang[104212]}`, { w: 620, h: 800 }, rewardList('list', { size: 24, goText: Lang[104214] })),
);
