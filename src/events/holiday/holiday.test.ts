import { expect, test } from 'vitest';
import { shops } from '~/data/events/eventShops';
import type { Claim } from '~/data/kit/ladder';
import modelData from '~/data/modelData';
import activeData from '~/data/stores/activeData';
import { enter } from '~/testing';
import { pay } from '~/ui/kit/buyPack';
import { periodOf, setEvent } from '../../../world/events/schedule';
import { leaveStock } from '../../../world/events/stock';
import eventHubs from '../hub/eventHubs';
import holidayData, { Tab } from './HolidayActivityData';
import HolidayBattleTaskUI from './HolidayBattleTaskUI';
import HolidayBuyUI from './HolidayBuyUI';
import HolidayLoginUI2 from './HolidayLoginUI2';
import HolidayRechargeUI from './HolidayRechargeUI';

const HOLIDAY = 78;

async function celebrate() {
  const game = await enter('late');
  setEvent(game.world, HOLIDAY, { days: 7 });
  activeData.initDataList([periodOf(game.world, HOLIDAY)!]);
  holidayData.initData();
  return { ...game, hub: game.open('showHolidayAcivityUI') };
}
const states = (list: { getData(): { array: readonly { state: Claim }[] } }) =>
  list
    .getData()
    .array.map(({ state }) => state)
    .join('');

test('each day has one present for coming, and each stays claimed', async () => {
  const { hub, panel, me, world } = await celebrate();
  const dot = () => hub.strip.tabs.find(({ type }) => type === Tab.LOGIN)?.dot?.();
  hub.strip.choose(Tab.LOGIN);
  const page = panel(HolidayLoginUI2)!;
  expect([states(page.list), dot()]).toEqual(['1000000', true]);
  const claim = (place: number) => page.list.getData().array[place]!.claim!();
  claim(1);
  expect(states(page.list)).toBe('1000000');
  claim(0);
  expect([states(page.list), dot()]).toEqual(['2000000', false]);
  const notes = me().own.events[`event ${HOLIDAY}`]!;
  expect(notes.taken).toEqual([78_101]);

  world.state.ahead += 86_400_000;
  holidayData.initData();
  expect([states(page.list), dot()]).toEqual(['2100000', true]);
});

test('one payment moves the ladder and the task that counts money', async () => {
  const { hub, panel } = await celebrate();
  hub.strip.choose(Tab.PAID);
  const ladder = panel(HolidayRechargeUI)!;
  for (const price of [198, 328]) pay(hub, modelData.getChargesByType(1).find(row => row.price === price)!);
  expect(states(ladder.list)).toBe('111100');
  ladder.claim(ladder.list.getData().array[0]!);
  expect([states(ladder.list), holidayData.told.totalRechargeLog]).toEqual(['211100', '78501']);

  expect(holidayData.getStateByType(Tab.TASKS)).toBe(true);
  hub.strip.choose(Tab.TASKS);
  const tasks = panel(HolidayBattleTaskUI)!;
  const [first] = tasks.list.getData().array;
  expect([first!.text, first!.progress]).toEqual(['节日充值：充值500元', '(500/500)']);
  first!.claim!();
  expect(states(tasks.list)).toBe('2000000');
  expect(eventHubs.isLit('holiday')).toBe(true);
});

test('the day’s gifts are those of the world’s day, and the last one is sold once', async () => {
  const { hub, panel, me, world } = await celebrate();
  const page = panel(HolidayBuyUI)!;
  expect([hub.type, page.list.getData().array.map(({ id }) => id)]).toEqual([6, [78_301, 78_302, 78_303]]);
  const [gift] = page.list.getData().array;
  const paid = () => me().own.recharge.totalRecharge;
  const before = paid();
  leaveStock(world, periodOf(world, HOLIDAY)!, { id: gift!.id, stock: gift!.stock! }, 1);
  page.buy(gift!);
  page.buy(gift!);
  expect(paid() - before).toBe(gift!.money);
  expect(page.list.getData().array.find(({ id }) => id === gift!.id)?.left).toBe(0);
  expect(shops.holidayDays.goods({ set: 1, day: 3, level: 1 }).map(({ id }) => id)).toEqual([
    78_307, 78_308, 78_309,
  ]);
});
