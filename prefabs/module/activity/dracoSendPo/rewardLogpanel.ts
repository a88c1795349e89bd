/*
 * A tall window around the treasure log, with a fixed line for an empty one.
 */
import { prefab } from '~/engine';
import rewardLog from '~/events/wheels/rewardLog';
import { modal } from '~/ui/kit';
import { gameLog } from '~/ui/kit/GameLog';
import Lang from '~/words/Lang';

export default prefab(rewardLog, modal(Lang[105517], { h: 800 }, gameLog('log', { none: Lang[100389] })));
