/*
 * Carries a role over into a new day, in one pass that changes the player in place. What the old
 * day still owes is sent first, then the counters are cleared, and the steps that pay or renew
 * something run on the cleared state. The order therefore matters.
 */
import modelData from '~/data/modelData';
import { payBack } from './commands/paying';
import { followInvestment, renewWelfare } from './commands/welfare';
import { turnPage } from './events/ledger';
import { sendUnclaimedOfEvents } from './events/unclaimed';
import type { Player } from './player';
import { freeDares } from './shared/arena';
import { incomes } from './shared/captives';
import { meetSomebody } from './shared/encounters';
import { dropOldLetters } from './shared/letters';
import { renewDaily } from './tasks';
import type { World } from './world';

/** A new day: what is counted by days begins anew. */
export function beginDay(me: Player, world: World): void {
  // Stands before everything that is reset, while the old day's counts can still be read.
  sendUnclaimedOfEvents(me, world);
  const day = world.day();
  const now = world.seconds();
  me.own.day = day;
  turnPage(me, now);
  me.own.bought = {};
  me.own.runs = {};
  me.todayOnlineTime = 0;
  for (const friend of me.own.friends) friend.isGiven = false;
  dropOldLetters(me, now);
  me.own.recharge.dailyRechargeRMB = 0;
  me.own.recharge.dailyRechargeLog = '';
  payBack(me, world);
  renewWelfare(me);
  followInvestment(me, now);
  renewDaily(me);
  // Somebody new comes only when nobody is waiting, so encounters do not pile up over the days.
  if (!me.own.encounters.length) meetSomebody(me, 1);
  // A role without this log has the values written to an object that is thrown away.
  Object.assign(me.playerLog ?? {}, {
    recruitGeneralFreeTimes: 1,
    recruitEquipmentFreeTimes: 1,
    levyBuyNum: 0,
    moppingTimes: 0,
    getSalaryLog: 0,
    killBanditTimes: 0,
    rankWorshipLogList: [],
    arenaRemainDareTimes: freeDares(),
  });
  // What was passed and taken in them stays
  for (const dungeon of me.playerLog?.dailyDungeonList ?? []) {
    // A dungeon that the tables do not know gets no tries.
    dungeon.residueTimes = modelData.getDailyDungeonTypesByID(dungeon.id)?.count ?? 0;
    dungeon.buyCount = 0;
  }
  // Who climbed before stands at the foot again, and can sweep
  for (const tower of me.own.towers) Object.assign(tower, { layer: 0, resetCount: 0 });
  me.own.secret.resetCount = 0;
  for (const income of incomes) me[income] = 0;
}
