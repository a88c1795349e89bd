import { down, order } from '~/data/kit/order';
import modelData from '~/data/modelData';
import type { Player } from '../player';
import { functionOpen } from '../wear';
import type { World } from '../world';
import { ranked } from './ladders';
import { readers, sendPrizes } from './letters';
import { enter, Line, leave, type Mines, place, tell, work, zoneOf } from './mineField';
import { visit } from './mineFights';
import { moments } from './moments';
import { type Mode, type Phase, phaseOf, sharedIn, startingAt } from './phases';

/** The days and weeks of the mines. All that happens there goes on with the clock, whenever somebody asks. */

export const OPENS = 36;
const HOUR = 3600;
const OPEN = 18 * HOUR;
const MONDAY = 1;
/** Letters and rows of the prizes: for players and for servers. */
const Prizes = { player: { mail: 70, type: 1 }, server: { mail: 71, type: 2 } };
/** One of the world's people comes to some mine once in so many seconds. */
const VISITS = 90;

/** From eight in the morning until two at night. */
export const mines: Mode = {
  name: 'mines',
  round: startingAt(() => ['08:00']),
  phases: () => ({ open: OPEN, closed: 0 }),
  begins: { closed: endDay },
};

/** The servers' ranking goes on from Monday morning until the night after Sunday. */
export const mineWeek: Mode = {
  name: 'mineWeek',
  round: startingAt(() => ['08:00'], MONDAY),
  phases: () => ({ open: 6 * 24 * HOUR + OPEN, settling: 0 }),
  begins: { settling: (world, phase) => payWeek(world, phase.round) },
};

interface Week {
  /** Scores of all days that are over, by server. */
  scores: Record<number, number>;
  isPaid: boolean;
}

const folk = (world: World): Player[] =>
  world.players().filter(one => !one.own.login && functionOpen(one, OPENS));

/** A sample account digs already when it first comes here, beside people of its server who have the next mine, too. */
export function settleIn(world: World, me: Player): void {
  const { enters } = me.own.mines;
  const phase = phaseOf(world, mines);
  if (!enters || phase.name !== 'open') return;
  me.own.mines.enters = 0;
  const field = minesOf(world, phase);
  const mates = folk(world).filter(({ own }) => own.zone === me.own.zone);
  for (const id of [enters, enters + 1]) delete field.miners[id];
  for (const [id, one] of [
    [enters, me],
    [enters, mates[0]],
    [enters + 1, mates[1]],
  ] as const)
    if (one) enter(field, id, one.userId, field.seen);
}

/** A player is gone. */
export function leaveMines(world: World, userId: number): void {
  const field = world.state.rounds[mines.name]?.shared as Mines | undefined;
  if (field) leave(field, userId);
}

/** The mines of a day after all that has happened there. */
export function minesOf(world: World, phase: Phase = phaseOf(world, mines)): Mines {
  const field = sharedIn(
    world,
    phase,
    (): Mines => ({ miners: {}, scores: {}, seen: phase.begun, isPaid: false }),
  );
  const to = Math.min(world.seconds(), phase.begun + OPEN);
  if (field.isPaid || to <= field.seen) return field;
  const people = folk(world);
  for (const { at, chance } of moments(`mines ${phase.round}`, VISITS, field.seen, to)) {
    work(world, field, at);
    visit(world, field, people, at, chance);
  }
  work(world, field, to);
  return field;
}

// Scores ------------------------------------------------------------------------------------------------------

const best = order<[number, number]>(down(([, score]) => score));

/** The players of a day, the best in front. */
export const ranking = ({ scores }: Mines): [userId: number, score: number][] =>
  Object.entries(scores)
    .map(([id, score]): [number, number] => [Number(id), Math.floor(score)])
    .filter(([, score]) => score > 0)
    .sort(best);

/** Enters what a player has dug today among the score that can be spent. */
export function book(me: Player, { scores }: Mines, { round }: Pick<Phase, 'round'>): void {
  const own = me.own.mines;
  const dug = Math.floor(scores[me.userId] ?? 0);
  // With the clock set back a round begins anew
  if (own.round !== round || dug < own.booked) Object.assign(own, { round, booked: 0 });
  if (dug === own.booked) return;
  own.score += dug - own.booked;
  own.booked = dug;
}

const blankWeek = (): Week => ({ scores: {}, isPaid: false });

/** The week of a moment. The one before is paid at the latest when the next one begins. */
function weekAt(world: World, at: number): Week {
  const phase = phaseOf(world, mineWeek, at);
  const kept = world.state.rounds[mineWeek.name];
  if (kept && kept.round !== phase.round) payWeek(world, kept.round);
  return sharedIn(world, phase, blankWeek);
}

function add(scores: Record<number, number>, world: World, day: Mines): Record<number, number> {
  for (const [id, score] of ranking(day)) {
    const zone = zoneOf(world, id);
    scores[zone] = (scores[zone] ?? 0) + score;
  }
  return scores;
}

/** The servers of a week, the best in front. */
function servers(world: World, { scores }: Week): [zone: number, score: number][] {
  const today = phaseOf(world, mines);
  const day = world.state.rounds[mines.name]?.round === today.round ? minesOf(world, today) : undefined;
  const all = day && !day.isPaid ? add({ ...scores }, world, day) : scores;
  return ranked(all);
}
export function serverRanking(world: World): [zone: number, score: number][] {
  const today = phaseOf(world, mines);
  minesOf(world, today);
  return servers(world, weekAt(world, today.begun));
}

/** Two at night: all go home, and the best of the day get their letters. */
function endDay(world: World, phase: Phase): void {
  const day = minesOf(world, phase);
  if (day.isPaid) return;
  for (const [id, list] of Object.entries(day.miners))
    for (const one of list) tell(world, one.id, Line.CLOSED, [place(Number(id))], phase.since);
  day.miners = {};
  const places = ranking(day).map(([id]) => id);
  for (const id of readers(world)) if (places.includes(id)) world.edit(id, them => book(them, day, phase));
  const { mail, type } = Prizes.player;
  sendPrizes(world, { mail, time: phase.since }, places, modelData.getMineRankAwardsByType(type));
  add(weekAt(world, phase.begun).scores, world, day);
  day.isPaid = true;
}

/** Everybody of a server gets its prize who can dig. */
function payWeek(world: World, round: number): void {
  const kept = world.state.rounds[mineWeek.name];
  const week = kept?.shared as Week | undefined;
  if (!week || kept?.round !== round || week.isPaid) return;
  week.isPaid = true;
  const { mail, type } = Prizes.server;
  const ids = readers(world).filter(id => functionOpen(world.state.players[id]!, OPENS));
  const places = servers(world, week).map(([zone]) => ids.filter(id => zoneOf(world, id) === zone));
  sendPrizes(world, { mail }, places, modelData.getMineRankAwardsByType(type));
}
