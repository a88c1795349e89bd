import type { SecretAreaRow } from '~/data/rows';
import { HERO_EXP, items, neat, range, table } from './kit';
import { idleCoins } from './road';

/** Stages of a group, and ways to fight each. */
export const PER_GROUP = 3;
const DIFFICULTIES = 3;
const SCORE = 10_019;
/** Role levels that the first stage and the last one are made for. */
const FIRST = 62;
const LAST = 200;
/** The plainest food for pets; better one lies deeper inside. */
const FOOD = 20_401;
const KINDS_OF_FOOD = 5;

/** How strong the guards are beside a team that keeps pace, by difficulty. */
const eases = [0.35, 0.5, 0.65];

const places = ['雾门', '苔廊', '镜湖', '火窟', '冰井', '风塔', '星阶', '影庭', '王座'];
const parts = ['外围', '深处', '尽头'];
export const SECRET_STAGES = places.length * PER_GROUP;

/** Role level at which a stage is meant to be passed. */
export const levelOfSecret = (stage: number): number =>
  FIRST + ((LAST - FIRST) * (stage - 1)) / (SECRET_STAGES - 1);
export const easeOf = (difficulty: number): number => eases[difficulty - 1]!;

/** The farthest stage that a role of a level passes easily. */
export const secretAt = (level: number): number =>
  Math.max(
    0,
    Math.min(SECRET_STAGES, Math.floor(1 + ((SECRET_STAGES - 1) * (level - FIRST)) / (LAST - FIRST))),
  );

export default table<SecretAreaRow>(
  range(1, SECRET_STAGES).flatMap(stage =>
    range(1, DIFFICULTIES).map(difficulty => ({
      id: DIFFICULTIES * (stage - 1) + difficulty,
      instanceId: stage,
      difficulty,
      group: Math.ceil(stage / PER_GROUP),
      name: places[Math.ceil(stage / PER_GROUP) - 1]! + parts[(stage - 1) % PER_GROUP],
      icon: 1004 + ((5 * stage) % 11),
      // The last stage of a group asks for more than a victory
      passCondition: stage % PER_GROUP ? 0 : 1 + (Math.ceil(stage / PER_GROUP) % 3),
      bossReward: items(
        [SCORE, difficulty * (8 + stage)],
        [HERO_EXP, neat((difficulty * idleCoins(levelOfSecret(stage))) / 12)],
        [FOOD + Math.floor((KINDS_OF_FOOD * (stage - 1)) / SECRET_STAGES), difficulty],
      ),
    })),
  ),
);
