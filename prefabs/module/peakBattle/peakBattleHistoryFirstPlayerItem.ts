/*
 * Wraps the shared player row as a list item, in its form without a place.
 */
import PeakBattleHistoryFirstPlayerItem from '~/contests/peakBattle/PeakBattleHistoryFirstPlayerItem';
import { prefab } from '~/engine';
import { playerRow } from '~/ui/kit/PlayerRow';

export default prefab(PeakBattleHistoryFirstPlayerItem, playerRow('player', { unplaced: true }));
