/*
 * Asks for confirmation of a reset, with the rich text message supplied at run time.
 */
import KillGeneralSurePanel from '~/contests/killGeneral/KillGeneralSurePanel';
import { prefab } from '~/engine';
import { confirm, rich } from '~/ui/kit';

export default prefab(
  KillGeneralSurePanel,
  confirm('重置', { sure: 'sure' }, rich('text', '', { size: 24, w: 440, align: 'center' })),
);
