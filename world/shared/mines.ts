import { linkBonuses, PAGES, perMinute, roomIn, STAY } from '~/contests/mine/rules';
import FightType from '~/data/enums/FightType';
import { holds } from '~/data/kit/brackets';
import { down, order } from '~/data/kit/order';
import modelData from '~/data/modelData';
import type { MineRow } from '~/data/rows';
import type { RandomSource } from '~/engine/random';
import { defendersLeft, fight, foes, type Side } from '../battle';
import type { Player } from '../player';
import { sideNow } from '../verbs';
import { functionOpen } from '../wear';
import type { World } from '../world';
import { readers, sendLetter } from './letters';
import { note } from './logs';
import { moments } from './moments';
import { type Mode, type Phase, phaseOf, sharedIn, startingAt } from './phases';
import { byStrength } from './rivals';

/**
 * Mines that servers take from one another: who digs where, and what it brings. All of it goes on with the clock,
 * whenever somebody asks.
 */

export const OPENS = 36;
const HOUR = 3600;
const OPEN = 18 * HOUR;
const MONDAY = 1;
const LOG = 16;
/** Letters and rows of the prizes: for players and for servers. */
const Prizes = { player: { mail: 70, type: 1 }, server: { mail: 71, type: 2 } };

const Line = {
  TOOK: 16_001,
  JOINED: 16_002,
  SEIZED: 16_003,
  WON: 16_004,
  LOST: 16_005,
  REPELLED: 16_006,
  HELD: 16_007,
  BEATEN: 16_008,
  DRIVEN: 16_009,
  DONE: 16_010,
  CLOSED: 16_011,
};

/** Somebody who digs. */
export interface Miner {
  id: number;
  since: number;
  /** Life that attacks have left of the heroes, by tile: it doesn't come back here. */
  hurt?: Record<number, number>;
  /** The same as a share of all; 0 for who is beaten. */
  life: number;
}

/** All mines of a day. */
interface Mines {
  /** Who digs, by mine. All in one are of the same server. */
  miners: Record<number, Miner[]>;
  scores: Record<number, number>;
  /** Up to when all this has happened. */
  seen: number;
  isPaid: boolean;
}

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

const rows = (): MineRow[] => Object.values(modelData.data?.Mines ?? {});
export const mineRow = (id: number): MineRow | undefined => modelData.getCrossMinesById(id) ?? undefined;

const playerIn = (world: World, { id }: Miner): Player | undefined => world.state.players[id];
const zoneOf = (world: World, userId: number): number => world.state.players[userId]?.own.zone ?? 0;

/** The server that holds a mine; 0 for a free one. */
export const holderOf = (world: World, { miners }: Mines, mineId: number): number =>
  miners[mineId]?.[0] ? zoneOf(world, miners[mineId][0].id) : 0;

/** Where a player digs. */
export const mineOf = ({ miners }: Mines, userId: number): number =>
  Number(Object.keys(miners).find(id => miners[Number(id)]!.some(one => one.id === userId)) ?? 0);

/** Bonuses of all mines for linked neighbours, in hundredths of a percent. */
export function bonuses(world: World, field: Mines): Record<number, number> {
  const found: Record<number, number> = {};
  for (let page = 1; page <= PAGES; page++) {
    const mines = modelData.getCrossMinesByPage(page);
    linkBonuses(mines.map(({ id }) => holderOf(world, field, id))).forEach((bonus, at) => {
      found[mines[at]!.id] = bonus;
    });
  }
  return found;
}

// What players read ------------------------------------------------------------------------------------------

const named = ({ userName }: Player): string => `6|${userName}`;
const fullyNamed = (player: Player): string[] => [`18|${player.own.zone}`, named(player)];
const place = (mineId: number): string => `19|${mineId}`;

/** A line in the log of who is played; the world's own people keep none. */
function tell(world: World, userId: number, line: number, values: string[], time: number): void {
  if (world.state.players[userId]?.own.login) world.edit(userId, them => note(them, LOG, line, values, time));
}

export const logOf = (me: Player) => me.own.logs[LOG] ?? [];

// Digging ----------------------------------------------------------------------------------------------------

/** Who has to stop next, and where. */
function nextDone({ miners }: Mines): { mineId: number; miner: Miner } | undefined {
  let found: { mineId: number; miner: Miner } | undefined;
  for (const [id, list] of Object.entries(miners))
    for (const miner of list)
      if (!found || miner.since < found.miner.since) found = { mineId: Number(id), miner };
  return found;
}

