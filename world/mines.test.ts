/*
 * Plays the mines from their opening through capture, joining, storming, scoring, shopping and the
 * nightly close. Each test calls open, which freezes Date.now, moves the world to a chosen weekday
 * and signs in two players of server 119 and one of server 120. From then on time passes only
 * through wait, which shifts world.state.ahead, so scores can be compared to the exact point.
 * Battles go through take, which repeats an attack until it succeeds or is refused.
 */
import { afterEach, expect, it, test, vi } from 'vitest';
import { populate } from './accounts/others';
import type { Mines } from './shared/mineField';
import { desk, visit } from './testing';

const HOUR = 3600;
const here = desk('max');
// Gives Date.now back, so that the next open freezes the real time of its own start.
afterEach(() => vi.restoreAllMocks());
type Visitor = ReturnType<typeof visit>;

const [SUNDAY, WEDNESDAY] = [0, 3];

/** The mines have just opened: two of one server and one of another, all able to fight for them. */
function open(weekday = WEDNESDAY) {
  const { world } = here;
  // Score runs by the second, also while a slow test does
  vi.spyOn(Date, 'now').mockReturnValue(Date.now());
  const morning = new Date(1000 * world.seconds());
  // Picks the weekday of the next calendar week, so the clock only moves forward: on Friday the
  // 10th, 10 - 5 + 7 + 3 gives Wednesday the 15th.
  morning.setDate(morning.getDate() - morning.getDay() + 7 + weekday);
  // The world's clock counts seconds but ahead is in milliseconds, hence the factor 1000. The
  // target is 08:00:01 local time.
  world.state.ahead += morning.setHours(8, 0, 1, 0) - 1000 * world.seconds();
  const [one, mate, foe] = [
    visit(world, 'late', 119),
    visit(world, 'guide', 119),
    visit(world, 'max', 120),
  ] as const;
  for (const { me } of [one, mate])
    world.edit(me().userId, role => {
      role.level = 125;
    });
  world.edit(foe.me().userId, ({ own }) => {
    own.mines.enters = 0;
  });
  const wait = (seconds: number) => {
    world.state.ahead += 1000 * seconds;
  };
  const linesOf = (who: Visitor) => who.ask('getMineLogInfo', {}).body.logs.map(({ cid }) => cid);
  const mine = (who: Visitor, id: number) =>
    who.ask('getMineInfo', { page: 1 }).body.mineList.find(({ mineId }) => mineId === id)!;
  const take = (who: Visitor, mineId: number) => {
    for (let tries = 0; tries < 9; tries++) {
      const { result, body } = who.ask('mineFight', { mineId });
      // A truthy winResult counts as a lost battle and is tried again. A refusal, a mine joined
      // without a battle and a victory all end the loop.
      if (result !== 1 || !body.fightData?.fightResult?.winResult) return { result, body };
    }
    throw new Error('lost again and again');
  };
  return { world, one, mate, foe, wait, linesOf, mine, take };
}

const COPPER = 101;
const CRYSTAL = 107;

test('a mine is taken from its guards, joined, and stormed by another server', () => {
  const { one, mate, foe, wait, linesOf, mine, take } = open();
  expect(take(one, COPPER).body).toMatchObject({
    fightData: { fightType: 34 },
    mineInfo: { status: 1, occupyServerId: 119, occupyInfo: [{ percent: 1 }] },
  });
  // Without a battle
  expect(mate.ask('mineFight', { mineId: COPPER }).body).toMatchObject({
    mineInfo: { occupyInfo: [{}, {}] },
  });
  // Who already sits in the mine can't join it again.
  expect(mate.ask('mineFight', { mineId: COPPER }).result).toBe(-1);
  wait(60);
  // Joining used one of ten attempts, and a minute in the copper mine brought 100 points.
  expect(mate.ask('getMineInfo', { page: 2 }).body).toMatchObject({
    times: 9,
    score: 100,
    scoreSum: 100,
    myMineId: COPPER,
  });
  // Each attack fights one of them
  expect(take(foe, COPPER).body).toMatchObject({
    fightData: { fightType: 22 },
    mineInfo: { occupyServerId: 119, occupyInfo: [{ percent: 0 }, { percent: 1 }] },
  });
  // A beaten miner stays listed with no strength left, and his server holds the mine until the
  // second one falls too.
  expect(mine(one, COPPER).occupyInfo[0]!.percent).toBe(0);
  take(foe, COPPER);
  expect(mine(one, COPPER)).toMatchObject({ occupyServerId: 120, occupyInfo: [{ percent: 1 }] });
  // Both losers find the same last line in their logs, the new holder a different one.
  expect([one, mate, foe].map(who => linesOf(who).at(-1))).toEqual([16_009, 16_009, 16_003]);
  expect(one.ask('getMineInfo', { page: 1 }).body.myMineId).toBe(0);
});

test('a new formation doesn’t heal who was hurt in the mine', () => {
  const { world, one, foe, take, mine } = open();
  take(one, COPPER);
  const { miners } = world.state.rounds.mines!.shared as Mines;
  // He was attacked while others stood on other tiles
  Object.assign(miners[COPPER]![0]!, { life: 0.5, hurt: { 99: 1000 } });
  // Asked directly rather than through take, because the state of the defenders in this very first
  // battle is what counts.
  const { fightData } = foe.ask('mineFight', { mineId: COPPER }).body;
  const units = fightData!.defFightPlayerVo!.fightUnitVos.filter(({ hpMax }) => hpMax > 0);
  expect(units.length).toBeGreaterThan(0);
  // Precision 1 allows a deviation below 0.05, so each unit has to start at about half its health,
  // as life says.
  for (const { hp, hpMax } of units) expect(hp / hpMax).toBeCloseTo(0.5, 1);
  expect(mine(one, COPPER)).toMatchObject({ occupyServerId: 120 });
});

