/*
 * Builds the page where nine rewards are picked before the boxes are opened.
 */
import { tabPage } from '~/events/hub/TabPage';
import { keyStrip } from '~/events/pools/keyStrip';
import SelectRewardUI from '~/events/race/SelectRewardUI';
import { button, column, flow, label, list, row } from '~/ui/kit';

/**
 * The list and the confirm row share one column named content, so SelectRewardUI can treat them as
 * a unit apart from the coupon strip. setAward runs from the confirm button.
 */
export default tabPage(
  SelectRewardUI,
  {
    title: '九重礼盒',
    text: '自选九份奖励，选定后不可修改',
    picture: 'bg/theGodsRace/luckyBox_bg',
    help: true,
  },
  keyStrip('礼盒券：', '获取礼券'),
  column(
    { name: 'content', grow: 1, gap: 8 },
    list('list', 'module/activity/theGodsRace/selectRewardItem'),
    row(
      { h: 60, align: 'center' },
      flow(
        { grow: 1, h: 34, gap: 8, justify: 'start', align: 'center' },
        label('', '已选择：', { size: 22 }),
        label('chosen', '', { size: 24, quality: 2 }),
      ),
      button('', '确 定', 'setAward', { w: 200 }),
    ),
  ),
);
