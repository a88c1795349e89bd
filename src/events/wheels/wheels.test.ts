/*
 * Tests the wheel events from the press of a button down to the world that stands in for the
 * server. `enter` starts a game, `edit` and `setEvent` prepare the world, and the tests then
 * compare what the player paid there with what the pages and the award spy show. A few tests need
 * no game and check only timing and rules. One table of shows runs through a common test of every
 * way to cut a show short, and the remaining tests each follow one event. Time moves only as far
 * as `director.run` is told in these steps.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { jackpots, prizesOf } from '~/data/events/jackpots';
import { nextRoll, rollsLeft } from '~/data/events/luckyRolls';
import { isFree, lackOf, modes } from '~/data/events/roulette';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { lapBeats } from '~/data/kit/beats';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import activeData from '~/data/stores/activeData';
import welfareData from '~/data/stores/welfareData';
import { type Component, type ComponentClass, director, touch } from '~/engine';
import { buttonsIn, enter, tap, textsIn } from '~/testing';
import gameContext from '~/ui/gameContext';
import { pay } from '~/ui/kit/buyPack';
import { isPlaying } from '~/ui/kit/playThen';
import uicreator from '~/ui/uicreator';
import ColorType from '~/ui/uiUtils/ColorType';
import { notePayment, noteSpent } from '../../../world/events/ledger';
import { notesOf } from '../../../world/events/notes';
import { openEvents, periodOf, setEvent } from '../../../world/events/schedule';
import type { Player } from '../../../world/player';
import { tables } from '../../../world/tables';
import { visit } from '../../../world/testing';
import { giveOne } from '../../../world/things';
import type EventHub from '../hub/EventHub';
import eventHubs from '../hub/eventHubs';
import DiamondCarnivalUI from './DiamondCarnivalUI';
import dracoSendPoData from './DracoSendPoData';
import diamondCarnivalData from './diamondCarnivalData';
import dracoSendPoMain from './dracoSendPoMain';
import LuckyDrawing from './LuckyDrawing';
import { passed } from './Reels';
import RollingDrawBoxUI from './RollingDrawBoxUI';
import RotaryTableSmall from './RotaryTableSmall';
import RotaryTableUI from './RotaryTableUI';
import rollingDrawData from './rollingDrawData';
import TalentAwardUI from './TalentAwardUI';
import TalentBuy from './TalentBuy';
import ThanksFeedBackUI from './ThanksFeedBackUI';
import ThreeKindomsTreasureUI from './ThreeKindomsTreasureUI';
import taskGetPanel from './taskGetPanel';
import thanksFeedBackData from './thanksFeedBackData';
import treasureData from './treasureData';

/**
 * Both spies do nothing but record, so no award layer or toast covers the pages under test.
 */
const award = vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});
const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
beforeEach(() => {
  // `mockClear` forgets the calls but keeps the empty implementations, which all tests share.
  award.mockClear();
  toast.mockClear();
});

type Game = Awaited<ReturnType<typeof enter>>;
/**
 * The world opens the events first, and the client is then told the list; both sides have to agree
 * before a page is opened.
 */
function begin(game: Game, ...events: number[]): void {
  for (const event of events) setEvent(game.world, event, { days: 3 });
  activeData.initDataList(openEvents(game.world));
}
const edit = (game: Game, change: (me: Player) => void) => game.world.edit(game.me().userId, change);
/**
 * The amount has to be a price among the charges of type 1, since a miss would pass undefined to
 * `pay`.
 */
const charge = (panel: Component, money: number) =>
  pay(panel, modelData.getChargesByType(1).find(({ price }) => price === money)!);

/** What the last award showed: things with their numbers, and thousands of coins that were bought. */
function shown() {
  // The number of bought coins hangs on the array itself as an extra property, hence the cast.
  const list = award.mock.lastCall?.[0] as unknown as { xmlId: number; num: number }[] & {
    buyCount?: number;
  };
  return [list.map(({ xmlId, num }) => [xmlId, num]), list.buyCount];
}

