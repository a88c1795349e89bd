/*
 * Plays the raid from the player's side against a simulated world. begin() enters the game, sets
 * the raid going, checks that the contest's tile opens it and then opens the panel for the test.
 * The tests press buttons by calling the panels' handlers, and compare what is shown with what the
 * world has stored. Changes made straight in the world reach a panel only after it asks again, and
 * battles and timers need director.run to go on.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { director } from '~/engine';
import { enter } from '~/testing';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';
import { populate } from '../../../world/accounts/others';
import { leagues, raidOf } from '../../../world/shared/leagues';
import { setPhase } from '../../../world/shared/phases';
import { visit } from '../../../world/testing';
import { contests } from '../contests';
import rankMainData from '../rankMainData';
import LeagueBattleItem from './LeagueBattleItem';
import LeagueMemberUI from './LeagueMemberUI';
import LeagueTipUI from './LeagueTipUI';
import leagueInvadeData from './leagueInvadeData';
import { Award } from './rules';

/**
 * These are replaced by empty functions: the tests only look at what they were called with.
 */
const toast = vi.spyOn(uicreator, 'showToast').mockImplementation(() => {});
const buying = vi.spyOn(uicreator, 'showBuyCountUI').mockImplementation(() => {});
const ways = vi.spyOn(uicreator, 'showInsufficientPanel').mockImplementation(() => {});
vi.spyOn(uicreator, 'showAwardLayer').mockImplementation(() => {});

// Clears the recorded calls, so that counts and last calls belong to one test. The replacements
// stay.
beforeEach(() => vi.clearAllMocks());

/** A raid that has lasted two hours, and the player's way into it. */
async function begin(login = 'max') {
  const game = await enter(login, populate);
  for (const phase of ['over', 'raid']) setPhase(game.world, leagues, phase, 6 * 3600);
  // Stands in for the panel behind, which is told through initList when the raid closes.
  const hub = { isValid: true, initList: vi.fn() };
  const opened = vi.spyOn(uicreator, 'showLeagueInvadeUI');
  contests[21]!.press!(hub);
  expect(opened).toHaveBeenCalledTimes(1);
  // From here on the real function is used again, without being recorded.
  opened.mockRestore();
  const invasion = game.open('showLeagueInvadeUI', hub);
  // A function, so each use reads the state the world has now and not the one at the start.
  const raider = () => raidOf(game.world).raiders[game.me().userId]!;
  return { ...game, hub, invasion, raider };
}

/**
 * Index of a cell, not the number of a league: the second in the list, which isn't the player's
 * own.
 */
const FOREIGN = 1;

it('a raid brings what it promises; without attacks left more are offered', async () => {
  const game = await begin();
  game.invasion.leagues[FOREIGN]!.league_btn_click();
  const members = game.panel(LeagueMemberUI)!;
  expect([members.who.string, members.page.string]).toEqual(['阿德斯联盟', '1/3']);
  // Nobody here can beat the sample role
  const promised = Number(members.members[0]!.prey.string);
  members.members[0]!.league_btn_click();
  // Lets the battle run to its end, after which the toast and the new state are there.
  director.run(1);
  expect(toast).toHaveBeenLastCalledWith(`掠夺成功,掠夺${promised}积分!`);
  expect([members.plundered.string, members.turns.count.string, game.raider().plundered]).toEqual([
    String(promised),
    '可攻打次数:9',
    promised,
  ]);
  // One back from the first of three pages wraps around to the last.
  members.changePages(undefined, -1);
  expect(members.page.string).toBe('3/3');
  // No turns are left, and `since` is now, so none has had time to return.
  game.world.edit(game.me().userId, ({ own }) => {
    own.turns.raids = { count: 0, since: game.world.seconds() };
  });
  // The panel still holds 9 turns. Without asking again, the next click would attack instead of
  // offering turns.
  members.ask();
  members.members[1]!.league_btn_click();
  // 15 is the kind of purchase for attacks, and 0 says that none have been bought yet.
  expect(buying).toHaveBeenCalledWith(15, 0, expect.any(Function));
});

