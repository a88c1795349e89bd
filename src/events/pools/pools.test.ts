/*
 * Plays whole draws of the pool and activity events in a simulated world, and compares what the
 * world has counted with what the page shows and hands out. The helpers openPool and openEvent
 * begin a period, open the hub and give back its page. The tests then click, let time pass with
 * director.run and look again, so a check between two runs sees an animation half done. The last
 * test needs no game and checks the curves of the arrows as plain functions.
 */
import { expect, test, vi } from 'vitest';
import { type PoolEvent, pools } from '~/data/events/pools';
import globalManager from '~/data/globalManager';
import modelData from '~/data/modelData';
import { tellNewDay } from '~/data/server/newDay';
import activeData from '~/data/stores/activeData';
import { type Component, director } from '~/engine';
import { enter } from '~/testing';
import { pay } from '~/ui/kit/buyPack';
import uicreator from '~/ui/uicreator';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';
import { periodOf, setEvent } from '../../../world/events/schedule';
import { arrowAt, fallingAt, rain, SHOT } from './arrowRain';
import breakEggUI from './breakEggUI';
import diceData from './diceData';
import filpCardData from './filpCardData';
import getPanel from './getPanel';
import getPanelUI from './getPanelUI';
import LuckyBoxUI from './LuckyBoxUI';
import NagaGoldUI from './NagaGoldUI';
import type PoolPage from './PoolPage';
import ShootArrowUI from './ShootArrowUI';
import SixBoxPanel from './SixBoxPanel';
import SixBoxRewardUI from './SixBoxRewardUI';
import SixStarUI from './SixStarUI';
import stepToHeightUI from './stepToHeightUI';
import turnoverCardUI from './turnoverCardUI';

/** A page of the hub in which a new period of its event has just begun. */
async function openPool<P extends PoolPage>(event: PoolEvent, type: new () => P, login = 'max') {
  // The order matters: the period is put into the world, the client is told of it and asks for its
  // data, and then the hub opens, so that the page starts in the new period.
  const game = await enter(login);
  setEvent(game.world, event.event, { days: 3 });
  activeData.initDataList([periodOf(game.world, event.event)!]);
  activeData.askServerData();
  const hub = game.open('showType_TotalRechargeUI', event.event);
  const page = game.panel(type)!;
  // Calls counted in an earlier opening do not belong to this one, so the spy is emptied first.
  const award = vi.spyOn(globalManager, 'receiveAndShow').mockClear();
  // Read from the world's record, not from the page, and 0 as long as the event has none.
  const draws = () => game.me().own.events[`event ${event.event}`]?.draws ?? 0;
  return { game, hub, page, award, draws };
}

/**
 * Each page draws by another method, so each row brings its own call. The type never for the page
 * lets them all stand in one table, at the price of a cast where they are used. The star picks no
 * place and ignores the number.
 */
const opened: [
  name: string,
  PoolEvent,
  type: new () => PoolPage,
  draw: (page: never, place: number) => void,
][] = [
  ['boxes', pools.lucky, LuckyBoxUI, (page: LuckyBoxUI, place) => page.places[place]!.open()],
  ['veins', pools.gold, NagaGoldUI, (page: NagaGoldUI, place) => page.veins[place]!.dig()],
  ['the star', pools.stars, SixStarUI, (page: SixStarUI) => page.btn_getReward()],
  ['cards', pools.cards, turnoverCardUI, (page: turnoverCardUI, place) => page.cards[place]!.tap()],
  ['targets', pools.arrows, ShootArrowUI, (page: ShootArrowUI) => page.shoot_btn()],
];
test.each(opened)(
  'of %s one is drawn at a time, and given once, also where the page goes before its end or before the answer',
  async (_, event, type, draw) => {
    const { game, page, award, draws } = await openPool(event, type);
    draw(page as never, 4);
    // Comes while the first draw is still playing and must count for nothing: one draw is made,
    // and no prize is given before the animation ends.
    draw(page as never, 4);
    expect([draws(), award.mock.calls.length]).toEqual([1, 0]);
    director.run(8);
    expect(award).toHaveBeenCalledTimes(1);
    // The fifth costs something else
    for (const [i, late] of [0, 0, 0.8].entries()) {
      const hub = game.open('showType_TotalRechargeUI', event.event);
      const shown = game.panel(type)!;
      // In the third turn the answer is held back and finds the hub closed; in the first two the
      // closing cuts short the animation alone.
      game.late(late);
      draw(shown as never, 5 + i);
      hub.onclose();
      director.run(1);
      // One draw was made above, so the first turn ends with two draws and two prizes, and the
      // third with four of each.
      expect([draws(), award.mock.calls.length]).toEqual([2 + i, 2 + i]);
    }
  },
);

