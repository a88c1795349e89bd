/*
 * Builds the modal that names the player who caught you, under an icon, and offers one button to
 * revolt. The name starts empty, so CatchLoserTanBeiZhuaUI must fill it.
 */
import CatchLoserTanBeiZhuaUI from '~/contests/captives/CatchLoserTanBeiZhuaUI';
import { prefab } from '~/engine';
import { button, label, modal, sprite } from '~/ui/kit';
import Lang from '~/words/Lang';

export default prefab(
  CatchLoserTanBeiZhuaUI,
  modal(
    Lang[105398],
    { stays: true, gap: 16 },
    sprite('', 'icon/slaver', { w: 112, h: 112, self: 'center' }),
    label('playerName_L', '', { size: 28, h: 36, quality: 5, align: 'center', self: 'center' }),
    label('', Lang[105448], { size: 22, w: 480, align: 'center', wrap: true, self: 'center' }),
    button('', Lang[105447], 'btn_fanKang', { self: 'center', w: 200 }),
  ),
);
