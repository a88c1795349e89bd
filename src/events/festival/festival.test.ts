/*
 * Plays the festival's pages against a simulated world. Most tests enter through celebrate, change
 * the world directly, and then act through the page's own methods as a player would. The client
 * doesn't notice a change in the world by itself, so tests load the matching data again before
 * they look. Expected values are often packed into one array, so that a single check covers what
 * the page shows and what the stores hold.
 */
import { expect, test, vi } from 'vitest';
import { activityButtons } from '~/city/activityButtons';
import { FESTIVAL, Tab, Token, tabsOf, WEAPONS } from '~/data/events/festival';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import { Claim } from '~/data/kit/ladder';
import { Sale } from '~/data/kit/offer';
import modelData from '~/data/modelData';
import playerTitleData from '~/data/player/PlayerTitleData';
import activeData from '~/data/stores/activeData';
import taskData from '~/data/stores/TaskData';
import wildBossData from '~/data/stores/WildBossData';
import timeUtil from '~/data/timeUtil';
import { director, touch } from '~/engine';
import eventHubs from '~/events/hub/eventHubs';
import { enter } from '~/testing';
import { pay } from '~/ui/kit/buyPack';
import CommonTipUI from '~/ui/panels/CommonTipUI';
import InsufficientItem from '~/ui/panels/InsufficientItem';
import uicreator from '~/ui/uicreator';
import { beast, woundBeast } from '../../../world/events/beast';
import { noteDone } from '../../../world/events/ledger';
import { openEvents, setEvent } from '../../../world/events/schedule';
import { setPhase } from '../../../world/shared/phases';
import { giveOne } from '../../../world/things';
import CrossActivityBuyUI from './CrossActivityBuyUI';
import festivalData from './CrossActivityData';
import CrossActivityVipBossUI from './CrossActivityVipBossUI';
import CrossBattleGiftItem from './CrossBattleGiftItem';
import CrossBattleGiftUI from './CrossBattleGiftUI';
import CrossLoginUI from './CrossLoginUI';
import doubleElevenUI from './doubleElevenUI';
import exchangeUI from './exchangeUI';
import NewYearActivityUI from './NewYearActivityUI';
import NianAnimalBoxUI from './NianAnimalBoxUI';
import NianAnimalUI, { beastState } from './NianAnimalUI';
import PuzzlePigUI from './PuzzlePigUI';
import springWelUI from './springWelUI';
import totalRechUI from './totalRechUI';

/** A player in a run of the festival: 1 has the fair, 2 the beast. */
async function celebrate(param: number, login = 'late') {
  const game = await enter(login);
  // The order matters: first the event runs in the world, then the client learns of it, then the
  // festival loads its data. The hub is opened last, since it builds its tabs from these.
  setEvent(game.world, FESTIVAL, { days: 7, param });
  activeData.initDataList(openEvents(game.world, game.me()));
  festivalData.initData();
  return { ...game, hub: game.open('showNewYearActivityUI') };
}
/**
 * Joins the states into one string of digits: 0 is below, 1 ready and 2 taken, so 1000000 is a
 * list whose first entry alone can be claimed.
 */
const states = (list: { getData(): { array: readonly { state: Claim }[] } }) =>
  list
    .getData()
    .array.map(({ state }) => state)
    .join('');

