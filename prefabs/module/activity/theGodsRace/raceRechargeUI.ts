/*
 * Builds the race recharge page: a strip for the amount recharged with a recharge button above the
 * ladder rows.
 */
import { tabPage } from '~/events/hub/TabPage';
import RaceRechargeUI from '~/events/race/RaceRechargeUI';
import { raceStrip } from '~/events/race/raceStrip';
import { list } from '~/ui/kit';

export default tabPage(
  RaceRechargeUI,
  { title: '累计充值', picture: 'bg/theGodsRace/raceRechargeTop', time: '活动结束倒计时：' },
  raceStrip('已充值：', '充 值', 'go'),
  list('list', 'cell/ladderRow'),
);
