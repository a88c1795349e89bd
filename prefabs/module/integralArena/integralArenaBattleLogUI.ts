import { prefab } from '~/engine';
import IntegralArenaBattleLogUI from '~/integral/IntegralArenaBattleLogUI';
import { gameLog } from '~/modes/GameLog';
import { modal } from '~/ui/kit';
import Lang from '~/ui/Lang';

export default prefab(IntegralArenaBattleLogUI, modal(Lang[101552], { h: 800 }, gameLog('log')));
