/*
 * Shows a list in a modal, with each entry drawn by the item prefab named in its path.
 */
import PeakBattleHistoryFirstPlayerUI from '~/contests/peakBattle/PeakBattleHistoryFirstPlayerUI';
import { prefab } from '~/engine';
import { list, modal } from '~/ui/kit';
import Lang from '~/words/Lang';

export default prefab(
  PeakBattleHistoryFirstPlayerUI,
  modal(
    Lang[102005],
    { w: 640, h: 800, pad: [56, 16, 20, 16] },
    list('list', 'module/peakBattle/peakBattleHistoryFirstPlayerItem'),
  ),
);