test('the light of a wheel passes every place, and stays where the prize is', () => {
  const lit = (won: number) => lapBeats(8, won).map(beat => beat.lit);
  const round = [0, 1, 2, 3, 4, 5, 6, 7];
  // After the first round the light runs on from 0 to the prize and lights it once more. Prize 0
  // therefore adds 0 and 0, while prize 7 adds another whole round and then 7.
  expect(lit(0)).toEqual(['all', ...round, 0, 0]);
  expect(lit(7)).toEqual(['all', ...round, ...round, 7]);
  // Eight places are numbered 0 to 7, so 8 is on no wheel and gives no beats.
  expect(lit(8)).toEqual([]);
});

// The rows sit on both sides of each limit: 3600 seconds against 3599, level 30 against 29, rank 7
// against 6. A high rank doesn't make up for a missing level, nor the other way round.
test.each([
  ['the wheel', 0, { level: 30, vipLv: 0 }, 3600, undefined, true],
  ['the wheel a second early', 0, { level: 30, vipLv: 0 }, 3599, undefined, false],
  ['the wheel for a beginner', 0, { level: 29, vipLv: 12 }, 9999, 'level', false],
  ['the great wheel', 1, { level: 30, vipLv: 7 }, 7200, undefined, true],
  ['the great wheel without rank', 1, { level: 180, vipLv: 6 }, 7200, 'vip', false],
] as const)('%s turns for nothing or not at all', (_, mode, who, since, lack, free) => {
  // The rules read the tables through `modelData`, which no game has filled here. The clone keeps
  // the world's own tables apart from the client's.
  modelData.addData(structuredClone(tables) as never);
  const told = { lastNormalTunFreeTime: 1000, lastSuperTunFreeTime: 1000 };
  expect([lackOf(modes[mode], who), isFree(modes[mode], who, told, 1000 + since)]).toEqual([lack, free]);
});

test('reels begin one after the other and stand together', () => {
  // Looks at the first, the second and the last reel: none has moved at 0 seconds, and all have
  // come their whole way at 7.
  const ways = (seconds: number) => [0, 1, 5].map(reel => passed(reel, seconds));
  expect([ways(0), ways(7)]).toEqual([
    [0, 0, 0],
    [1, 1, 1],
  ]);
  // After one second the earlier reels lead, and the last hasn't begun.
  const [first, second, last] = ways(1);
  expect(first! > second! && second! > last! && last === 0).toBe(true);
});

interface Show {
  event: number;
  hub: 'showActiveUI' | 'showType_TotalRechargeUI' | 'WelfareUI';
  tab?: number;
  page: ComponentClass<Component>;
  /**
   * With `never` as the parameter, handlers for different page classes fit into one record; the
   * price is the cast at each call.
   */
  press: (page: never) => void;
  /** What the world takes for a draw. */
  tickets: (me: Player, game: Game) => number;
}
/**
 * Someone without the item has no entry in the bag, which counts as 0.
 */
const held = (id: number) => (me: Player) => me.backpackList.find(({ itemId }) => itemId === id)?.num ?? 0;
/**
 * Works on a clone, so that merely counting can't leave a trace in the player's record.
 */
const notes = (me: Player, game: Game, event: number) =>
  notesOf(structuredClone(me), periodOf(game.world, event, me)!, () => ({ won: [] as number[] }));

/**
 * `tickets` has to fall by exactly one with each draw, whatever a draw is paid with, so that one
 * check fits all shows.
 */
