/*
 * Plays the contest modes through their panels and compares what the client's stores hold with
 * what the game world keeps. A new world is entered before each test and shared through `game`, so
 * a test can edit the player's state there freely. Where a test sets a starting point in the
 * world, it often sets the same one in `summonVo`, as the panels read that. Most windows that
 * would open on top are replaced by spies, whose calls are then counted.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { Claim } from '~/data/kit/ladder';
import modelData from '~/data/modelData';
import summonVo from '~/data/player/SummonVo';
import timeUtil from '~/data/timeUtil';
import { Button, director } from '~/engine';
import serviceProxy from '~/net/serviceProxy';
import { buttonsIn, enter, tap } from '~/testing';
import RewardStrip from '~/ui/kit/RewardStrip';
import uicreator from '~/ui/uicreator';
import { giveOne } from '../../world/things';
import { contests, enterContest } from './contests';
import EliteCopyUI from './dungeons/EliteCopyUI';
import elite from './dungeons/EliteDungeonData';
import materials from './dungeons/materialData';
import { listContests } from './Empowerment';
import { sweepGain } from './income/sweepGain';
import rankMainData from './rankMainData';

const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});
vi.spyOn(uicreator, 'showFightResultUI').mockImplementation(() => {});
let game: Awaited<ReturnType<typeof enter>>;

// The calls are cleared after entering, so that nothing shown on the way in counts. Clearing keeps
// the empty implementations of the spies above.
beforeEach(async () => {
  game = await enter('mid');
  vi.clearAllMocks();
});

it.each([
  [1, 'none'],
  [15, '2'],
  [60, '2 9 6 | 4 | 3 13 1 7 | 5 12 8'],
  [180, '2 9 6 | 4 15 22 23 17 18 19 | 3 13 1 7 14 | 5 12 8 11 20 16 21'],
])('at level %i these modes are open, the first ones in front', (level, expected) => {
  gameRoleDataManager.roleVo.level = level;
  // Those that have their hour stand before all
  for (const contest of Object.values(contests))
    if (contest?.running) vi.spyOn(contest, 'running').mockReturnValue(false);
  // One string of open ids for each of the four tabs, in the order in which the tab lists them.
  const open = [1, 2, 3, 4].map(tab =>
    listContests(tab)
      .flatMap(entry => (entry.open.isOpen ? entry.id : []))
      .join(' '),
  );
  // Tabs with nothing open drop out before joining, so level 15 gives a plain '2' without bars,
  // and no open mode at all reads 'none'.
  expect(open.filter(Boolean).join(' | ') || 'none').toBe(expected);
});

it.each([
  ['01:59', true],
  ['02:00', false],
  ['07:59', false],
  ['08:00', true],
])('leads to the bosses of the wild at %s: %s', (time, leads) => {
  // The hour is set by local time, and the game's clock counts in seconds, hence the division by
  // 1000.
  const [hour, minute] = time.split(':').map(Number);
  timeUtil.initServerTime(new Date(2027, 0, 5, hour, minute).getTime() / 1000);
  const show = vi.spyOn(uicreator, 'showWildBossUI').mockImplementation(() => {});
  enterContest(contests[12]!, { isValid: true, initList: () => {} });
  // Just one of the two may happen: the window opens, or a toast tells why not.
  expect([show.mock.calls.length, toast.mock.calls.length]).toEqual(leads ? [1, 0] : [0, 1]);
  // Clearing the mocks would leave the empty implementation in place, so the real window is put
  // back here.
  show.mockRestore();
});

it('leads from the hub through the elite dungeon to its box, and the dot goes out', () => {
  // Stage 5 is passed and no box was taken: the next win, stage 6, ends the first chapter and
  // fills its box.
  game.world.edit(game.me().userId, me => {
    Object.assign(me.own.elite, { curDungeonId: 5, rewardLogList: [] });
  });
  const hub = game.open('showEmpowerment', 1, 13);
  const panel = game.panel(EliteCopyUI)!;
  // The hub is asked for tab 1 together with mode 13 and stands on 3, the tab that lists 13.
  expect([hub.type, elite.eliteDoId, panel.fightAni.active]).toEqual([3, 6, true]);
  panel.fight();
  game.panel(EliteCopyUI);
  expect([elite.eliteId, game.me().own.elite.curDungeonId, panel.boxes.boxes[0]!.dot.active]).toEqual([
    6,
    6,
    true,
  ]);
  rankMainData.refresh(12);
  expect(rankMainData.empowermentList[12]).toBe(true);

  panel.boxes.boxes[0]!.tap();
  expect([elite.rewardLogList, panel.boxes.boxes[0]!.dot.active]).toEqual([[6], false]);
  panel.node.destroy();
  // Nothing refreshes the mark by hand this time: drawing the hub's list anew has to put it out.
  hub.initList();
  expect(rankMainData.empowermentList[12]).toBe(false);
  expect(toast).not.toHaveBeenCalled();
});

// A chapter has six stages, and the boxes come by three chapters. With 17 passed, chapter 13–18 is
// still shown; with 18 passed both move on, to 19–24 and to the boxes 24, 30 and 36. After the
// last stage, 1404, the last chapter stays and the next stage is 0.
it.each([
  ['at the beginning', 0, '1–6', '6 12 18', 1],
  ['before the end of a chapter', 17, '13–18', '6 12 18', 18],
  ['after it', 18, '19–24', '24 30 36', 19],
  ['at the end', 1404, '1399–1404', '1392 1398 1404', 0],
])('elite stages %s', (_, passed, stages, boxes, next) => {
  elite.initData({ curDungeonId: passed });
  const shown = elite.cityInfo();
  expect(`${shown[0]!.id}–${shown.at(-1)!.id}`).toBe(stages);
  expect(
    elite
      .boxInfo()
      .map(({ id }) => id)
      .join(' '),
  ).toBe(boxes);
  expect([elite.eliteDoId, elite.limit.length]).toEqual([next, modelData.getEliteDungeonsNumber()]);
});

it('is won, swept and paid in a material dungeon, and the next day its box is still taken', () => {
  const { userId } = game.me();
  game.world.edit(userId, me => {
    // The log is emptied in the world and in the client alike, so that both begin with no turn
    // used.
    me.playerLog!.dailyDungeonList = [];
  });
  summonVo.dailyDungeonList = [];
  const hub = game.open('showEmpowerment', 3);
  const type = modelData.getDailyDungeonTypesByID(1)!;
  const [first] = modelData.getDailyDungeonsByID(1);
  const panel = game.open('showMaterialCopyTypeUI', type);
  panel.challenge(first!);
  expect(materials.gradeOf(type, first!)).toEqual({ isLocked: false, isPassed: true, reward: Claim.Ready });
  panel.claim(first!);
  expect(materials.gradeOf(type, first!).reward).toBe(Claim.Taken);

  // One turn is left: it is swept at once, further ones are paid
  game.world.edit(userId, me => {
    me.diamond = 1000;
  });
  const sweeping = game.open('showSweepingUI', first!);
  expect(game.me().playerLog!.dailyDungeonList).toMatchObject([{ id: 1, residueTimes: 0, buyCount: 0 }]);
  sweeping.sweep();
  // The free turn was gone before this press, so the press raises `buyCount` from 0 to 1 and
  // leaves `residueTimes` at 0.
  expect(game.me().playerLog!.dailyDungeonList).toMatchObject([{ id: 1, residueTimes: 0, buyCount: 1 }]);
  expect(summonVo.dailyDungeonList).toEqual(game.me().playerLog!.dailyDungeonList);
  expect(game.me().diamond).toBeLessThan(1000);
  hub.initList();

  game.world.setDay(game.world.day() + 1);
  // The edit itself changes nothing, but it passes through the world after the day has moved on.
  // The turns are then back at 2 and the purchases at 0, while both logs still hold dungeon 1.
  game.world.edit(userId, () => {});
  expect(game.me().playerLog!.dailyDungeonList).toEqual([
    { id: 1, residueTimes: 2, buyCount: 0, logList: [1], firstRewardLogList: [1] },
  ]);
});

it('spends the last wish, and then offers more', () => {
  const now = game.world.seconds();
  const some = { levyNum: 1, lastLevyNumRecoverTime: now };
  game.world.edit(game.me().userId, me => void Object.assign(me.playerLog!, some));
  // The client gets the same single wish as the world, so that both count down from 1 to 0.
  Object.assign(summonVo, some);
  const buy = vi.spyOn(uicreator, 'showBuyPanel').mockImplementation(() => {});
  const well = game.open('showLevy');
  well.wish();
  expect([summonVo.levyNum, game.me().playerLog!.levyNum, well.count.string]).toEqual([0, 0, '0/23']);
  expect(buy).not.toHaveBeenCalled();
  well.wish();
  expect(buy).toHaveBeenCalledOnce();
  // Ten more come out of the bag, and the well knows
  game.world.edit(game.me().userId, me => void giveOne(me, 20_030, 1));
  serviceProxy.useItemSend({ itemId: 20_030, num: 1 }, () => {});
  expect([summonVo.levyNum, well.count.string]).toEqual([10, '10/23']);
});

it('on a slow line a quick sweep tells its price at once, and a second tap on the free one does not pay it', () => {
  vi.spyOn(uicreator, 'showObtainList').mockImplementation(() => {});
  // Answers now take 0.8 seconds, which leaves time to look at the panel before they arrive.
  game.late(0.8);
  const open = () => {
    const panel = game.open('showHangUpUI');
    const button = buttonsIn(panel.node).find(({ node }) => node.getComponent(Button) && node.find('free'))!;
    return {
      panel,
      press: () => tap(button.node),
      // False as long as the price line is hidden, which lets the loop below wait for it.
      price: () => panel.priceLine.active && panel.price.string,
    };
  };
  const { diamond } = game.me();
  const { panel, press, price } = open();
  press();
  // Steps of a tenth of a second, two seconds at most, stop at the first moment the price is seen.
  // The second press thus falls right after the change from free to paid.
  for (let i = 0; i < 20 && !price(); i++) director.run(0.1);
  press();
  expect([price(), game.me().playerLog!.moppingTimes, game.me().diamond]).toEqual(['20', 1, diamond]);
  panel.node.destroy();
  const again = open();
  // The reopened panel knows the price before any answer; the month button waits for one and is
  // there after a second, longer than the delay of 0.8.
  expect([again.price(), again.panel.monthButton.active]).toEqual(['20', false]);
  director.run(1);
  expect(again.panel.monthButton.active).toBe(true);
});

it('a quick tap after the last sweep of the day covers nothing that it has brought; a later one offers more', async () => {
  // At the highest level no new one comes with it
  game = await enter('max');
  const offer = vi.spyOn(uicreator, 'showRechargeUI').mockImplementation(() => {});
  vi.spyOn(uicreator, 'showObtainList').mockImplementation(() => {});
  // One sweep of the day is left, in the world and in the client.
  const used = summonVo.getMoppingTimesInfo().maxCount - 1;
  game.world.edit(game.me().userId, me => void Object.assign(me.playerLog!, { moppingTimes: used }));
  summonVo.moppingTimes = used;
  game.late(0.15);
  const panel = game.open('showHangUpUI');
  const button = buttonsIn(panel.node).find(({ node }) => node.getComponent(Button) && node.find('free'))!;
  const press = (pause: number) => {
    tap(button.node);
    director.run(pause);
    // Sweeps made since the start, the last toast so far, and how often the offer was opened.
    return [summonVo.moppingTimes - used, toast.mock.lastCall?.[0], offer.mock.calls.length];
  };
  // The presses run in this order. The first takes the last sweep, the second comes 0.4 seconds
  // later and gets only the toast, and the third, after two more seconds, opens the offer.
  expect([press(0.4), press(2), press(0.4)]).toEqual([
    [1, undefined, 0],
    [1, '次数不足', 0],
    [1, '次数不足', 1],
  ]);
  offer.mockRestore();
});

// 1000 gives a base of 6000, and chapters of 0.1 make it 6600. Wings raise the two card shares by
// half, 1200 to 1800 and 1800 to 2700, and add 300 of their own.
it.each([
  ['without cards', { chapters: 0.1 }, [6600, 0, 0, 0]],
  ['with both cards', { hasMonth: true, hasLifetime: true }, [6000, 1200, 1800, 0]],
  ['with wings', { hasMonth: true, hasLifetime: true, hasWings: true }, [6000, 1800, 2700, 300]],
])('a quick sweep %s', (_, boosts, expected) => {
  const none = { chapters: 0, hasMonth: false, hasLifetime: false, hasWings: false };
  // The amounts are compared by position, so the order of the fields in the result matters.
  expect(Object.values(sweepGain(1000, { ...none, ...boosts }))).toEqual(expected);
});

it('pays for a quick sweep what its panel shows', () => {
  // The strip still draws; the spy only records what it was given.
  const show = vi.spyOn(RewardStrip.prototype, 'show');
  const panel = game.open('showHangUpUI');
  const shown = show.mock.lastCall![0] as { id: number; count: number }[];
  const obtained = vi.spyOn(uicreator, 'showObtainList').mockImplementation(() => {});
  panel.sweep();
  const paid = obtained.mock.lastCall![0].map(({ itemId, num }) => [itemId, num]).sort();
  // What an event brings besides stands there without a count
  const promised = new Map(shown.map(({ id, count }) => [id, count]));
  // A promised count of zero or none is replaced by the paid one, so for such things only the id
  // is compared, in the next line.
  expect(paid.map(([id, num]) => [id, promised.get(id!) || num])).toEqual(paid);
  expect(paid.map(([id]) => id)).toEqual([...promised.keys()].sort());
  expect([summonVo.moppingTimes, panel.times.string]).toEqual([1, '2/3']);
});
