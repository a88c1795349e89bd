import modelData from '~/data/modelData';
import type { Player } from '../player';
import { eliteAt } from '../tables/EliteDungeons';
import { legendAt, PER_DIFFICULTY } from '../tables/HistoryDungeons';
import { layerAt, towerOpens } from '../tables/KillGenerals';
import { PER_GROUP, secretAt } from '../tables/SecretAreas';

const SECTION = 6;
/** The arena's fights of so many seconds are still to be told. */
const AWAY = 86_400;

/** Lets a player have been in the arena, and as high as a place there. */
export function climbArena({ own }: Player, best: number): void {
  own.arena.best = best;
  own.arena.seen -= AWAY;
}
/** Level from which runes are robbed. */
const RUNES_FROM = 36;

/** Lets a player stand in the middle of the dungeons that the level opens, with something to take in each. */
export function climbDungeons(me: Player): void {
  const stage = eliteAt(me.level);
  const boxes = Math.floor(stage / SECTION);
  me.own.elite.curDungeonId = stage;
  me.own.elite.rewardLogList = Array.from({ length: Math.max(0, boxes - 1) }, (_, i) => SECTION * (i + 1));

  // Half of what was climbed before can be swept today
  me.own.towers = [1, 2, 3].flatMap(type => {
    const maxLayer = me.level < towerOpens(type) ? 0 : layerAt(type, me.level);
    return maxLayer ? { type, layer: Math.floor(maxLayer / 2), maxLayer, resetCount: 0 } : [];
  });

  // Whole difficulties without a loss; of the present one each third stage can still get better
  const last = legendAt(me.level);
  const whole = last - (last % PER_DIFFICULTY);
  me.own.legends = Array.from({ length: last }, (_, i) => ({
    id: i + 1,
    star: i < whole || i % 3 < 2 ? 3 : 2,
  }));
  me.playerLog!.historyDungeonStar = me.own.legends.reduce((sum, { star }) => sum + star, 0);

  // Runes were robbed before, and a treasure for them waits
  const robs = Math.max(0, 2 * (me.level - RUNES_FROM));
  const earned = Object.values(modelData.data?.RuneTreasures ?? {}).filter(({ robNum }) => robNum <= robs);
  Object.assign(me.own.robbing, { robs, taken: Math.max(0, earned.length - 1) });
  // A run is half as far as the best one was: the rest can be swept, and a finished group offers its bonuses
  const deepest = secretAt(me.level);
  const passed = PER_GROUP * Math.floor(deepest / 2 / PER_GROUP);
  Object.assign(me.own.secret, {
    maxStar: 3 * deepest,
    curStar: 3 * passed,
    usableStar: passed ? 7 : 0,
    curInstanceId: passed,
    prop: passed ? { phyAtk: 0.1, hpMax: 0.05 } : {},
    buffIds: passed ? [1, 5, 9] : [0, 0, 0],
    instanceVoList: Array.from({ length: passed }, (_, i) => ({ instanceId: i + 1, curStar: 3 })),
  });

  const open = Object.values(modelData.getAllDailyDungeonTypes() ?? {}).filter(
    ({ level }) => level <= me.level,
  );
  me.playerLog!.dailyDungeonList = open.map(({ id, count }) => {
    const grades = modelData.getDailyDungeonsByID(id).filter(({ gradeLevel }) => gradeLevel <= me.level);
    const logList = grades.slice(0, Math.ceil(grades.length / 2)).map(({ grade }) => grade);
    // The first two still have a box
    return {
      id,
      residueTimes: count,
      buyCount: 0,
      logList,
      firstRewardLogList: logList.slice(0, id > 2 ? 9 : -1),
    };
  });
}
