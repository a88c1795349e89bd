/*
 * Runs a season pass: claimed tasks bring exp, exp raises the level, and levels open rewards in a
 * free and a paid column. Level, exp, paid flag and the log of taken rewards lie in one record of
 * the player's notes for the season, which is fetched and changed in place. Claims are written to
 * the log before the rewards are given, and what is still open is worked out from that record and
 * the level table.
 */
import {
  Column,
  columnState,
  columnsReady,
  isTaken,
  Label,
  PASS,
  rewardsOf,
  takeColumn,
} from '~/data/events/pass';
import { Claim } from '~/data/kit/ladder';
import modelData from '~/data/modelData';
import type { AbstractItemVo, getPermitInfoBack } from '~/net/messages.generated';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { give, giveTogether } from '../things';
import type { World } from '../world';
import { paidIn } from './ledger';
import { notesOf } from './notes';
import { dayOf, type Period, periodOf, runningPeriod } from './schedule';
import { claimTask, type TaskSet, tasksOf } from './tasks';
import type { Waiting } from './verbs';

/** The pass: tasks raise its level, and each level brings something. */

const EVERYTHING = -1;
const Refusal = { LEVEL: -2, TAKEN: -3, LOCKED: -4 } as const;

const blank = () => ({ level: 0, exp: 0, isVip: false, log: [] as getPermitInfoBack['log'] });
const passOf = (me: Player, world: World) => notesOf(me, runningPeriod(world, PASS, me), blank);

/** Tasks of a tab: those of the day begin anew with it. */
const tasksWith = (label: number, period: TaskSet['period']): TaskSet => ({
  period,
  rows: () =>
    Object.values(modelData.data?.ActivityPermitTasks ?? {}).flatMap(row =>
      row.label === label
        ? { id: row.id, logicType: row.type, finishNum: row.param, describe: row.desc }
        : [],
    ),
  tell: 'updateActivityPermitTask',
});
const ofSeason = (world: World, me: Player): Period | undefined => periodOf(world, PASS, me);
const ofDay = (world: World, me: Player): Period | undefined => {
  const period = ofSeason(world, me);
  return period && dayOf(world, period);
};
/**
 * The order counts: getPermitTaskReward takes index 0 for tasks of the day and 1 for the others.
 */
export const passTasks: readonly TaskSet[] = [tasksWith(Label.DAY, ofDay), tasksWith(Label.SEASON, ofSeason)];

/** Raises it: the last level needs nothing more. */
export function raisePass(pass: ReturnType<typeof blank>, exp: number): void {
  pass.exp += exp;
  // One gain can pass several levels. If levels 0 and 1 needed 100 and 150, then 280 exp at level
  // 0 would end at level 2 with 30 left.
  for (;;) {
    const needed = modelData.getSecretOrderByLv(pass.level)?.exp ?? 0;
    // A missing row counts as the last level, too. Without this stop, taking off 0 would raise the
    // level for ever.
    if (!needed) pass.exp = 0;
    if (!needed || pass.exp < needed) return;
    pass.exp -= needed;
    pass.level++;
  }
}

/** Opens the second column, also for the levels that are reached already. */
export function payPass(me: Player, world: World): AbstractItemVo[] {
  const pass = passOf(me, world);
  if (pass.isVip) refuse(-2);
  pass.isVip = true;
  return give(me, modelData.getSecretOrderCharge(0)?.reward ?? '');
}

/** For sample players: who has paid, has come so far and taken all up to some level. */
export function climbPass(me: Player, world: World, exp: number, taken: number): void {
  if (!periodOf(world, PASS, me)) return;
  const pass = passOf(me, world);
  raisePass(pass, exp);
  pass.isVip = true;
  // The list is made once, after exp and paid flag are set, so it reflects both; the log may then
  // change inside the loop.
  for (const { row, column } of columnsReady(pass, modelData.getSecretOrder()))
    if (row.level <= taken) pass.log = takeColumn(pass.log, row.level, column);
}

export function unclaimedLevels(me: Player, period: Period): Waiting[] {
  const pass = notesOf(me, period, blank);
  return columnsReady(pass, modelData.getSecretOrder()).map(({ row, column }) => ({
    until: period.endTime,
    rewards: rewardsOf(row, column),
    take: () => {
      // Reads the log when it is called, not when the list was made, so several takes in a row add
      // up. It only records: the rewards are for the caller to hand out.
      pass.log = takeColumn(pass.log, row.level, column);
    },
  }));
}

export const passes: Handlers = {
  getPermitInfo(me, _, world) {
    const { level, exp, isVip, log } = passOf(me, world);
    const taskList = passTasks.flatMap(set => tasksOf(me, set, world));
    return { level, exp, isVip, log, taskList, chargeMoney: paidIn(me, runningPeriod(world, PASS, me)) };
  },

  getPermitReward(me, { level, index }, world) {
    const pass = passOf(me, world);
    const rows = modelData.getSecretOrder();
    if (level === EVERYTHING) {
      const ready = columnsReady(pass, rows);
      if (!ready.length) refuse();
      // The list from before stays in use below, as these rewards no longer count as ready once
      // they are logged.
      for (const { row, column } of ready) pass.log = takeColumn(pass.log, row.level, column);
      return {
        itemVoList: giveTogether(
          me,
          ready.map(({ row, column }) => rewardsOf(row, column)),
        ),
      };
    }
    // Whatever is not the paid column counts as the free one, so an odd index cannot log a third.
    const column = index === Column.PAID ? Column.PAID : Column.FREE;
    const row = rows.find(one => one.level === level) ?? refuse();
    if (isTaken(pass, level, column)) refuse(Refusal.TAKEN);
    if (level > pass.level) refuse(Refusal.LEVEL);
    if (columnState(pass, row, column) !== Claim.Ready) refuse(Refusal.LOCKED);
    pass.log = takeColumn(pass.log, level, column);
    return { itemVoList: give(me, rewardsOf(row, column)) };
  },

  getPermitTaskReward(me, { id }, world) {
    const row = modelData.data?.ActivityPermitTasks?.[id] ?? refuse();
    // Claimed before the exp is added, so a refusal here leaves the pass as it was.
    claimTask(me, passTasks[row.label === Label.DAY ? 0 : 1]!, id, world);
    const pass = passOf(me, world);
    raisePass(pass, row.exp);
    return { level: pass.level, exp: pass.exp };
  },
};
