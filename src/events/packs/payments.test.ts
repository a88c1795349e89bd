/*
 * Pays for eleven packs, one charge of each, and checks that the stores know each of them exactly
 * once. The world books every charge at once and its report is kept back; only when the panel is
 * gone are the reports handed to the client, backwards first and then forwards. What each store
 * knew before is set beside what it knows afterwards, and the recharge total must have grown by
 * the prices.
 */
import { expect, test, vi } from 'vitest';
import platformHelper from '~/channels/platformHelper';
import PlatformType from '~/data/enums/PlatformType';
import { fundState } from '~/data/events/superFunds';
import globalManager from '~/data/globalManager';
import modelData from '~/data/modelData';
import rechargeInfo from '~/data/player/RechargeInfo';
import activeData from '~/data/stores/activeData';
import summonData from '~/data/stores/SummonData';
import loopGiftData from '~/shop/offers/loopGiftData';
import { enter } from '~/testing';
import { pay } from '~/ui/kit/buyPack';
import uicreator from '~/ui/uicreator';
import { paying } from '../../../world/commands/paying';
import type { Handler } from '../../../world/handler';
import secretOrderData from './SecretOrderData';
import vipLimitData from './vipLimitData';

vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});

/** What the game knows of each kind of pack: charges are paid for in this order, and told of in another one. */
const packs: readonly (readonly [name: string, buyType: number, price: number, knows: () => unknown])[] = [
  ['resources', 3, 30, () => activeData.serverData.rechargeInfo?.resGiftEndTime],
  ['the super recharge', 4, 30, () => activeData.superRechargeId],
  ['the day', 6, 6, () => summonData.everydayGiftsData.totalLog],
  ['holy stones', 7, 200, () => activeData.serverData.rechargeInfo?.monthcard4EndTime],
  ['wishes', 12, 6, () => loopGiftData.getIconActive(1)],
  ['levels', 13, 30, () => loopGiftData.getIconActive(2)],
  ['VIPs', 16, 98, () => vipLimitData.told.buyLog],
  ['a fund', 20, 98, () => fundState(rechargeInfo, 1, 0).isBought],
  ['the pass', 21, 68, () => secretOrderData.told.isVip],
  ['the week', 79, 6, () => activeData.weeklyGiftLog],
  ['the month', 80, 6, () => activeData.monthGiftLog],
];

test('packs paid through a channel are there once, though nobody is looking and reports come late, twice, in another order', async () => {
  const game = await enter('mid');
  game.world.edit(game.me().userId, me => {
    me.own.recharge.monthcard1EndTime = game.world.seconds() + 1000;
  });
  // With the channel's payment call muted, paying ends there; the charge is booked by the direct
  // call of the world's handler below.
  vi.spyOn(platformHelper, 'rechage').mockImplementation(() => {});
  platformHelper.platformType = PlatformType.rIrid;
  const panel = game.open('showSetUpPanel');
  // Must be read before the first payment, since each "knows" looks at the live stores.
  const before = packs.map(([, , , knows]) => knows());
  const total = game.me().own.recharge.totalRecharge;

  const reports = packs.map(([, buyType, price]) => {
    // Where several charges of a type cost the same, the last row is taken.
    const charge = modelData.getChargesByType(buyType).findLast(row => row.price === price)!;
    pay(panel, charge);
    return game.world.edit(game.me().userId, me =>
      (paying.recharge as Handler<'recharge'>)(me, { id: charge.id }, game.world),
    );
  });
  // From here on no panel can take in a report; the stores have to do it by themselves.
  panel.node.destroy();
  // Three reports A, B, C would arrive as C, B, A, A, B, C. The reversed list is a copy, so the
  // second round keeps the order of payment.
  for (const report of [...reports.toReversed(), ...reports])
    globalManager.onChargeBack({ ...report, itemVoList: [] } as never);
  // The platform is shared state of the module and would otherwise stay changed after this test.
  platformHelper.platformType = PlatformType.local;

  const after = packs.map(([name, , , knows], i) => [name, before[i], knows()]);
  // A report counted twice would show here, for example as 8 instead of 7 for the super recharge.
  expect(after).toEqual([
    ['resources', '', expect.stringMatching(/^\d+_\d+$/)],
    ['the super recharge', 6, 7],
    ['the day', '', expect.stringMatching(/^\d+_1$/)],
    ['holy stones', 0, 1],
    ['wishes', true, false],
    ['levels', true, false],
    ['VIPs', '', '1'],
    ['a fund', false, true],
    ['the pass', false, true],
    ['the week', '', expect.stringMatching(/^\d+_1$/)],
    ['the month', '', expect.stringMatching(/^\d+_1$/)],
  ]);
  // The prices add up to 578, and the second round of reports must not raise that.
  expect(game.me().own.recharge.totalRecharge - total).toBe(
    packs.reduce((sum, [, , price]) => sum + price, 0),
  );
});
