/*
 * Plays the hunt for captives between players of several servers, each a visitor to one shared
 * world. meet() sets the scene; the tests then go through commands, where luck and turns count, or
 * call capture(), which binds a captive at once. The clock is moved on through world.state.ahead,
 * and what the captives have earned by then shows when the lord asks for getMySlaveInfo. A result
 * of 1 means done, a negative one is a refusal with its reason, and winResult 0 is a win for the
 * player who asked for the fight.
 */
import { expect, it, test } from 'vitest';
import { configured } from '~/data/configured';
import { populate } from './accounts/others';
import { capture, EARNED, isLucky, SCORE, season, seasonOf, workOf } from './shared/captives';
import { befriend } from './shared/friends';
import { lords } from './shared/hunters';
import { setPhase } from './shared/phases';
import { countRun, runsToday } from './shared/runs';
import { desk, visit } from './testing';
import { countOf } from './things';

const HOUR = 3600;
const here = desk('max');

/** A strong player and a weaker one of another server, who has a strong friend there. */
function meet() {
  const { world } = here;
  // In the morning, so that no midnight comes between
  const morning = new Date(1000 * world.seconds());
  // Hour 32 is eight in the morning of the next day: at 20:00 the clock goes on by 12 hours. As
  // the tests share one world, each meeting falls on a new day, and counts of the day such as
  // todayScore start from nothing.
  world.state.ahead += morning.setHours(32, 0, 0, 0) - 1000 * world.seconds();
  setPhase(world, lords, 'open', 5 * 86_400);
  const [lord, captive, friend] = [
    visit(world, 'late'),
    visit(world, 'mid', 119),
    visit(world, 'max', 119),
  ] as const;
  world.edit(captive.me().userId, me => {
    me.level = 90;
  });
  befriend(world, captive.me().userId, friend.me().userId);
  const wait = (seconds: number) => {
    world.state.ahead += 1000 * seconds;
  };
  // The newest line comes first, so the tests look at entry 0.
  const linesOf = (one: typeof lord) => one.ask('getGameLog', { type: 15 }).body.logs.map(({ cid }) => cid);
  return { world, lord, captive, friend, wait, linesOf, id: captive.me().userId };
}

type Visitor = ReturnType<typeof visit>;
/**
 * Finds the first message of that name, not the latest, so it suits news that comes once in a
 * test.
 */
const told = ({ received }: Visitor, what: string) => received.find(({ name }) => name === what)?.body;

test('a player is caught, works, calls a friend and is free; everybody is told', () => {
  const { world, lord, captive, friend, wait, linesOf, id } = meet();
  // Who has luck may get away
  while (!lord.ask('getMySlaveInfo', {}).body.slaves.length) {
    // A hunt is answered with 1 even when the captive gets away, so the loop looks at the slaves
    // instead. The turns are given back before each try, or bad luck could use them up.
    world.edit(lord.me().userId, ({ own }) => {
      own.turns = {};
    });
    expect(lord.ask('huntSlave', { slaveUserId: id })).toMatchObject({ result: 1 });
  }
  expect(told(captive, 'updateCrossSlave')).toEqual({ name: lord.me().userName });
  expect(captive.ask('getMySlaveInfo', {}).body.master).toMatchObject({ userId: lord.me().userId });

  wait(HOUR / 2);
  // Half an hour brings 150, or 300 when the captive is lucky.
  const score = 150 * (isLucky(world, id) ? 2 : 1);
  expect(lord.ask('getMySlaveInfo', {}).body).toMatchObject({
    todayScore: score,
    slaves: [{ getScore: score }],
  });
  expect(countOf(lord.me(), SCORE)).toBe(score);

  expect(captive.ask('sosSlave', { helpUseId: friend.me().userId }).result).toBe(1);
  expect(told(friend, 'updateSosSlave')).toEqual({ name: captive.me().userName });
  // A second call right after the first is refused; half an hour later it would be taken, as a
  // test below shows.
  expect(captive.ask('sosSlave', { helpUseId: friend.me().userId }).result).toBe(-2);
  expect(friend.ask('getToMeSosSlaveList', {}).body.helpList).toMatchObject([
    { slaver: { player: { userId: id } }, master: { userId: lord.me().userId } },
  ]);
  expect(friend.ask('saveSlave', { slaveUserId: id }).body.fightData?.fightResult?.winResult).toBe(0);
  expect(captive.ask('getMySlaveInfo', {}).body.master).toBeUndefined();
  expect(friend.ask('getToMeSosSlaveList', {}).body.helpList).toEqual([]);
  expect([lord, captive, friend].map(one => linesOf(one)[0])).toEqual([15_014, 15_013, 15_015]);
});

