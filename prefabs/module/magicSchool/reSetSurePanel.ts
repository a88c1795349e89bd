/*
 * Builds a confirmation dialog for reSetSurePanel, with a cost label that starts empty and wraps
 * at 440.
 */
import { prefab } from '~/engine';
import reSetSurePanel from '~/support/reSetSurePanel';
import { confirm, label } from '~/ui/kit';
import Lang from '~/words/Lang';

export default prefab(
  reSetSurePanel,
  confirm(
    Lang[100985],
    { sure: 'sureBtn', close: 'closeBtn' },
    label('costLabel', '', { size: 24, wrap: true, w: 440, align: 'center' }),
  ),
);
