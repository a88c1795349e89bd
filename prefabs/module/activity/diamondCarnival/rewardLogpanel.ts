/*
 * A tall window around one log, which shows a fixed line when it has no entries.
 */
import { prefab } from '~/engine';
import DiamondRewardLog from '~/events/wheels/DiamondRewardLog';
import { modal } from '~/ui/kit';
import { gameLog } from '~/ui/kit/GameLog';
import Lang from '~/words/Lang';

export default prefab(
  DiamondRewardLog,
  modal(Lang[105517], { h: 800 }, gameLog('log', { none: Lang[100389] })),
);
