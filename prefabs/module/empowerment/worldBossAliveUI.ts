/*
 * Asks for confirmation of a revival, with the rich text message filled at run time.
 */
import WorldBossAliveUI from '~/contests/bosses/WorldBossAliveUI';
import { prefab } from '~/engine';
import { confirm, rich } from '~/ui/kit';

export default prefab(
  WorldBossAliveUI,
  confirm('复活', { sure: 'sure' }, rich('text', '', { size: 24, align: 'center', w: 480 })),
);