const shows: Record<string, Show> = {
  'a roll': {
    event: 7,
    hub: 'showActiveUI',
    page: LuckyDrawing,
    press: (page: LuckyDrawing) => page.Rolling(),
    // A counter that rises is negated: from 3 to 4 draws, -3 less -4 is again one ticket spent.
    tickets: (me, game) => -notes(me, game, 7).draws,
  },
  'a shot': {
    event: 57,
    hub: 'showActiveUI',
    page: TalentAwardUI,
    press: (page: TalentAwardUI) => page.shootOne(),
    tickets: held(20_165),
  },
  'a draw from the tree': {
    event: 59,
    hub: 'showType_TotalRechargeUI',
    page: dracoSendPoMain,
    press: (page: dracoSendPoMain) => page.lotteryBtn(),
    tickets: held(20_173),
  },
  'a draw for spending': {
    event: 58,
    hub: 'WelfareUI',
    tab: 19,
    page: ThreeKindomsTreasureUI,
    press: (page: ThreeKindomsTreasureUI) => page.btn_choujiang(),
    tickets: (me, game) => -notes(me, game, 58).draws,
  },
  'a turn of the wheel of fortune': {
    event: 58,
    hub: 'WelfareUI',
    tab: 12,
    page: RotaryTableUI,
    press: (page: RotaryTableUI) => page.btnchoujiang(),
    // A turn brings 100 points, so going from 300 to 400 counts as one. Double points would count
    // as two, which is why the test switches event 36 off.
    tickets: me => -me.luckSource / 100,
  },
  'a turn for recharging': {
    event: 68,
    hub: 'showType_TotalRechargeUI',
    page: ThanksFeedBackUI,
    press: (page: ThanksFeedBackUI) => page.btn_chouJiang(),
    tickets: (me, game) => -notes(me, game, 68).won.length,
  },
};

/**
 * The first entry lets the show run out, the others interrupt it. Choosing another tab needs a hub
 * with at least two of them.
 */
const ends: Record<string, (hub: EventHub) => void> = {
  'its end': () => director.run(9),
  'a touch': () => {
    touch.begin(1, 900, 900);
    touch.end(1);
  },
  'another tab': hub => hub.strip.choose(hub.strip.tabs.find(({ type }) => type !== hub.type)!.type),
  'the closing of its hub': hub => gameContext.closePanel(hub.node),
};

test.each(Object.keys(shows))('%s is paid once and shown once, whatever ends the show', async name => {
  // Where no tab is named, the tab has the number of the event.
  const { event, hub: opener, tab = event, page: type, press, tickets } = shows[name]!;
  const game = await enter('max');
  begin(game, event);
  // On weekends the wheel of fortune gives double points
  setEvent(game.world, 36, { days: 0 });
  // Provides enough for all shows at once, as each way to end takes a draw from the same player.
  edit(game, me => {
    for (const id of [20_165, 20_173]) giveOne(me, id, 9);
    noteSpent(me, 5000);
    notePayment(me, { price: 98, kind: 1 });
    const { taken } = notesOf(me, periodOf(game.world, event, me)!);
    // Here draws come from tasks whose coupons were taken: five of them cover the four ways to
    // end.
    if (event === 68) taken.push(101, 102, 103, 104, 105);
  });
  for (const [end, cut] of Object.entries(ends)) {
    const hub = game.open(opener as 'showActiveUI', tab);
    const page = game.panel(type)!;
    const before = tickets(game.me(), game);
    award.mockClear();
    press(page as never);
    // The second press falls into the running show and must neither cost a ticket nor bring an
    // award.
    press(page as never);
    director.run(0.5);
    // Half a second in, the show still runs and the award is held back. The name of the end is
    // part of the comparison, so a failure tells which one it was.
    expect([end, isPlaying(page), award.mock.calls.length]).toEqual([end, true, 0]);
    cut(hub);
    director.run(0.1);
    expect([end, before - tickets(game.me(), game), award.mock.calls.length]).toEqual([end, 1, 1]);
    // Some ends have closed the hub already; otherwise it is closed here, so the next round opens
    // it anew.
    if (hub.isValid) hub.onclose();
    director.run(0.3);
  }

  // The event ends under the open page
  if (tab === 12) return;
  game.open(opener as 'showActiveUI', tab);
  const page = game.panel(type)!;
  // Only the world ends the event, while the page still stands open, so the refusal has to come
  // back as an answer.
  setEvent(game.world, event, { days: 0 });
  award.mockClear();
  toast.mockClear();
  press(page as never);
  // No show, no award and a single toast; the wheel for recharging has words of its own for it.
  expect([isPlaying(page), award.mock.calls.length, toast.mock.calls]).toEqual([
    false,
    0,
    [[event === 68 ? '当前不能抽奖' : '活动未开启']],
  ]);
});

