/*
 * Plays the boss events by putting commands to a world as its visitors, under a clock that moves
 * by hand. pass only changes the date; what came due meanwhile is seen to when somebody next asks
 * something, hence the heart_beat after a long jump. setPhase puts an event where a test needs it
 * without waiting for its hour. Letters are told apart by the number after ## in their title.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Costs } from '~/data/kit/costs';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import { populate } from './accounts/others';
import { crossWildBoss } from './commands/crossWildBosses';
import { revolt } from './commands/revolt';
import { worldBoss } from './commands/worldBoss';
import { dropsOf } from './shared/openBosses';
import { setPhase } from './shared/phases';
import { desk, visit } from './testing';

const here = desk();
/**
 * A time without a zone is local, as is what toTimeString prints further down.
 */
const NOON = new Date('2026-03-04T12:00:00').getTime();
let now = NOON;
const pass = (seconds: number) => {
  now += 1000 * seconds;
  vi.setSystemTime(now);
};
/** Titles of the letters that wait, and what the newest one holds. */
const mail = (them: ReturnType<typeof visit>) =>
  them.me().own.letters.map(({ title }) => title.split('##')[1]);

beforeEach(() => {
  now = NOON;
  vi.useFakeTimers({ now, toFake: ['Date'] });
});
afterEach(() => {
  vi.useRealTimers();
});

it('a wild boss is taken, lost and held; what it drops comes by letter, once', () => {
  const [weak, strong] = ['mid', 'max'].map(login => visit(here.world, login));
  const bossOf = (them: typeof weak) => them.ask('getWildBossInfo', {}).body.bossList[0]!;
  const fight = (them: typeof weak, targetUserId: number) =>
    them.ask('wildBossFight', { bossId: 1, targetUserId });

  expect(fight(weak, 0).body.bossInfo).toMatchObject({ occupyUserId: weak.me().userId, status: 0 });
  expect(weak.ask('getWildBossInfo', {}).body.times).toBe(9);
  expect(fight(weak, weak.me().userId).result).toBe(-6);
  expect(weak.ask('wildBossFight', { bossId: 2, targetUserId: 0 }).result).toBe(-5);
  expect(weak.ask('wildBossFight', { bossId: 4, targetUserId: 0 }).result).toBe(-4);
  // Who thought it free is told that it isn't
  expect(fight(strong, 0).result).toBe(-2);

  pass(100);
  // Drops the answers to the loser's own fights, so that find meets the news of the strong one's
  // attack.
  weak.received.length = 0;
  fight(strong, weak.me().userId);
  const lost = weak.received.find(({ name }) => name === 'wildBossFight')!.body;
  // 0 is a win for the attacker, though this message goes to the one who lost the boss.
  expect(lost).toMatchObject({ fightData: { fightResult: { winResult: 0 } } });
  expect(lost).not.toHaveProperty('bossInfo');
  expect(bossOf(weak)).toMatchObject({ occupyUserId: strong.me().userId, occupyTime: now / 1000 });

  pass(179);
  const [before, others] = [strong, weak].map(them => mail(them).length) as [number, number];
  expect(bossOf(strong).status).toBe(0);
  // Any question will do, long after it
  pass(4000);
  // The former holder asks, yet the letter goes to the present one: a visitor's question settles
  // the boss for others too.
  weak.ask('heart_beat', {});
  expect([mail(strong).slice(before), mail(weak).slice(others)]).toEqual([['20'], []]);
  pass(4000);
  strong.ask('heart_beat', {});
  expect(mail(strong)).toHaveLength(before + 1);
  expect(bossOf(strong)).toMatchObject({ occupyUserId: 0, occupyTime: 0 });
});

// Rows give the local time, the state and when it next changes. The edge belongs to the new state:
// 12:09:59 is still 1, 12:10:00 is already 3.
it.each([
  ['12:09:59', 1, '12:30'],
  ['12:10:00', 3, '12:30'],
  ['12:30:00', 1, '13:00'],
  ['02:09:00', 1, '08:00'],
  ['03:00:00', 3, '08:00'],
])('at %s a wild boss is in state %i, until %s', (time, status, next) => {
  // This leaves now at noon, so pass would jump from there and not from the row's time.
  vi.setSystemTime(new Date(`2026-03-04T${time}`));
  const [boss] = visit(here.world, 'max').ask('getWildBossInfo', {}).body.bossList;
  const clock = new Date(1000 * boss!.nextTime).toTimeString().slice(0, 5);
  expect([boss!.status, clock]).toEqual([status, next]);
});

