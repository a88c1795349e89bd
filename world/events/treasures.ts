/*
 * Turns diamonds spent into draws from a weighted pool, and draws into points that open boxes.
 * Draws earned are worked out afresh from the ledger, and the notes of the period hold only how
 * many were used, the score and the boxes taken. A draw adds points and is told to all if its
 * weight is low; the shared log is filled from the same rare rows. Boxes ask for a score but don't
 * use it up.
 */
import {
  FIRST_BOX,
  mostDraws,
  perDraw,
  pointsOf,
  treasureBoxes,
  treasurePrizes,
} from '~/data/events/treasures';
import { readItems } from '~/data/kit/textLists';
import type { Fields } from '~/net/codec';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { give } from '../things';
import type { World } from '../world';
import { pagesIn } from './ledger';
import { type Line, sharedLog, tellAll } from './log';
import { notesOf } from './notes';
import { type Period, runningPeriod } from './schedule';
import { claim, draw } from './verbs';

/** Draws for who spends diamonds, and boxes for their points. */

const EVENT = 58;
const NONE_LEFT = -1;
const OFTEN = 1800;
/** What is drawn less often is told to all. */
const RARE = 20;

const notes = (me: Player, period: Period) => notesOf(me, period, () => ({ score: 0 }));

/** Draws that were earned: the diamonds of each day count by themselves. */
const earned = (me: Player, period: Period): number =>
  Math.min(
    mostDraws(),
    pagesIn(me, period).reduce(
      (sum, { spent }) =>
        sum + Math.floor(Object.values(spent).reduce((all, one) => all + one, 0) / perDraw()),
      0,
    ),
  );

/**
 * `nums` are draws ready to use, `times` those that spending can still earn. With a most of 50, 12
 * earned and 5 used, that is 7 and 38.
 */
const stateOf = (me: Player, period: Period) => {
  const { draws, score } = notes(me, period);
  const all = earned(me, period);
  return { nums: Math.max(0, all - draws), times: mostDraws() - all, score };
};

/**
 * Announcements show one thing, so only the first item of a reward counts here; the player is
 * still given the full reward.
 */
const thingOf = (reward: string) => readItems(reward)[0]!;

export const treasureLog = (world: World, period: Period): Line[] =>
  sharedLog(world, period, {
    every: OFTEN,
    wins: chance =>
      thingOf(
        draw(
          treasurePrizes().filter(({ weight }) => weight <= RARE),
          chance,
        ).reward,
      ),
  });

/** One draw; those for adverts are no draws of the player's own. */
export function drawTreasure(me: Player, world: World): Fields<'threeCountriesLuckActivityBack'> {
  // Neither checks nor counts the draws left: a caller that uses up an earned draw must do both
  // first.
  const period = runningPeriod(world, EVENT, me);
  const { id, reward, weight } = draw(treasurePrizes());
  // Added before the state is read for the answer, so the score sent back already includes these
  // points.
  notes(me, period).score += pointsOf();
  if (weight <= RARE) tellAll(world, period, me, [thingOf(reward)]);
  return { id, itemVoList: give(me, reward), ...stateOf(me, period) };
}

export const treasures: Handlers = {
  threeCountriesInfoActivity(me, _, world) {
    const period = runningPeriod(world, EVENT, me);
    const { taken } = notes(me, period);
    return {
      ...stateOf(me, period),
      box: treasureBoxes().map(({ id }) => Number(taken.includes(id))),
    };
  },

  threeCountriesLuckActivity(me, _, world) {
    const period = runningPeriod(world, EVENT, me);
    if (!stateOf(me, period).nums) refuse(NONE_LEFT);
    // Counted before drawing so that `nums` in the answer is already one lower.
    notes(me, period).draws++;
    return drawTreasure(me, world);
  },

  threeCountriesBoxActivity(me, { boxId }, world) {
    const period = runningPeriod(world, EVENT, me);
    // Boxes are numbered from `FIRST_BOX`, which stands for the first row. A number outside the
    // table finds no row and is refused.
    const row = treasureBoxes()[boxId - FIRST_BOX] ?? refuse();
    // `claim` refuses with -1 if the box was taken and -2 if the score is too low. It notes the
    // row's id, which the info command turns into a 1 for that box.
    return claim(me, period, { id: row.id, rewards: row.reward }, notes(me, period).score >= row.scorc);
  },
};