test('a roll shows what it brought; more of them open with a payment', async () => {
  const game = await enter('late');
  begin(game, 7);
  const hub = game.open('showActiveUI', 7);
  const page = game.panel(LuckyDrawing)!;
  expect([rollsLeft(activeData.serverData), nextRoll(activeData.serverData)?.cost]).toEqual([2, 100]);
  const { diamond, coins } = game.me();
  page.Rolling();
  director.run(8);
  // The roll itself cost 100, so that is added back: 50 diamonds more than before mean a prize of
  // 150.
  const won = game.me().diamond - diamond + 100;
  expect([shown(), game.me().coins - coins]).toEqual([[[[10_002, won]], 1], 1000]);
  // The reels stand for one number, and `Number` drops leading zeros before it is compared with
  // the prize.
  const digits = page.reels.now.map(({ text }) => text).join('');
  expect([Number(digits), page.lessnum.text, page.costgold.text]).toEqual([won, '1', '200']);

  page.Rolling();
  director.run(8);
  // With both rolls used up the button rests, the page names the payment that is needed, and the
  // event has nothing more to point at.
  expect([page.rollbtn.isIdle, page.way.string, activeData.getStateByType(7)]).toEqual([
    true,
    '累计充值30元，可再抽一次',
    false,
  ]);
  charge(hub, 30);
  expect([page.rollbtn.isIdle, page.way.string, eventHubs.isLit('active')]).toEqual([false, '', true]);

  // The page is given a moment after each change, then the price is white for who can pay it and
  // red for who can't.
  const colors = [100_000, 0].map(diamond => {
    edit(game, me => Object.assign(me, { diamond }));
    director.run(0.1);
    return page.costgold.node.color;
  });
  expect(colors).toEqual([0xffffff, ColorType.TAVRIN_RED]);
});

test.each([
  ['showSuperLottoUI', jackpots.lotto],
  ['showChildActiveUI', jackpots.claw],
] as const)('%s draws what all players share, for a ticket each', async (show, jackpot) => {
  const { event, type, ticket, log, row } = jackpot;
  const game = await enter('max');
  begin(game, event);
  // Starts without earlier payments or spending, so that the tickets counted below come from this
  // charge alone.
  edit(game, me => {
    me.own.ledger = [];
  });
  const panel = game.open(show);
  const tickets = () => packageData.getItemNumByXmlId(ticket);
  // A second player looks at the same stock, which proves that the draw changed what is shared and
  // not just the client's picture of it.
  const other = visit(game.world, 'late');
  const left = () => other.ask('getGambleActivityInfo', { type }).body;
  const { date, jackpot: stock } = left();
  const prizes = prizesOf(row(date)!);
  // A prize with plenty left, so its stock can't be the reason for a miss.
  const at = prizes.findIndex(prize => prize.stock >= 50);
  const { id, num } = prizes[at]!;

  const none = tickets();
  charge(panel, 98);
  expect(tickets() - none).toBe(9);
  // Adds up the weights before the chosen prize, plus one, to land just inside its range. Weights
  // of 100 and 200 before it give 301, so a chance of 0.0301.
  const until = prizes.slice(0, at).reduce((sum, { weight }) => sum + weight, 1);
  const chance = vi.spyOn(Math, 'random').mockReturnValue(until / 10_000);
  panel.drawOne();
  panel.drawOne();
  // Chance is fixed for the draw only; the show that follows may roll freely again.
  chance.mockRestore();
  // Awards are counted from here, so any that the payment showed don't matter.
  const awards = award.mock.calls.length;
  director.run(9);
  // Of nine tickets eight remain, since the second press came during the show.
  expect([tickets() - none, award.mock.calls.length - awards, shown()[0]]).toEqual([8, 1, [[id, num]]]);
  expect(left().jackpot[at]).toEqual({ itemId: id, itemNum: stock[at]!.itemNum - 1 });
  const [line] = other.ask('getGameLog', { type: log }).body.logs;
  expect(line!.param).toBe(`6|${game.me().userName}&15|${id}_${num}`);
});

