import type { AltarLevelRow } from '~/data/rows';
import { items, range, table } from './kit';

export const LEVELS = 10;
/** Levels on which the first box already holds a chest of the next star. */
const STEP = 3;

/** First of the chests of each theme, by star, and what helps its things to grow. */
const themes: [chests: number, growth: number][] = [
  [20_801, 20_016],
  [20_811, 20_112],
  [20_831, 20_163],
  [20_821, 20_177],
];

/** The last level takes about three quarters of what a month's tasks bring. */
const expOf = (level: number): number => 10 * Math.round(1.6 * (level - 1) ** 1.3);

/** The first box opens half way to the next level, the second when it is reached. */
export default table<AltarLevelRow>(
  themes.flatMap(([chests, growth], theme) =>
    range(1, LEVELS).map(level => {
      const next = expOf(Math.min(LEVELS, level + 1));
      const star = Math.min(5, 1 + Math.floor(level / STEP));
      return {
        id: LEVELS * theme + level,
        type: theme + 1,
        level,
        exp: expOf(level),
        box1Exp: next / 2,
        box2Exp: next,
        box1Reward: items([growth, 5 + 3 * level]),
        box2Reward: items([chests + star, 1 + Math.floor(level / 4)]),
        castRewards: items([chests + star - 1, 1], [growth, 2 + level]),
        castValue: 1 + Math.floor(level / 3),
      };
    }),
  ),
);
