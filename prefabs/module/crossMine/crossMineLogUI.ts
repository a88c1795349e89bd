/*
 * Builds the mine battle record window around the shared game log part.
 */
import CrossMineLogUI from '~/contests/mine/CrossMineLogUI';
import { prefab } from '~/engine';
import { modal } from '~/ui/kit';
import { gameLog } from '~/ui/kit/GameLog';

export default prefab(CrossMineLogUI, modal('矿战记录', { w: 632, h: 800 }, gameLog('log')));
