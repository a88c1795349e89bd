/*
 * Builds the race spending page: a strip for diamonds spent with a recharge button above plain
 * ladder rows.
 */
import { tabPage } from '~/events/hub/TabPage';
import RaceConsumeUI from '~/events/race/RaceConsumeUI';
import { raceStrip } from '~/events/race/raceStrip';
import { list } from '~/ui/kit';

export default tabPage(
  RaceConsumeUI,
  { title: '累计消费', picture: 'bg/theGodsRace/raceConsumeTop', time: '活动结束倒计时：' },
  raceStrip('已消耗钻石：', '充 值', 'go'),
  list('list', 'cell/plainLadderRow'),
);