test('who lacks a key pays, claims it and draws; the dot goes out and nothing is left to draw', async () => {
  const { game, hub, page, draws } = await openPool(pools.lucky, LuckyBoxUI);
  const toast = vi.spyOn(uicreator, 'showToast');
  // Counts places from 1 and lets each draw end before the next, since a draw during another one
  // is dropped.
  const open = (...places: number[]) => {
    for (const place of places) {
      page.places[place - 1]!.open();
      director.run(2);
    }
  };
  const { me, world } = game;
  // The player has to begin with nothing to pay with, or the refusal further down would not come.
  world.edit(me().userId, one => {
    one.backpackList = one.backpackList.filter(({ itemId }) => itemId !== 20_324);
  });
  globalManager.heartbeat();
  open(1, 2, 3, 4);
  // Four draws went through without a key; the fifth is the first to cost one.
  expect([draws(), page.price.string, page.held.string]).toEqual([4, '1', '0']);
  // What is still closed tells its price
  const prices = page.prices.map(({ node, num }) => node.active && num.string);
  expect(prices).toEqual([false, false, false, false, '1', '1', '1', '1', '1']);
  open(5);
  expect([draws(), toast.mock.lastCall]).toEqual([4, ['幸运钥匙数量不足']]);
  // The price of the fifth stands in two places, in the line and on the box itself, and both must
  // change colour together.
  const areRed = () =>
    [page.price, page.prices[4]!.num].map(({ node }) => node.color === ColorType.TAVRIN_RED);
  expect(areRed()).toEqual([true, true]);

  pay(hub, modelData.getChargesByType(1).find(({ price }) => price === 648)!);
  expect([page.keyDot.active, activeData.getStateByType(71)]).toEqual([true, true]);
  page.showGetCards();
  const keys = game.panel(SixBoxPanel)!;
  // The nine keys counted below come from these claims.
  for (const step of keys.list.getData().array) keys.claim(step);
  keys.node.destroy();
  page.showInfo();
  director.run(0.1);
  expect(areRed()).toEqual([false, false]);
  expect([page.keyDot.active, activeData.getStateByType(71), page.held.string]).toEqual([false, false, '9']);
  // Nine keys just suffice: the fifth draw costs 1, so the four after it cost 8 together.
  open(5, 6, 7, 8, 9);
  expect([draws(), page.held.string]).toEqual([9, '0']);
  page.showLookRewards();
  const { tiers } = game.panel(SixBoxRewardUI)!;
  // Two, three and four prizes make up the nine places, and each is grey because each has been
  // drawn.
  expect(tiers.map(({ prizes }) => prizes.faces.map(({ thing }) => !!thing?.grey))).toEqual([
    [true, true],
    [true, true, true],
    [true, true, true, true],
  ]);
});

test('an empty star says so; its rewards are marked by their places, not by what they are', async () => {
  const { game, page, draws } = await openPool(pools.stars, SixStarUI);
  const toast = vi.spyOn(uicreator, 'showToast');
  const { drawn } = game.me().own.events['event 70'] as unknown as { drawn: string };
  expect(drawn).toBe('');
  // An entry reads place_reward, the place from 1 and the reward from 0, so here the first place
  // gave the first reward.
  activeData.activeData2!.sixstarBoxLog = '1_0';
  page.showInfo();
  activeData.changeStatus(70, false);
  page.start();
  // Both the first and the sixth are diamonds
  expect(page.marks.map(({ active }) => active).indexOf(true)).toBe(0);
  // A search by what the reward is would light the sixth mark as well.
  expect(page.marks.filter(({ active }) => active)).toHaveLength(1);
  // Makes 1_0|2_1 and so on up to 9_8, which leaves nothing to draw.
  activeData.activeData2!.sixstarBoxLog = Array.from({ length: 9 }, (_, i) => `${i + 1}_${i}`).join('|');
  page.btn_getReward();
  // The log was filled in the client alone, so the world still counts no draw.
  expect([draws(), toast.mock.lastCall]).toEqual([0, [Lang[105061]]]);
});

