import { prefab } from '~/engine';
import sevenCamivalUI from '~/events/newServer/sevenCamivalUI';
import { page } from '~/ui/kit';
import { rewardList } from '~/ui/kit/rewardList';
import { tabStrip } from '~/ui/kit/TabStrip';
import { timeLine } from '~/ui/kit/TimeLine';
import Lang from '~/ui/Lang';

export default prefab(
  sevenCamivalUI,
  page(
    '七日狂欢',
    {},
    tabStrip('days', 'chooseDay'),
    timeLine('time', `${Lang[100560]}：`, { centred: true }),
    tabStrip('pages', 'choosePage'),
    rewardList('list', { belowText: '未开启' }),
  ),
);
