/*
 * Checks what many events have in common: places and their letters, rewards left over, shared
 * stock, draws, tasks and logs. All tests act on one world and one clock, and what a test opens,
 * closes or waits for stays so for those after it. That is why they open the events they need
 * themselves, and why their order matters. Most go through a visitor's commands; some call the
 * shared functions directly with small rows of their own.
 */
import { describe, expect, it } from 'vitest';
import { type ClaimLadder, ladders, stepsOf } from '~/data/events/ladders';
import { chances } from '~/data/events/odds';
import { Claim } from '~/data/kit/ladder';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import { seeded } from '~/engine/random';
import { populate } from '../accounts/others';
import { sendPrizes } from '../shared/letters';
import { desk, visit } from '../testing';
import { payOne } from '../things';
import { spentIn } from './ledger';
import { sharedLog, tellAll } from './log';
import { notesOf } from './notes';
import { climbPass } from './pass';
import { payRanks, placed, type Ranking } from './ranking';
import { dayOf, openEvents, periodOf, setEvent } from './schedule';
import { salesLog, stockLeft } from './stock';
import { taskNews } from './taskSets';
import { claimTask, type TaskSet, tasksOf } from './tasks';
import { buy, draw, drawLeft } from './verbs';

const here = desk();
type Visitor = ReturnType<typeof visit>;
/**
 * The world's clock runs ahead by milliseconds, so wait(3600) adds 3,600,000. A negative number
 * sets it back, and nothing resets it between tests.
 */
const wait = (seconds: number) => {
  here.world.state.ahead += 1000 * seconds;
};

it('a place goes only to who reaches what it asks for', () => {
  const places = [
    { first: 1, needs: 100, rewards: '' },
    { first: 2, needs: 50, rewards: '' },
    { first: 3, last: 5, needs: 10, rewards: '' },
  ];
  const ranks = (...scores: number[]) =>
    placed(
      scores.map(score => ({ score })),
      places,
    ).map(({ score, rank }) => `${score}:${rank}`);
  // 9 reaches not even the 10 that the last places ask for, and is left out.
  expect(ranks(10, 100, 60, 9)).toEqual(['100:1', '60:2', '10:3']);
  // 99 misses the first place by one, but places go by order too: with 300 and 200 ahead it gets
  // the third, and 20 the fourth.
  expect(ranks(99, 200, 300, 20)).toEqual(['300:1', '200:2', '99:3', '20:4']);
  // Nobody reaches 100, so the first place stays empty and 60 begins at the second.
  expect(ranks(60, 30)).toEqual(['60:2', '30:3']);
  // All six reach 10 but none reaches 50, so they compete for places 3 to 5, and three go without.
  expect(ranks(12, 14, 13, 15, 20, 11)).toHaveLength(3);
});

it.each<[string, (first: number, second: number, third: number, fourth: number) => void]>([
  [
    'of a mode',
    (...ids) => {
      // A key is one place or a range from first to last, so "2:3" must pay both the second and
      // the third.
      const rows = { '1': '10001_9', '2:3': '10001_5' };
      const awards = Object.entries(rows).map(([ranking, award]) => ({ ranking, award }));
      sendPrizes(here.world, { mail: 70 }, ids, awards);
    },
  ],
  [
    'of an event',
    (...ids) => {
      const ranking: Ranking = {
        type: 35,
        // Whoever stands earlier in ids scores higher: 4, 3, 2, 1.
        score: ({ userId }) => ids.length - ids.indexOf(userId),
        places: () => [
          { first: 1, needs: 1, rewards: '10001_9' },
          { first: 2, last: 3, needs: 1, rewards: '10001_5' },
        ],
        most: 0,
        isOpenToAll: true,
        mail: 60,
      };
      payRanks(here.world, ranking, periodOf(here.world, 102)!);
    },
  ],
])(
  'the places of a ranking %s are paid what their rows say, from the first to the last of each',
  (_, pay) => {
    const { world } = here;
    // By its schedule event 102 counts from a role's first day, and has no period when asked
    // without a player. Opened by hand it has one for everybody, which payRanks needs here.
    setEvent(world, 102, { days: 2 });
    const players = ['max', 'late', 'mid', 'guide'].map(login => visit(world, login).me);
    const ids = players.map(me => me().userId) as [number, number, number, number];
    // Letters that were there before are skipped below, so only those that `pay` sends are
    // compared.
    const had = players.map(me => me().own.letters.length);
    pay(...ids);
    const sent = players.map((me, i) =>
      me()
        .own.letters.slice(had[i])
        .map(({ content, rewards }) => `${content}: ${JSON.parse(rewards)[0].num}`),
    );
    // The third gets the same 5 as the second but is told its own place, and the fourth, whom no
    // row covers, gets no letter.
    expect(sent).toEqual([['1: 9'], ['2: 5'], ['3: 5'], []]);
  },
);

