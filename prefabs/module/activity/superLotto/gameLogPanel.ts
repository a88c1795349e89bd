/*
 * Builds the lottery log modal, a gameLog 800 high with a text for when it has no entries.
 */
import { prefab } from '~/engine';
import GameLogPanel from '~/events/wheels/GameLogPanel';
import { modal } from '~/ui/kit';
import { gameLog } from '~/ui/kit/GameLog';
import Lang from '~/words/Lang';

export default prefab(GameLogPanel, modal(Lang[102280], { h: 800 }, gameLog('log', { none: Lang[104048] })));