it('a boss between the servers costs a turn when it falls, and lives again', () => {
  const them = visit(here.world, 'max');
  const info = () => them.ask('getCrossWildBossInfo', {}).body;
  const { fightData } = them.ask('crossWildBossFight', { bossId: 1, targetUserId: 0 }).body;
  expect(fightData!.rewardItemList.length).toBeGreaterThan(2);
  // toMatchObject wants lists of equal length, so the empty objects also say that there are four
  // bosses.
  expect(info()).toMatchObject({
    times: 4,
    bossList: [{ bossHP: 0, status: 2, nextTime: now / 1000 + 900 }, {}, {}, {}],
  });
  expect(them.ask('crossWildBossFight', { bossId: 1, targetUserId: them.me().userId }).result).toBe(-1);
  pass(900);
  expect(info().bossList[0]).toMatchObject({ occupyUserId: 0, status: 1 });
  setPhase(here.world, crossWildBoss, 'closed');
  expect(them.ask('crossWildBossFight', { bossId: 1, targetUserId: 0 }).result).toBe(-1);
});

it('the world boss falls with the help of others, and pays everybody, its killer and the best', () => {
  populate(here.world);
  const [them, forgetful] = ['max', 'late'].map(login => visit(here.world, login));
  const info = () => them.ask('getWorldBossInfo', {}).body;
  setPhase(here.world, worldBoss, 'fight');
  // One blow and no claim: this player is away when the boss falls, and is the one to find letter
  // 25 at the end.
  forgetful.ask('worldBossFight', {});
  forgetful.leave();
  expect(them.ask('buyWorldBossInspire', {}).result).toBe(1);
  expect(them.ask('worldBossFight', {}).body.percent).toBeGreaterThan(0.01);
  // A second fight straight after the first is refused; the revival below opens the way again.
  expect(them.ask('worldBossFight', {}).result).toBe(-2);
  expect(them.ask('reviveWorldBoss', {}).result).toBe(1);
  them.ask('worldBossFight', {});
  expect(info()).toMatchObject({ inspireTimes: 1, times: 1, rank: 1, rewardFlag: 0 });
  expect(them.ask('getWorldBossRewrad', {}).result).toBe(-1);

  // Neither of the two strikes in these 800 seconds, yet the boss is at 0 by the next question.
  pass(800);
  expect(info().curHP).toBe(0);
  expect(them.ask('getWorldBossRewrad', {}).body.itemVoList.length).toBeGreaterThan(2);
  expect([them.ask('getWorldBossRewrad', {}).result, info().rewardFlag]).toEqual([-1, 1]);
  expect(mail(them)).not.toContain('21');
  pass(100);
  them.ask('heart_beat', {});
  // A second long jump and question would show letter 21 being sent twice.
  pass(8000);
  them.ask('heart_beat', {});
  expect(mail(them).filter(id => id === '21')).toHaveLength(1);
  const shares = [them, forgetful].map(one => mail(one).filter(id => id === '25').length);
  expect(shares).toEqual([0, 1]);
});

it('a boss takes the same damage from the same team, whatever its level', () => {
  vi.spyOn(Math, 'random').mockReturnValue(0.5);
  setPhase(here.world, worldBoss, 'fight');
  const damages = [60, 150].map(level => {
    // Only the player's level is set and the heroes stay as they are, so a boss that grew with the
    // level would give another damage at 150 than at 60.
    here.me.level = level;
    pass(60);
    const fights = [here.ask('revoltFight', { times: 1 }), here.ask('worldBossFight')];
    return fights.map(fight => (fight as { damage: number }).damage);
  });
  expect(damages[1]).toEqual(damages[0]);
  vi.restoreAllMocks();
});

