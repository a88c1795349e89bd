/*
 * Shows a ranking and its awards in one modal, with two tabs to switch between them and a note
 * below.
 */
import PeakBattleScoreChallengeRankUI from '~/contests/peakBattle/PeakBattleScoreChallengeRankUI';
import { prefab } from '~/engine';
import { column, HIGHEST, label, modal, tabs } from '~/ui/kit';
import { rankAwards } from '~/ui/kit/RankAwards';
import { rankList } from '~/ui/kit/RankList';
import Lang from '~/words/Lang';

/**
 * Lays both pages over the same area, so switching tabs moves nothing.
 */
const full = { at: { left: 0, right: 0, top: 0, bottom: 0 } };

/**
 * The order of the captions matches that of the pages, ranking first, then awards.
 */
export default prefab(
  PeakBattleScoreChallengeRankUI,
  modal(
    Lang[102062],
    { w: 640, h: HIGHEST, pad: [56, 16, 20, 16] },
    tabs('tabs', [Lang[101972], Lang[100547]], 'toggleClickHandle'),
    column(
      { grow: 1 },
      column({ name: 'rankingPage', ...full }, rankList('ranks')),
      column({ name: 'awardPage', ...full }, rankAwards('awards')),
    ),
    label('', Lang[102038], { size: 18, h: 26, self: 'center', align: 'center' }),
  ),
);