test('each run has its own tabs in its own order', async () => {
  const { hub } = await celebrate(1);
  // Keeps the wanted order but leaves out tabs that the hub doesn't offer, so the test checks the
  // order of those that are there.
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
  expect(page.textOf(page.list.getData().array[1]!).text).toBe('今日登录可领取');
  // The claim must change both the list and the dot on the tab.
  page.claim(page.list.getData().array[0]!);
  expect([states(page.list), festivalData.getStateByType(Tab.LOGIN)]).toEqual(['2000000', false]);

  const charge = modelData.getChargesByType(1).find(({ price }) => price === 30)!;
  // Reads the light of the tab and that of the whole festival together, as the second follows from
  // the first.
  const lit = () => [festivalData.getStateByType(Tab.PAID), eventHubs.isLit('festival')];
  expect(lit()).toEqual([false, false]);
  // Paid before the tab was ever opened, so the light can't come from its page.
  pay(hub, charge);
  expect(lit()).toEqual([true, true]);
  hub.strip.choose(Tab.PAID);
  const ladder = panel(totalRechUI)!;
  // A payment of 30 reaches the first two of five steps.
  expect(states(ladder.list)).toBe('11000');
  // The slice is taken before the first claim, so both steps are claimed even though the list
  // changes in between.
  for (const step of ladder.list.getData().array.slice(0, 2)) ladder.claim(step);
  expect([states(ladder.list), ...lit()]).toEqual(['22000', false, false]);
  // The other run has rewards of its own
  setEvent(world, FESTIVAL, { days: 7, param: 2 });
  festivalData.initData();
  // The page is still open and must show the rows of the new run, without a step of the old one.
  expect(
    panel(totalRechUI)!
      .list.getData()
      .array.map(({ id }) => id),
  ).not.toContain(3401);
});

test('the fair takes its coins, and what was bought stays bought when the tab is opened again', async () => {
  const { hub, panel, world, me } = await celebrate(1);
  // Coins for two purchases at 50, with 20 to spare.
  world.edit(me().userId, them => giveOne(them, Token.FAIR, 120));
  // Goes to another tab and back, so that the shop is built anew and can't rely on what the old
  // page remembered.
  const shop = () => {
    hub.strip.choose(Tab.LOGIN);
    hub.strip.choose(Tab.FAIR);
    return panel(exchangeUI)!;
  };
  const first = shop();
  const [offer] = first.list.getData().array;
  // The third purchase finds only 20 coins and must take nothing.
  for (let i = 0; i < 3; i++) first.buy(offer!);
  const held = () => me().backpackList.find(({ itemId }) => itemId === Token.FAIR)?.num;
  expect([offer!.price, held(), first.held.string]).toEqual([`${Token.FAIR}_50`, 20, '20']);
  // Two were bought, and the reopened page still counts them: one is left.
  expect(
    shop()
      .list.getData()
      .array.find(({ id }) => id === offer!.id)?.left,
  ).toBe(1);
});

test('claimed tasks lower the prices in the open page; who could have a gift cheaper is asked', async () => {
  const { hub, panel, world, me } = await celebrate(1);
  world.edit(me().userId, them => {
    giveOne(them, 10_002, 100_000);
    // Fulfils all the price tasks at once, so the claims below depend on nothing but their own
    // order.
    for (const { logicType, finishNum } of Object.values(modelData.data!.CrossActivityPriceTasks!))
      noteDone(them, logicType, finishNum);
  });
  festivalData.initData();
  hub.strip.choose(Tab.GIFTS);
  const page = panel(CrossBattleGiftUI)!;
  const cell = () => panel(CrossBattleGiftItem)!;
  // The price of the first gift, and how many boxes have a dot.
  const seen = () => [
    cell().goods.prices[0]!.string,
    page.boxes.boxes.filter(({ dot }) => dot.active).length,
  ];
  expect(seen()).toEqual(['1000', 0]);
  cell().buy();
  // At the full price the purchase isn't sent yet: the player is first asked, because tasks could
  // still lower it.
  expect(panel(CommonTipUI)?.desc.string).toBe('当前礼包不是抄底优惠,确认购买吗');
  panel(CommonTipUI)!.onClose();

  // Looks for the next ready task in the current list each time, since every claim changes it.
  // When none is ready it does nothing.
  const claim = () =>
    page.tasks
      .getData()
      .array.find(({ state }) => state === Claim.Ready)
      ?.claim?.();
  // Four claims bring the score to 480, which lowers the price from 1000 to 800 and lights two
  // boxes.
  for (let i = 0; i < 4; i++) claim();
  expect(festivalData.told.priceScore).toBe(480);
  expect(seen()).toEqual(['800', 2]);
  // The remaining claims reach the lowest price and light all four boxes.
  for (let i = 0; i < 8; i++) claim();
  expect(seen()).toEqual(['500', 4]);
  // Opening a box takes its dot away but leaves the price alone.
  page.open(0);
  expect(seen()).toEqual(['500', 3]);
  cell().buy();
  // At the lowest price nothing is asked, and the purchase is logged at once.
  expect([panel(CommonTipUI), festivalData.told.priceLog]).toEqual([undefined, '30201']);
});

