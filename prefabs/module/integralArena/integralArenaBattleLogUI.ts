/*
 * Builds the battle log dialog, with the shared `gameLog` part as its whole content.
 */
import IntegralArenaBattleLogUI from '~/contests/integral/IntegralArenaBattleLogUI';
import { prefab } from '~/engine';
import { modal } from '~/ui/kit';
import { gameLog } from '~/ui/kit/GameLog';
import Lang from '~/words/Lang';

export default prefab(IntegralArenaBattleLogUI, modal(Lang[101552], { h: 800 }, gameLog('log')));
