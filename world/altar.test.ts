/*
 * Checks the altar through the requests that a player sends: tasks bring points, two boxes raise
 * the level, and a new month resets both points and level. Each test starts with a new visit at
 * noon on a tenth and moves time on by adding milliseconds to the world's `ahead`. Where a test
 * needs a certain state, `build` writes it straight into the player's altar.
 */
import { beforeEach, expect, it } from 'vitest';
import { Counts } from './tables/Tasks';
import { count } from './tasks';
import { desk, visit } from './testing';

const d = desk('max');
const DAY = 86_400_000;
let max: ReturnType<typeof visit>;
const info = () => max.ask('getAltarInfo', {}).body;
/**
 * The month is written along with the points, because an altar from another month begins anew at
 * level 1 without points.
 */
const build = (exp: number, more: object = {}) =>
  d.world.edit(max.me().userId, me => Object.assign(me.own.altar, { month: monthNow(), exp }, more));
const monthNow = () => {
  const date = new Date(d.world.now());
  return new Date(date.getFullYear(), date.getMonth(), 1).getTime() / 1000;
};

beforeEach(() => {
  // The tenth of a month
  const date = new Date();
  // Next month's tenth leaves room on both sides: one day more stays within the month, and 30 more
  // surely leave it.
  d.world.state.ahead = new Date(date.getFullYear(), date.getMonth() + 1, 10, 12).getTime() - date.getTime();
  max = visit(d.world, 'max');
});

it("is built by tasks of the day, and yesterday's can be bought back once", () => {
  // A task's number without its last digit is the index of its day, so 42 belongs to 4.
  const todays = () => info().taskList!.filter(({ taskId }) => Math.floor(taskId! / 10) === info().taskIndex);
  const [first] = todays();
  expect(max.ask('getAltarTaskReward', { taskId: first!.taskId }).result).toBe(-2);
  d.world.edit(max.me().userId, me => count(me, Counts.MATERIALS, 2));
  const before = info().exp!;
  expect([1, 2].map(() => max.ask('getAltarTaskReward', { taskId: first!.taskId }).result)).toEqual([1, -2]);
  expect(info().exp).toBe(before + 10);

  const open = todays().filter(({ status }) => !status);
  d.world.state.ahead += DAY;
  const left = info().taskList!.filter(({ taskId }) => Math.floor(taskId! / 10) !== info().taskIndex);
  expect(left.map(({ taskId }) => taskId)).toEqual(open.map(({ taskId }) => taskId));
  const { diamond } = max.me();
  const [{ taskId = 0 } = {}] = left;
  expect([1, 2].map(() => max.ask('recoverAltarTask', { taskId }).result)).toEqual([1, -9999]);
  expect([max.me().diamond < diamond, info().taskList!.find(one => one.taskId === taskId)!.status]).toEqual([
    true,
    2,
  ]);
});

it('rises when both boxes are taken, and begins anew with the month', () => {
  build(30, { level: 1, boxes: [] });
  expect(info()).toMatchObject({ level: 1, exp: 30, box1: 0, box2: 0, isOpen: true });
  const take = (type: number) => max.ask('getAltarBoxReward', { type }).result;
  // The rise takes 20 of the 30 points and comes only with the second box, so box 1 is still
  // marked as taken when it is asked for again.
  expect([take(1), take(1), take(0)]).toEqual([1, -1, 1]);
  expect(info()).toMatchObject({ level: 2, exp: 10, box1: 0, box2: 0 });
  build(100_000, { level: 10, boxes: [] });
  // At level 10 nothing rises, so the boxes stay taken and the third try fails.
  expect([take(0), take(1), take(1), info().level]).toEqual([1, 1, -1, 10]);
  expect([2, 2, 3].map(type => max.ask('changeAltarType', { type }).result)).toEqual([1, -2, -4]);
  expect(Array.from({ length: 5 }, () => max.ask('castAltarDaily', {}).result)).toEqual([1, 1, 1, 1, -2]);
  d.world.state.ahead += 30 * DAY;
  expect(info()).toMatchObject({ level: 1, exp: 0, sacrifice: 0, changeFlag: 0, type: 2 });
});
