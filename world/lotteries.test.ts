/*
 * Plays the draw events of types 10 to 13 and checks their odds, score, free draw, boxes and token
 * shop, then that the listed kinds of advert give something. A test sets one event running with
 * open, draws through here.ask or straight through the lotteries table, and reads the result back
 * with info. A refused request answers with a negative number, so an expected number below zero
 * stands for a refusal.
 */
import { expect, it, vi } from 'vitest';
import { infoOf, kindOf } from '~/data/itemKinds';
import { seeded } from '~/engine/random';
import { lotteries } from './commands/lotteries';
import { known, setEvent } from './events/schedule';
import { tables } from './tables';
import { Counts } from './tables/Tasks';
import { desk } from './testing';

const here = desk('new');

/** Lets that event alone be open for a day. */
const open = (type: number) => {
  const beginTime = here.world.seconds();
  here.world.state.events = [{ type, beginTime, endTime: beginTime + 86_400, param: 0 }];
};
const info = (type: number) => {
  const reply = here.ask('getActivityRecruitInfo', { type });
  // Throwing on a refusal narrows the type, so callers can read fields of the reply directly.
  if (typeof reply === 'number') throw new Error(`refused with ${reply}`);
  return reply;
};

it.each([
  [10, 3, { 5: 25, 6: 40, 7: 15 }],
  [11, 4, { 5: 22, 6: 40, 7: 18 }],
  [12, 6, { 4: 15, 5: 50, 6: 8, 7: 4, 8: 2, 9: 1 }],
  [13, 5, { 5: 24, 6: 5, 7: 1 }],
])('event %i keeps to the odds that its rules tell', (type, kind, shares) => {
  // A seeded Math.random repeats the same draws on each run, so the odds don't fail by chance.
  vi.spyOn(Math, 'random').mockImplementation(seeded(3));
  open(type);
  here.me.diamond = 1e8;
  const drawn = Array.from(
    { length: 300 },
    () => lotteries.activityRecruitLuckDraw!(here.me, { type, ten: 1 }, here.world)!.itemVoList!,
  ).flat();
  vi.restoreAllMocks();
  const grades = drawn.flatMap(({ itemId }) => {
    const row = infoOf(itemId!) as { star: number; level?: number };
    // Kind 6 is graded by level, the others by star; things of other kinds drop out here.
    return kindOf(itemId!) === kind ? (kind === 6 ? row.level! : row.star) : [];
  });
  // 300 tenfold draws give 3,000 things, so a count divided by 30 is a percentage: 750 of a grade
  // make 25, and less than 4 points of deviation passes.
  for (const [grade, share] of Object.entries(shares))
    expect(Math.abs(grades.filter(one => one === Number(grade)).length / 30 - share)).toBeLessThan(4);
  // Ten points for each tenfold draw make 3,000, and these draws leave the free one unused.
  expect(info(type)).toMatchObject({ score: 3000, freeTimes: 1 });
});

it('heroes that are drawn in an event count where a task asks for draws', () => {
  const counted = () => here.me.own.done[Counts.RECRUIT] ?? 0;
  const task = () => here.me.taskList.find(({ taskId }) => tables.Tasks[taskId]?.describe === '召唤英雄2次');
  here.me.diamond = 1e6;
  open(10);
  here.ask('activityRecruitLuckDraw', { type: 10, ten: 1 });
  // Draws in event 10 leave both the counter and the task at 0; the same ten in event 11 finish
  // the task.
  expect([counted(), task()]).toMatchObject([0, { curValue: 0, status: 0 }]);
  open(11);
  here.ask('activityRecruitLuckDraw', { type: 11, ten: 1 });
  expect([counted(), task()]).toMatchObject([10, { curValue: 10, status: 1 }]);
});

it('gives one free draw a day, boxes once, and goods for tokens', () => {
  open(11);
  here.me.diamond = 3980;
  expect(here.ask('activityRecruitLuckDraw', { type: 10, ten: 0 })).toBe(-3);
  here.ask('activityRecruitLuckDraw', { type: 11, ten: 0 });
  // Unchanged diamonds show that the single draw was the free one.
  expect([here.me.diamond, info(11).freeTimes]).toEqual([3980, 0]);
  expect(here.ask('getActivityRecruitBoxReward', { id: 111 })).toBe(-1);
  here.ask('activityRecruitLuckDraw', { type: 11, ten: 1 });
  expect(here.ask('activityRecruitLuckDraw', { type: 11, ten: 0 })).toBe(-1000);
  expect(here.ask('getActivityRecruitBoxReward', { id: 111 })).toMatchObject({
    itemVoList: [{ itemId: 20_312 }, {}, {}],
  });
  expect(here.ask('getActivityRecruitBoxReward', { id: 111 })).toBe(-1);

  here.me.backpackList = [{ itemId: 20_312, num: 300, gainTime: 0 }];
  expect(here.ask('activityRecruitShopExchange', { id: 1101 })).toMatchObject({
    itemVoList: [{ itemId: 22 }],
  });
  expect(here.ask('activityRecruitShopExchange', { id: 1101 })).toBe(-2);
  // One free draw and one tenfold draw make 11 points; box 111 was refused at 1 point and given at
  // 11.
  expect(info(11)).toMatchObject({ score: 11, boxLog: '111', exchangeLog: '1101_1' });
  expect(info(11).logList!.length).toBeGreaterThan(20);
});

it('each kind of advert gives something', () => {
  for (const type of known) setEvent(here.world, type, { days: 3 });
  // The draw behind kind 8 has never come
  const empty = [1, 2, 3, 4, 5, 6, 7, 9, 10, 11, 12, 13].filter(type => {
    const reply = here.ask('advertisingSend', { type });
    // Kinds that are refused or bring nothing stay in the list, so a failure names them.
    return typeof reply === 'number' || !(reply.itemVoList.length + reply.rewardList.length);
  });
  expect(empty).toEqual([]);
});