test('what hits no prize comes into the middle as well', async () => {
  const game = await enter('max');
  begin(game, jackpots.lotto.event);
  edit(game, me => void giveOne(me, jackpots.lotto.ticket, 1));
  const panel = game.open('showSuperLottoUI');
  // Lies at the far end of the range, behind the weights of all prizes.
  const chance = vi.spyOn(Math, 'random').mockReturnValue(0.9999);
  panel.drawOne();
  chance.mockRestore();
  director.run(9);
  const { thing, node } = panel.prize;
  // The award tells what was really given, and the thing in the middle has to be the same.
  expect([[thing?.id], node.active]).toEqual([award.mock.lastCall![0].map(({ xmlId }) => xmlId), true]);
});

test('cards that are missing for a shot are offered, or bought along', async () => {
  const game = await enter('late');
  begin(game, 57);
  game.open('showActiveUI', 57);
  const page = game.panel(TalentAwardUI)!;
  edit(game, me => {
    me.backpackList = me.backpackList.filter(({ itemId }) => itemId !== 20_165);
    me.diamond = 420;
    giveOne(me, 20_165, 3);
  });
  // The edit above changed the world only, so the client's bag is brought to three cards by the
  // difference: from 5 it would take 2 away.
  packageData.addOneItem({ itemId: 20_165, num: 3 - packageData.getItemNumByXmlId(20_165) }, 0);
  page.shootTen();
  const buying = game.panel(TalentBuy)!;
  // Ten shots with three cards in hand leave seven to buy.
  expect(buying.showCount).toBe(7);
  buying.btn_step(undefined, 1);
  // The tick doesn't keep who buys at once waiting
  director.run(0.3);
  const press = (caption: RegExp) =>
    tap(buttonsIn(buying.node).find(({ node }) => caption.test(textsIn(node)))!.node);
  press(/^卡不够/);
  expect(page.buys.isChecked).toBe(true);
  director.run(0.3);
  press(/^购\s*买/);
  // One step up makes eight cards: 3 + 8 = 11, and 420 - 400 = 20 diamonds, so a card costs 50.
  expect([held(20_165)(game.me()), game.me().diamond]).toEqual([11, 20]);
  page.shootTen();
  director.run(2);
  expect([held(20_165)(game.me()), shown()[1]]).toEqual([1, 10]);
  // One card is left, so nine are missing. They cost 450, and 440 falls just short, which is
  // refused with a toast although buying along is ticked.
  gameRoleDataManager.roleVo.gold = 440;
  page.shootTen();
  expect(toast).toHaveBeenLastCalledWith('您的钻石不足！');
});

test('tasks give coupons for the treasure tree, and its dot follows their list', async () => {
  const game = await enter('late');
  begin(game, 59);
  edit(game, me => noteSpent(me, 600));
  const hub = game.open('showType_TotalRechargeUI', 59);
  const page = game.panel(dracoSendPoMain)!;
  charge(hub, 30);
  dracoSendPoData.initData();
  // The 600 spent and the payment of 30 have each finished a task.
  expect([page.red.active, dracoSendPoData.canGetCount]).toEqual([true, 2]);
  page.showGetPanel();
  const panel = game.panel(taskGetPanel)!;
  const rows = () => panel.list.getData().array;
  const before = held(20_173)(game.me());
  // The rows are read once before the first claim, because a claim changes the list; the finished
  // tasks are expected at its top.
  for (const row of rows().slice(0, 2)) row.claim!();
  // Both claims together bring seven coupons, and the dot goes out on the page behind the panel as
  // well as in the hub's state.
  expect([held(20_173)(game.me()) - before, page.red.active, activeData.getStateByType(59)]).toEqual([
    7,
    false,
    false,
  ]);
});

