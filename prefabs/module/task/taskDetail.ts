/*
 * Shows one task in a modal for `TaskDetail`: its description, fitted into 504 by 36, then named
 * rewards in the centre and a line for its state.
 */
import TaskDetail from '~/city/TaskDetail';
import { prefab } from '~/engine';
import { label, modal } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';

export default prefab(
  TaskDetail,
  modal(
    '任 务',
    { gap: 20 },
    label('describeT', '', { size: 24, align: 'center', w: 504, h: 36, fit: true }),
    rewardStrip('rewards', { size: 104, named: true, side: 'center' }),
    label('stateT', '', { size: 24, align: 'center', self: 'center' }),
  ),
);
