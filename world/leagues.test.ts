/*
 * Tests the raids between leagues by sending requests as four visitors and comparing results,
 * scores and letters. Each test calls begin(), which moves the clock, starts a raid and returns
 * helpers for the visitors. Date is faked, so time passes where a test adds to `ahead` and not
 * with the machine's clock. A raid changes both sides, which is why the order of the requests
 * inside a test matters.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { PER_PAGE } from '~/contests/leagues/rules';
import modelData from '~/data/modelData';
import { populate } from './accounts/others';
import { leagues, OPENS } from './shared/leagues';
import { setPhase } from './shared/phases';
import { powerAt } from './tables/road';
import { desk, visit } from './testing';

const HOUR = 3600;
const here = desk('max');
type Visitor = ReturnType<typeof visit>;

// Others raid at moments of their own: a slow machine would meet more of them
beforeAll(() => void vi.useFakeTimers({ toFake: ['Date'] }));
afterAll(() => void vi.useRealTimers());

/** A raid has just begun: one who is strong, his prey, and a mate of the prey who is strong as well. */
function begin() {
  const { world } = here;
  const noon = new Date(1000 * world.seconds());
  // Hour 36 counts from today's midnight, so this is a second past noon tomorrow, which lies ahead
  // at whatever hour the test runs.
  world.state.ahead += noon.setHours(36, 0, 1, 0) - 1000 * world.seconds();
  for (const phase of ['over', 'raid']) setPhase(world, leagues, phase);
  const [robber, prey, mate, stranger] = [
    visit(world, 'max', 121),
    visit(world, 'late', 120),
    visit(world, 'max', 120),
    visit(world, 'late', 115),
  ] as const;
  for (const { me } of [robber, mate])
    world.edit(me().userId, ({ own }) => {
      own.isRobbed = false;
    });
  const wait = (seconds: number) => {
    world.state.ahead += 1000 * seconds;
  };
  const info = (who: Visitor) => who.ask('getCoalitionInvadedInfo', {}).body;
  // The stranger is left out: he is refused this request, as the second test shows with -101.
  for (const who of [robber, prey, mate]) info(who);
  const raid = (who: Visitor, whom: Visitor, type = 0) =>
    who.ask('coalitionInvadedPlunder', { targetId: whom.me().userId, type });
  // Type 0 lists those who robbed the asker, type 1 those against whom a mate has called for help.
  const enemies = (who: Visitor, type: number) =>
    who.ask('getCoalitionInvadedEnemy', { type }).body.enemyList.map(({ enemyId }) => enemyId);
  return { world, robber, prey, mate, stranger, wait, info, raid, enemies };
}

test('what a raid promises is what a victory brings; the robbed one knows by whom, and a mate pays it back', () => {
  const { world, robber, prey, mate, info, raid, enemies } = begin();
  const { playerList } = robber.ask('getCoalitionInvadedCoalitionInfo', { id: 2, beginIndex: 0 }).body;
  // Read before the raid, since the raid itself lowers what the prey has.
  const promised = playerList.find(({ playerVo }) => playerVo?.userId === prey.me().userId)!.canPlunderScore;
  const before = info(prey);
  expect(raid(robber, prey).body).toMatchObject({ score: promised, fightData: { fightType: 25 } });
  expect(info(robber)).toMatchObject({ plunderScore: promised, times: 9, fixScore: 50 });
  expect(info(prey).flowScore).toBe(before.flowScore - promised);
  const id = robber.me().userId;
  expect([enemies(prey, 0), enemies(prey, 1)]).toEqual([[id], []]);

  const { diamond } = prey.me();
  expect(prey.ask('coalitionInvadedHelp', { enemyId: id }).result).toBe(1);
  // The call costs the prey 30 diamonds and leaves him 4 revengeTimes, and the robber now stands
  // in the mate's list.
  expect([diamond - prey.me().diamond, info(prey).revengeTimes, enemies(mate, 1)]).toEqual([30, 4, [id]]);
  // While the call stands it costs nothing more, and who looks for his enemies finds it
  expect(prey.ask('coalitionInvadedHelp', { enemyId: id }).result).toBe(-1);
  expect([diamond - prey.me().diamond, info(prey).revengeTimes]).toEqual([30, 4]);
  const [enemy] = prey.ask('getCoalitionInvadedEnemy', { type: 0 }).body.enemyList;
  expect(enemy!.helpPlayerVo!.userId).toBe(prey.me().userId);
  // Alone he loses
  world.edit(id, ({ stanceList }) => {
    for (const slot of stanceList.slice(1)) slot.generalId = 0;
  });
  raid(mate, robber, 2);
  // One victory clears the robber from both lists, the mate's and the prey's, and makes the mate
  // an enemy of the robber in turn.
  expect([enemies(mate, 1), enemies(prey, 0), enemies(robber, 0)]).toEqual([[], [], [mate.me().userId]]);
  expect(info(mate)).toMatchObject({ times: 11, revengeTimes: 5 });
});

