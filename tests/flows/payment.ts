import { playerOf } from '../../world/login';
import { standAt } from '../../world/progress';
import type { Flow } from '../play';

/** Its foes are far too strong for two beginners. */
const STAGE = 400_300;

/**
 * A lost battle offers the first payment. The smallest one is chosen, and paid once though the line is cut before the
 * answer; from then on the ordinary panel opens. Then an offer runs out while one looks at it.
 */
const payment: Flow = async (play, { world }) => {
  const { userId } = playerOf(world, 'new');
  world.edit(userId, me => {
    Object.assign(me, { userName: '新旅人', new: false, firstBattle: 0, level: 30 });
    standAt(me, STAGE);
  });
  const diamonds = () => world.state.players[userId]!.diamond;

  await play.signIn('new');
  await play.see('新服首充');
  await play.tap('fubenNode');
  await play.hurry(10);
  await play.until('a cleared wave', () => play.value('gameContext', 'mainCity.isCanFight'));
  await play.tap('fightPanel/challenge_btn');
  await play.see('fightResult/首充豪礼');
  await play.tap('fightResult/首充豪礼');
  await play.hurry(1);
  await play.tap('firstRecharge2/close');
  await play.gone('firstRecharge2');

  const before = diamonds();
  await play.tap('新服首充');
  await play.tap('firstRecharge2/6元');
  const line = world.lines.get(userId)!;
  line.silent = ['recharge'];
  await play.tap('firstRrchargePanel/6元');
  await play.until('the payment', () => diamonds() > before);
  line.cut();
  await play.gone('firstRecharge2');
  await play.gone('新服首充');
  await play.gone('首充');
  // Until all is known again, panels that open are closed
  await play.gone('hold');
  if (diamonds() !== before + 240) throw new Error(`${diamonds() - before} diamonds instead of 240`);

  await play.call('RechargeInfo', 'choseRecharge');
  await play.see('rechargeUI/再充54元可成为VIP1');
  await play.tap('rechargeUI/close');
  await play.gone('rechargeUI');

  world.edit(userId, me => {
    Object.assign(me, { flySkyRewardId: 1, flySkyEndTime: world.seconds() + 20 });
  });
  await play.call('uicreator', 'showFlySky');
  await play.see('flySky/后优惠消失');
  await play.gone('flySky', 90_000);
};

export default payment;