test('who spends diamonds draws, and opens boxes for the points', async () => {
  const game = await enter('late');
  edit(game, me => {
    me.own.ledger = [];
  });
  begin(game, 58);
  // The status is worked out anew before it is read, since an edit in the world alone needn't
  // reach it.
  const isLit = () => {
    welfareData.lookAll();
    return welfareData.statusList[19];
  };
  const before = isLit();
  edit(game, me => noteSpent(me, 2700));
  expect([before, isLit()]).toEqual([false, true]);
  game.open('WelfareUI', 19);
  const page = game.panel(ThreeKindomsTreasureUI)!;
  expect([treasureData.told.nums, welfareData.statusList[19]]).toEqual([5, true]);
  // Without the show each draw is over at once, so the presses can follow one another directly.
  page.skips.isChecked = true;
  // Spending 2700 gave five draws, so the sixth press is refused. The five bring 100 points each.
  for (let i = 0; i < 6; i++) page.btn_choujiang();
  expect([treasureData.told, award.mock.calls.length]).toMatchObject([{ nums: 0, score: 500 }, 5]);
  // No draw is left, yet the tab stays lit, because the points are enough for a box.
  expect([toast.mock.lastCall, welfareData.statusList[19]]).toEqual([['抽奖次数不足'], true]);
  page.btn_zuzeZuBaoXiang(0);
  expect([treasureData.told.box, welfareData.statusList[19]]).toEqual([[1, 0, 0, 0, 0], false]);
});

test('the wheel of fortune turns for nothing once in a while; only such a turn moves its clock', async () => {
  const game = await enter('max');
  game.open('WelfareUI', 12);
  const page = game.panel(RotaryTableUI)!;
  page.skips.isChecked = true;
  page.choose(undefined, 2);
  const { diamond, coins } = game.me();
  const since = () => game.me().own.welfare.lastSuperTunFreeTime;
  page.btnchoujiang();
  // A prize may itself be diamonds, so a free turn is one after which there are no fewer than
  // before.
  const [free, first] = [game.me().diamond >= diamond, since()];
  expect([free, first > 0, page.wait.node.active, shown()[1], game.me().coins - coins >= 5000]).toEqual([
    true,
    true,
    true,
    5,
    true,
  ]);
  // Time has to pass between the turns, or a clock that was wrongly set again would show the same
  // value.
  game.world.state.ahead += 60_000;
  const spent = game.me().own.ledger.at(-1)?.spent.luckRoulette ?? 0;
  page.btnchoujiang();
  // The second turn costs 200 and leaves the time of the free one as it was.
  expect([(game.me().own.ledger.at(-1)?.spent.luckRoulette ?? 0) - spent, since()]).toEqual([200, first]);

  page.openjifenshop();
  const small = game.panel(RotaryTableSmall)!;
  const row = () => small.rewards.getData().array[0]!;
  // The state is taken out before the claim, as `row` reads the list afresh with each call.
  const { state } = row();
  row().claim!();
  expect([state === row().state, game.me().own.welfare.luckRouletteSourceRewardLogList.length]).toEqual([
    false,
    1,
  ]);
});

test('each period has its own wheel and tasks, and each prize is won once', async () => {
  const game = await enter('late');
  begin(game, 68);
  const hub = game.open('showType_TotalRechargeUI', 68);
  const page = game.panel(ThanksFeedBackUI)!;
  charge(hub, 98);
  thanksFeedBackData.initData();
  // Keeps the prizes of this period, to compare them with those of the next.
  const first = page.ring.faces.map(({ thing }) => thing?.id);
  const panel = game.open('showThanksFeedGetUI', page);
  for (const { claim } of panel.list.getData().array.slice(0, 3)) claim!();
  panel.node.destroy();
  const told = () => thanksFeedBackData.told;
  expect([told().times, page.taskDot.active]).toEqual([3, false]);
  page.btn_chouJiang();
  // Told anew meanwhile
  charge(hub, 6);
  director.run(5);
  const grey = page.ring.faces.flatMap(({ thing }, i) => (thing?.grey ? i : []));
  // One of three turns is used although the payment made the server tell everything anew during
  // the show, and only the place that was won is grey.
  expect([told().times, grey]).toEqual([2, [Number(told().turn)]]);

  // Ending and reopening the event begins a new period, in which turns, tasks and won places start
  // from nothing.
  setEvent(game.world, 68, { days: 0 });
  begin(game, 68);
  thanksFeedBackData.initData();
  expect(told()).toMatchObject({ times: 0, task: '', turn: '' });
  expect(page.ring.faces.map(({ thing }) => thing?.id)).not.toEqual(first);
});