test('results tell what speaks against a raid', () => {
  const { world, robber, prey, mate, stranger, raid } = begin();
  raid(robber, prey);
  // Asked in this order after the raid above: the prey has just been robbed, so the same robber
  // gets -12 and another one -11.
  expect([
    raid(robber, prey).result,
    raid(mate, prey).result,
    raid(prey, robber, 2).result,
    raid(robber, stranger).result,
    stranger.ask('getCoalitionInvadedInfo', {}).result,
    robber.ask('getCoalitionInvadedCoalitionInfo', { id: 7, beginIndex: 0 }).result,
  ]).toEqual([-12, -11, -10, -10, -101, -10]);
  world.edit(robber.me().userId, ({ own }) => {
    // None left, and counted from now, so no time has passed that could bring one back before the
    // next request.
    own.turns.raids = { count: 0, since: world.seconds() };
  });
  expect(raid(robber, mate).result).toBe(-2);
  setPhase(world, leagues, 'over');
  expect(raid(mate, robber).result).toBe(-100);
});

test('scores are rewarded once each; ranks by letter when the raid is over', () => {
  const { world, robber, wait, info } = begin();
  wait(2 * HOUR);
  expect(info(robber).fixScore).toBe(1000);
  const claim = (rewardId: number) => robber.ask('getCoalitionInvadedReward', { rewardId }).result;
  // A reward pays once: the second claim of 301 gives -2, and the refused ones leave no trace in
  // the log.
  expect([claim(301), claim(301), claim(307), claim(405), claim(101)]).toEqual([1, -2, -3, -3, -1]);
  expect(info(robber).rewardLog).toEqual([301]);
  const before = robber.me().own.letters.length;
  setPhase(world, leagues, 'over');
  const told = robber.me().own.letters.slice(before);
  expect(told.map(({ title }) => title)).toEqual([
    '联盟入侵个人排名##72',
    '联盟入侵联盟排名##73',
    '联盟入侵积分奖励##74',
  ]);
  // What he could have claimed: two rewards in one
  expect(JSON.parse(told[2]!.rewards)).toMatchObject([
    { itemId: 10_001, num: 100_000 },
    { itemId: 10_002, num: 70 },
    { itemId: 20_104, num: 5 },
  ]);
  // The letter has closed 302 and 303 as if he had claimed them, so neither can be had twice.
  expect([claim(302), info(robber).rewardLog]).toEqual([-2, [301, 302, 303]]);
  // The game knows when the next one begins
  const { beginTime, endTime } = info(robber);
  expect([beginTime > world.seconds(), endTime - beginTime]).toEqual([true, 8 * HOUR]);
});

test('the leagues raid one another and the player, also while he is away; his call is answered', () => {
  const { world, prey, wait, info, enemies } = begin();
  populate(world);
  // begin() started its raid before the world had others; this one starts with them in it.
  for (const phase of ['over', 'raid']) setPhase(world, leagues, phase);
  const first = info(prey);
  expect(first.coalitionList.map(({ userNum }) => userNum)).toEqual([15, 16, 15, 15]);
  // Who has just come to the raids finds some in each whom he can beat
  const newcomer = 0.9 * powerAt(modelData.getFunctionOpen(OPENS)!.finishNum);
  const weaker = [1, 2, 3, 4].map(id =>
    [0, 1, 2].flatMap(page =>
      prey
        .ask('getCoalitionInvadedCoalitionInfo', { id, beginIndex: page * PER_PAGE })
        .body.playerList.filter(({ playerVo }) => playerVo!.capacity < newcomer),
    ),
  );
  expect(weaker.map(({ length }) => length)).toEqual([5, 5, 5, 5]);
  prey.leave();
  // Together with the 90 minutes at most below, this makes 7.5 hours, less than the 8 between
  // beginTime and endTime above, so the raid isn't over yet.
  wait(6 * HOUR);
  const back = visit(world, 'late', 120);
  expect(info(back).coalitionList.map(({ score }) => score)).not.toEqual(
    first.coalitionList.map(({ score }) => score),
  );
  const [enemy] = enemies(back, 0);
  expect(enemy).toBeGreaterThan(0);
  back.ask('coalitionInvadedHelp', { enemyId: enemy! });
  expect(enemies(back, 1)).toContain(enemy);
  // Steps of 360 seconds, 15 at most, end as soon as the call has been answered; the check below
  // fails if nobody did.
  for (let minutes = 0; enemies(back, 1).includes(enemy!) && minutes < 90; minutes += 6) wait(360);
  expect(enemies(back, 1)).not.toContain(enemy);
});
