/*
 * Turns the wheel of fortune and gives rewards for the points collected on it. A turn is paid
 * first, by the free turn's clock or in diamonds, and only then does turnWheel draw the prize and
 * add coins and points.
 */
import { boughtWith } from '~/data/draws';
import {
  DOUBLE_POINTS,
  isFree,
  lackOf,
  type Mode,
  modes,
  pointRewards,
  priceOf,
  prizesOf,
} from '~/data/events/roulette';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { DIAMONDS } from '../tables/kit';
import { give, giveOne, payOne } from '../things';
import type { World } from '../world';
import { periodOf } from './schedule';
import { draw } from './verbs';

/** The wheel of fortune is always there. */

const POINTS = 10_014;
const TOO_EARLY = -1;

/** One turn, however it was paid. */
export function turnWheel(me: Player, mode: Mode, world: World) {
  // A prize without a weight counts as 0, so that draw gets a number for each row.
  const { id, reward } = draw(prizesOf(mode).map(row => ({ ...row, weight: row.weight ?? 0 })));
  const coins = boughtWith(mode.thousands);
  giveOne(me, coins.id, coins.num);
  // Points are doubled while that event runs for this player: 10 become 20.
  giveOne(me, POINTS, mode.points * (periodOf(world, DOUBLE_POINTS, me) ? 2 : 1));
  return { id, itemVoList: give(me, reward) };
}

export const roulette: Handlers = {
  luckRoulette(me, { type }, world) {
    const mode = modes.find(one => one.type === type) ?? refuse();
    const { welfare } = me.own;
    if (lackOf(mode, me)) refuse(TOO_EARLY);
    const now = world.seconds();
    // Only free turns move the clock of free turns
    if (isFree(mode, me, welfare, now)) welfare[mode.last] = now;
    else payOne(me, DIAMONDS, priceOf(mode));
    return turnWheel(me, mode, world);
  },

  getLuckRouletteScoreReward(me, { id }) {
    const { luckRouletteSourceRewardLogList: taken } = me.own.welfare;
    const row = pointRewards().find(one => one.id === id) ?? refuse();
    // Here a row's weight is the score it asks for, not its odds. The score is only compared and
    // not spent, so one score can reach several rewards, each once.
    if (taken.includes(id) || me.luckSource < (row.weight ?? 0)) refuse();
    taken.push(id);
    return { itemVoList: give(me, row.reward) };
  },
};
