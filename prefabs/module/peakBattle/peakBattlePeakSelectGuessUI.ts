/*
 * Shows one bout to bet on, with line-ups of five and a countdown below; placing a stake calls
 * btn_yazhuHandler.
 */
import PeakBattlePeakSelectGuessUI from '~/contests/peakBattle/PeakBattlePeakSelectGuessUI';
import { bout } from '~/contests/tournament/Bout';
import { prefab } from '~/engine';
import { modal, row } from '~/ui/kit';
import { timeLine } from '~/ui/kit/TimeLine';
import Lang from '~/words/Lang';

export default prefab(
  PeakBattlePeakSelectGuessUI,
  modal(
    '竞猜',
    { w: 640, pad: [56, 16, 20, 16] },
    bout('bout', { lineUp: 5, stake: 'btn_yazhuHandler' }),
    row({ w: 200, h: 30, self: 'center' }, timeLine('time', Lang[100346])),
  ),
);
