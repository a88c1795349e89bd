/*
 * Lists the daily tasks with their rewards in a modal, under a line of explanation, with one
 * button at the bottom that calls btn_oneGet to take them together.
 */
import PeakBattleScoreChallengeTaskUI from '~/contests/peakBattle/PeakBattleScoreChallengeTaskUI';
import { prefab } from '~/engine';
import { button, label, modal } from '~/ui/kit';
import { rewardList } from '~/ui/kit/rewardList';
import Lang from '~/words/Lang';

export default prefab(
  PeakBattleScoreChallengeTaskUI,
  modal(
    '每日任务',
    { w: 640, h: 860, pad: [56, 16, 24, 16] },
    label('', Lang[102041], { size: 20, h: 28, self: 'center', align: 'center' }),
    rewardList('list', { belowText: Lang[100242] }),
    button('takeAll', Lang[101036], 'btn_oneGet', { self: 'center', w: 200 }),
  ),
);
