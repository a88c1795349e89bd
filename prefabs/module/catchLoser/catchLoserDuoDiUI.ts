/*
 * Builds the modal listing players who took your captives today, with a notice for when there are
 * none; its rows are catchLoserDuoDiItem.
 */
import CatchLoserDuoDiUI from '~/contests/captives/CatchLoserDuoDiUI';
import { prefab } from '~/engine';
import { HIGHEST, list, modal } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';

export default prefab(
  CatchLoserDuoDiUI,
  modal(
    '抢夺者',
    { w: 640, h: HIGHEST, pad: [56, 16, 20, 16] },
    list('list', 'module/catchLoser/catchLoserDuoDiItem'),
    nothing('@empty', '今天夺走您苦工的玩家会出现在这里', { icon: 'sign/catch', low: true }),
  ),
);
