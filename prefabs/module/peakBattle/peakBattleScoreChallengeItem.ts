/*
 * Wraps the shared player row as an opponent, with a gold button that calls btn_challenge.
 */
import PeakBattleScoreChallengeItem from '~/contests/peakBattle/PeakBattleScoreChallengeItem';
import { prefab } from '~/engine';
import { playerRow } from '~/ui/kit/PlayerRow';
import Lang from '~/words/Lang';

export default prefab(
  PeakBattleScoreChallengeItem,
  playerRow('player', { text: Lang[100834], gold: true, on: 'btn_challenge', unplaced: true }),
);
