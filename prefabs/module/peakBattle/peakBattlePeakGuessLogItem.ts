/*
 * Wraps the shared bout view as a list item, with a title and without faces.
 */
import PeakBattlePeakGuessLogItem from '~/contests/peakBattle/PeakBattlePeakGuessLogItem';
import { bout } from '~/contests/tournament/Bout';
import { prefab } from '~/engine';

export default prefab(PeakBattlePeakGuessLogItem, bout('bout', { titled: true, faceless: true }));
