/*
 * Builds an event from one description handed to season, and passes on what comes back: its tasks,
 * its ranking and the handlers for news and claims. The same ranking object answers the rank
 * command and decides the payout, so the list that players see and the prizes can't drift apart.
 */
import { moneyTasks } from '~/data/events/seasons';
import modelData from '~/data/modelData';
import { type Handlers, instead } from '../handler';
import type { World } from '../world';
import { payRanks, ranksFor } from './ranking';
import { type Period, runningPeriod } from './schedule';
import { season } from './seasons';
import type { TaskSet } from './tasks';

/** The week after servers were merged. */

const MERGE = 76;

const { tasks, ranking, told, claimReward } = season({
  type: MERGE,
  rows: kind => modelData.getMergeServerActivityByType(kind),
  record: 'getMergerServerInfo',
  claim: 'getMergerServerReward',
  ...moneyTasks.merge,
  mail: 65,
});

export const mergeTasks: TaskSet = tasks;
export const mergePrizes = (world: World, period: Period): void => payRanks(world, ranking, period);

export const merge: Handlers = {
  getMergerServerInfo: instead((me, _, world) => told(me, world)),
  getMergerServerReward: instead(claimReward),
  getMergerServerRankInfo: (me, _, world) => ranksFor(me, ranking, runningPeriod(world, MERGE, me), world),
};
