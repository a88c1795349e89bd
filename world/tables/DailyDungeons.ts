/*
 * Works out eight grades of rewards for each daily dungeon. A grade is first turned into a role
 * level, and the dungeon's entry in drops turns that level into items. The same items serve as the
 * shown rewards and, with diamonds before them, as the first reward. The keys of drops are the ids
 * of DailyDungeonTypes, so a new type needs an entry here too.
 */
import type { DailyDungeonRow } from '~/data/rows';
import DailyDungeonTypes from './DailyDungeonTypes';
import { COINS, DIAMONDS, HERO_EXP, items, neat, range, table } from './kit';
import { idleCoins } from './road';

const GRADES = 8;
const LAST = 185;

/** What each dungeon gives at a role level; the kinds of magic and of stones take turns from grade to grade. */
const drops: Record<number, (level: number, grade: number) => (readonly [number, number])[]> = {
  1: level => [[HERO_EXP, neat(2 * idleCoins(level))]],
  2: level => [[COINS, neat(4 * idleCoins(level))]],
  // For refining and breakthroughs; the second pieces that refining takes come later
  3: level => [
    [20_112, level / 8],
    [20_114, level / 35],
    [20_029, level / 95],
  ],
  4: level => [
    [20_102, level / 15],
    [20_103, level / 60],
    [20_104, level / 25],
  ],
  5: level => [[20_134, level / 10]],
  // The remainder makes four ids take turns: 85101, 85201, 85301, 85001 for grades 1 to 4, then
  // the same again.
  6: (level, grade) => [
    [85_001 + 100 * (grade % 4), 1],
    [20_161, level / 12],
    [20_107, level / 60],
  ],
  7: (level, grade) => [
    [65_101 + 100 * (grade - 1), 1],
    [20_156, level / 40],
    [20_157, level / 70],
    [20_158, level / 120],
    [20_159, level / 160],
  ],
  8: level => [
    [20_100, level / 6],
    [20_101, level / 30],
  ],
  9: level => [
    [20_174, level / 5],
    [20_175, level / 20],
    [20_176, level / 120],
  ],
};

export default table<DailyDungeonRow>(
  Object.values(DailyDungeonTypes).flatMap(({ id: species, level }) =>
    range(1, GRADES).map(grade => {
      // Dividing by GRADES - 1 makes the first grade fall on the opening level and the last on
      // LAST: a dungeon from level 24 has 24, 47 and so on up to 185.
      const gradeLevel = Math.round(level + ((LAST - level) * (grade - 1)) / (GRADES - 1));
      const found = drops[species](gradeLevel, grade);
      return {
        id: 100 * species + grade,
        species,
        grade,
        gradeLevel,
        showRewards: items(...found),
        firstReward: items([DIAMONDS, 10 + 10 * grade], ...found),
      };
    }),
  ),
);