// The last two rows differ only in open: a life of 0 means dead during the hunt and over after it.
test.each([
  [0, 100, 'before'],
  [1, 100, 'alive'],
  [1, 0, 'dead'],
  [2, 0, 'over'],
] as const)('the beast with state %i and life %i is %s', (open, hp, state) => {
  expect(beastState({ open, hp })).toBe(state);
});

test('a throw plays on the page before its spoils come, and a touch cuts it short', async () => {
  const { panel, world, me } = await celebrate(2);
  setPhase(world, beast, 'alive');
  world.edit(me().userId, them => giveOne(them, WEAPONS[1], 2));
  const page = panel(NianAnimalUI)!;
  // The page opened before the beast was set alive, so it has to ask again before a throw is
  // possible.
  page.ask();
  const life = () => wildBossData.nianBody!.hp;
  const before = life();
  const give = vi.spyOn(globalManager, 'receiveAndShow');
  // One in twenty misses
  const chance = vi.spyOn(Math, 'random').mockReturnValue(0.5);
  page.throwBomb();
  // Comes while the first bomb still flies and must be turned away; the count of ×1 at the end
  // proves that only one was used.
  page.throwBomb();
  chance.mockRestore();
  // By 0.6 seconds the bomb has landed, as that happens at 0.45. Still nothing may be given yet,
  // and the store must hold the old life.
  director.run(0.6);
  expect([give.mock.calls.length, life()]).toEqual([0, before]);
  // Loops over a copy, because a watcher may remove itself when it is called.
  for (const cut of [...touch.watchers]) cut();
  expect(give).toHaveBeenCalledOnce();
  // The cut ends the play, after which the page asks again and the store learns of the damage.
  expect(life()).toBeLessThan(before);
  expect(page.counts[1]!.string).toBe('×1');
  give.mockRestore();
});

test('the last card of a row turns over, and its box can be opened', async () => {
  const { hub, panel, world, me } = await celebrate(2);
  world.edit(me().userId, them => {
    // Makes every task ready to claim, so that a tap on a card claims it and doesn't lead away.
    for (const { logicType, finishNum } of Object.values(modelData.data!.PuzzleActivityTasks!))
      noteDone(them, logicType, finishNum);
  });
  hub.strip.choose(Tab.PUZZLE);
  const page = panel(PuzzlePigUI)!;
  const boxes = () => page.gifts.map(({ state }) => state.string).join(' ');
  for (const card of page.cards.slice(0, 3)) card.tap();
  // Three rows, three columns and the whole: the first row is complete, each column has one card
  // of three, and the whole has three of nine.
  expect(boxes()).toBe('可领取 0/3 0/3 1/3 1/3 1/3 3/9');
  page.gifts[0]!.gift.tapped!();
  // Only the text of the opened box changes; the counts of the others stay.
  expect(boxes()).toBe('已领取 0/3 0/3 1/3 1/3 1/3 3/9');
});