it('a cycle of the revolt: bosses one after another, boxes in their order, tasks in chains, ranks by letter', () => {
  populate(here.world);
  const them = visit(here.world, 'max');
  const info = () => them.ask('getRevoltInfo', {}).body;
  setPhase(here.world, revolt, 'open');
  expect(info()).toMatchObject({ bossId: 1, revoltTimes: 10 });
  // One blow is enough: the other turns stay
  const { damage, fightData } = them.ask('revoltFight', { times: 10 }).body;
  expect(fightData!.rewardItemList).toMatchObject([{ itemId: 10_005, num: 100 }]);
  // Ten turns were offered, but boss 1 fell at the first: 10 - 1 = 9 are left.
  expect(info()).toMatchObject({ bossId: 2, revoltTimes: 9, damangeSum: damage, rank: 1 });

  expect(them.ask('getRevoltBossReward', { id: 1 }).result).toBe(-4);
  for (let i = 0; i < 4; i++) them.ask('revoltFight', { times: 1 });
  // Five turns are used by now, but box 2 is refused while box 1 still waits.
  expect(them.ask('getRevoltBossReward', { id: 2 }).result).toBe(-4);
  expect([1, 1].map(id => them.ask('getRevoltBossReward', { id }).result)).toEqual([1, -1]);

  const next = them.ask('getRevoltTaskReward', { id: 101 }).body.triggerTaskList;
  // The next task of the chain arrives with the five fights already counted.
  expect(next).toMatchObject([{ taskId: 102, curValue: 5, status: 1 }]);
  expect(them.ask('getRevoltTaskReward', { id: 101 }).result).toBe(-1);
  const all = them.ask('getRevoltDamageReward', { id: -1 }).body.itemVoList;
  const rows = Object.values(modelData.getAllRevoltDamageAwards()!);
  expect(all).toHaveLength(rows.filter(row => row.damage <= info().damangeSum).length);
  // Asking for everything a second time gives an empty list, so nothing is paid twice.
  expect(them.ask('getRevoltDamageReward', { id: -1 }).body.itemVoList).toEqual([]);

  pass(2 * 86_400);
  them.ask('heart_beat', {});
  expect(mail(them).filter(id => id === '23')).toHaveLength(1);
  expect(info()).toMatchObject({ damangeSum: 0, bossRewardLogs: [], damangeRewardLogs: [] });
});

it('what was earned in a revolt and not claimed comes by letter, once, also to who is away', () => {
  const them = visit(here.world, 'max');
  setPhase(here.world, revolt, 'open');
  for (let i = 0; i < 5; i++) them.ask('revoltFight', { times: 1 });
  const { damangeSum, bossId } = them.ask('getRevoltInfo', {}).body;
  them.ask('getRevoltBossReward', { id: 1 });
  them.ask('getRevoltTaskReward', { id: 101 });
  them.leave();

  const other = visit(here.world, 'mid');
  const left = () => them.me().own.letters.filter(({ title }) => title.endsWith('##24'));
  // The other player asks on five separate days, so a letter sent again with a later question
  // would show.
  for (let day = 0; day < 5; day++) {
    pass(86_400);
    other.ask('heart_beat', {});
  }
  const { RevoltDamageAwards, RevoltTasks } = modelData.data!;
  // The list of progress is indexed by kind: 1 counts the five fights, 2 the damage, 3 the fallen
  // bosses, one less than the boss at hand. With bossId 6, a task of kind 3 that needs 5 is earned
  // and one that needs 6 isn't. Task 101 is left out because it was claimed above.
  const earned = [
    ...Object.values(RevoltDamageAwards!).flatMap(row => (row.damage <= damangeSum ? row.award : [])),
    ...Object.values(RevoltTasks!).flatMap(({ id, kind, numNeed, reward }) =>
      id !== 101 && numNeed <= [0, 5, damangeSum, bossId - 1][kind]! ? reward : [],
    ),
  ];
  const things = new Costs().addItems(earned.flatMap(list => readItems(list))).list();
  // The expected list has one entry, so exactly one letter may have come.
  expect(left().map(({ rewards }) => JSON.parse(rewards))).toMatchObject([
    things.map(({ id, num }) => ({ itemId: id, num })),
  ]);
  expect(other.me().own.letters.some(({ title }) => title.endsWith('##24'))).toBe(false);
});

it("the VIPs' boss drops what is rare twice as often", () => {
  const drops = Object.values(modelData.data!.WildBosss!).map(row => {
    // Puts a fixed number in the place of luck; a result other than the plain reward means that
    // something rare dropped.
    const rare = (chance: number) => dropsOf(row, () => chance) !== row.reward;
    return [row.vip > 0, rare(0.29), rare(0.31), rare(0.59), rare(0.61)];
  });
  // The chance lies between 0.29 and 0.31 for ordinary bosses and between 0.59 and 0.61 for the
  // VIPs', so a draw of 0.31 finds something rare with the VIPs' boss only.
  for (const [isVip, ...found] of drops) expect(found).toEqual([true, isVip, isVip, false]);
});
