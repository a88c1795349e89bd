/*
 * A tab page whose whole body is one list, with rows made from the prefab at the given path.
 */
import { tabPage } from '~/events/hub/TabPage';
import consumeFeedBackUI from '~/events/ladders/consumeFeedBackUI';
import { list } from '~/ui/kit';
import Lang from '~/words/Lang';

export default tabPage(
  consumeFeedBackUI,
  { title: '消费返利', picture: 'banner/market', time: Lang[100347] },
  list('list', 'module/activity/consumeFeedBack/consumeFeedBackItem'),
);
