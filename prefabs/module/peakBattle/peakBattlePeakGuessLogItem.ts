import { prefab } from '~/engine';
import PeakBattlePeakGuessLogItem from '~/peakBattle/PeakBattlePeakGuessLogItem';
import { bout } from '~/tournament/Bout';

export default prefab(PeakBattlePeakGuessLogItem, bout('bout', { titled: true, faceless: true }));
