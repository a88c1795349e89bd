/*
 * Builds the modal listing friends who can be asked for help, with a notice for when there are
 * none; its rows are catchLoserQiuZhuItem.
 */
import CatchLoserQiuZhuUI from '~/contests/captives/CatchLoserQiuZhuUI';
import { prefab } from '~/engine';
import { HIGHEST, list, modal } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';

export default prefab(
  CatchLoserQiuZhuUI,
  modal(
    '求助',
    { w: 640, h: HIGHEST, pad: [56, 16, 20, 16] },
    list('list', 'module/catchLoser/catchLoserQiuZhuItem'),
    nothing('@empty', '可以求助的好友会出现在这里', { icon: 'sign/friend', low: true }),
  ),
);
