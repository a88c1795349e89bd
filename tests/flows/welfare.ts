import { playerOf } from '../../world/login';
import { toEvening } from '../evening';
import type { Flow } from '../play';

/** Seconds before midnight to which both clocks are set. */
const BEFORE = 12;

/**
 * A good minute a day: the month card is bought and pays, free coins are drawn until none are left, and a week of
 * signing in has its box. With midnight the next day can be signed on the open page, and the card pays again.
 */
const welfare: Flow = async (play, server) => {
  const { world } = server;
  await play.signIn('mid');
  const { userId } = playerOf(world, 'mid');
  const me = () => world.state.players[userId]!;
  const thank = async () => {
    await play.tap('awardLayer/确定');
    await play.gone('awardLayer');
  };

  await play.tap('活动');
  await play.tap('activeUI/月卡');
  await play.tap('activeUI/month/30元');
  await play.see('activeUI/month/领 取');
  const paid = me().diamond;
  await play.tap('activeUI/month/领 取');
  await thank();
  if (me().diamond !== paid + 100) throw new Error(`the card pays ${me().diamond - paid}`);
  await play.tap('activeUI/close');
  await play.gone('activeUI');

  await play.tap('福利');
  await play.tap('welfareUI/金币兑换');
  await play.see('welfareUI/免费');
  const { diamond } = me();
  while (await play.find('welfareUI/免费')) {
    const { coins } = me();
    await play.tap('welfareUI/兑换1次');
    await play.until('free coins', () => me().coins > coins);
  }
  if (me().diamond !== diamond) throw new Error('the coins were not free');

  await play.tap('welfareUI/strip/right');
  await play.tap('welfareUI/每日签到');
  await play.tap('welfareUI/boxes/7天');
  await thank();
  const { lastLoginTime } = me();
  await toEvening(play, server, BEFORE);
  await play.until('the login of the new day', () => me().lastLoginTime > lastLoginTime + BEFORE);
  await play.tap('welfareUI/list/领 取');
  await thank();
  await play.tap('welfareUI/close');
  await play.gone('welfareUI');

  await play.tap('活动');
  await play.tap('activeUI/月卡');
  await play.see('activeUI/month/领 取');
};

export default welfare;
