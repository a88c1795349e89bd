import type { EliteDungeonRow } from '~/data/rows';
import { COINS, DIAMONDS, HERO_EXP, items, neat, range, table } from './kit';
import { idleCoins, LAST_LEVEL } from './road';

const STAGES = 1404;
/** The last stage of a section has a box. */
const SECTION = 6;
const OPENS = 35;
const BEND = 0.6;

/** Role level at which a stage is meant to be beaten. */
export const levelOfElite = (stage: number): number =>
  OPENS + (LAST_LEVEL - OPENS) * (stage / STAGES) ** BEND;

/** The farthest stage that a role of a level beats easily. */
export const eliteAt = (level: number): number =>
  Math.floor(STAGES * (Math.max(0, level - OPENS) / (LAST_LEVEL - OPENS)) ** (1 / BEND));

/** What the chiefs guard, one after another. */
const treasures = [20_110, 20_112, 20_102];

export default table<EliteDungeonRow>(
  range(1, STAGES).map(id => {
    const level = levelOfElite(id);
    return {
      id,
      bossReward: items(
        [treasures[id % treasures.length], 1 + Math.floor(level / 40)],
        [COINS, neat(idleCoins(level) / 2)],
        [HERO_EXP, neat(idleCoins(level) / 3)],
      ),
      boxReward:
        id % SECTION ? '' : items([DIAMONDS, 20], [20_016, 1], [20_111, 2], [COINS, neat(idleCoins(level))]),
    };
  }),
);
