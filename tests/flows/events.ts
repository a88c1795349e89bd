import { playerOf } from '../../world/login';
import type { Flow } from '../play';

/**
 * A recharge made from the list of its rewards lights the city: they can be claimed at once, one after the other, and the
 * tabs' dots go out with the last one.
 */
const events: Flow = async (play, { world }) => {
  const { userId } = playerOf(world, 'late');
  const diamonds = () => world.state.players[userId]!.diamond;
  const isLit = async () => (await play.value('gameContext', 'mainCity.red_active.active')) === true;
  const litTabs = async () => {
    const dots = (await play.value('activeData', 'statusList')) as { type: number; state: unknown }[];
    return dots.filter(({ state }) => state).map(({ type }) => type);
  };

  await play.signIn('late');
  await play.tap('活动');
  await play.tap('activeUI/累计充值');
  await play.tap('activeUI/list/1/充 值');
  await play.tap('rechargeUI/30元');
  await play.tap('awardLayer/确定');
  await play.gone('awardLayer');
  await play.tap('rechargeUI/close');
  await play.gone('rechargeUI');
  await play.until("the city's dot", isLit);

  for (const row of [0, 1]) {
    const before = diamonds();
    await play.tap(`activeUI/list/${row}/领 取`);
    await play.tap('awardLayer/确定');
    await play.gone('awardLayer');
    await play.until('the reward', () => diamonds() > before);
  }
  // The same payment is also rewarded by its amount, and as a day
  await play.tap('activeUI/单笔充值');
  await play.tap('activeUI/领 取');
  await play.tap('awardLayer/确定');
  await play.gone('awardLayer');
  await play.tap('activeUI/连续充值');
  await play.tap('activeUI/领 取');
  await play.tap('awardLayer/确定');
  await play.gone('awardLayer');
  const served = [1, 5, 6];
  await play.until('their dots go out', async () => !(await litTabs()).some(type => served.includes(type)));
  await play.tap('activeUI/close');
  await play.gone('activeUI');
};

export default events;
