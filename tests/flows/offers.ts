import { setEvent } from '../../world/events/schedule';
import { playerOf } from '../../world/login';
import type { Flow } from '../play';

const DAY_GIFTS = 52;
/** Opens by itself, too. */
const VOUCHER = 61;

/**
 * The day's packs open by themselves, and one that is bought leaves them. What an offer of the city brings is there once, and
 * its button goes. The VIP shop's pack unlocks a draw.
 */
const offers: Flow = async (play, { world }) => {
  const { userId } = playerOf(world, 'mid');
  const me = () => world.state.players[userId]!;
  setEvent(world, DAY_GIFTS, { days: 3 });
  setEvent(world, VOUCHER, { days: 0 });

  play.hasOffers = true;
  await play.signIn('mid');
  await play.see('everydayGiftsUI');
  const { totalRecharge } = me().own.recharge;
  await play.tap('everydayGiftsUI/128元');
  await play.tap('awardLayer/确定');
  await play.gone('awardLayer');
  await play.gone('everydayGiftsUI/128元');
  await play.tap('everydayGiftsUI/close');
  await play.gone('everydayGiftsUI');

  const buttons = async (shown: string) => {
    if (!(await play.find(shown))) {
      await play.tap('更多');
      await play.see(shown);
    }
  };
  await buttons('许愿礼包');
  await play.tap('许愿礼包');
  await play.tap('buyGifts/6元');
  await play.tap('awardLayer/确定');
  await play.gone('buyGifts');
  await play.until('its button goes', async () => !(await play.find('许愿礼包')));

  await buttons('贵族限购');
  await play.tap('贵族限购');
  await play.tap('vipLimitShopUI/buyButton');
  await play.tap('awardLayer/确定');
  await play.gone('awardLayer');
  await play.tap('vipLimitShopUI/每日寻宝');
  await play.tap('choujiangUI/免费抽奖');
  await play.tap('awardLayer/确定');
  await play.until('the draw', () => me().own.vipShop.totalHadDraw === 1);
  await play.until('all is paid', () => me().own.recharge.totalRecharge === totalRecharge + 128 + 6 + 98);
};

export default offers;