it('an enemy is paid back, or the league is called for help; then the dots go out', async () => {
  const game = await begin();
  const enemies = game.open('showLeagueBattleUI', 1, game.invasion);
  // First the dot on the raid panel, then those on the tabs of the enemies.
  const shown = () => [game.invasion.enemyDot.active, ...enemies.dots.map(dot => dot.active)];
  expect([shown(), enemies.revenges.string, enemies.empty.active]).toEqual([
    [true, true, true],
    '复仇次数：5',
    false,
  ]);
  const [enemy] = game.raider().enemies;
  // Looks up the cell each time, as a redraw may fill it anew.
  const row = () => {
    const { callButton, by } = enemies.list.node.getComponentInChildren(LeagueBattleItem)!;
    return [callButton.active, by.string];
  };
  expect(row()).toEqual([true, '']);
  enemies.call(enemy!);
  game.panel(LeagueTipUI)!.onOK();
  director.run(0.3);
  // Calling for help uses up a revenge, 5 to 4, though the enemy isn't beaten yet.
  expect([toast.mock.lastCall, enemies.revenges.string, raidOf(game.world).calls.at(-1)?.enemy]).toEqual([
    ['求助成功'],
    '复仇次数：4',
    enemy,
  ]);
  expect(row()).toEqual([false, '求助者：自己']);
  // The enemy can still be fought after the call, and beating him empties the list and puts out
  // the dot.
  enemies.fight(enemy!);
  director.run(1);
  expect([enemies.empty.active, enemies.dots[0]!.active, game.raider().enemies]).toEqual([true, false, []]);

  // For a mate it costs a help
  enemies.toggleHandler(undefined, 2);
  // Goes through a copy, since fights may change the list of calls while the loop runs.
  for (const { enemy: one } of [...raidOf(game.world).calls]) {
    if (game.world.state.players[one]) enemies.fight(one);
    director.run(1);
  }
  expect(leagueInvadeData.leagueData!.helpTimes).toBeLessThan(5);
  // The dot on the raid panel is checked after closing, when the panel behind has been brought up
  // to date.
  gameContext.closePanel(enemies.node);
  expect([leagueInvadeData.enemyRed, game.invasion.enemyDot.active]).toEqual([false, false]);
});

it('who is short of diamonds or revenges is led to them', async () => {
  const game = await begin();
  const enemies = game.open('showLeagueBattleUI', 1, game.invasion);
  game.world.edit(game.me().userId, me => {
    // Less than a call for help costs, so agreeing to the price leads to the ways to get diamonds.
    me.diamond = 5;
  });
  enemies.call(game.raider().enemies[0]!);
  game.panel(LeagueTipUI)!.onOK();
  expect(ways).toHaveBeenCalledWith(10_002);
  // Changed on the client alone: both handlers have to stop at this number before anything is
  // sent, so enemy 1 needn't exist.
  leagueInvadeData.leagueData!.revengeTimes = 0;
  enemies.call(1);
  enemies.fight(1);
  expect(buying.mock.calls.map(([kind]) => kind)).toEqual([17, 17]);
});

it('prizes are claimed by the most points there ever were, until their dot goes out', async () => {
  const game = await begin();
  // Takes away the points that can be lost. The prizes must still be claimable, as they go by the
  // highest score.
  game.raider().flow = 0;
  game.invasion.ask();
  const prizes = game.open('showLeagueScoreRewardUI', Award.PlayerScore, game.invasion);
  for (const type of [Award.PlayerScore, Award.LeagueScore]) {
    prizes.toggleHandler(undefined, type - 2);
    // The rows are worked out once before the loop, so claiming one doesn't shift the others.
    // State 1 is a prize that can be claimed.
    for (const row of leagueInvadeData.rewards(type)) if (row.state === 1) prizes.claim(row);
  }
  // Two prizes of each kind, as the world has noted them and not just the panel.
  expect(game.raider().claimed).toEqual([301, 302, 401, 402]);
  gameContext.closePanel(prizes.node);
  expect([prizes.dots.some(dot => dot.active), game.invasion.scoreDot.active]).toEqual([false, false]);
});

