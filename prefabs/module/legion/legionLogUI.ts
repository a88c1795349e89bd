/*
 * Shows the legion log in a dialog of fixed height, with a line of text for when there are no
 * entries.
 */
import { prefab } from '~/engine';
import LegionLogUI from '~/legion/home/LegionLogUI';
import { modal } from '~/ui/kit';
import { gameLog } from '~/ui/kit/GameLog';
import Lang from '~/words/Lang';

export default prefab(
  LegionLogUI,
  modal(Lang[101725], { h: 800 }, gameLog('log', { none: '这两天风平浪静' })),
);