test('who takes another mine leaves the one before; a crystal has room for one; after six hours all go', () => {
  const { one, mate, wait, linesOf, mine, take } = open();
  take(one, COPPER);
  take(one, CRYSTAL);
  // Status 0 is an empty mine, so moving to the crystal has given up the copper.
  expect([mine(one, COPPER).status, mine(one, CRYSTAL).status]).toEqual([0, 1]);
  expect(mate.ask('mineFight', { mineId: CRYSTAL }).result).toBe(-2);
  // The attempt cost nothing
  expect(mate.ask('getMineInfo', { page: 1 }).body.times).toBe(10);
  // Seven hours pass but only six are paid: 6 * 60 minutes at 300 points make 108,000.
  wait(7 * HOUR);
  expect(mine(one, CRYSTAL).status).toBe(0);
  expect([linesOf(one).at(-1), one.ask('getMineInfo', { page: 1 }).body.score]).toEqual([
    16_010,
    6 * 60 * 300,
  ]);
});

test('score is spent in the shop, so many times a day', () => {
  const { one, wait, take } = open();
  take(one, CRYSTAL);
  wait(6 * HOUR);
  const buy = (num: number) => one.ask('mineShopBuy', { id: 1, num });
  expect(buy(2).body.itemVoList).toMatchObject([{ itemId: 20_016, num: 2 }]);
  expect(one.ask('getMineInfo', { page: 1 }).body).toMatchObject({
    scoreSum: 108_000 - 12_000,
    shopLog: '1_2',
  });
  // Five a day is the limit and two are bought: 4 more would make 6, 0 is no amount, 3 fill the
  // limit, and then even 1 is too many.
  expect([buy(4).result, buy(0).result, buy(3).result, buy(1).result]).toEqual([-1, -1, 1, -1]);
  // From 14:00:01 to 02:00:01, which is another day, so all five can be bought again.
  wait(12 * HOUR);
  expect(buy(5).result).toBe(1);
});

test('a clock that is set back by a day costs no score', () => {
  const { one, mate, wait, take } = open();
  take(one, CRYSTAL);
  wait(2 * HOUR);
  const score = () => one.ask('getMineInfo', { page: 1 }).body.scoreSum;
  const before = score();
  wait(24 * HOUR);
  // A request while the clock is a day ahead makes the mines catch up to that time before it falls
  // back.
  mate.ask('getMineInfo', { page: 1 });
  wait(-24 * HOUR);
  expect([before > 0, score() >= before]).toEqual([true, true]);
});

test('at two at night all go home: the day is paid, and the week on its last night', () => {
  const { one, wait, linesOf, take } = open(SUNDAY);
  // 08:00:01 plus 17 hours less a second is exactly one at night, an hour before the close. That
  // hour in the crystal gives 60 * 300 = 18,000 points.
  wait(17 * HOUR - 1);
  take(one, CRYSTAL);
  const before = one.me().own.letters.length;
  wait(HOUR);
  expect(linesOf(one).at(-1)).toBe(16_011);
  expect(one.ask('mineFight', { mineId: COPPER }).result).toBe(-100);
  // The score stays to be spent, the ranking until the morning
  expect(one.ask('getMineInfo', { page: 1 }).body).toMatchObject({
    scoreSum: 18_000,
    myRank: 1,
    serverRank: 1,
  });
  wait(6 * HOUR);
  const told = one.me().own.letters.slice(before);
  // By eight in the morning two letters have come, for the personal ranking and for that of the
  // servers. The ranking score is then cleared, while scoreSum can still be spent.
  expect(told.map(({ title }) => title)).toEqual(['矿战个人排名##70', '矿战区服排名##71']);
  expect(one.ask('getMineInfo', { page: 1 }).body).toMatchObject({ score: 0, scoreSum: 18_000, myRank: 0 });
});

it('the world’s own people fill the mines and take them from one another, and nobody has to be there', () => {
  const { world, one, wait, linesOf, take } = open();
  populate(world);
  take(one, COPPER);
  const states = [2, 3, 4].map(hours => {
    // The waits add up, so the three looks are 2, 5 and 9 hours after the opening.
    wait(hours * HOUR);
    return one.ask('getMineInfo', { page: 1 }).body;
  });
  const holders = states.map(({ mineList }) => mineList.map(({ occupyServerId }) => occupyServerId));
  expect(holders[1]!.filter(Boolean).length).toBeGreaterThan(5);
  // An unheld mine gives 0, which may be one of the values, so more than two values mean at least
  // two servers.
  expect(new Set(holders.flat()).size).toBeGreaterThan(2);
  expect(holders[1]).not.toEqual(holders[0]);
  expect(linesOf(one).length).toBeGreaterThan(1);
  // Days on which nobody looked are paid as well
  wait(2 * 24 * HOUR);
  const ranks = one.ask('getMineServerScoreRank', {}).body.rankList;
  expect(ranks.map(({ rank }) => rank)).toEqual([1, 2, 3, 4]);
});