test('cards come whole with each good answer, and a payment is seen at once', async () => {
  const { game, page, hub } = await openPool(pools.cards, turnoverCardUI, 'late');
  pay(hub, modelData.getChargesByType(1).find(({ price }) => price === 30)!);
  expect([filpCardData.told.recharge, activeData.getStateByType(20)]).toEqual([30, true]);
  page.showGetCards();
  const keys = game.panel(getPanel)!;
  // After two claims the state goes out, so the payment of 30 has opened no third step.
  for (const step of keys.list.getData().array.slice(0, 2)) keys.claim(step);
  expect([activeData.getStateByType(20), page.held.string]).toEqual([false, '2']);
  keys.node.destroy();
  // In a new period the server knows of no claim: neither does the game any more
  setEvent(game.world, 20, { days: 3 });
  filpCardData.initData();
  expect([filpCardData.told.rewardLog, activeData.getStateByType(20)]).toEqual(['', true]);

  // Without an answer there are no cards; the next opening asks again
  filpCardData.take({});
  const line = game.world.lines.get(game.me().userId)!;
  // Messages named here get no answer at all, which is a different case from a refusal.
  line.silent = ['getActivityFlipCardInfo'];
  hub.onclose();
  game.open('showType_TotalRechargeUI', 20);
  // The first page is gone with its hub. The table belongs to the new page, which keeps it hidden
  // until filpCardData.isKnown.
  expect([page.isValid, game.panel(turnoverCardUI)!.table.active]).toEqual([false, false]);
});

/** Another event's page in the hub of activities. */
async function openEvent<P extends Component>(event: number, type: new () => P) {
  const game = await enter('late');
  setEvent(game.world, event, { days: 3 });
  activeData.initDataList([periodOf(game.world, event)!]);
  activeData.askServerData();
  const hub = game.open('showActiveUI', event);
  return { game, hub, page: game.panel(type)! };
}

test('an egg takes a hammer, one at a time; who closes the page before the blow keeps it', async () => {
  const { game, hub, page } = await openEvent(53, breakEggUI);
  const toast = vi.spyOn(uicreator, 'showToast');
  const draws = () => game.me().own.events['event 53']!.draws;
  page.clickEgg(undefined, '2');
  expect(toast.mock.lastCall).toEqual([Lang[100364]]);
  pay(hub, modelData.getChargesByType(1).find(({ price }) => price === 98)!);
  expect([page.held.string, page.toGet.string, activeData.getStateByType(53)]).toEqual(['3', '7', true]);
  let seen = () => {};
  // Keeps the callback for the closing of the prize window instead of showing one, so that the
  // test decides when the player has seen the prize.
  const award = vi.spyOn(globalManager, 'receiveAndShow').mockImplementation((_, __, closed = () => {}) => {
    seen = closed;
  });
  const look = vi.spyOn(page.eggs[1]!.shell, 'setFrame');
  page.clickEgg(undefined, '2');
  // Dropped, because the blow on egg 2 is still under way.
  page.clickEgg(undefined, '1');
  director.run(0.4);
  // It breaks at the blow, not with its prize
  expect([draws(), look.mock.calls]).toEqual([0, [['breakEgg', 'egg2']]]);
  director.run(1);
  // Dropped as well: until seen is called the prize counts as still being looked at.
  page.clickEgg(undefined, '1');
  director.run(1);
  expect([draws(), page.held.string]).toEqual([1, '2']);
  seen();
  page.clickEgg(undefined, '1');
  // The new blow has begun but not landed, so no draw is made and the count stays at 1.
  hub.onclose();
  director.run(1);
  expect(draws()).toBe(1);
  // Without this the replaced method would stay in place for the tests below, as mockClear empties
  // the calls but keeps the implementation.
  award.mockRestore();
});

