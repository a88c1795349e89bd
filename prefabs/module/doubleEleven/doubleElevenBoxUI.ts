/*
 * Builds the server-wide chest window: a line of text over a centred strip of named rewards.
 */
import { prefab } from '~/engine';
import doubleElevenBoxUI from '~/events/festival/doubleElevenBoxUI';
import { label, modal } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';

export default prefab(
  doubleElevenBoxUI,
  modal(
    '全服宝箱',
    { w: 560 },
    label('text', '', { size: 22, self: 'center', align: 'center' }),
    rewardStrip('rewards', { size: 92, named: true, side: 'center' }),
  ),
);
