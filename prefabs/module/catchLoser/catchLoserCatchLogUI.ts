import CatchLoserCatchLogUI from '~/captives/CatchLoserCatchLogUI';
import { prefab } from '~/engine';
import { gameLog } from '~/modes/GameLog';
import { modal } from '~/ui/kit';

export default prefab(CatchLoserCatchLogUI, modal('领主日志', { h: 800 }, gameLog('log')));
