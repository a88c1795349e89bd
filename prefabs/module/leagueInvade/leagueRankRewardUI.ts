/*
 * Builds the 排名奖励 modal, with three tabs over three pages: rank awards, leagues and players. The
 * league page ends with the own league's row, fixed under the scrolling list.
 */
import type LeagueRankItem from '~/contests/leagues/LeagueRankItem';
import LeagueRankRewardUI from '~/contests/leagues/LeagueRankRewardUI';
import { prefab } from '~/engine';
import { column, label, list, modal, tabs, use } from '~/ui/kit';
import { rankAwards } from '~/ui/kit/RankAwards';
import { rankList } from '~/ui/kit/RankList';
import Lang from '~/words/Lang';
import { leagueRow } from './leagueRankItem';

/**
 * Zero offsets on every side lay the pages over one another in the same space, so only one should
 * be visible at a time. Their order decides their index in `pages[]`.
 */
const page = { name: 'pages[]', at: { left: 0, right: 0, top: 0, bottom: 0 }, gap: 8 } as const;

export default prefab(
  LeagueRankRewardUI,
  modal(
    '排名奖励',
    { w: 640, h: 880, pad: [56, 16, 20, 16] },
    tabs('tabs', [Lang[104165], Lang[104166], Lang[104305]], 'toggleHandler', { size: 22 }),
    column(
      { grow: 1 },
      column(page, rankAwards('awards')),
      column(
        page,
        list('leagues', 'module/leagueInvade/leagueRankItem'),
        label('', Lang[104304], { size: 20, align: 'center' }),
        use<LeagueRankRewardUI, LeagueRankItem>('own', () => leagueRow),
      ),
      column(page, rankList('players')),
    ),
    label('', Lang[104167], { size: 18, align: 'center', color: 0xb9c4e4 }),
  ),
);
