import type { HistoryDungeonRow } from '~/data/rows';
import { COINS, DIAMONDS, items, neat, range, table } from './kit';
import { idleCoins, powerAt } from './road';

const STAGES = 60;
export const PER_DIFFICULTY = 20;
/** Role levels that the first stage and the last one are made for. */
const FIRST = 42;
const LAST = 180;
/** How strong the guards are beside a team that keeps pace: nobody should have to fall. */
const EASE = 0.5;

/** Role level at which a stage is meant to be beaten. */
export const levelOfLegend = (stage: number): number => FIRST + ((LAST - FIRST) * stage) / STAGES;

/** The farthest stage that a role of a level beats easily. */
export const legendAt = (level: number): number =>
  Math.max(0, Math.min(STAGES, Math.floor((STAGES * (level - FIRST)) / (LAST - FIRST))));

export default table<HistoryDungeonRow>(
  range(1, STAGES).map(id => {
    const level = levelOfLegend(id);
    return {
      id,
      difficulty: Math.ceil(id / PER_DIFFICULTY),
      power: neat(EASE * powerAt(level)),
      fixedReward: items(
        [DIAMONDS, id % 5 ? 20 : 60],
        [20_102, 2 + level / 20],
        [20_110, 5 + level / 10],
        [COINS, neat(2 * idleCoins(level))],
      ),
    };
  }),
);
