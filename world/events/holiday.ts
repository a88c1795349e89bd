/*
 * Runs a timed event with tasks, a ranking, a staged boss, share rewards and gifts bought for
 * money. The season helper supplies the tasks, the ranking and the claiming of rewards, and the
 * handlers add the rest. Progress lives in each player's notes for the event's period, which the
 * info page reads and the fights, shares and gifts change. Sharing also keeps notes for the single
 * day.
 */
import FightType from '~/data/enums/FightType';
import { holidayDay, moneyTasks } from '~/data/events/seasons';
import modelData from '~/data/modelData';
import type { ChargeRow } from '~/data/rows';
import type { AbstractItemVo } from '~/net/messages.generated';
import { foes } from '../battle';
import { type Handlers, instead } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { levelOfStage } from '../tables/BossCommingStages';
import { HOLIDAY_BOSS } from '../tables/BossCommings';
import { give } from '../things';
import { battle } from '../verbs';
import type { World } from '../world';
import { notesOf } from './notes';
import { payRanks, ranksFor } from './ranking';
import { dayOf, type Period, periodOf, runningPeriod } from './schedule';
import { season } from './seasons';
import { boughtIn } from './shops';
import type { TaskSet } from './tasks';

/** The holiday: a week of rewards. */

const HOLIDAY = 78;
/** One hero alone is as strong as a team would have little to fear from him. */
const EASE = 0.6;
const SHARES_A_DAY = 3;
const BOUGHT = -1;
const NOT_TODAY = -2;

/**
 * A function, so that each set of notes starts with an object of its own: the counts are changed
 * in place.
 */
const blank = () => ({ beaten: 0, shares: 0 });

const { tasks, ranking, told, claimReward } = season({
  type: HOLIDAY,
  rows: kind => modelData.getHolidayActivityByType(kind),
  record: 'getNationalDayInfo',
  claim: 'getNationalDayReward',
  ...moneyTasks.holiday,
  tell: 6,
  mail: 64,
});

export const holidayTasks: TaskSet = tasks;
export const holidayPrizes = (world: World, period: Period): void => payRanks(world, ranking, period);

/** A gift of the present day for money, so often as its charge says. */
export function dayGift(me: Player, { id, order, type2 = 1 }: ChargeRow, world: World): AbstractItemVo[] {
  const period = runningPeriod(world, HOLIDAY, me);
  const { bought } = notesOf(me, period);
  if (order !== holidayDay(period, world.seconds())) refuse(NOT_TODAY);
  // With a type2 of 2 the third purchase is refused; a charge without one can be bought once.
  if ((bought[id] ?? 0) >= type2) refuse(BOUGHT);
  bought[id] = (bought[id] ?? 0) + 1;
  // What it brings stands in the charge
  return [];
}

export const holiday: Handlers = {
  getNationalDayInfo: instead((me, _, world) => {
    const period = periodOf(world, HOLIDAY, me);
    if (!period) return {};
    const { beaten, shares } = notesOf(me, period, blank);
    return {
      ...told(me, world),
      bossStage: 1000 * HOLIDAY_BOSS + beaten,
      days: holidayDay(period, world.seconds()),
      shareTimes: shares,
      rechargeLog: boughtIn(me, period),
    };
  }),

  /** The next stage of the boss: one more wakes each day. */
  nationalDayBossFight(me, { stageId }, world) {
    const period = runningPeriod(world, HOLIDAY, me);
    const notes = notesOf(me, period, blank);
    const stage = notes.beaten + 1;
    const row = modelData.getHeroItemByGroupAndStage(HOLIDAY_BOSS, stage);
    // Stages go strictly in order: with 2 beaten only the id of stage 3 passes, and not while
    // holidayDay still gives 2. After the last stage there is no row, so its undefined id is
    // refused too.
    if (row?.id !== stageId || stage > holidayDay(period, world.seconds())) refuse(NOT_TODAY);
    const { show } = modelData.getBossCommingsByGroup(HOLIDAY_BOSS)!;
    const record = battle(me, foes([show], levelOfStage(stage), EASE, true), FightType.GUOQING_BOSS);
    // A truthy winResult ends here with no reward and the same stage next time; only a falsy one
    // moves the count on.
    if (record.fightResult.winResult) return record;
    notes.beaten++;
    return { ...record, rewardItemList: give(me, row!.bossReward) };
  },

  /** Friends were told: so often a day, and each time there is something else. */
  getNationalDayShareReward(me, _, world) {
    const period = runningPeriod(world, HOLIDAY, me);
    const notes = notesOf(me, period, blank);
    // Two counts: the event's picks the next reward, the day's holds the limit. After three shares
    // on one day, the next day starts with row 4.
    const today = notesOf(me, dayOf(world, period), blank);
    const row = Object.values(modelData.getHolidayShare()).find(({ id }) => id === notes.shares + 1);
    if (today.shares >= SHARES_A_DAY || !row) refuse(NOT_TODAY);
    notes.shares++;
    today.shares++;
    return { itemVoList: give(me, row!.reward) };
  },

  getNationalDayReward: instead(claimReward),
  getNationalDayRankInfo: (me, _, world) => ranksFor(me, ranking, runningPeriod(world, HOLIDAY, me), world),
};
