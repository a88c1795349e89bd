import { prefab } from '~/engine';
import KillGeneralSurePanel from '~/modes/KillGeneralSurePanel';
import { confirm, rich } from '~/ui/kit';

export default prefab(
  KillGeneralSurePanel,
  confirm('重置', { sure: 'sure' }, rich('text', '', { size: 24, w: 440, align: 'center' })),
);
