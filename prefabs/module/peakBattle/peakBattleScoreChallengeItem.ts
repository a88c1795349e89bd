import { prefab } from '~/engine';
import PeakBattleScoreChallengeItem from '~/peakBattle/PeakBattleScoreChallengeItem';
import { playerRow } from '~/ui/kit/PlayerRow';
import Lang from '~/ui/Lang';

export default prefab(
  PeakBattleScoreChallengeItem,
  playerRow('player', { text: Lang[100834], on: 'btn_challenge', unplaced: true }),
);
