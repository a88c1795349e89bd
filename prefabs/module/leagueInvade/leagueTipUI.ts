/*
 * Asks for confirmation of 求助; `T_tip` wraps at 460 to take longer text.
 */
import LeagueTipUI from '~/contests/leagues/LeagueTipUI';
import { prefab } from '~/engine';
import { confirm, label } from '~/ui/kit';

export default prefab(
  LeagueTipUI,
  confirm('求助', { sure: 'onOK' }, label('T_tip', '', { size: 24, w: 460, align: 'center', wrap: true })),
);
