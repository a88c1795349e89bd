/*
 * Asks for confirmation before a refresh that clears chest progress, with a checkbox that is given
 * an empty handler name.
 */
import ResourceContentionSure from '~/contests/rob/ResourceContentionSure';
import { prefab } from '~/engine';
import { check, confirm, gap, label } from '~/ui/kit';
import Lang from '~/words/Lang';

export default prefab(
  ResourceContentionSure,
  confirm(
    Lang[100224],
    { sure: 'sureBtn' },
    label('', '刷新会清空当前宝箱进度，是否确定？', { size: 24, align: 'center' }),
    gap(24),
    check('newtoggel', Lang[101021], ''),
  ),
);
