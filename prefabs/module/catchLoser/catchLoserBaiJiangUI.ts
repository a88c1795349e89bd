/*
 * Builds the modal listing players you have beaten, with a notice for when there are none. Rows
 * come from catchLoserBaiJiangItem, found by path.
 */
import CatchLoserBaiJiangUI from '~/contests/captives/CatchLoserBaiJiangUI';
import { prefab } from '~/engine';
import { HIGHEST, list, modal } from '~/ui/kit';
import { nothing } from '~/ui/kit/nothing';

export default prefab(
  CatchLoserBaiJiangUI,
  modal(
    '手下败将',
    { w: 640, h: HIGHEST, pad: [56, 16, 20, 16] },
    list('list', 'module/catchLoser/catchLoserBaiJiangItem'),
    nothing('@empty', '被您战胜的玩家会出现在这里', { icon: 'sign/catch', low: true }),
  ),
);
