import CrossMineLogUI from '~/contests/mine/CrossMineLogUI';
import { prefab } from '~/engine';
import { gameLog } from '~/modes/GameLog';
import { modal } from '~/ui/kit';

export default prefab(CrossMineLogUI, modal('矿战记录', { w: 632, h: 800 }, gameLog('log')));
