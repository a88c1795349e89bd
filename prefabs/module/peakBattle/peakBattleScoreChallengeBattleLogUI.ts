import { prefab } from '~/engine';
import { gameLog } from '~/modes/GameLog';
import PeakBattleScoreChallengeBattleLogUI from '~/peakBattle/PeakBattleScoreChallengeBattleLogUI';
import { modal } from '~/ui/kit';
import Lang from '~/ui/Lang';

export default prefab(
  PeakBattleScoreChallengeBattleLogUI,
  modal(Lang[101552], { h: 800, title: 'title' }, gameLog('log')),
);