test('who is away learns on coming back who has caught him, and who calls for his help', () => {
  const { world, lord, captive, friend, wait, id } = meet();
  captive.leave();
  friend.leave();
  wait(60);
  const round = seasonOf(world)!;
  // Bound directly, so that luck has no say. The captive is away, and his record is taken from the
  // world's state.
  capture(world, round, lord.me(), world.state.players[id], world.seconds());
  round.calls.push({ from: id, to: friend.me()?.userId ?? 0, at: world.seconds() });
  const back = visit(world, 'mid', 119);
  expect(back.received.at(-1)?.body).toMatchObject({ beSlavedName: lord.me().userName, slaveHaveSos: 0 });
  wait(60);
  back.leave();
  // The news covers the last absence alone: he was caught before it, so no name is told, though
  // nobody has freed him.
  expect(visit(world, 'mid', 119).received.at(-1)?.body).toMatchObject({ beSlavedName: '' });
});

test('a captive who beats his lord is free, and time sets free as well', () => {
  const { world, lord, captive, friend, wait, linesOf, id } = meet();
  const round = seasonOf(world)!;
  // This time the lord holds the stronger friend, who wins the fight for his freedom. Once free he
  // has no lord to fight, hence -12.
  capture(world, round, lord.me(), friend.me(), world.seconds());
  expect(friend.ask('slaveFight', {}).body.fightData?.fightResult?.winResult).toBe(0);
  expect(workOf(round, friend.me().userId)).toBeUndefined();
  expect(friend.ask('slaveFight', {}).result).toBe(-12);
  expect(linesOf(lord)[0]).toBe(15_012);

  capture(world, round, lord.me(), captive.me(), world.seconds());
  // The whole term passes. At 150 for each half hour, 600 is the pay of two hours; the friend
  // added nothing, as no time passed while he was bound.
  wait(configured(10305));
  expect(lord.ask('getMySlaveInfo', {}).body).toMatchObject({
    slaves: [],
    todayScore: 600 * (isLucky(world, id) ? 2 : 1),
  });
  expect(linesOf(captive)[0]).toBe(15_017);
});

test('nobody catches his own lord, and a friend who is called twice hears one call', () => {
  const { world, lord, captive, friend, wait, id } = meet();
  const round = seasonOf(world)!;
  const lordId = lord.me().userId;
  // Puts the lord on the lists of the beaten and the robbers as well, so that it must be the bond
  // that takes him off all three later.
  round.beaten[id] = [lordId];
  round.robbers[id] = [{ id: lordId, at: world.seconds() }];
  const offered = () => {
    const [{ slaves }, { loserList }, { winerList }] = [
      captive.ask('getSlaveList', {}).body,
      captive.ask('getSlaveMyLoserList', {}).body,
      captive.ask('getSlaveMyWinerList', {}).body,
    ];
    return [slaves, loserList, winerList].map(list =>
      list.some(({ slaver }) => slaver?.player?.userId === lordId),
    );
  };
  expect(offered()).toEqual([true, true, true]);
  capture(world, round, lord.me(), captive.me(), world.seconds());
  expect(offered()).toEqual([false, false, false]);
  expect(captive.ask('huntSlave', { slaveUserId: lordId }).result).toBe(-1);

  // The call is taken again after 1800 seconds, yet the friend's list shows the captive once.
  for (const seconds of [0, 1800]) {
    wait(seconds);
    expect(captive.ask('sosSlave', { helpUseId: friend.me().userId }).result).toBe(1);
  }
  expect(friend.ask('getToMeSosSlaveList', {}).body.helpList).toHaveLength(1);
});

test('pressing pays for the rest of the time, and brings the rest of the score', () => {
  const { world, lord, captive, wait, id } = meet();
  capture(world, seasonOf(world)!, lord.me(), captive.me(), world.seconds());
  wait(configured(10305) - 1800);
  // Asking settles the work done so far. Pressing then brings just the last 1800 seconds, 150 or
  // 300 in score, for 30 diamonds.
  lord.ask('getMySlaveInfo', {});
  const { diamond } = lord.me();
  const { result, body } = lord.ask('pressSlave', { slaveUserId: id });
  expect([result, diamond - lord.me().diamond]).toEqual([1, 30]);
  expect(body.itemVoList).toMatchObject([{ itemId: SCORE, num: 150 * (isLucky(world, id) ? 2 : 1) }]);
  expect(lord.ask('pressSlave', { slaveUserId: id }).result).toBe(-2);
});

