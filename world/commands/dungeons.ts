/*
 * Handles two kinds of solo dungeon: a ladder of elite stages, climbed one after the other, and
 * daily material dungeons with grades, turns and purchases. Elite progress is a single number in
 * me.own.elite, which decides both the next stage and the boxes that may be opened. Daily progress
 * is kept in an entry of the player log that dungeonOf finds or creates, and the handlers change
 * that entry directly. Both kinds use guardsOf for their enemies.
 */
import FightType from '~/data/enums/FightType';
import { priceAfter, priceOf } from '~/data/kit/prices';
import modelData from '~/data/modelData';
import { dungeonTurns, turnsFor } from '~/data/moreTurns';
import type { DailyDungeonVo } from '~/net/messages.generated';
import { foes } from '../battle';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { levelOfElite } from '../tables/EliteDungeons';
import { DIAMONDS } from '../tables/kit';
import { Counts } from '../tables/Tasks';
import { count } from '../tasks';
import { give, payOne } from '../things';
import { battle } from '../verbs';
import { functionOpen } from '../wear';

const MATERIALS = 3;
const ELITE = 24;

// Results of their own
const NOT_REACHED = -1;
/**
 * Also the answer when the row exists but its boxReward is empty, as the lookup uses || and not
 * ??.
 */
const NO_BOX = -2;
const TAKEN = -3;
const NO_TURNS = -1;

/** Chiefs with their folk, and how strong they are beside a team that keeps pace. */
const guards = [
  [1007, 1004, 1005, 1006, 1004],
  [1010, 1008, 1009, 1008, 1009],
  [1014, 1011, 1012, 1013, 1011],
];
const EASE = 0.65;
/**
 * The groups repeat by remainder: with three of them, place 4 gives 4 % 3 = 1, the second group.
 */
const guardsOf = (place: number, level: number) => foes(guards[place % guards.length], level, EASE, true);

/** A material dungeon of the player, as it is on the first visit. */
function dungeonOf(me: Player, id: number): DailyDungeonVo {
  const list = me.playerLog!.dailyDungeonList;
  const type = modelData.getDailyDungeonTypesByID(id);
  if (!type || !functionOpen(me, MATERIALS) || me.level < type.level) refuse();
  const known = list.find(one => one.id === id);
  if (known) return known;
  list.push({ id, residueTimes: type!.count, buyCount: 0, logList: [], firstRewardLogList: [] });
  return list.at(-1)!;
}

const gradeOf = (id: number, grade: number) =>
  modelData.getDailyDungeonsByID(id).find(row => row.grade === grade) ?? refuse();

/** Dungeons for one player. */
export const dungeons: Handlers = {
  getEliteDungeonInfo: me => me.own.elite,

  eliteDungeonFight(me) {
    // Stages can't be skipped or repeated, as the player sends no number. Past the last one there
    // is no row, and the command is refused.
    const stage = me.own.elite.curDungeonId + 1;
    const row = modelData.getEliteDungeonsById(stage);
    if (!row || !functionOpen(me, ELITE)) refuse();
    const record = battle(me, guardsOf(stage, levelOfElite(stage)), FightType.FIGHT_TYPE_ELITE_DUNGEON);
    if (record.fightResult.winResult) return record;
    // Moves on after a victory alone; a defeat has returned above and leaves the stage open for
    // another try.
    me.own.elite.curDungeonId = stage;
    return { ...record, rewardItemList: give(me, row!.bossReward) };
  },

  getEliteDungeonBoxReward(me, { id }) {
    const { curDungeonId, rewardLogList } = me.own.elite;
    if (id > curDungeonId) refuse(NOT_REACHED);
    const reward = modelData.getEliteDungeonsById(id)?.boxReward || refuse(NO_BOX);
    if (rewardLogList.includes(id)) refuse(TAKEN);
    rewardLogList.push(id);
    return { itemVoList: give(me, reward) };
  },

  /** Challenges a grade, or sweeps one that was passed: then further turns are paid at once. */
  dailyDungeon(me, { id, degree }) {
    const dungeon = dungeonOf(me, id);
    const { gradeLevel, showRewards } = gradeOf(id, degree);
    if (me.level < gradeLevel) refuse();
    const isPassed = dungeon.logList.includes(degree);
    // Without turns left, a passed grade can still be swept for diamonds. The bought turn is used
    // at once, so buyCount rises and residueTimes stays. A grade not yet passed is refused here.
    if (dungeon.residueTimes <= 0) {
      const { prices, most } = turnsFor(dungeonTurns(id), me.vipLv);
      if (!isPassed || dungeon.buyCount >= most) refuse(NO_TURNS);
      // The price depends on the purchases so far, so it is taken before buyCount goes up.
      payOne(me, DIAMONDS, priceAfter(prices, dungeon.buyCount));
      dungeon.buyCount++;
    } else if (isPassed) dungeon.residueTimes--;
    if (isPassed) {
      count(me, Counts.MATERIALS);
      return { flg: -1, itemVoList: give(me, showRewards) };
    }
    const record = battle(me, guardsOf(id, gradeLevel), FightType.FIGHT_TYPE_DAILY_DUNGEON);
    // A defeat costs no turn; the deduction follows below, after a victory. In flg, 1 stands for
    // defeat, 0 for victory and -1 for a sweep.
    if (record.fightResult.winResult) return { flg: 1, fightDataList: [record] };
    dungeon.residueTimes--;
    dungeon.logList.push(degree);
    count(me, Counts.MATERIALS);
    return { flg: 0, fightDataList: [record], itemVoList: give(me, showRewards) };
  },

  buyDailyDungeonCount(me, { id, count: num }) {
    const dungeon = dungeonOf(me, id);
    const { prices, most } = turnsFor(dungeonTurns(id), me.vipLv);
    // Written as a negation so that NaN is refused as well. With most at 3 and one bought, 2 more
    // pass and 3 don't.
    if (!(num >= 1) || dungeon.buyCount + num > most) refuse();
    payOne(me, DIAMONDS, priceOf(prices, dungeon.buyCount, num));
    dungeon.buyCount += num;
    // Bought turns join the remaining ones, so unlike those paid for during a sweep they can also
    // be used on a grade not yet passed.
    dungeon.residueTimes += num;
    return undefined;
  },

  getDailyDungeonReward(me, { id, degree }) {
    const { logList, firstRewardLogList } = dungeonOf(me, id);
    // The first reward needs a victory in that very grade and is given once for it, apart from the
    // rewards of the fight.
    if (!logList.includes(degree) || firstRewardLogList.includes(degree)) refuse();
    firstRewardLogList.push(degree);
    return { itemVoList: give(me, gradeOf(id, degree).firstReward) };
  },
};
