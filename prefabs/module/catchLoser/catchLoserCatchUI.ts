/*
 * Builds the modal listing players who can be caught, with a button that asks for another batch
 * and a notice for when nobody is available.
 */
import CatchLoserCatchUI from '~/contests/captives/CatchLoserCatchUI';
import { prefab } from '~/engine';
import { button, HIGHEST, list, modal } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';
import Lang from '~/words/Lang';

export default prefab(
  CatchLoserCatchUI,
  modal(
    Lang[105378],
    { w: 640, h: HIGHEST, pad: [56, 16, 20, 16] },
    list('list', 'module/catchLoser/catchLoserCatchItem'),
    button('', '换一批', 'refresh', { look: 'Blue', self: 'center', w: 180 }),
    nothing('@empty', '现在没有可以抓捕的玩家', { icon: 'sign/catch', low: true }),
  ),
);
