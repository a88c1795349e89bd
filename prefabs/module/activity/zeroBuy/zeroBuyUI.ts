/*
 * Builds the modal of VIP gifts: the VIP line and a time line beside a recharge button, then a
 * list of zeroBuyItem cells given upTo 4, and a note at the bottom.
 */
import { prefab } from '~/engine';
import ZeroBuyUI from '~/officer/ZeroBuyUI';
import { button, column, label, list, modal, row } from '~/ui/kit';
import { timeLine } from '~/ui/kit/TimeLine';
import Lang from '~/words/Lang';

export default prefab(
  ZeroBuyUI,
  modal(
    '王者福利',
    { w: 608 },
    row(
      { h: 60, align: 'center' },
      column(
        { grow: 1, gap: 4 },
        label('vip', ' ', { size: 22, quality: 5 }),
        timeLine('time', Lang[104369]),
      ),
      button('', '充值', 'btn_charge', { look: 'Blue', w: 132 }),
    ),
    list('gifts', 'module/activity/zeroBuy/zeroBuyItem', { upTo: 4 }),
    label('', Lang[105268], { size: 18, align: 'center', self: 'center', color: 0xb9c4e4 }),
  ),
);
