/*
 * Shows the rewards by rank under two tabs, which call btn_ToggleHandler. The time of payment is
 * plain text here, so it does not follow a changed schedule.
 */
import GloryTeamAwardUI from '~/contests/glory/GloryTeamAwardUI';
import { prefab } from '~/engine';
import { label, modal, tabs } from '~/ui/kit';
import { rankAwards } from '~/ui/kit/RankAwards';
import Lang from '~/words/Lang';

export default prefab(
  GloryTeamAwardUI,
  modal(
    '奖励',
    { w: 640, h: 860, pad: [56, 16, 20, 16] },
    tabs('tabs', [Lang[101437], Lang[101438]], 'btn_ToggleHandler'),
    rankAwards('awards'),
    label('', '每周日22:00发放奖励，同时清空积分', { size: 18, align: 'center' }),
  ),
);
