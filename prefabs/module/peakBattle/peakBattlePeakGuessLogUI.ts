/*
 * Lists guesses in a modal, with a notice in the same growing column for when no guess has been
 * decided yet.
 */
import PeakBattlePeakGuessLogUI from '~/contests/peakBattle/PeakBattlePeakGuessLogUI';
import { prefab } from '~/engine';
import { column, list, modal } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';
import Lang from '~/words/Lang';

export default prefab(
  PeakBattlePeakGuessLogUI,
  modal(
    Lang[102009],
    { w: 640, h: 800, pad: [56, 16, 20, 16] },
    column(
      { grow: 1 },
      list('list', 'module/peakBattle/peakBattlePeakGuessLogItem'),
      nothing('empty', '还没有分出胜负的竞猜', { icon: 'sign/trophy' }),
    ),
  ),
);