test("the carnival's draws feed its pool, a share of it can be won, and points buy things", async () => {
  const game = await enter('max');
  begin(game, 51);
  game.open('showActiveUI', 51);
  const page = game.panel(DiamondCarnivalUI)!;
  const { diamond } = game.me();
  const before = diamondCarnivalData.pool;
  expect([diamondCarnivalData.residueFreeTime, activeData.getStateByType(51)]).toEqual([1, true]);
  const { weights = [] } = modelData.getRecruitActivityDropsById(51)!;
  // Half of all diamonds there
  const chance = vi.spyOn(Math, 'random').mockReturnValue(0);
  // With chance at 0 the first prize comes up, provided its weight is above 0, which is checked
  // below.
  page.drawOne();
  chance.mockRestore();
  director.run(9);
  const won = game.me().diamond - diamond;
  // The share is rounded down: a pool of 1001 would pay 500. The only free draw is used as well,
  // so the event is no longer lit.
  expect([weights[0]! > 0, won, shown()[0], activeData.getStateByType(51)]).toEqual([
    true,
    Math.floor(before / 2),
    [[10_002, won]],
    false,
  ]);
  page.drawTen();
  director.run(30);
  expect([diamondCarnivalData.score, diamondCarnivalData.pool - (before - won)]).toEqual([
    11,
    expect.any(Number),
  ]);
  const shop = game.open('showDiamondCarnivalShopUI');
  const cheap = diamondCarnivalData.goods.find(({ costScore }) => costScore === 6)!;
  shop.exchange(cheap);
  // One draw and ten more make 11 points. The first exchange leaves 5, too few for another at 6.
  shop.exchange(cheap);
  expect([diamondCarnivalData.score, toast.mock.lastCall]).toEqual([5, ['积分不足']]);
});

test('the treasure hunt: a free draw, then paid ones; boxes and compasses for all of them', async () => {
  const game = await enter('max');
  begin(game, 55);
  // This panel is silenced too, so nothing opens over the hunt between the draws.
  vi.spyOn(uicreator, 'showGetItemPanel').mockImplementation(() => {});
  const panel = game.open('showRollingDrawUI');
  const { diamond } = game.me();
  panel.drawOne();
  // The free draw may win diamonds, so the check only asks that none were lost.
  expect([game.me().diamond - diamond >= 0, rollingDrawData.residueFreeTime, rollingDrawData.score]).toEqual([
    true,
    0,
    1,
  ]);
  panel.drawTen();
  panel.boxOpenBtn(0);
  const box = game.panel(RollingDrawBoxUI)!;
  expect(box.claimButton.interactable).toBe(true);
  box.getGifts();
  expect([box.claimButton.interactable, box.caption.string]).toEqual([false, '已领取']);
  // The single draw and the ten count alike for the score, and with the box opened nothing is left
  // to collect.
  expect([rollingDrawData.score, rollingDrawData.boxLog, rollingDrawData.isReady]).toEqual([
    11,
    '551',
    false,
  ]);
  const shop = game.open('showRollingDrawShopUI');
  const compasses = held(20_934)(game.me());
  // Picks goods by the end of their price, which is five compasses, and the bag has to shrink by
  // just as many.
  shop.exchange(rollingDrawData.goods.find(({ costItem }) => costItem.endsWith('_5'))!);
  expect(compasses - held(20_934)(game.me())).toBe(5);
});
