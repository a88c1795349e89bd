import modelData from '~/data/modelData';
import type { Handlers } from '../handler';
import type { World } from '../world';
import { payRanks, ranksFor } from './ranking';
import { type Period, runningPeriod } from './schedule';
import { season } from './seasons';
import type { TaskSet } from './tasks';

/** The holiday: a week of rewards. */

const HOLIDAY = 78;

const { tasks, ranking, told, claimReward } = season({
  type: HOLIDAY,
  rows: kind => modelData.getHolidayActivityByType(kind),
  record: 'getNationalDayInfo',
  claim: 'getNationalDayReward',
  spending: 78_003,
  paying: 78_006,
  tell: 6,
  mail: 64,
});

export const holidayTasks: TaskSet = tasks;
export const holidayPrizes = (world: World, period: Period): void => payRanks(world, ranking, period);

export const holiday: Handlers = {
  getNationalDayInfo: (me, _, world) => told(me, world),
  getNationalDayReward: claimReward,
  getNationalDayRankInfo: (me, _, world) => ranksFor(me, ranking, runningPeriod(world, HOLIDAY, me), world),
};
