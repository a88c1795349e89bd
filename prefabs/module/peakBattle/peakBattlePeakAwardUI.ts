import { prefab } from '~/engine';
import { rankAwards } from '~/modes/RankAwards';
import PeakBattlePeakAwardUI from '~/peakBattle/PeakBattlePeakAwardUI';
import { label, modal } from '~/ui/kit';
import Lang from '~/ui/Lang';

export default prefab(
  PeakBattlePeakAwardUI,
  modal(
    '巅峰赛奖励',
    { w: 640, h: 900, pad: [56, 16, 20, 16] },
    rankAwards('awards'),
    label('', Lang[102006], { size: 18, h: 26, self: 'center', align: 'center' }),
  ),
);
