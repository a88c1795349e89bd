import {
  type ClaimLadder,
  claimedBy,
  type Figure,
  ladderOf,
  ladders,
  stepsOf,
  toldOf,
} from '~/data/events/ladders';
import { Claim } from '~/data/kit/ladder';
import { amountOf } from '~/data/kit/money';
import modelData from '~/data/modelData';
import type { CommandName } from '~/net/cmdConfig';
import type { Handler, Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { Counts } from '../tables/Tasks';
import type { World } from '../world';
import { festivalPoints } from './festivalPoints';
import { daysThere, doneIn, pagesIn, paidIn, spentIn } from './ledger';
import { notesOf } from './notes';
import { racePoints } from './racePoints';
import { dayOf, type Period, periodOf, setOf } from './schedule';
import { claim, type Waiting, waitingIn } from './verbs';

/** Events that reward an amount: all of them follow from the table of ladders and from the ledger. */

const figures: Record<Figure, (me: Player, period: Period) => number> = {
  paid: paidIn,
  paidToday: paidIn,
  daysPaid: (me, period) => pagesIn(me, period).filter(({ paid }) => paid.length).length,
  // The game writes diamonds spent as it does money
  spent: (me, period) => amountOf(spentIn(me, period)),
  heroDraws: (me, period) => doneIn(me, period, Counts.RECRUIT),
  gearDraws: (me, period) => doneIn(me, period, Counts.SEEK_EQUIPMENT),
  racePoints,
  daysThere,
  festivalPoints,
};

const CLOSED = -3;
const all = Object.values<ClaimLadder>(ladders);

/** The period of which a ladder counts the figure: that of its event, or the present day of it. */
function periodFor(me: Player, { event, counts }: ClaimLadder, world: World): Period | undefined {
  const period = periodOf(world, event, me);
  return period && counts === 'paidToday' ? dayOf(world, period) : period;
}

/** The set of rows that runs in this period. */
function setIn({ event, rows, set }: ClaimLadder, world: World, me: Player): number | undefined {
  const period = set ? periodOf(world, event, me) : undefined;
  const steps = rows?.() ?? modelData.getRechargeActivitysByType(event);
  return (
    period &&
    (period.param ||
      setOf(
        period,
        steps.map(({ index = 1 }) => index),
      ))
  );
}

/** How far a player is on a ladder. */
export const reachedOn = (me: Player, ladder: ClaimLadder, world: World): number => {
  const period = periodFor(me, ladder, world);
  return period ? figures[ladder.counts](me, period) : 0;
};

/** The rewards of a ladder that a player has taken; several of an event share its notes. */
export const takenOn = (me: Player, ladder: ClaimLadder, world: World): number[] => {
  const period = periodFor(me, ladder, world);
  const own = new Set(ladder.rows?.().map(({ id }) => id));
  return period ? notesOf(me, period).taken.filter(id => !ladder.rows || own.has(id)) : [];
};

/** A ladder as the game is told of it. */
export const toldOn = (me: Player, ladder: ClaimLadder, world: World): object => {
  return toldOf(ladder, {
    reached: reachedOn(me, ladder, world),
    taken: takenOn(me, ladder, world),
    set: setIn(ladder, world, me),
  });
};

/** What the ladders add to a command's answer. Some are asked for by the type of their event. */
export function laddersIn(command: CommandName, me: Player, world: World, type?: number): object {
  const ladder = type && ladderOf(type);
  const wanted = type ? (ladder ? [ladder] : []) : all;
  return Object.assign(
    {},
    ...wanted.filter(({ record }) => record === command).map(one => toldOn(me, one, world)),
  );
}

/**
 * Claims a reward of a ladder. Answers nothing when the command means none of them: events of another kind share some
 * commands, and enter these in `world/commands`: `claimStep('…', me, body, world) ?? …`.
 */
export function claimStep(
  command: CommandName,
  me: Player,
  body: { id: number; type?: number },
  world: World,
): ReturnType<typeof claim> | undefined {
  const found = claimedBy(command, body);
  if (!found) return undefined;
  const { ladder, step } = found;
  const period = periodFor(me, ladder, world) ?? refuse(CLOSED);
  const set = setIn(ladder, world, me);
  if (set !== undefined && (step as { index?: number }).index !== set) refuse(CLOSED);
  return claim(me, period, step, reachedOn(me, ladder, world) >= step.needCharge);
}

/** What waits on all ladders: that for which the game shows dots. */
export const unclaimedSteps = (me: Player, world: World): Waiting[] =>
  all.flatMap(ladder => {
    const period = periodFor(me, ladder, world);
    if (!period) return [];
    const steps = stepsOf(ladder, toldOn(me, ladder, world));
    return waitingIn(
      me,
      period,
      steps.filter(({ state }) => state === Claim.Ready),
    );
  });

/** The commands by which rewards of ladders are claimed. */
export const ladderClaims: Handlers = Object.fromEntries(
  [...new Set(all.map(({ claim }) => claim))].map(command => [
    command,
    ((me, body, world) =>
      claimStep(command, me, body as { id: number }, world) ?? refuse()) as Handler<CommandName>,
  ]),
);
