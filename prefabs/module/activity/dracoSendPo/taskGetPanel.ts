/*
 * A window that lists the tasks for earning draw tickets, under the same explanation that heads
 * the main page.
 */
import { prefab } from '~/engine';
import taskGetPanel from '~/events/wheels/taskGetPanel';
import { label, modal } from '~/ui/kit';
import { rewardList } from '~/ui/kit/rewardList';
import Lang from '~/words/Lang';

export default prefab(
  taskGetPanel,
  modal(
    '获取星钻券',
    { w: 620, h: 820 },
    label('', Lang[103056], { size: 20, align: 'center', self: 'center' }),
    rewardList('list'),
  ),
);
