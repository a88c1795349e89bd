import type { BossCommingStageRow } from '~/data/rows';
import BossCommings, { HOLIDAY_BOSS } from './BossCommings';
import { COINS, HERO_EXP, neat, range, table, things } from './kit';
import { powerAt } from './road';

const STAGES = 10;
const [FIRST, LAST] = [20, 150];
/** A day each. */
const HOLIDAY_STAGES = 7;
const HERO = 4;
const ITEM = 2;
/** The prizes of the ten stages; the hero itself is the last one. */
const prizes = [20_016, 20_015, 20_112, 20_105, 20_016, 20_102, 20_105, 20_106, 20_016] as const;
const many = [2, 2, 10, 20, 4, 10, 40, 10, 8];

/** Role level at which a stage is meant to be beaten: the first one soon after the heroes come, the last one far on. */
export const levelOfStage = (stage: number): number =>
  Math.round(FIRST + ((LAST - FIRST) * (stage - 1)) / (STAGES - 1));

export default table<BossCommingStageRow>(
  Object.values(BossCommings).flatMap(({ id: groupId, show }) =>
    range(1, groupId === HOLIDAY_BOSS ? HOLIDAY_STAGES : STAGES).map(stage => {
      const level = levelOfStage(stage);
      // The last one is the hero himself
      const prize = groupId === HOLIDAY_BOSS && stage === HOLIDAY_STAGES ? undefined : prizes[stage - 1];
      const reward = prize ? things([ITEM, prize, many[stage - 1]]) : things([HERO, show, 1]);
      const rest = things(
        [ITEM, COINS, neat(200 * level ** 1.5)],
        [ITEM, HERO_EXP, neat(100 * level ** 1.5)],
      );
      return {
        id: 100 * groupId + stage,
        groupId,
        stageName: String(stage),
        showReward: reward,
        showPower: powerAt(level),
        bossReward: `${reward},${rest}`,
      };
    }),
  ),
);
