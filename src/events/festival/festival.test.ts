import { expect, test } from 'vitest';
import { FESTIVAL, Tab, Token } from '~/data/events/festival';
import type { Claim } from '~/data/kit/ladder';
import modelData from '~/data/modelData';
import activeData from '~/data/stores/activeData';
import eventHubs from '~/events/hub/eventHubs';
import { enter } from '~/testing';
import { pay } from '~/ui/kit/buyPack';
import { openEvents, setEvent } from '../../../world/events/schedule';
import { giveOne } from '../../../world/things';
import festivalData from './CrossActivityData';
import CrossLoginUI from './CrossLoginUI';
import exchangeUI from './exchangeUI';
import totalRechUI from './totalRechUI';

/** A player in a run of the festival: 1 has the fair, 2 the beast. */
async function celebrate(param: number, login = 'late') {
  const game = await enter(login);
  setEvent(game.world, FESTIVAL, { days: 7, param });
  activeData.initDataList(openEvents(game.world, game.me()));
  festivalData.initData();
  return { ...game, hub: game.open('showNewYearActivityUI') };
}
const states = (list: { getData(): { array: readonly { state: Claim }[] } }) =>
  list
    .getData()
    .array.map(({ state }) => state)
    .join('');

test('each run has its own tabs in its own order', async () => {
  const { hub } = await celebrate(1);
  const built = (wanted: number[]) => wanted.filter(type => eventHubs.open('festival').includes(type));
  expect(hub.strip.tabs.map(({ type }) => type)).toEqual(built([4, 5, 6, 7, 0, 1, 2, 3]));
  expect(hub.strip.chosen).toBe(Tab.LOGIN);
  const second = await celebrate(2);
  expect(second.hub.strip.tabs.map(({ type }) => type)).toEqual(built([8, 0, 2, 4, 5, 6, 7]));
});

test('each day there has a present; a payment lights its tab without any panel', async () => {
  const { hub, panel, world } = await celebrate(1);
  const page = panel(CrossLoginUI)!;
  expect([states(page.list), festivalData.getStateByType(Tab.LOGIN)]).toEqual(['1000000', true]);
  page.claim(page.list.getData().array[0]!);
  expect([states(page.list), festivalData.getStateByType(Tab.LOGIN)]).toEqual(['2000000', false]);

  const charge = modelData.getChargesByType(1).find(({ price }) => price === 30)!;
  const lit = () => [festivalData.getStateByType(Tab.PAID), eventHubs.isLit('festival')];
  expect(lit()).toEqual([false, false]);
  pay(hub, charge);
  expect(lit()).toEqual([true, true]);
  hub.strip.choose(Tab.PAID);
  const ladder = panel(totalRechUI)!;
  expect(states(ladder.list)).toBe('11000');
  for (const step of ladder.list.getData().array.slice(0, 2)) ladder.claim(step);
  expect([states(ladder.list), ...lit()]).toEqual(['22000', false, false]);
  // The other run has rewards of its own
  setEvent(world, FESTIVAL, { days: 7, param: 2 });
  festivalData.initData();
  expect(
    panel(totalRechUI)!
      .list.getData()
      .array.map(({ id }) => id),
  ).not.toContain(3401);
});

test('the fair takes its coins, and what was bought stays bought when the tab is opened again', async () => {
  const { hub, panel, world, me } = await celebrate(1);
  world.edit(me().userId, them => giveOne(them, Token.FAIR, 120));
  const shop = () => {
    hub.strip.choose(Tab.LOGIN);
    hub.strip.choose(Tab.FAIR);
    return panel(exchangeUI)!;
  };
  const first = shop();
  const [offer] = first.list.getData().array;
  for (let i = 0; i < 3; i++) first.buy(offer!);
  const held = () => me().backpackList.find(({ itemId }) => itemId === Token.FAIR)?.num;
  expect([offer!.price, held(), first.held.string]).toEqual([`${Token.FAIR}_50`, 20, '20']);
  expect(
    shop()
      .list.getData()
      .array.find(({ id }) => id === offer!.id)?.left,
  ).toBe(1);
});
