import { DAY } from '~/data/kit/days';
import { JoinWay, Post } from '~/data/legions';
import modelData from '~/data/modelData';
import type { Player } from '../player';
import { inhabited } from '../servers';
import { Deed } from '../tables/CorpsLogs';
import type { World } from '../world';
import { claimants, isWatched } from './legionDays';
import {
  admit,
  donate,
  fits,
  foundLegion,
  givenToday,
  type Legion,
  leaderOf,
  legionsOn,
  remember,
  takeOut,
  unopenedBoxes,
  weekOf,
} from './legions';
import { sendUnclaimed } from './letters';
import { channels, circles, sayLater } from './messages';
import { type Doing, moments } from './moments';
import { anyOf } from './odds';

/** What the world's own people do for their legions by themselves: they come and go, give, and found new ones. */

const MINUTE = 60;
const HOUR = 3600;
/** A new legion is talked about: so long somebody comes every few minutes. */
const NEWS = 2 * HOUR;
/** An officer looks at applications after so many seconds. */
const CONSIDERED = 45;
const MOST_WAITING = 8;
const MOST_LEGIONS = 12;
/** Nobody leaves a legion of so many with players in it; others make do with less, and take in nobody above that. */
const FEW = 6;
const FEWEST = 4;
/** So many on a server stay without a legion, for those that players will found. */
const SPARE = 8;

/** Names and signs for legions that people found. */
const fresh = [
  ['听雨轩', '雨'],
  ['长风会', '风'],
  ['踏雪寻梅', '梅'],
  ['北斗七星', '斗'],
  ['归云庄', '归'],
  ['浅山堂', '山'],
] as const;

const isFolk = ({ own }: Player): boolean => !own.login;
const free = (world: World, zone: number): Player[] =>
  world.players().filter(one => isFolk(one) && one.own.zone === zone && !one.corpsId && one.userName);

/** Whether people look for a home in that legion. */
function attracts(world: World, legion: Legion, at: number): boolean {
  if (!isWatched(world, legion)) return legion.members.length < FEWEST;
  return at <= legion.founded + NEWS || free(world, legion.zone).length > SPARE;
}

/** Somebody without a legion comes in, or asks to where an officer has to agree. */
function welcome(world: World, legion: Legion, at: number, chance: () => number): void {
  const one = anyOf(
    free(world, legion.zone).filter(them => fits(legion, them)),
    chance,
  );
  if (!one || !attracts(world, legion, at)) return;
  const isLedByPlayer = !isFolk(world.state.players[leaderOf(legion).id]);
  if (legion.joinWay === JoinWay.FREE || !isLedByPlayer) admit(world, legion, one.userId, Post.MEMBER, at);
  else if (legion.applicants.length < MOST_WAITING && !legion.applicants.some(({ id }) => id === one.userId))
    legion.applicants.push({ id: one.userId, at });
}

/** One who hasn't given anything on that day does, mostly what costs coins. */
function giveSomething(world: World, legion: Legion, at: number, chance: () => number): void {
  const givers = legion.members.filter(
    member => !givenToday(member, at) && isFolk(world.state.players[member.id]),
  );
  const giver = anyOf(givers, chance);
  const row = modelData.data?.CorpsDonates?.[chance() < 0.7 ? 1 : 2];
  if (giver && row) donate(world, legion, giver, row, row.contribution, at);
}

function sayGoodbye(world: World, legion: Legion, at: number, chance: () => number): void {
  const plain = legion.members.filter(
    ({ id, post }) => post === Post.MEMBER && isFolk(world.state.players[id]),
  );
  const fewest = isWatched(world, legion) ? FEW : FEWEST;
  const one = legion.members.length > fewest ? anyOf(plain, chance) : undefined;
  if (!one) return;
  takeOut(world, one.id);
  remember(world, legion, Deed.LEFT, [world.state.players[one.id].userName], at);
}

/** Leaders among the world's people let those players in who have asked. */
export function answerApplicants(world: World): void {
  const { players, legions } = world.state;
  const considered = world.seconds() - CONSIDERED;
  for (const legion of Object.values(legions.all)) {
    if (!isFolk(players[leaderOf(legion).id])) continue;
    for (const { id, at } of [...legion.applicants]) {
      if (at > considered || isFolk(players[id]) || !fits(legion, players[id])) continue;
      admit(world, legion, id);
      greet(world, legion, id);
    }
  }
}

/** Somebody says hello to a player who has come in. */
export function greet(world: World, legion: Legion, userId: number): void {
  const host = legion.members.find(({ id }) => id !== userId && isFolk(world.state.players[id]));
  const said = { channel: channels.legion, userId: host?.id, msg: '欢迎新朋友！有事在这里喊一声。' };
  if (host) sayLater(world, circles.legion(legion.id), said, [3, 8]);
}

function settleNew(world: World, zone: number, at: number, chance: () => number): void {
  const known = legionsOn(world, zone);
  const names = fresh.filter(([name]) => !known.some(one => one.name === name));
  const [found, founder] = [anyOf(names, chance), anyOf(free(world, zone), chance)];
  if (!found || !founder || known.length >= MOST_LEGIONS) return;
  const [name, iconTitle] = found;
  foundLegion(world, founder.userId, { name, iconTitle, icon: Math.floor(4 * chance()) }, at);
}

/** Letter with the boxes of a week's gifts. */
const BOXES = 86;

/** On Monday the gifts are counted anew: players find the boxes that they left closed among their letters. */
function sendBoxes(world: World, legion: Legion, monday: number): void {
  for (const player of claimants(world, legion, monday)) {
    const left = unopenedBoxes(legion, player, monday - 1);
    sendUnclaimed(
      world,
      player.userId,
      { mail: BOXES, time: monday },
      left.map(({ rewards }) => rewards),
    );
  }
}

function mondays(from: number, to: number): number[] {
  const found: number[] = [];
  for (let at = weekOf(to); at > from; at = weekOf(at - 1)) found.push(at);
  return found;
}

/** When somebody founds a legion, on any server. */
export const foundings = (from: number, to: number): number[] =>
  inhabited.flatMap(zone => founders(zone, from, to).map(({ at }) => at)).sort((a, b) => a - b);

const founders = (zone: number, from: number, to: number) => moments(`founder ${zone}`, 3 * DAY, from, to);

/** What they do for the legions that are there, and what a week's end brings after all of its gifts. */
export function legionDoings(world: World, from: number, to: number): Doing[] {
  const ofLegions = Object.values(world.state.legions.all).flatMap(legion => {
    const { id, founded } = legion;
    const happens = (what: string, every: number, does: typeof welcome, since = from, until = to): Doing[] =>
      moments(`${what} ${id}`, every, since, until).map(({ at, chance }) => ({
        at,
        does: () => does(world, legion, at, chance),
      }));
    return [
      mondays(from, to).map(at => ({ at, does: () => sendBoxes(world, legion, at) })),
      happens('first', 15 * MINUTE, welcome, Math.max(from, founded), Math.min(to, founded + NEWS)),
      happens('newcomer', 12 * HOUR, welcome),
      happens('gift', 2 * HOUR, giveSomething),
      happens('leaver', 2 * DAY, sayGoodbye),
    ].flat();
  });
  const ofFounders = inhabited.flatMap(zone =>
    founders(zone, from, to).map(({ at, chance }) => ({
      at,
      does: () => settleNew(world, zone, at, chance),
    })),
  );
  return [...ofLegions, ...ofFounders];
}