it('a ranking follows own deeds and those of others, and pays once by letter, also who is away', () => {
  const { world } = here;
  populate(world);
  // The holiday has a ranking of the same kind
  setEvent(world, 78, { days: 0 });
  setEvent(world, 35, { days: 3 });
  const me = visit(world, 'max');
  const ranks = () => me.ask('getConsumeRankActivityInfo', {}).body;
  // One purchase short of the first
  expect(ranks()).toMatchObject({ myRank: 2, groupId: 1 });
  const { consumeSum: before } = ranks();
  me.ask('shop_Buy', { id: 20_016, num: 1000 });
  const { myRank, rankList, consumeSum } = ranks();
  expect([myRank, consumeSum > before]).toEqual([1, true]);
  expect(rankList[0]).toMatchObject({ rank: 1, rankValue: consumeSum, userId: me.me().userId });
  // Lucky rolls cost nothing in the end, and don't count here nor after a merge
  for (const event of [7, 76]) setEvent(world, event, { days: 3 });
  // The scores of both rankings are read together, so that one comparison shows that neither has
  // moved.
  const scores = () => [ranks().consumeSum, me.ask('getMergerServerRankInfo', {}).body.myScore];
  const unrolled = scores();
  expect(me.ask('mamonActivity', {}).result).toBe(1);
  expect(scores()).toEqual(unrolled);
  const letters = () => me.me().own.letters.filter(({ title }) => title.endsWith('##60')).length;
  expect(letters()).toBe(0);
  me.leave();
  wait(4 * 86_400);
  // It doesn't go on by its schedule
  setEvent(world, 35, { days: 0 });
  const other = visit(world, 'mid');
  // Another player's heartbeat is enough to pay the ranking that is over, although its winner has
  // left.
  other.ask('heart_beat', {});
  expect([letters(), other.me().own.letters.filter(({ title }) => title.endsWith('##60')).length]).toEqual([
    1, 0,
  ]);
  expect(other.ask('getConsumeRankActivityInfo', {}).result).toBe(-3);
  setEvent(world, 35, { days: 1 });
  wait(2 * 86_400);
  other.ask('heart_beat', {});
  // A second run has come and gone in which the winner spent nothing, so there is still just the
  // one letter.
  expect(letters()).toBe(1);
});

