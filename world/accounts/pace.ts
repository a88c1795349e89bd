import { infoOf } from '~/data/itemKinds';
import type { Player } from '../player';
import { powerOf } from '../power';
import { standAt } from '../progress';
import { BEFORE_FIRST, levelAt, powerAt, STAGES } from '../tables/road';
import { functionOpen } from '../wear';
import { climbDungeons } from './ladders';
import { dress, dropSpare, learn, petOf, setStones, tame } from './outfit';
import { train } from './training';

/** How far the world's own people are at their level, and how they grow with it. */

const LAST_TITLE = 45;
const BEST_STAR = 7;
const BEST_FROM = 130;
/** Steps from untrained to fully trained. */
const STEPS = 20;
const MATRIX = 32;
const LEVELS_A_TALENT = 6;
const LEVELS_A_STONE = 25;

/** The best that somebody of a level may have. With the last star alone a team is as strong as one of this level. */
export const starAt = (level: number): number =>
  Math.min(level < BEST_FROM ? BEST_STAR - 1 : BEST_STAR, 2 + Math.floor(level / 22));

/** The last stage that is meant to be won up to a level. */
export function stageAt(level: number): number {
  let stage = 1;
  while (stage < STAGES && levelAt(stage + 1) <= level) stage++;
  return stage;
}

/** Lets somebody stand behind a stage, with the rank that belongs to it. */
export function comeTo(me: Player, stage: number): void {
  me.title = Math.min(LAST_TITLE, Math.floor((stage / 8) ** (2 / 3)));
  standAt(me, BEFORE_FIRST + stage);
}

/** Talents, and stones in the formation once it can hold any: the better, the later somebody came to them. */
export function formUp(me: Player): void {
  learn(me, Math.floor(me.level / LEVELS_A_TALENT));
  if (functionOpen(me, MATRIX) && !me.equipMatrixStone.some(Boolean))
    setStones(me, Math.floor(me.level / LEVELS_A_STONE));
}

/** Trains on, a little in every way, until somebody is as strong as the road is at this level. */
export function keepPace(me: Player): void {
  const { level, own } = me;
  train(me, { heroLevel: level, skill: level, strengthening: level });
  while (own.trained < STEPS && powerOf(me) < powerAt(level)) {
    own.trained++;
    const part = (top: number) => Math.ceil((top * own.trained) / STEPS);
    train(me, {
      advancement: part(70),
      awakening: part(10),
      emblems: part(100),
      refining: part(20),
      relicLevel: part(level),
      runeLevel: part(40),
    });
  }
}

/** A new level: it is used, and better gear takes the place of what has nothing more to give. */
export function rise(me: Player, level: number): void {
  me.level = level;
  for (const pet of me.petList) pet.level = level;
  if (!me.petList.length) tame(me, [petOf(me.userId)], level);
  formUp(me);
  keepPace(me);
  const star = starAt(level);
  const worn = infoOf(me.equipmentList[0]?.equipmentId ?? 0)?.star ?? star;
  if (me.own.trained === STEPS && worn < star) {
    dress(me, star);
    dropSpare(me);
    me.own.trained = 0;
    keepPace(me);
  }
  climbDungeons(me);
}
