/*
 * Shows the shared table of rank awards in a tall modal, with a line of small print centred
 * beneath it.
 */
import PeakBattlePeakAwardUI from '~/contests/peakBattle/PeakBattlePeakAwardUI';
import { prefab } from '~/engine';
import { label, modal } from '~/ui/kit';
import { rankAwards } from '~/ui/kit/RankAwards';
import Lang from '~/words/Lang';

export default prefab(
  PeakBattlePeakAwardUI,
  modal(
    '巅峰赛奖励',
    { w: 640, h: 900, pad: [56, 16, 20, 16] },
    rankAwards('awards'),
    label('', Lang[102006], { size: 18, h: 26, self: 'center', align: 'center' }),
  ),
);