describe('what was reached in an event', () => {
  /** Lets that event alone run for a player who has just come. */
  function begin(login: string, type: number, days = 0): Visitor {
    const { world } = here;
    const me = visit(world, login);
    // Other open events are closed, so that their leftovers can't mix with the letters that are
    // counted.
    for (const other of openEvents(world, me.me()))
      if (other.type !== type) setEvent(world, other.type, { days: 0 });
    // With 0 days the event keeps the period that its schedule gives it, as the test of the newer
    // server needs.
    if (days) setEvent(world, type, { days });
    return me;
  }
  const sum = (things: readonly { num: number }[]) => things.reduce((all, { num }) => all + num, 0);
  /** How many things each letter about it holds. */
  const sent = (me: Visitor) =>
    me
      .me()
      .own.letters.flatMap(({ title, rewards }) => (title.endsWith('##78') ? sum(JSON.parse(rewards)) : []));
  const pay = (me: Visitor) => me.ask('recharge', { id: 1002 });
  const ready = (ladder: ClaimLadder, told: object) =>
    stepsOf(ladder, told).filter(({ state }) => state === Claim.Ready);

  // Each takes one reward and answers the others
  it.each<[string, number, (me: Visitor) => readonly string[]]>([
    [
      'a ladder',
      1,
      me => {
        pay(me);
        // The first step is taken in the next line; the others are what the letter must bring.
        const [first, ...others] = ready(ladders.total, me.ask('getActivityData', {}).body);
        me.ask('getTotalRechargeActivityReward', { id: first!.id });
        return others.map(({ rewards }) => rewards);
      },
    ],
    [
      'boxes for draws',
      11,
      me => {
        // Sets 60 draws in the notes instead of making them, so every box that needs up to 60 is
        // reached.
        here.world.edit(me.me().userId, one => {
          notesOf(one, periodOf(here.world, 11)!).draws = 60;
        });
        const [first, ...others] = modelData.getSummonBoxRewardsByType(11);
        me.ask('getActivityRecruitBoxReward', { id: first!.id });
        return others.flatMap(({ need, reward }) => (need <= 60 ? reward : []));
      },
    ],
    [
      'the pass',
      83,
      me => {
        here.world.edit(me.me().userId, one => climbPass(one, here.world, 1500, 1));
        // The level is asked for and not assumed, so the expected rewards follow from the rows up
        // to it.
        const { level } = me.ask('getPermitInfo', {}).body;
        return modelData
          .getSecretOrder()
          .flatMap(row => (row.level > 1 && row.level <= level ? [row.small, row.big] : []));
      },
    ],
  ])('comes by letter when it is over, without what was taken: %s', (_, type, reach) => {
    const me = begin('late', type, 2);
    const left = reach(me);
    const things = sum(left.flatMap(readItems));
    // If nothing were left over, the letters below would prove nothing.
    expect(things).toBeGreaterThan(0);
    // Whoever sets the clock back sees its last day again
    const seen = [1, 1, -1, 1].map(days => {
      // The event runs for two days, so the clock stands on its last day, after its end, on its
      // last day again, and after its end once more.
      wait(days * 86_400);
      me.ask('heart_beat', {});
      return sent(me);
    });
    // The letter comes at the first look after the end. Seeing the end a second time must not send
    // another.
    expect(seen).toEqual([[], [things], [things], [things]]);
  });

  it('can still be claimed on a newer server', () => {
    const { world } = here;
    const [old, young] = [begin('late', 63), begin('max', 63)];
    // Event 63 lasts 30 days from the opening of a server. Begun now, it still has half of them
    // left after the 15 days below, while the older server's are over.
    world.edit(young.me().userId, me => {
      me.newServerTime = world.seconds();
    });
    for (const me of [old, young]) pay(me);
    const steps = ready(ladders.newServer, old.ask('getTotalRechargeActivityInfo', { type: 63 }).body);
    const things = sum(steps.flatMap(({ rewards }) => readItems(rewards)));
    const claim = (me: Visitor) => me.ask('openServerActivity', { id: steps[0]!.id }).result;
    wait(15 * 86_400);
    // The old server's player is refused as the event is closed, but has all steps by letter. The
    // young one claims, and gets no letter while the event runs.
    expect([claim(old), claim(young), sent(old), sent(young)]).toEqual([-3, 1, [things], []]);
  });
});

it('what all players share runs out for everybody, and whoever comes too late pays nothing', () => {
  const { world } = here;
  setEvent(world, 66, { days: 1 });
  const period = periodOf(world, 66)!;
  const good = { id: 1, price: '10002_10', things: '20016_1', limit: 0, stock: 100 };
  const [first, second] = [visit(world, 'max'), visit(world, 'mid')];
  // Buys directly within an edit of the player, since the good is made up for this test and is in
  // no shop.
  const take = ({ me }: typeof first, num: number) =>
    world.edit(me().userId, one => buy(one, world, period, good, { num }));
  const left = stockLeft(world, period, good);
  // Some may be gone already, so the test goes on from what is left instead of expecting 100.
  expect(left).toBeLessThanOrEqual(100);
  // Leaves exactly one for the two players to compete for.
  take(first, left - 1);
  const { diamond } = second.me();
  // Two are asked for and one is left: the whole purchase is refused, not cut down to one.
  expect(() => take(second, 2)).toThrow('-4');
  take(second, 1);
  // The diamonds were read before the refused try, so a fall of just 10, the price of one, shows
  // that the try cost nothing.
  expect([second.me().diamond, stockLeft(world, period, good)]).toEqual([diamond - 10, 0]);
  expect(() => take(first, 1)).toThrow('-4');
  expect(salesLog(world, period, [good]).map(({ name }) => name)).toEqual(
    expect.arrayContaining([first.me().userName, second.me().userName]),
  );
  wait(3600);
  // Time alone doesn't fill the stock again within a period.
  expect(stockLeft(world, period, good)).toBe(0);
  // Another period has new ones
  setEvent(world, 66, { days: 1 });
  // Opened anew on the same day, the event has a higher round, and with it a stock of its own.
  expect(stockLeft(world, periodOf(world, 66)!, good)).toBeGreaterThan(0);
});

