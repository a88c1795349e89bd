/*
 * Builds the race points reward page: a strip with the points caption and a go button above a list
 * of plain ladder rows.
 */
import { tabPage } from '~/events/hub/TabPage';
import PointRewardUI from '~/events/race/PointRewardUI';
import { raceStrip } from '~/events/race/raceStrip';
import { list } from '~/ui/kit';
import Lang from '~/words/Lang';

export default tabPage(
  PointRewardUI,
  { title: '积分奖励', picture: 'bg/theGodsRace/racePointTop', time: '活动结束倒计时：', help: true },
  raceStrip(Lang[104113], '前 往', 'go'),
  list('list', 'cell/plainLadderRow'),
);
