/*
 * Checks what the player is told and shown while catching, revolting and rescuing. The first tests
 * press the button of a bare cell against prepared answers and compare the toasts and the reloads
 * of the list. The tests of the hub enter a game, change its world directly through functions such
 * as `capture`, and then read labels and rows from the open panel. Time passes there only when
 * `director.run` is called. The spies on `uicreator` hold for the whole file, and the toasts are
 * forgotten before each test.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import timeUtil from '~/data/timeUtil';
import { Component, director, Node } from '~/engine';
import type { Reply } from '~/net/SendData';
import serviceProxy from '~/net/serviceProxy';
import { enter } from '~/testing';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import { callForHelp, capture, seasonOf } from '../../../world/shared/captives';
import { lords } from '../../../world/shared/hunters';
import { setPhase } from '../../../world/shared/phases';
import { visit } from '../../../world/testing';
import CatchLoserBaiJiangItem from './CatchLoserBaiJiangItem';
import CatchLoserCatchItem from './CatchLoserCatchItem';
import CatchLoserDuoDiItem from './CatchLoserDuoDiItem';
import CatchLoserItem from './CatchLoserItem';
import { helpers } from './CatchLoserQiuZhuUI';
import CatchLoserSaveNuLiItem from './CatchLoserSaveNuLiItem';
import CatchLoserTanBeiZhuaUI from './CatchLoserTanBeiZhuaUI';
import catchLoserData, { Filled } from './catchLoserData';

const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});
vi.spyOn(uicreator, 'showFightResultUI').mockImplementation(() => {});
/**
 * Joins all toasts since the last clearing with blanks, so an exact comparison also fails when
 * something more was said. No toast gives ''.
 */
const said = () => toast.mock.calls.map(([text]) => text).join(' ');
beforeEach(() => toast.mockClear());

describe('after a fight', () => {
  // The city of another file may still fight
  beforeEach(() => {
    gameContext.mainCity = undefined;
  });
  // A `winResult` of 0 is the victory: it goes with the words for a catch and with a reload, 1
  // with neither.
  const won = { fightResult: { winResult: 0 } };
  const lost = { fightResult: { winResult: 1 } };
  // Calls back at once, so everything a tap leads to has happened by the time `act` returns.
  const answer = (result: number, body: object) => (_: unknown, callback?: (reply: Reply<never>) => void) =>
    callback?.({ head: { cmd: 0, result, sendTime: 0 }, body } as Reply<never>);
  const caught = '抓捕成功';
  const failed = '抓捕失败';

  /** What a tap on the cell's button says, and how often its list is loaded anew. */
  function tap(type: new () => Component & { act(): void }, result: number, body: object) {
    // Both requests are replaced, since `tap` isn't told which of them the given cell sends.
    const sent = (['huntSlave', 'saveSlave'] as const).map(name =>
      vi.spyOn(serviceProxy, name).mockImplementation(answer(result, body)),
    );
    // A plain component plays the list. It hangs on the canvas because a cell looks at the panel's
    // `isValid` before it loads the list anew.
    const panel = director.canvas.addChild(new Node('list')).addComponent(Component);
    const initList = vi.fn();
    const entry = { slaver: { player: { userId: 7 } } };
    // Assigning `panel` and `entry` takes the place of `init`, so the cell needs no prefab and no
    // labels.
    Object.assign(new type(), { panel: Object.assign(panel, { initList }), entry }).act();
    // Without this the tests of the hub further down would get these prepared answers instead of
    // those of their world.
    for (const spy of sent) spy.mockRestore();
    return [said(), initList.mock.calls.length];
  }

  // After result and body come the words of the three cells in the order of the array below. The
  // lists differ in two rows: only the first tells of a lucky escape, and only the second has
  // words for -15. The unknown -99 is met with silence.
  it.each([
    [1, { fightData: won }, caught, caught, caught],
    [1, { fightData: won, slaveLuckyWin: 1 }, '战斗胜利但该玩家幸运逃脱', caught, caught],
    [1, { fightData: lost }, failed, failed, failed],
    [-1, {}, failed, failed, failed],
    [-2, {}, '抓捕次数不足', '抓捕次数不足', '抓捕次数不足'],
    [-3, {}, '同服玩家不能抓捕', '同服玩家不能抓捕', '同服玩家不能抓捕'],
    [-10, {}, '您已经有两个苦工了', '您已经有两个苦工了', '您已经有两个苦工了'],
    [-11, {}, '此苦工处于保护阶段', '此苦工处于保护阶段', '此苦工处于保护阶段'],
    [-14, {}, '此人已经是您的苦工', '此人已经是您的苦工', '此人已经是您的苦工'],
    [-15, {}, '', '此人已经是您的苦工', ''],
    [-20, {}, '该玩家正在战斗中', '该玩家正在战斗中', '该玩家正在战斗中'],
    [-99, {}, '', '', ''],
  ])('result %i %j of a catch is told by each list in its words', (result, body, ...texts) => {
    // Only a won fight loads the list anew. Comparing with the object `won` itself is enough, as
    // the table uses that very object; `lost` and the empty bodies give 0.
    const reloads = Number('fightData' in body && body.fightData === won);
    [CatchLoserCatchItem, CatchLoserBaiJiangItem, CatchLoserDuoDiItem].forEach((type, i) => {
      // Three cells are tapped within one test, so clearing before each test isn't enough: the
      // second would also read the words of the first.
      toast.mockClear();
      expect(tap(type, result, body)).toEqual([texts[i], reloads]);
    });
  });

  it.each([
    [1, { fightData: won }, '解救成功'],
    [1, { fightData: lost }, '解救失败'],
    [-20, {}, '有玩家正在解救该苦工'],
    [-1, {}, ''],
  ])('result %i %j of a rescue is told, and the list looks who still waits', (result, body, text) => {
    // Unlike a catch, a rescue loads the list anew after every result here, lost and refused ones
    // included, hence the fixed 1.
    expect(tap(CatchLoserSaveNuLiItem, result, body)).toEqual([text, 1]);
  });
});