it('draws keep to the odds that are told, and a pool gives each thing once', () => {
  const rows = [5, 20, 75].map((weight, i) => ({ id: i + 1, weight }));
  // The weights add up to 100, so each is also its chance in percent.
  expect(chances(rows).map(({ chance }) => chance)).toEqual([5, 20, 75]);
  // A fixed seed gives the same draws in each run, so the limit below can't fail by chance.
  const chance = seeded(5);
  const drawn = Array.from({ length: 10_000 }, () => draw(rows, chance).id);
  // Of 10,000 draws, a hundredth of the hits is the percentage: 500 hits for the weight 5 make 5,
  // and less than 2 points of difference are allowed.
  for (const { id, chance } of chances(rows))
    expect(Math.abs(drawn.filter(one => one === id).length / 100 - chance)).toBeLessThan(2);
  const pool: number[] = [];
  // Each id drawn goes into the pool and can't come again; the loop ends when drawLeft finds
  // nothing more.
  for (let row = drawLeft(rows, pool); row; row = drawLeft(rows, pool)) pool.push(row.id);
  expect(pool.toSorted()).toEqual([1, 2, 3]);
});

it('tasks of events come on with what is done anywhere, are told, and begin anew with the next period', () => {
  const { world } = here;
  const rows = [
    { id: 1, logicType: 1, finishNum: 2, award: '10001_5' },
    // Diamonds spent today
    { id: 2, logicType: 0, finishNum: 40, award: '' },
    // A level that the role has
    { id: 3, logicType: 5, finishNum: 10 },
  ];
  const set: TaskSet = {
    period: () => periodOf(world, 102),
    rows: () => rows,
    // Task 2 counts within the present day only, the others through the whole period.
    span: ({ id }, period) => (id === 2 ? dayOf(world, period) : period),
    // A number given here replaces the usual count by logicType; undefined leaves the task to it.
    counts: (me, { id }, span) => (id === 2 ? spentIn(me, span) : undefined),
    tell: 1,
  };
  setEvent(world, 102, { days: 2 });
  const player = visit(world, 'late');
  const seen = () => tasksOf(player.me(), set, world).map(({ curValue, status }) => `${curValue}:${status}`);
  const claim = (id: number) => world.edit(player.me().userId, me => claimTask(me, set, id, world));
  // A level is something the role has, not something done in the event, so task 3 is ready from
  // the start.
  expect(seen()).toEqual(['0:0', '0:0', '10:1']);
  // Kept from before the command, as taskNews finds what to tell by comparing the player before
  // and after.
  const before = player.me();
  player.ask('recruitSend', { type: 1, num: 2 });
  // Only task 1 has moved, so it alone is told: 2 of 2 reached, with status 1 for ready.
  expect(taskNews(before, player.me(), world, [set])).toMatchObject([
    { name: 'syncTriggerTask', body: { type: 1, taskList: [{ taskId: 1, status: 1, curValue: 2 }] } },
  ]);
  world.edit(player.me().userId, me => payOne(me, 10_002, 15));
  // 15 of the 40 diamonds are spent, so the task isn't reached.
  expect(() => claim(2)).toThrow('-2');
  expect(claim(1).itemVoList).toMatchObject([{ itemId: 10_001, num: 5 }]);
  expect(() => claim(1)).toThrow('-1');
  expect(seen()).toEqual(['2:2', '15:0', '10:1']);
  wait(86_400);
  // On the second day what was spent starts from 0 again, while the task claimed in this period
  // stays taken.
  expect(seen()).toEqual(['2:2', '0:0', '10:1']);
  setEvent(world, 102, { days: 2 });
  // The event is opened again before its end; the new round has notes of its own, and task 1 can
  // be done anew.
  expect(seen()[0]).toBe('0:0');
  wait(3 * 86_400);
  // Task 3 was ready and never claimed, but once the period is over it is refused as closed.
  expect(() => claim(3)).toThrow('-3');
});

it('whoever looks reads the same log of an event, with what others and players have won', () => {
  const { world } = here;
  setEvent(world, 51, { days: 2 });
  const period = periodOf(world, 51)!;
  const others = { every: 600, wins: () => ({ id: 20_016, num: 1 }) };
  const me = visit(world, 'max').me();
  tellAll(world, period, me, [{ id: 10_002, num: 500 }]);
  const seen = sharedLog(world, period, others);
  // The player's own win was told last and stands first.
  expect(seen[0]).toMatchObject({ name: me.userName, id: 10_002, num: 500 });
  expect(seen.length).toBeGreaterThan(20);
  // Reading must not draw the wins of others anew, or each player would see a different log.
  expect(sharedLog(world, period, others)).toEqual(seen);
  wait(1200);
  // 1200 is twice the interval of the others' wins, so the log has moved on, yet the player's win
  // must still be in it.
  expect(sharedLog(world, period, others).slice(-40)).not.toEqual(seen.slice(-40));
  expect(sharedLog(world, period, others)).toContainEqual(seen[0]);
});