test('a boss who was paid for is fought from his tab; the dot goes with him', async () => {
  const { hub, panel } = await celebrate(1);
  hub.strip.choose(Tab.VIP_BOSS);
  const page = panel(CrossActivityVipBossUI)!;
  // What was paid, whether the boss can be fought, and the dot on his tab.
  const shown = () => [
    page.paid.string,
    page.fightButton.node.active,
    festivalData.getStateByType(Tab.VIP_BOSS),
  ];
  expect(shown()).toEqual(['0/300元', false, false]);
  // One payment of 328 passes the 300 that are needed, so button and dot come together.
  pay(hub, modelData.getChargesByType(1).find(({ price }) => price === 328)!);
  expect(shown()).toEqual(['328/300元', true, true]);
  const life = festivalData.boss.life;
  page.fight();
  expect(festivalData.boss.life).toBeLessThan(life);
});

test('who has too few diamonds for a bargain is told so', async () => {
  // Looks for a run that has this tab, so the test doesn't depend on which one it is.
  const run = [1, 2, 3].find(each => tabsOf(each).includes(Tab.SALE))!;
  const { hub, panel, world, me } = await celebrate(run);
  world.edit(me().userId, them => Object.assign(them, { diamond: 1 }));
  hub.strip.choose(Tab.SALE);
  const page = panel(CrossActivityBuyUI)!;
  const toast = vi.spyOn(uicreator, 'showToast');
  page.buy(page.list.getData().array[0]!);
  // The whole list of calls is compared, so a second toast would fail the test as well.
  expect(toast.mock.calls).toEqual([['钻石不足']]);
  toast.mockRestore();
});

test('a gift for a group is paid once and marked; its dot goes once the tab was seen', async () => {
  const { world, me, open, panel } = await enter('late');
  setEvent(world, 82, { days: 3 });
  activeData.initDataList(openEvents(world, me()));
  playerTitleData.initDoubleElevenData();
  // The dot is lit before the page was opened, and the opening alone puts it out.
  expect(playerTitleData.setDoubleElevenMainRed()).toBe(true);
  open('showType_TotalRechargeUI', 82);
  const page = panel(doubleElevenUI)!;
  expect(playerTitleData.setDoubleElevenMainRed()).toBe(false);
  const [gift] = page.list.getData().array;
  const paid = () => me().own.recharge.totalRecharge;
  const before = paid();
  page.buy(gift!);
  // The second purchase must not be charged: the sum paid rises by the price of one gift.
  page.buy(gift!);
  expect(paid() - before).toBe(gift!.money);
  expect(page.list.getData().array.find(({ id }) => id === gift!.id)?.sale).toBe(Sale.Bought);
});

test('a title reached in time is claimed, and the next one takes its place', async () => {
  const { world, me, open } = await enter('guide');
  world.edit(me().userId, them => Object.assign(them, { title: 5 }));
  // The title is set in the world and in the client, as the claim is judged in the one and shown
  // from the other.
  gameRoleDataManager.roleVo.title = 5;
  taskData.updateDataLimitTask(undefined, undefined, taskData.timeLimitTaskList[0]);
  const panel = open('showCrossDayTaskUI');
  const button = activityButtons.find(({ name }) => name === 'crossDayTask_btn')!;
  // The caption and the light of the city's button, which must follow the claim without the
  // panel's help.
  const shown = () => [(button.caption as () => string)(), button.isLit!()];
  expect([panel.claimButton.active, shown()]).toEqual([true, ['已达成', true]]);
  panel.claim();
  // The claimed task has left the list, and the next one isn't reached yet, so the panel offers
  // the way there.
  expect([taskData.timeLimitTaskList.map(({ taskId }) => taskId), panel.goButton.active]).toEqual([
    [3],
    true,
  ]);
  expect(shown()).toEqual([expect.not.stringContaining('已达成'), false]);
});