function dig(world: World, field: Mines, to: number): void {
  const seconds = to - field.seen;
  if (seconds <= 0) return;
  field.seen = to;
  const linked = bonuses(world, field);
  for (const [id, list] of Object.entries(field.miners)) {
    const rate = perMinute[mineRow(Number(id))?.type ?? 0]! / 60;
    const gain = rate * seconds * (1 + linked[Number(id)]! / 10_000);
    for (const { id: miner } of list) field.scores[miner] = (field.scores[miner] ?? 0) + gain;
  }
}

/** All dig up to a moment; whoever has been there for long enough goes. */
function work(world: World, field: Mines, to: number): void {
  for (;;) {
    const done = nextDone(field);
    const end = done ? done.miner.since + STAY : Number.POSITIVE_INFINITY;
    dig(world, field, Math.min(end, to));
    if (!done || end > to) return;
    leave(field, done.miner.id);
    tell(world, done.miner.id, Line.DONE, [place(done.mineId)], end);
  }
}

function leave({ miners }: Mines, userId: number): void {
  for (const [id, list] of Object.entries(miners)) {
    const left = list.filter(one => one.id !== userId);
    if (left.length) miners[Number(id)] = left;
    else delete miners[Number(id)];
  }
}

function enter(field: Mines, mineId: number, userId: number, since: number): void {
  leave(field, userId);
  field.miners[mineId] = [...(field.miners[mineId] ?? []), { id: userId, since, life: 1 }];
}

// Fighting ---------------------------------------------------------------------------------------------------

/** Who guards a free mine, beside a team of the attacker's level. */
const guards = [1010, 1008, 1009, 1004, 1005];
const eases = [0, 0.3, 0.36, 0.42, 0.5];

/** A miner's formation as earlier attacks have left it. */
function sideOfMiner(miner: Miner, player: Player): Side {
  const side = sideNow(player);
  const heroes = side.heroes.map(hero => ({ ...hero, hp: miner.hurt?.[hero.tile] ?? hero.attr.hpMax }));
  const standing = heroes.filter(({ hp }) => hp > 0);
  return { ...side, heroes: standing.length ? standing : heroes };
}

function wound(miner: Miner, player: Player, record: ReturnType<typeof fight>): void {
  const left = defendersLeft(record);
  const { heroes } = sideNow(player);
  miner.hurt = Object.fromEntries(heroes.map(({ tile }) => [tile, left[tile] ?? 0]));
  const sum = heroes.reduce((most, { attr }) => most + attr.hpMax, 0);
  const life = heroes.reduce((all, { tile }) => all + miner.hurt![tile]!, 0) / sum;
  miner.life = record.fightResult.winResult ? Math.min(1, Math.max(0.01, life)) : 0;
}

/** Fights one of the miners. Answers the battle. */
function duel(attacker: Player, miner: Miner, them: Player, chance: RandomSource): ReturnType<typeof fight> {
  const record = fight(FightType.MINE_WARFARE, sideNow(attacker), sideOfMiner(miner, them), chance);
  wound(miner, them, record);
  return record;
}

/** Between the world's own people strength and luck decide. */
function brawl(attacker: Player, miner: Miner, them: Player, chance: RandomSource): boolean {
  const isWon = attacker.capacity * chance() > miner.life * them.capacity * chance();
  miner.life = isWon ? 0 : miner.life * (0.5 + 0.5 * chance());
  return isWon;
}

/** Somebody of another server was fought: both sides read of it, and after the last one the mine changes hands. */
function settle(
  world: World,
  field: Mines,
  mineId: number,
  [attacker, miner]: [Player, Miner],
  isWon: boolean,
  at: number,
): void {
  const them = playerIn(world, miner)!;
  const here = place(mineId);
  const miners = field.miners[mineId]!;
  const falls = isWon && !miners.some(({ life }) => life > 0);
  if (!isWon) {
    tell(world, attacker.userId, Line.LOST, [here, ...fullyNamed(them)], at);
    tell(world, them.userId, Line.HELD, [...fullyNamed(attacker), here], at);
  } else if (!falls) {
    tell(world, attacker.userId, Line.WON, [here, ...fullyNamed(them)], at);
    tell(world, them.userId, Line.BEATEN, [...fullyNamed(attacker), here], at);
  }
  if (!falls) return;
  tell(world, attacker.userId, Line.SEIZED, [`18|${them.own.zone}`, here], at);
  for (const { id } of miners) tell(world, id, Line.DRIVEN, [...fullyNamed(attacker), here], at);
  delete field.miners[mineId];
  enter(field, mineId, attacker.userId, at);
}

