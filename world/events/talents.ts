/*
 * Sells shots at a goal, one or ten at a time, and pays out a base prize times a multiple drawn by
 * weight. The turn of the period chooses a group, and the group settles both the base prize and
 * the rows to draw from. Rows at or above the great multiple are told to all players when they are
 * won, and the shared log draws its lines from those same rows. Cards can also be bought ahead for
 * diamonds.
 */
import { boughtWith } from '~/data/draws';
import { baseOf, CARD, cardPrice } from '~/data/events/talents';
import modelData from '~/data/modelData';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { DIAMONDS } from '../tables/kit';
import { countOf, giveOne, payOne } from '../things';
import type { World } from '../world';
import { type Line, sharedLog, tellAll } from './log';
import { type Period, periodOf, runningPeriod } from './schedule';
import { draw } from './verbs';

/** Shots at a goal, each for a card. */

const EVENT = 57;
const GROUPS = 5;
const MOST_CARDS = 1000;
/** From then on all players are told of it. */
const GREAT = 60;
/** The others are as lucky once in so many seconds. */
const OFTEN = 3600;

/**
 * Groups count from 1 and come round again: turn 0 gives 1, turn 4 gives 5, turn 5 gives 1.
 */
const groupOf = ({ turn }: Period): number => 1 + (turn % GROUPS);

/** The rewards of the present run. */
export function talentsOf(me: Player, world: World): { talentRewardGroup?: number } {
  const period = periodOf(world, EVENT, me);
  return period ? { talentRewardGroup: groupOf(period) } : {};
}

export const talentLog = (world: World, period: Period): Line[] => {
  const { id, num } = baseOf(groupOf(period))!;
  const great = modelData.getTalentRewardByDate(groupOf(period)).filter(({ multiple }) => multiple >= GREAT);
  return sharedLog(world, period, {
    every: OFTEN,
    wins: chance => ({ id, num: num * draw(great, chance).multiple }),
  });
};

export const talents: Handlers = {
  /** Cards that are missing are bought along. */
  talentRewardActivity(me, { times }, world) {
    const period = runningPeriod(world, EVENT, me);
    if (times !== 1 && times !== 10) refuse();
    // With 4 cards and 10 shots, 6 are paid at the card price in diamonds and then the 4 cards go.
    const cards = Math.min(times, countOf(me, CARD));
    payOne(me, DIAMONDS, (times - cards) * cardPrice());
    if (cards) payOne(me, CARD, cards);
    // One row counts for the whole round, so ten shots share a single multiple. A base of 5 with
    // multiple 60 gives 5 * 60 * 10 = 3000.
    const row = draw(modelData.getTalentRewardByDate(groupOf(period)));
    const { id, num } = baseOf(groupOf(period))!;
    const coins = boughtWith(times);
    giveOne(me, coins.id, coins.num);
    const won = { id, num: num * row.multiple * times };
    if (row.multiple >= GREAT) tellAll(world, period, me, [won]);
    return { itemVoList: [giveOne(me, won.id, won.num)], index: row.id };
  },

  buyConnectedCoins(me, { nums }, world) {
    runningPeriod(world, EVENT, me);
    // Written as a negation so that NaN or a missing number is refused too; every comparison with
    // those is false.
    if (!(nums >= 1 && nums <= MOST_CARDS)) refuse();
    payOne(me, DIAMONDS, nums * cardPrice());
    return { itemVoList: [giveOne(me, CARD, nums)] };
  },
};