test('the welfare tab leads to the event that runs, and closes the festival when there is nothing', async () => {
  const { hub, panel, world, me } = await celebrate(1);
  hub.strip.choose(Tab.WELFARE);
  expect(panel(springWelUI)!.infoLb1.string).toContain('召唤');
  // Leaves the tab before the events change and comes back after, so the page chooses its event
  // afresh. An event set to 0 days is over.
  const again = (open: { readonly [event: number]: number }) => {
    hub.strip.choose(Tab.LOGIN);
    for (const [event, days] of Object.entries(open)) setEvent(world, Number(event), { days });
    activeData.initDataList(openEvents(world, me()));
    hub.strip.choose(Tab.WELFARE);
  };
  // Without a draw another event takes its place
  again({ 10: 0, 11: 0, 12: 0, 13: 0, 36: 0, 37: 0, 38: 3 });
  expect(panel(springWelUI)!.infoLb1.string).toBe(modelData.getInfoByType(38)!.actDes.split('|')[0]);
  again({ 38: 0 });
  // With no event left to lead to, the page and the hub around it both close.
  expect([panel(springWelUI), panel(NewYearActivityUI)]).toEqual([undefined, undefined]);
});

test('who lacks something to throw is led to the tab that gives it', async () => {
  const { hub, panel } = await celebrate(2);
  panel(NianAnimalUI)!.moreCrackers();
  panel(InsufficientItem)!.onClick();
  // The click must change the tab of the open hub and close the panel that offered the way.
  expect([hub.type, panel(InsufficientItem)]).toEqual([Tab.PUZZLE, undefined]);
});

test('a claimed box changes nothing of the hunt that went on below it', async () => {
  const { panel, world, me } = await celebrate(2);
  setPhase(world, beast, 'alive');
  world.edit(me().userId, them => giveOne(them, WEAPONS[1], 9));
  const page = panel(NianAnimalUI)!;
  page.ask();
  // Each throw is cut short so that the next isn't turned away. Together they earn enough score
  // for the first box.
  for (let i = 0; i < 5; i++) {
    page.throwBomb();
    for (const cut of [...touch.watchers]) cut();
  }
  page.boxes.boxes[0]!.tapped!();
  const box = panel(NianAnimalBoxUI)!;
  // The beast loses life after the box was opened, so the box still holds the older hunt. Its
  // claim must not write that back.
  woundBeast(world, 0.5);
  page.ask();
  const { hp } = wildBossData.nianBody!;
  expect(box.claimButton.active).toBe(true);
  box.claim();
  // The life is the newer one, the box is in the log, and it can't be claimed twice.
  expect([wildBossData.nianBody!.hp, wildBossData.nianBody!.rewardLog, box.claimButton.active]).toEqual([
    hp,
    '1',
    false,
  ]);
});

test('when the festival ends in the open hub, its page goes with the tabs', async () => {
  const { hub, panel, world, me } = await celebrate(2);
  setEvent(world, FESTIVAL, { days: 0 });
  activeData.initDataList(openEvents(world, me()));
  festivalData.initData();
  const seen = () => [panel(NianAnimalUI), hub.strip.tabs.length, hub.empty.active];
  expect(seen()).toEqual([undefined, 0, true]);
  // Building the list again must not bring the page back.
  hub.initList();
  expect(seen()).toEqual([undefined, 0, true]);
});

test.each([Tab.SALE, Tab.VIP_BOSS])(
  'tab %i goes quietly where the festival ended a moment before',
  async tab => {
    const { hub, panel, world, me } = await celebrate(1);
    // The festival has 60 seconds left.
    setEvent(world, FESTIVAL, { days: 7, left: 60 });
    activeData.initDataList(openEvents(world, me()));
    // Moves the world 61 seconds on and sets the client's clock to match, but loads no festival
    // data. The tab can thus still be chosen, though the time is over.
    world.state.ahead += 61_000;
    timeUtil.initServerTime(world.seconds());
    hub.strip.choose(tab);
    // Neither page may stay open.
    expect([panel(CrossActivityBuyUI), panel(CrossActivityVipBossUI)]).toEqual([undefined, undefined]);
  },
);
