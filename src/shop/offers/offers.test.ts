/*
 * Plays the timed offers against a simulated world: buying loop gifts, choosing which new one
 * opens, and walking through the steps of the super recharge. The tests change the world's side or
 * feed the client's stores, then compare what the client holds and which panels are open.
 */
import { expect, test } from 'vitest';
import { stepNow, stepOffer } from '~/data/events/superRecharge';
import activeData from '~/data/stores/activeData';
import { enter } from '~/testing';
import gameContext from '~/ui/gameContext';
import BuyGifts from './BuyGifts';
import loopGiftData from './loopGiftData';
import oneRMBUI from './oneRMBUI';

const HOUR = 3600;

test('an offer that is bought is gone, and a sign-in tells it once more to who has not heard', async () => {
  const game = await enter('mid');
  const buy = (slot: 1 | 2) => {
    const panel = game.open('showBuyGifts', slot);
    expect([panel.buyButton.active, panel.powerLine.active]).toEqual([true, false]);
    panel.buy();
  };
  // Gives both slots in order, so [false, true] means that only the second offer is left.
  const running = () => [1, 2].map(type => loopGiftData.getIconActive(type));
  const seen = [running()];
  buy(1);
  seen.push(running());
  // Paid, but the line is cut before the world can tell
  game.world.lines.get(game.me().userId)!.silent = ['recharge', 'updateLoopGift'];
  // With its messages silenced the client can't know of this purchase, so slot 2 still counts as
  // running until the day turns.
  buy(2);
  seen.push(running());
  game.nextDay(0);
  seen.push(running());
  expect([seen, game.panel(BuyGifts)]).toEqual([
    [
      [true, true],
      [false, true],
      [false, true],
      [false, false],
    ],
    undefined,
  ]);
  // The world has booked both payments, the unreported one included.
  expect(game.me().own.recharge.totalRecharge).toBe(320 + 6 + 30);
});

test('of new offers the best opens; one that has ended never does', async () => {
  const game = await enter('late');
  const now = game.world.seconds();
  const opened: string[] = [];
  // The stub notes the name and never runs the callback, so no panel opens.
  gameContext.mainCity = { offer: (name: string) => void opened.push(name) } as never;
  const gift = (type: number, giftId: number, giftEndTime = now + HOUR) => ({ type, giftId, giftEndTime });
  // Gift 99 has no row and is skipped, otherwise it would have replaced gift 2 in slot 1. Gift 3
  // wins by its higher order.
  loopGiftData.initLoopGifts([gift(1, 2), gift(2, 3), gift(1, 99)]);
  // This one ended a second ago: it takes slot 2 from gift 3, yet adds nothing to opened.
  loopGiftData.initLoopGifts([gift(2, 4, now - 1)]);
  expect([opened, loopGiftData.infoList.map(one => one?.giftId)]).toEqual([['loopGift2'], [2, 4]]);
  gameContext.mainCity = undefined;
});

test('a step of the super recharge brings its things, a grown hero too, and gives way to the next', async () => {
  const game = await enter('mid');
  // Edits the world alone; the client learns of the step through askServerData, which therefore
  // has to follow.
  const stand = (step: number, left = HOUR) =>
    game.world.edit(game.me().userId, me => {
      const superRechargeEndTime = game.world.seconds() + left;
      Object.assign(me.own.recharge, { superRechargeId: step, superRechargeEndTime });
    });
  const buy = (step: number) => {
    stand(step);
    activeData.askServerData();
    const panel = game.open('showOneRMBUI');
    panel.buy();
    return [activeData.superRechargeId, !!game.panel(oneRMBUI)];
  };
  // Buying step 9 leads to 10, and buying 10 leads to 0, as no step follows. The panel closes both
  // times.
  expect([buy(9), buy(10)]).toEqual([
    [10, false],
    [0, false],
  ]);
  const hero = game.me().generalList.find(({ generalXmlId }) => generalXmlId === 24);
  expect(hero).toMatchObject({ reincarnateLevel: 2, intensifyLevel: 5 });

  // Two of them ran out while nobody was there
  stand(3, -25 * HOUR);
  // Step 3 ended 25 hours ago and step 4 ran out within those hours, which leaves 5.
  activeData.askServerData();
  expect(activeData.superRechargeId).toBe(5);
  const end = 100;
  // At the very second of its end step 10 is over; one second earlier it still stands unchanged.
  expect([stepNow({ step: 10, end }, end), stepNow({ step: 10, end }, end - 1)]).toEqual([
    { step: 0, end: 0 },
    { step: 10, end },
  ]);
  expect(stepOffer(11)).toBeUndefined();
});
