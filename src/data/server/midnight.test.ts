/*
 * Checks in a running game what passing midnight does to prices, open dialogs and payments. The
 * first test buys until the price has risen and lets the day change; the second signs in shortly
 * before midnight, enters the city after it and pays.
 */
import { afterEach, expect, test, vi } from 'vitest';
import ItemXmlId from '~/data/ItemXmlId';
import { midnight } from '~/data/kit/days';
import modelData from '~/data/modelData';
import { director } from '~/engine';
import type { ArenaPlayerVo } from '~/net/messages.generated';
import netEngine from '~/net/netEngine';
import { enter, enterCity } from '~/testing';
import { pay } from '~/ui/kit/buyPack';

afterEach(() => void vi.useRealTimers());

test('dialogs that sell for today keep no price of yesterday', async () => {
  const { open, nextDay } = await enter('max');
  const token = open('showBuyPanel', ItemXmlId.XUYUAN);
  const price = () => token.price.amounts[0]!.num;
  const first = price();
  for (let i = 0; i < 5; i++) token.buy();
  expect(price()).toBeGreaterThan(first);
  const dialogs = [
    open('showBuyCountUI', 2, 1),
    open('showKillGeneralSurePanel', undefined, 1, 3),
    open('showNewArenaOneKey', {} as ArenaPlayerVo, 1),
  ];
  nextDay();
  expect(price()).toBe(first);
  expect(dialogs.map(({ isValid }) => isValid)).toEqual([false, false, false]);
});

test('who signs in before midnight and reaches the city after it can pay a moment later', async () => {
  // Only the date and intervals are faked; setTimeout and promises stay real, so the awaited
  // sign-in can finish.
  vi.useFakeTimers({ now: Date.now(), toFake: ['Date', 'setInterval', 'clearInterval'] });
  const game = await enter('mid', world => {
    // Moves the world's clock to five seconds before its next midnight; the 20 seconds advanced
    // below then end 15 seconds into the new day.
    world.state.ahead += 1000 * (midnight(world.seconds(), 1) - world.seconds() - 5);
  });
  // A line without any delay takes its first sign-in for a second one
  Object.assign(netEngine, { kept: undefined });
  vi.advanceTimersByTime(20_000);
  enterCity(0.1);
  const buy = () => pay(director.canvas.components[0]!, modelData.getChargesByType(1)[0]!);
  expect(buy()).toBe(false);
  vi.advanceTimersByTime(1000);
  director.run(0.1);
  expect([buy(), game.me().own.recharge.totalRecharge > 0]).toEqual([true, true]);
});