test('pressing takes the price of what still counts today, and nothing on a full day', () => {
  const { world, lord, captive, wait, id } = meet();
  const press = (earned: number) => {
    // A successful press ends the work, so each round binds the captive afresh.
    capture(world, seasonOf(world)!, lord.me(), captive.me(), world.seconds());
    wait(configured(10305) - 1800);
    lord.ask('getMySlaveInfo', {});
    // Sets the day's count to earned, whatever it was, by adding the difference. This has to
    // follow the settling above, which counts towards the day too.
    world.edit(lord.me().userId, me => countRun(me, EARNED, earned - runsToday(me, EARNED)));
    const { diamond } = lord.me();
    const { result, body } = lord.ask('pressSlave', { slaveUserId: id });
    return [result, diamond - lord.me().diamond, body.itemVoList?.[0]?.num];
  };
  // The rest of the work is half an hour
  const score = 150 * (isLucky(world, id) ? 2 : 1);
  // Where a third of the score still fits under the day's limit, a third is paid for: 50 of 150,
  // at 10 diamonds instead of 30.
  expect(press(configured(10291) - score / 3)).toEqual([1, 10, score / 3]);
  expect(press(configured(10291))).toEqual([-1, 0, undefined]);
  // The refused press leaves the captive at work.
  expect(workOf(seasonOf(world)!, id)).toBeDefined();
});

test('catches are refused for their reasons, and cost no turn then', () => {
  const { world, lord, captive, friend, wait, id } = meet();
  const other = visit(world, 'late', 120);
  const round = seasonOf(world)!;
  const hunt = (slaveUserId = id) => lord.ask('huntSlave', { slaveUserId }).result;
  // A player of the lord's own server can't be hunted.
  expect(hunt(visit(world, 'max').me().userId)).toBe(-3);
  // Now the other reasons in turn: a captive just caught by another lord gives -11, one who works
  // for the hunter already -14, and a hunter with two captives gets -10.
  capture(world, round, other.me(), captive.me(), world.seconds());
  expect(hunt()).toBe(-11);
  wait(600);
  capture(world, round, lord.me(), captive.me(), world.seconds());
  expect(hunt()).toBe(-14);
  capture(world, round, lord.me(), other.me(), world.seconds());
  expect(hunt(friend.me().userId)).toBe(-10);
  round.bonds = [];
  // The hunter still has the full number of turns, so none of the refusals above took one.
  expect(lord.ask('getMySlaveInfo', {}).body.fightTimes).toBe(configured(10316));
  world.edit(lord.me().userId, me => {
    // No turns are left, and the count begins now, so none can have come back yet.
    me.own.turns.catching = { count: 0, since: world.seconds() };
  });
  expect(hunt()).toBe(-2);
  expect(lord.ask('buySlaveTimes', { num: 2, type: 1 }).result).toBe(1);
  expect(lord.ask('getMySlaveInfo', {}).body).toMatchObject({ fightTimes: 2, buyFightCount: 2 });
});

it('ends with letters for the best, and with everybody free', () => {
  const { world, lord, captive } = meet();
  populate(world);
  const round = seasonOf(world)!;
  capture(world, round, lord.me(), captive.me(), world.seconds());
  // 5000 against 100 puts the lord first, which his letter has to say.
  round.scores = { [lord.me().userId]: 5000, [captive.me().userId]: 100 };
  setPhase(world, lords, 'settling');
  // There is no season while it settles; opening again begins one with empty scores.
  expect(seasonOf(world)).toBeUndefined();
  expect(lord.me().own.letters.at(-1)).toMatchObject({
    title: '跨服领主奖励',
    content: expect.stringContaining('第1'),
  });
  const { functionEndTime, master } = captive.ask('getMySlaveInfo', {}).body;
  expect(functionEndTime).toBeLessThanOrEqual(world.seconds());
  expect(master).toBeUndefined();
  setPhase(world, lords, 'open');
  expect(seasonOf(world)).toMatchObject({ bonds: expect.any(Array), scores: {} });
  expect(season.name).toBe('lords');
});
