/*
 * Builds the modal for getting dice: a fixed caption above a reward list named tasks, with
 * getPanelUI as the component behind it.
 */
import { prefab } from '~/engine';
import getPanelUI from '~/events/pools/getPanelUI';
import { label, modal } from '~/ui/kit';
import { rewardList } from '~/ui/kit/rewardList';
import Lang from '~/words/Lang';

export default prefab(
  getPanelUI,
  modal(
    '获取骰子',
    { w: 632, h: 820, pad: [56, 12, 16, 12] },
    label('', Lang[100576], { size: 20, align: 'center', quality: 5 }),
    rewardList('tasks'),
  ),
);
