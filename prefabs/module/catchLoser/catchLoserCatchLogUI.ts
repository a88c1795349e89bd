/*
 * Builds the lord's log as a modal around the shared game log block.
 */
import CatchLoserCatchLogUI from '~/contests/captives/CatchLoserCatchLogUI';
import { prefab } from '~/engine';
import { modal } from '~/ui/kit';
import { gameLog } from '~/ui/kit/GameLog';

export default prefab(CatchLoserCatchLogUI, modal('领主日志', { h: 800 }, gameLog('log')));