it('ranks: a refused board isn’t left open, and the leagues’ order stays with the board', async () => {
  const game = await begin();
  const ranks = game.open('showLeagueRankRewardUI', 2);
  const order = leagueInvadeData.leagueList.map(({ id }) => id);
  // The board has been drawn and sorted by now, and the shared list still runs by number.
  expect([order, ranks.own.who.string]).toEqual([[1, 2, 3, 4], '芙朵拉联盟']);
  ranks.toggleHandler(undefined, 3);
  expect(ranks.pages.map(page => page.active)).toEqual([false, false, true]);
  ranks.toggleHandler(undefined, 1);
  // Only the world knows of the end. The panel still takes the raid to be on and asks for the
  // players.
  setPhase(game.world, leagues, 'over');
  ranks.toggleHandler(undefined, 3);
  // The refusal brings back tab 1, which was open before, and not the players' page from the visit
  // before that.
  expect(ranks.pages.map(page => page.active)).toEqual([true, false, false]);
});

it('at the end all panels of the raid close, a battle is still shown to its end, and the tile is dark', async () => {
  const game = await begin();
  const enemies = game.open('showLeagueBattleUI', 1, game.invasion);
  // Stands for a running battle, the one thing that keeps the panels open after the end.
  gameContext.mainCity = { isFighting: true };
  setPhase(game.world, leagues, 'over');
  // Fetches the new times, by which the panels find out that the raid is over.
  game.invasion.ask();
  // Time for several looks, one each second, and none of them may close a panel.
  director.run(5);
  expect([game.invasion.isValid, enemies.isValid]).toEqual([true, true]);
  gameContext.mainCity.isFighting = false;
  // With the battle over, the next look closes both.
  director.run(2);
  expect([game.invasion.isValid, enemies.isValid, rankMainData.empowermentList[20]]).toEqual([
    false,
    false,
    false,
  ]);
  expect(game.hub.initList).toHaveBeenCalled();
  // Shared by all tests, so it is put back.
  gameContext.mainCity = undefined;
  contests[21]!.press!(game.hub);
  expect(toast).toHaveBeenLastCalledWith('活动未开启');
});

it('an attack whose answer is lost costs one turn, and what it brought stands in the score', async () => {
  const game = await begin();
  vi.spyOn(console, 'error').mockImplementation(() => {});
  game.invasion.leagues[FOREIGN]!.league_btn_click();
  const members = game.panel(LeagueMemberUI)!;
  const promised = members.members[0]!.prey.string;
  const line = () => game.world.lines.get(game.me().userId);
  const lost = line()!;
  // The attack reaches the world, but its answer doesn't come back. Cutting the line then makes
  // the client connect anew.
  lost.silent = ['all'];
  members.members[0]!.league_btn_click();
  lost.cut();
  // Waits for a new line: neither none at all nor the one that was cut.
  await vi.waitFor(() => expect([undefined, lost]).not.toContain(line()));
  director.run(1);
  // Nothing is sent twice, and the next attack isn't kept back
  members.ask();
  // One turn of 10 is gone and the points have arrived, though the client never saw the answer to
  // its attack.
  expect([members.turns.count.string, members.plundered.string]).toEqual(['可攻打次数:9', promised]);
  members.members[1]!.league_btn_click();
  director.run(1);
  // Exactly one turn less again: the lost attack wasn't repeated, and it doesn't block this one.
  expect(members.turns.count.string).toBe('可攻打次数:8');
});

it('who can’t take part is told why', async () => {
  const game = await enter('mid');
  const far = visit(game.world, 'late', 115);
  // The world refuses this player with -101, where 1 would be success.
  expect(far.ask('getCoalitionInvadedInfo', {}).result).toBe(-101);
  contests[21]!.press!({ isValid: true, initList() {} });
  expect(toast).toHaveBeenLastCalledWith('功能暂未开放');
});
