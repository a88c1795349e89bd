/*
 * Joins a tab head with help and a ranking body on one page. rankBody gives several parts, hence
 * the spread; the rule text states one point per diamond.
 */
import { prefab } from '~/engine';
import { tabHead } from '~/events/hub/TabPage';
import { rankBody } from '~/events/ladders/RankPage';
import MoneyWingsUI from '~/events/wings/MoneyWingsUI';
import { page } from '~/ui/kit';
import Lang from '~/words/Lang';

export default prefab(
  MoneyWingsUI,
  page(
    '信仰之翼',
    {},
    tabHead({
      title: '信仰之翼',
      text: '第一名为全服赢得信仰之翼',
      picture: 'banner/glory',
      time: Lang[100507],
      help: true,
    }),
    ...rankBody<MoneyWingsUI>({ sum: Lang[104092], rule: '每消费1钻石获得1积分，活动结束后奖励以邮件发放' }),
  ),
);
