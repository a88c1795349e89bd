/*
 * Builds the treasure log modal, a gameLog 800 high with a text for when it has no entries.
 */
import { prefab } from '~/engine';
import ThreeKindomsTreasureLogUI from '~/events/wheels/ThreeKindomsTreasureLogUI';
import { modal } from '~/ui/kit';
import { gameLog } from '~/ui/kit/GameLog';
import Lang from '~/words/Lang';

export default prefab(
  ThreeKindomsTreasureLogUI,
  modal(Lang[103068], { h: 800 }, gameLog('log', { none: Lang[104048] })),
);
