/*
 * Shows the shared game log in a modal whose title is named, so that the component can reach it.
 */
import PeakBattleScoreChallengeBattleLogUI from '~/contests/peakBattle/PeakBattleScoreChallengeBattleLogUI';
import { prefab } from '~/engine';
import { modal } from '~/ui/kit';
import { gameLog } from '~/ui/kit/GameLog';
import Lang from '~/words/Lang';

export default prefab(
  PeakBattleScoreChallengeBattleLogUI,
  modal(Lang[101552], { h: 800, title: 'title' }, gameLog('log')),
);