/** What a press of a player on a mine does: `full` when there is no room left beside his own people. */
export function attack(world: World, field: Mines, me: Player, { id, type }: MineRow, now: number) {
  const miners = field.miners[id] ?? [];
  if (!miners.length) {
    const record = fight(
      FightType.MINE_WARFARE_NPC,
      sideNow(me),
      foes(guards, me.level, eases[type]!, true),
      Math.random,
    );
    const isWon = !record.fightResult.winResult;
    if (isWon) enter(field, id, me.userId, now);
    tell(world, me.userId, isWon ? Line.TOOK : Line.REPELLED, [place(id)], now);
    return { record };
  }
  if (holderOf(world, field, id) === me.own.zone) {
    if (miners.length >= roomIn(type)) return { full: true };
    enter(field, id, me.userId, now);
    tell(world, me.userId, Line.JOINED, [place(id)], now);
    return {};
  }
  const miner = miners.find(({ life }) => life > 0) ?? miners[0]!;
  const record = duel(me, miner, playerIn(world, miner)!, Math.random);
  settle(world, field, id, [me, miner], !record.fightResult.winResult, now);
  return { record };
}

// The world's own people -------------------------------------------------------------------------------------

/** One of them comes to some mine once in so many seconds; who digs already seldom looks for a better place. */
const VISITS = 90;
const RESTLESS = 0.15;
const BEATS_GUARDS = 0.8;
/** Who storms a player's mine feels this much stronger, and is one of so many near that strength. */
const DARING = 1.1;
const FITTING = 8;

function visit(
  world: World,
  field: Mines,
  people: readonly Player[],
  at: number,
  chance: RandomSource,
): void {
  const all = rows();
  const { id: mineId, type } = all[Math.floor(chance() * all.length)]!;
  const miners = field.miners[mineId] ?? [];
  const holder = holderOf(world, field, mineId);
  const played = miners.map(one => playerIn(world, one)!).find(({ own }) => own.login);
  const others = played && people.filter(({ own }) => own.zone !== holder);
  const able = others ? byStrength(others, DARING * played.capacity).slice(0, FITTING) : people;
  const visitor = able[Math.floor(chance() * able.length)];
  if (!visitor || (mineOf(field, visitor.userId) && chance() > RESTLESS)) return;
  if (!miners.length) {
    if (chance() < BEATS_GUARDS) enter(field, mineId, visitor.userId, at);
    return;
  }
  if (holder === visitor.own.zone) {
    if (miners.length < roomIn(type)) enter(field, mineId, visitor.userId, at);
    return;
  }
  // One after the other, as far as it goes
  for (const miner of miners.filter(({ life }) => life > 0)) {
    const them = playerIn(world, miner)!;
    const isWon = them.own.login
      ? !duel(visitor, miner, them, chance).fightResult.winResult
      : brawl(visitor, miner, them, chance);
    settle(world, field, mineId, [visitor, miner], isWon, at);
    if (!isWon) return;
  }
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

// Scores -----------------------------------------------------------------------------------------------------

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
  if (own.round !== round) Object.assign(own, { round, booked: 0 });
  const dug = Math.floor(scores[me.userId] ?? 0);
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
  return Object.entries(all)
    .map(([zone, score]): [number, number] => [Number(zone), score])
    .sort(best);
}
export function serverRanking(world: World): [zone: number, score: number][] {
  const today = phaseOf(world, mines);
  minesOf(world, today);
  return servers(world, weekAt(world, today.begun));
}

const awardOf = (type: number, rank: number): string | undefined =>
  modelData.getMineRankAwardsByType(type).find(({ ranking }) => holds(ranking, rank))?.award;

/** Two at night: all go home, and the best of the day get their letters. */
function endDay(world: World, phase: Phase): void {
  const day = minesOf(world, phase);
  if (day.isPaid) return;
  for (const [id, list] of Object.entries(day.miners))
    for (const one of list) tell(world, one.id, Line.CLOSED, [place(Number(id))], phase.since);
  day.miners = {};
  const ids = new Set(readers(world));
  const { mail, type } = Prizes.player;
  ranking(day).forEach(([id], i) => {
    if (!ids.has(id)) return;
    world.edit(id, them => book(them, day, phase));
    const rewards = awardOf(type, i + 1);
    if (rewards) sendLetter(world, id, { mail, values: [i + 1], rewards, time: phase.since });
  });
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
  servers(world, week).forEach(([zone], i) => {
    const rewards = awardOf(type, i + 1);
    const theirs = ids.filter(id => zoneOf(world, id) === zone);
    if (rewards && theirs.length) sendLetter(world, theirs, { mail, values: [i + 1], rewards });
  });
}
