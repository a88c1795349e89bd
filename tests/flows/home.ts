/*
 * Plays one member of a legion on a single page and drives three errands in turn: a gift, a box
 * and a purchase. The taps go through the page, while the results of the gift and the purchase are
 * read straight from the world's state. The closing reload starts from the sign-in button again,
 * so the log is opened by a freshly loaded game.
 */
import { playerOf } from '../../world/login';
import { legionOf, memberOf } from '../../world/shared/legions';
import type { Flow } from '../play';

/** A member gives to the legion, opens a box that all have filled and buys in its shop; after a reload the log tells it. */
const home: Flow = async (play, { world }) => {
  const { userId } = playerOf(world, 'max');
  const me = () => world.state.players[userId]!;
  const given = () => memberOf(legionOf(world, me())!, userId)!.given;
  // Waits until the award has gone, so that the next tap can't meet a layer that still covers the
  // page.
  const thank = async () => {
    await play.tap('awardLayer/确定');
    await play.gone('awardLayer');
  };
  await play.signIn('max');
  await play.see('挑战');
  await play.call('uicreator', 'showLegionInUI');

  await play.tap('legionInUI/公会捐献');
  // Taken before the tap, because the check after `thank` needs a strict rise.
  const before = given();
  await play.tap('legionDonate/list/0/捐 献');
  await thank();
  if (given() <= before) throw new Error('the legion got nothing');
  await play.tap('legionDonate/boxs/120');
  await thank();
  await play.tap('legionDonateDetails/close');
  await play.gone('legionDonateDetails');
  await play.tap('legionDonate/close');

  await play.tap('legionInUI/商店');
  await play.tap('shoppingUI/list/0/buyButton');
  await play.tap('shoppingPanel/兑换');
  await play.gone('shoppingPanel');
  if (!me().own.legionShop.buyLogs.includes(1)) throw new Error('nothing was bought');

  await play.open('as=max');
  await play.see('enterBtn', 90_000);
  await play.tap('enterBtn');
  await play.see('挑战');
  await play.call('uicreator', 'showLegionInUI');
  await play.tap('legionInUI/日志');
  await play.see('legionLogUI');
};

export default home;
