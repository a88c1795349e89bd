/*
 * Lays out the boss page: the boss with its life bar, the possible drops, the sum recharged so far
 * and the rules. CrossActivityVipBossUI fills the named parts and answers recharge and fight.
 */
import CrossActivityVipBossUI from '~/events/festival/CrossActivityVipBossUI';
import { tabPage } from '~/events/hub/TabPage';
import { bar, button, column, dot, label, row, skin } from '~/ui/kit';
import { rewardStrip } from '~/ui/kit/faces';

/**
 * Fixed wording: 300 recharged gives one challenge, so 900 gives three. It must be changed by hand
 * when the numbers of the event change.
 */
const rules =
  '活动说明：\n活动期间，每累计充值300元，可以挑战1次至尊BOSS\n至尊BOSS共有10只（击杀BOSS后才会消耗挑战次数，若未能1次内击杀，再次挑战时BOSS血量继承上一次剩余血量），挑战次数每日重置。';

/**
 * Both buttons take this same place in a box 200 wide, so the one shown hides or replaces the
 * other.
 */
const FULL = { w: 200, at: { left: 0, top: 0 } };

export default tabPage(
  CrossActivityVipBossUI,
  { title: '至尊BOSS', text: '充值越多，能挑战的越多', picture: 'banner/glory' },
  skin(
    'card',
    { grow: 1, pad: [8, 16, 12, 16], gap: 10, justify: 'center', align: 'center' },
    column({ h: 210, justify: 'end', align: 'center' }, column({ name: 'hero', w: 0, h: 0 })),
    bar('life', 'Red', { w: 420, text: 'lifeText' }),
    label('', '可能获得的奖励', { size: 20 }),
    rewardStrip('drops', { size: 76, named: true, side: 'center', w: 560 }),
    row(
      { h: 64, w: 560, align: 'center' },
      label('', '已累计充值：', { size: 22 }),
      label('paid', '', { size: 24, grow: 1 }),
      column(
        { w: 200, h: 60 },
        button('@rechargeButton', '充 值', 'recharge', { look: 'Blue', ...FULL }),
        button('fightButton', '挑 战', 'fight', FULL, dot('fightDot')),
      ),
    ),
  ),
  skin('panelInset', { pad: [10, 4] }, label('', rules, { size: 18, w: 600, wrap: true })),
);