it('offers those friends who can be asked now', () => {
  const known = [1, 2, 3, 4, 2].map(userId => ({ userId })) as never;
  const asked = [
    { id: 1, param: 101 },
    { id: 2, param: 100 },
  ];
  // User 1 has 101 against the 100 passed in and is left out, while user 2 with exactly 100 can be
  // asked. User 4 is also the fourth argument and drops out, and the second 2 in the list isn't
  // offered twice.
  expect(helpers(known, asked, 100, 4, 9).map(({ userId }) => userId)).toEqual([2, 3]);
});

describe('in the hub', () => {
  let game: Awaited<ReturnType<typeof enter>>;
  let other: ReturnType<typeof visit>;
  // Looked up at each use, because every test enters a new game with its own world.
  const season = () => seasonOf(game.world)!;
  // An inactive node ends the search for its whole branch, so rows on a hidden page aren't
  // counted. Nodes without a row give [], which `flat` removes.
  const rowsIn = (node: Node): CatchLoserItem[] =>
    node.active ? [node.getComponent(CatchLoserItem) ?? [], ...node.children.map(rowsIn)].flat() : [];
  const rows = () => {
    director.run(0.3);
    return rowsIn(director.canvas);
  };
  // A place without anybody reads as '', so ['互 动', ''] means one captive and one free place.
  const texts = () => rows().map(row => (row.filled.active ? row.upper.string : ''));

  beforeEach(async () => {
    game = await enter('max');
    setPhase(game.world, lords, 'open', 5 * 86_400);
    other = visit(game.world, 'late', 120);
    // Nobody is bound at the start, so standings and rows come from the captures a test makes
    // itself.
    season().bonds = [];
  });

  it('follows whoever is caught, catches others and is free again', () => {
    const hub = game.open('showCatchLoserUI');
    expect([hub.standing.string, hub.master.node.active]).toEqual(['自由之身', false]);
    // `capture` takes the lord first and the captive second. It changes only the world, and the
    // hub is read again after `toWork`.
    capture(game.world, season(), game.me(), other.me(), game.world.seconds());
    hub.toWork();
    expect([hub.standing.string, texts()]).toEqual(['我是领主', ['互 动', '']]);

    // Somebody else catches the player while he looks on
    capture(game.world, season(), other.me(), game.me(), game.world.seconds());
    const notice = game.panel(CatchLoserTanBeiZhuaUI)!;
    expect(notice.playerName_L.string).toBe(other.me().userName);
    // The row of the player's lord comes first and his own captive stays below it: one can be lord
    // and captive at once, and the hub then names him a captive.
    expect([hub.standing.string, texts()]).toEqual(['我是苦工', ['反 抗', '互 动', '']]);
    notice.btn_fanKang();
    expect(notice.isValid).toBe(false);

    rows()[0]!.pressUpper();
    expect(said()).toContain('反抗成功');
    expect([hub.standing.string, texts()]).toEqual(['我是领主', ['互 动', '']]);
  });

  it('tells a revolt or a rescue without turns from one that was lost', () => {
    const { world } = game;
    const spend = (change: (own: ReturnType<typeof game.me>['own']) => void) =>
      world.edit(game.me().userId, ({ own }) => change(own));
    capture(world, season(), other.me(), game.me(), world.seconds());
    const hub = game.open('showCatchLoserUI', undefined, undefined, true);
    // The turns are used up in the world after the hub was opened. With `since` at the present
    // second none has come back yet.
    spend(({ turns }) => {
      turns.revolting = { count: 0, since: world.seconds() };
    });
    rows()[0]!.pressUpper();
    expect([said(), hub.standing.string]).toEqual(['次数不足', '我是苦工']);

    const friend = visit(world, 'mid').me();
    capture(world, season(), other.me(), friend, world.seconds());
    callForHelp(world, season(), friend, game.me().userId, world.seconds());
    spend(({ runs }) => {
      runs.rescues = 5;
    });
    // The revolt above was refused in the same words, which would otherwise still be among the
    // toasts.
    toast.mockClear();
    hub.rescue();
    game.panel(CatchLoserSaveNuLiItem)!.act();
    expect(said()).toBe('次数不足');
  });

  it('asks by itself whether somebody has set a captive free, and whether the season is over', () => {
    capture(game.world, season(), game.me(), other.me(), game.world.seconds());
    const hub = game.open('showCatchLoserUI');
    season().bonds = [];
    // Nothing tells the hub that the bond is gone; it has to ask again by itself within these 31
    // seconds.
    director.run(31);
    expect([hub.standing.string, hub.home.active]).toEqual(['自由之身', true]);
    setPhase(game.world, lords, 'settling');
    director.run(31);
    expect([hub.over.active, hub.home.active]).toEqual([true, false]);
  });

  it('gives orders once in a while, and has the rest of the work done at once', () => {
    const { world } = game;
    // Dated half an hour back, so the captive has been bound for 1800 seconds when the hub opens.
    capture(world, season(), game.me(), other.me(), world.seconds() - 1800);
    const hub = game.open('showCatchLoserUI', undefined, undefined, true);
    const row = game.panel(CatchLoserItem)!;
    row.pressUpper();
    expect(hub.orders.string).toBe('9');
    expect(hub.log.string).toContain(other.me().userName);
    toast.mockClear();
    // No time has passed since the first order, so this one meets the cooldown.
    row.pressUpper();
    expect(said()).toMatch(/^互动冷却剩余:/);

    const asked = vi.spyOn(uicreator, 'showImperialCityRefreshAtkPanel').mockImplementation(() => {});
    const { info } = hub;
    const { todayScore } = info;
    // With the day's score at its limit the lower button has to refuse before it asks for the
    // price. The old score is put back so that the next press gets as far as the question.
    info.todayScore = info.scoreLimit;
    row.pressLower();
    expect([asked.mock.calls, said()]).toEqual([[], expect.stringContaining('今日领主积分已满')]);
    info.todayScore = todayScore;
    row.pressLower();
    expect(asked.mock.lastCall![2]).toContain('90钻石');
    // The first argument is what happens on consent; calling it stands for the player's yes.
    asked.mock.lastCall![0]!();
    expect([hub.standing.string, season().bonds]).toEqual(['自由之身', []]);
  });

  it('counts on what comes back', () => {
    const hub = game.open('showCatchLoserUI');
    const now = timeUtil.getCurTime();
    // A turn comes back every 1200 seconds: 1300 give one, so 3 become 4, and the 100 left over
    // leave 1100 to wait, shown as 00:18:20. The 7 revolts stay as they are and show no countdown.
    Object.assign(catchLoserData.data!, { fightTimes: 3, freshFightTime: now - 1300, revoltTimes: 7 });
    hub.draw();
    expect([hub.fightTimes.string, hub.fightLeft.time.string]).toEqual(['4', '00:18:20']);
    expect([hub.revoltTimes.string, hub.revoltLeft.node.active]).toEqual(['7', false]);
    // One second more than the wait, so the next turn is due.
    director.run(1101);
    expect(hub.fightTimes.string).not.toBe('4');
  });

  it('shows who calls for help: by a letter at home, by a dot at work, and later when it was closed', () => {
    // A count below zero is raised to 0 before the call is added, so the first call makes it 1 and
    // not 0.
    gameRoleDataManager.roleVo.slaveHaveSos = -1;
    catchLoserData.init({}, Filled.LOGIN);
    catchLoserData.setBeiQiuZhu('甲');
    expect(catchLoserData.havePlayerSosNum).toBe(1);
    const hub = game.open('showCatchLoserUI');
    expect(hub.letter.active).toBe(true);
    // Cleared so that the dot starts dark and only the next call can light it.
    catchLoserData.havePlayerSosNum = 0;
    hub.toWork();
    expect(hub.sosDot.active).toBe(false);
    catchLoserData.setBeiQiuZhu('乙');
    expect([hub.sosDot.active, hub.letter.active]).toEqual([true, false]);
    // Both calls went only into the client's record. The world knows of no captive asking for
    // help, so the answer is that nobody does.
    hub.rescue();
    director.run(0.3);
    expect(said()).toContain('当前没有苦工向您求助');
  });
});