test('the hero runs as many places as the die shows, and what lies there is given once', async () => {
  const { game, hub, page } = await openEvent(18, stepToHeightUI);
  const award = vi.spyOn(globalManager, 'receiveAndShow').mockClear();
  // Rounded, since changing between coordinate systems can leave tiny fractions.
  const at = () => Math.round(page.hero.x);
  expect([page.tower.active, page.floor.string, page.dice.string]).toEqual([true, '第1层', '剩余骰子：0个']);
  // Without dice their tasks open
  page.move();
  const tasks = game.panel(getPanelUI)!;
  const [first] = tasks.tasks.getData().array;
  first!.claim!();
  expect([diceData.diceTimes, tasks.tasks.getData().array[0]!.state]).toEqual([3, 0]);
  tasks.node.destroy();
  expect(page.dice.string).toBe('剩余骰子：3个');
  const begin = at();
  page.move();
  // The second throw comes while the first is playing and is dropped.
  page.move();
  // Facing left may change the sign of scaleX, never the size.
  expect(Math.abs(page.hero.scaleX)).toBe(page.hero.scaleY);
  const { index } = diceData.stand;
  // The data already stand at the new place, while the hero has not moved and nothing has been
  // given.
  expect([index > 0, at(), award.mock.calls.length]).toEqual([true, begin, 0]);
  // The die rolls for less than 1.5 seconds and six places take 1.8, so the run is over by then.
  director.run(5);
  // Places in a row lie 96 apart, so a throw of 3 moves the hero by 288. The sixth place has the
  // same x as the fifth, so 5 and 6 both give 480.
  expect([at() - begin, award.mock.calls.length]).toEqual([96 * Math.min(5, index), 1]);
  page.move();
  hub.onclose();
  // Closing the hub gives the prize at once, without any time being run.
  expect([diceData.diceTimes <= 2, award.mock.calls.length]).toEqual([true, 2]);
  // A copy, so that the comparison below is not between an object and itself.
  const told = { ...diceData.told };
  game.open('showActiveUI', 18);
  expect(diceData.told).toEqual(told);
});

test('midnight brings new hammers and new tasks for dice, also under the open panel', async () => {
  const { game, hub, page } = await openEvent(18, stepToHeightUI);
  page.showGetPanel();
  const tasks = game.panel(getPanelUI)!;
  // Looked up anew at each call, since a claim or a new day may put another list in place.
  const login = () => tasks.tasks.getData().array.find(({ text }) => text === Lang[100577])!;
  login().claim!();
  expect(login().state).toBe(2);
  setEvent(game.world, 53, { days: 3 });
  pay(hub, modelData.getChargesByType(1).find(({ price }) => price === 648)!);
  expect(activeData.serverData.canGetBreakEggNum).toBe(0);
  // One day in milliseconds, by which the world's clock is put forward.
  game.world.state.ahead += 86_400_000;
  activeData.askServerData();
  tellNewDay();
  // The panel was not opened again, yet its taken task, state 2, can be claimed once more, state
  // 1.
  expect(login().state).toBe(1);
  expect(activeData.serverData).toMatchObject({ hasBreakEggNum: 10, canGetBreakEggNum: 10 });
});

test('a draw whose answer is lost is paid once, and lies open afterwards', async () => {
  const { game, page, award, draws } = await openPool(pools.lucky, LuckyBoxUI);
  const line = game.world.lines.get(game.me().userId)!;
  // The world still makes the draw, but its answer does not arrive.
  line.silent = ['dropBoxActivity'];
  page.places[2]!.open();
  // Dropped, as the first draw is still waiting for its answer.
  page.places[3]!.open();
  line.silent = [];
  globalManager.reLogin();
  // The new login runs asynchronously, so its data must be waited for. The pattern wants the third
  // place alone to be open, with whatever reward it gave.
  await vi.waitFor(() => expect(activeData.activeData2?.luckBoxLog).toMatch(/^3_\d$/));
  game.open('showType_TotalRechargeUI', 71);
  const open = game.panel(LuckyBoxUI)!.places.map(({ closed }) => !closed.active);
  // The prize is not shown a second time; index 2 is the third place.
  expect([draws(), award.mock.calls.length, open.indexOf(true)]).toEqual([1, 0, 2]);
});

test('an arrow flies off, and the one that comes down ends on its target', () => {
  const [rest, target] = [
    { x: 0, y: -140 },
    { x: 84, y: -64 },
  ];
  const at = (time: number) => arrowAt(time, rest, target);
  // In the first second the arrow is drawn back by 18, from -140 to -158.
  expect([at(0), at(1)].map(({ y }) => y)).toEqual([-140, -158]);
  expect(at(1.2).opacity).toBe(0);
  // The end must be the target exactly, not a point near it.
  expect(at(SHOT)).toEqual({ ...target, opacity: 255, isDown: true });
  // A constant in place of chance makes the fifty arrows alike apart from their start, so 0.2
  // seconds after its own start each is at the height 260.
  const arrows = rain(() => 0.5);
  expect(arrows.map(one => Math.round(fallingAt(one.at + 0.2, one).y))).toEqual(Array(50).fill(1000 - 740));
  expect(arrows.every(one => !fallingAt(SHOT - 0.5, one).opacity)).toBe(true);
});
