/*
 * Shows the team ranking under two tabs; both fill the one list named ranks, through
 * btn_ToggleHandler.
 */
import GloryTeamRankUI from '~/contests/glory/GloryTeamRankUI';
import { prefab } from '~/engine';
import { modal, tabs } from '~/ui/kit';
import { rankList } from '~/ui/kit/RankList';
import Lang from '~/words/Lang';

export default prefab(
  GloryTeamRankUI,
  modal(
    '排行',
    { w: 640, h: 880, pad: [56, 16, 20, 16] },
    tabs('tabs', [Lang[101442], Lang[101443]], 'btn_ToggleHandler'),
    rankList('ranks'),
  ),
);
