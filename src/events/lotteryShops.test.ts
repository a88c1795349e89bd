/*
 * Runs the same check over five token shops: it opens each one, reads the limit shown for a good,
 * marks that good as used up and reads it again. The shops differ in their data and opener but
 * share the same list and cells, so one helper reads them.
 */
import { expect, it } from 'vitest';
import allSummonData from '~/draws/allSummonData';
import gemSummonShopItem from '~/draws/gemSummonShopItem';
import type LotteryShop from '~/draws/LotteryShop';
import { enter } from '~/testing';
import gameContext from '~/ui/gameContext';
import { setEvent } from '../../world/events/schedule';
import holidayData from './holiday/HolidayActivityData';
import mergeData from './merge/MergeServerActivityData';
import diamondCarnivalData from './wheels/diamondCarnivalData';
import rollingDrawData from './wheels/rollingDrawData';

it('shops for tokens say how often a good can still be had', async () => {
  const game = await enter('mid');
  const shops = [
    [allSummonData, 'showSummonShopUI', 11],
    [holidayData.lottery, 'showHolidayLotteryShopUI'],
    [mergeData.lottery, 'showLotteryShopUI'],
    [rollingDrawData, 'showRollingDrawShopUI'],
    [diamondCarnivalData, 'showDiamondCarnivalShopUI'],
  ] as const;
  // The first shop names its type, 11; the others fall back to the type of their own lottery.
  const told = shops.map(([lottery, opener, type = lottery.type]) => {
    setEvent(game.world, type, { days: 3 });
    lottery.load(type);
    const { id, times } = lottery.goods.find(row => row.times > 1)!;
    const words = () => {
      const shop: LotteryShop = game.open(opener);
      // The place is looked up at each opening, so the check doesn't depend on the order of the
      // goods.
      const at = shop.list.getData().array.findIndex(row => row.id === id);
      let limit = '';
      shop.list.getCells(cells => {
        limit = cells[at]!.getComponent(gemSummonShopItem)!.goods.limit.string;
      });
      gameContext.closePanel(shop.node);
      // Replaces the real number by n, so that one expectation fits shops with different limits.
      return limit.replaceAll(String(times), 'n');
    };
    const fresh = words();
    lottery.exchangeLog = `${id}_${times}`;
    return [fresh, words()];
  });
  const left = ['剩余次数：n', ''];
  expect(told).toEqual([['兑换次数n/n', '兑换次数0/n'], left, left, left, left]);
});
