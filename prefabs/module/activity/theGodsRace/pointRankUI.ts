/*
 * Lays out the race ranking page, with the player's own score and place in an inset above the
 * ranking.
 */
import { tabPage } from '~/events/hub/TabPage';
import PointRankUI from '~/events/race/PointRankUI';
import { column, flow, label, skin } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';
import { rankHolders } from '~/ui/kit/RankHolders';
import Lang from '~/words/Lang';

/**
 * The score starts as 0 and the place as --, which is what shows until PointRankUI sets them. The
 * ranking and the empty notice share one growing column.
 */
export default tabPage(
  PointRankUI,
  {
    title: '积分排名',
    text: '以等级或装备来获得积分',
    picture: 'bg/theGodsRace/racePointTop',
    time: '活动结束倒计时：',
    help: true,
  },
  skin(
    'panelInset',
    { h: 84, pad: [8, 16], gap: 4 },
    flow(
      { h: 32, gap: 10, justify: 'start', align: 'center' },
      label('', Lang[104113], { size: 22 }),
      label('score', '0', { size: 22, quality: 5 }),
      label('', Lang[100411], { size: 22 }),
      label('place', '--', { size: 22, quality: 5 }),
    ),
    label('', '活动开启第三天的23点50分结束,奖励邮件发送', { size: 18 }),
  ),
  column({ grow: 1 }, rankHolders('ranks'), nothing('empty', '还没有人上榜')),
);
