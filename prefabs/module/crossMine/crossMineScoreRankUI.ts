/*
 * Builds the mine ranking window, where four tabs share two panes: a rank list and a list of rank
 * awards.
 */
import CrossMineScoreRankUI from '~/contests/mine/CrossMineScoreRankUI';
import { prefab } from '~/engine';
import { column, modal, tabs } from '~/ui/kit';
import { rankAwards } from '~/ui/kit/RankAwards';
import { rankList } from '~/ui/kit/RankList';
import Lang from '~/words/Lang';

const full = { left: 0, right: 0, top: 0, bottom: 0 } as const;

/**
 * Both panes fill the same area and neither starts hidden, so the class has to hide one of them.
 */
export default prefab(
  CrossMineScoreRankUI,
  modal(
    '矿战排行',
    { w: 640, h: 880, pad: [56, 16, 20, 16] },
    tabs('tabs', [Lang[100817], Lang[100818], Lang[100819], Lang[100820]], 'choose', { size: 22 }),
    column(
      { grow: 1 },
      column({ name: 'ranksNode', at: full }, rankList('ranks')),
      column({ name: 'awardsNode', at: full }, rankAwards('awards')),
    ),
  ),
);
