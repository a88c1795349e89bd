/*
 * Lets a player fight the stages of the legends in order and keeps the best stars of each in
 * own.legends. That list also decides what is open: its length limits the next stage, and its sum
 * of stars the difficulty.
 */
import { starsWon } from '~/battle/result/outcome';
import FightType from '~/data/enums/FightType';
import { foes } from '../battle';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { rowNamed } from '../rows';
import { levelOfLegend, PER_DIFFICULTY } from '../tables/HistoryDungeons';
import { powerAt } from '../tables/road';
import { give } from '../things';
import { battle } from '../verbs';
import { functionOpen } from '../wear';

const LEGENDS = 11;
const ALL_STARS = 3;
/** Stars that open each difficulty: all of those before it. */
const opensAt = (difficulty: number) => ALL_STARS * PER_DIFFICULTY * (difficulty - 1);
/** The guards of a stage, one after another. */
const guards = [
  [1010, 1008, 1009, 1008],
  [1014, 1011, 1012, 1013],
  [1007, 1004, 1005, 1006],
];

const PERFECT = -3;

export const legendStars = ({ own }: Player): number => own.legends.reduce((sum, { star }) => sum + star, 0);

/** The road of legends: three difficulties of twenty stages, which are beaten for stars. */
export const legends: Handlers = {
  hdGetInfo: ({ own }) => ({ info: own.legends }),

  hdFight(me, { id }) {
    const row = rowNamed('HistoryDungeons', id);
    const known = me.own.legends.find(stage => stage.id === id);
    if (known?.star === ALL_STARS) refuse(PERFECT);
    // One entry is kept for each beaten stage, so with 4 beaten the highest that can be fought is
    // 5.
    if (!functionOpen(me, LEGENDS) || id > me.own.legends.length + 1) refuse();
    // With twenty stages each, difficulty 2 needs 3 * 20 * 1 = 60 stars and difficulty 3 needs
    // 120.
    if (legendStars(me) < opensAt(row.difficulty)) refuse();
    const level = levelOfLegend(id);
    // The remainder picks the guards: stage 4 gives 4 % 3 = 1, the second row.
    const guard = foes(guards[id % guards.length]!, level, row.power / powerAt(level), true);
    const record = battle(me, guard, FightType.FIGHT_TYPE_HISTORY_DUNGEON);
    if (record.fightResult.winResult) return record;
    const star = starsWon(record);
    // A weaker repeat doesn't lower the stars.
    if (known) known.star = Math.max(known.star, star);
    else me.own.legends.push({ id, star });
    me.playerLog!.historyDungeonStar = legendStars(me);
    // Only the first win gives the reward.
    return { ...record, rewardItemList: known ? [] : give(me, row.fixedReward) };
  },
};
