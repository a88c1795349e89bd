/*
 * Builds the 积分奖励 modal. Two tabs share a single `list`, so a switch has to change its content
 * rather than swap pages.
 */
import LeagueScoreRewardUI from '~/contests/leagues/LeagueScoreRewardUI';
import { prefab } from '~/engine';
import { modal, tabs } from '~/ui/kit';
import { rewardList } from '~/ui/kit/rewardList';
import Lang from '~/words/Lang';

export default prefab(
  LeagueScoreRewardUI,
  modal(
    '积分奖励',
    { w: 640, h: 860, pad: [56, 16, 24, 16] },
    tabs('tabs', [Lang[104177], Lang[104178]], 'toggleHandler', { dots: 'dots[]' }),
    rewardList('list'),
  ),
);
