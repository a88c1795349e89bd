/*
 * Asks for confirmation before a sweep, with a fixed line of text above the floor label that the
 * component fills.
 */
import KillGeneralPanel from '~/contests/killGeneral/KillGeneralPanel';
import { prefab } from '~/engine';
import { column, confirm, label } from '~/ui/kit';
import Lang from '~/words/Lang';

export default prefab(
  KillGeneralPanel,
  confirm(
    '扫荡',
    { sure: 'sure' },
    column(
      { gap: 12, align: 'center' },
      label('', Lang[101005], { size: 24, align: 'center' }),
      label('floor', '', { size: 30, quality: 2, align: 'center' }),
    ),
  ),
);
