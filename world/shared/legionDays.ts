import { current, isDraft } from 'immer';
import { strongestHero } from '~/data/attr';
import { configured } from '~/data/configured';
import { DAY } from '~/data/kit/days';
import { readIds, readItems } from '~/data/kit/textLists';
import { BAGS } from '~/data/legions';
import modelData from '~/data/modelData';
import type { CorpsDungeonRow } from '~/data/rows';
import TeamVo from '~/data/vo/TeamVo';
import type { RandomSource } from '~/engine/random';
import { cardOf } from '../card';
import type { Player } from '../player';
import { items } from '../tables/kit';
import { teamOf } from '../team';
import type { World } from '../world';
import { blowsOf, type Giant, strike } from './giants';
import { ranked } from './ladders';
import { blankDays, type Days, type Lent, WIDEST, weekOf } from './legionRecord';
import type { Legion } from './legions';
import { sendLetter, sendUnclaimed } from './letters';
import { chanceOf, moments } from './moments';
import { anyOf } from './odds';
import { type Mode, phaseOf, startingAt } from './phases';

/**
 * What a legion does together in a day: bosses, the shared dungeon, the stage of five heroes, and in a week its lucky bags.
 * Members among the world's own people do their part by the clock.
 */

const HOUR = 3600;
const MINUTE = 60;

/** Places on the stage of heroes. */
export const PLACES = 5;

/** How often somebody does something: beats the next boss, strikes in the dungeon, lends a hero, guesses. */
const BOSS_EVERY = 2 * HOUR;
const LEND_EVERY = 50 * MINUTE;
const GUESS_EVERY = 4 * HOUR;
/** After a call for help somebody comes every so often, for so long. */
const HELP_EVERY = 75;
const HELP_LASTS = 10 * MINUTE;
/** Blows that each member strikes on a day, and those that a first boss of the dungeon takes from each. */
const BLOWS_A_DAY = 4;
const BLOWS_A_STAGE = 0.5;
/** Later ones take more. */
const TOUGHER = 0.12;
const FORCE = 4.5;

const letters = { chest: 80, support: 81, bags: 85 };
const SUPPORT_REWARD = '10015_300,10002_30,20112_8';

const isFolk = ({ own }: Player): boolean => !own.login;

const people = (world: World, { members }: Legion): Player[] =>
  members.flatMap(({ id }) => world.state.players[id] ?? []);

/** A player belongs to it. */
export const isWatched = (world: World, legion: Legion): boolean =>
  people(world, legion).some(one => !isFolk(one));

// The dungeon ------------------------------------------------------------------------------------------------

export const dungeonRows = (): readonly CorpsDungeonRow[] => modelData.getAllCorpsDungeons();

/** What a member of the legion does with an ordinary blow. */
const forceOf = (world: World, legion: Legion): number => {
  const all = people(world, legion);
  // One giant among them doesn't make it hopeless for the rest
  const sum = all.reduce((total, { capacity }) => total + Math.log(Math.max(1, capacity)), 0);
  return FORCE * Math.exp(sum / Math.max(1, all.length));
};

/** Role level for which the dungeon's bosses are made: that of an ordinary member, whoever strikes. */
export function levelOf(world: World, legion: Legion): number {
  const all = people(world, legion);
  return all.reduce((sum, { level }) => sum + level, 0) / Math.max(1, all.length);
}

function rise(world: World, legion: Legion): void {
  const { days, members } = legion;
  const blows = BLOWS_A_STAGE * members.length * (1 + TOUGHER * (days.stage - 1));
  const life = Math.max(1, Math.round(forceOf(world, legion) * blows));
  days.boss = { life, most: life, seen: 0, damage: {} };
}

const hardest = ({ damage }: Giant): number => ranked(damage)[0]?.[0] ?? 0;

/**
 * Somebody has struck the boss of the present stage; when it falls the next one comes. Answers what the boss lost, and
 * how much of his whole life that is.
 */
export function strikeBoss(
  world: World,
  legion: Legion,
  userId: number,
  blow: number,
): { damage: number; percent: number } {
  const { days } = legion;
  const { boss } = days;
  const damage = strike(boss, userId, blow);
  days.best[days.stage - 1] = hardest(boss);
  if (!boss.life) {
    days.stage++;
    rise(world, legion);
  }
  return { damage, percent: damage / boss.most };
}

/** Puts the dungeon to a stage, with a fresh boss. */
export function reachStage(world: World, legion: Legion, stage: number): void {
  const { days, members } = legion;
  const before = days.stage;
  days.stage = Math.max(1, Math.min(dungeonRows().length + 1, stage));
  for (let i = before - 1; i < days.stage - 1; i++) days.best[i] ??= members[i % members.length]!.id;
  // Nobody has struck the new boss, nor those behind him
  days.best.length = Math.min(days.best.length, days.stage - 1);
  rise(world, legion);
}

export const isCleared = ({ days }: Legion): boolean => days.stage > dungeonRows().length;

/** The chests that a player has opened on a day, in whichever legion. */
export const chestsOf = ({ own: { legionDays: notes } }: Player, { day }: Days): number[] =>
  notes.day === day ? [...notes.chests] : [];

export function openChests(me: Player, days: Days, ...ids: number[]): void {
  Object.assign(me.own.legionDays, { day: days.day, chests: [...chestsOf(me, days), ...ids] });
}

// The stage of heroes ----------------------------------------------------------------------------------------

const supportPause = (): number => configured(10_128);

/** The hero whom a player lends, as the others see him. */
export function lentBy(player: Player, location: number): Lent | undefined {
  const team = teamOf(isDraft(player) ? current(player) : player);
  const hero = strongestHero(TeamVo.coverTeamObj2TeamVo(team));
  const { userId, userName: name } = player;
  return hero && { location, generalXmlId: hero.heroVo.xmlId, power: hero.power, name, userId };
}

/** Puts a hero onto the stage. With the fifth it empties, and pays all five unless it did so not long ago. */
export function lend(world: World, { days }: Legion, lent: Lent, at: number): boolean {
  days.lent.push(lent);
  if (days.lent.length < PLACES) return false;
  const helpers = days.lent;
  days.lent = [];
  if (at - days.paid < supportPause()) return true;
  days.paid = at;
  for (const { userId, generalXmlId } of helpers)
    if (world.state.players[userId]?.own.login)
      sendLetter(world, userId, {
        mail: letters.support,
        values: [modelData.getHeroXmlInfo(generalXmlId)?.name ?? ''],
        rewards: SUPPORT_REWARD,
        time: at,
      });
  return true;
}

function helpOut(world: World, legion: Legion, at: number, chance: RandomSource): void {
  const { lent } = legion.days;
  const free = people(world, legion).filter(
    one => isFolk(one) && !lent.some(({ userId }) => userId === one.userId),
  );
  const places = Array.from({ length: PLACES }, (_, i) => i).filter(
    place => !lent.some(({ location }) => location === place),
  );
  const helper = anyOf(free, chance);
  const hero = helper && lentBy(helper, anyOf(places, chance) ?? 0);
  if (hero) lend(world, legion, hero, at);
}

// Lucky bags -------------------------------------------------------------------------------------------------

function nextBag({ days, id }: Legion): void {
  [days.lowerLimit, days.upperLimit] = WIDEST;
  days.secret = 1 + Math.floor(chanceOf(`bag ${id} ${days.week} ${days.waves}`)() * (WIDEST[1] - 1));
}

/** A member names a number between the present ones. Answers whether it was the right one. */
export function guess(world: World, legion: Legion, userId: number, digital: number): boolean {
  const { days } = legion;
  const { waves } = days;
  const isHit = digital === days.secret;
  if (!isHit) days[digital < days.secret ? 'lowerLimit' : 'upperLimit'] = digital;
  const { lowerLimit, upperLimit } = isHit ? { lowerLimit: digital, upperLimit: digital } : days;
  const card = cardOf('CorpsFortuneBagLogVo', world.state.players[userId], world);
  days.guesses.push({ ...card, digital, lowerLimit, upperLimit, waves });
  if (isHit) {
    days.waves++;
    if (days.waves <= BAGS) nextBag(legion);
  }
  world.save();
  return isHit;
}

/** Lets a bag be the present one, its number between two others. */
export function openBag(
  world: World,
  legion: Legion,
  wave: number,
  [lowerLimit, upperLimit] = WIDEST as readonly number[],
): void {
  const { days, members } = legion;
  while (days.waves < Math.min(wave, BAGS + 1)) guess(world, legion, members.at(-1)!.id, days.secret);
  Object.assign(days, { lowerLimit, upperLimit });
  days.secret = Math.ceil((days.lowerLimit + days.upperLimit) / 2);
}

/** Whoever hit the number of a bag finds twice as much in it. */
const hasHit = ({ days }: Legion, userId: number, wave: number): boolean =>
  days.guesses.some(
    ({ userId: who, waves, digital, lowerLimit, upperLimit }) =>
      who === userId && waves === wave && digital === lowerLimit && digital === upperLimit,
  );

/** What a member finds in a bag. */
export function bagFor(legion: Legion, userId: number, wave: number): string {
  const times = hasHit(legion, userId, wave) ? 2 : 1;
  const things = readItems(modelData.getCorpsByLevel(1)?.bagReward);
  return items(
    ...things.map(({ id, num }) => [id, times * Math.round(num * (1 + 0.2 * (wave - 1)))] as const),
  );
}

/** Who has guessed in a week shares in its bags; once all are open everybody does, as no guess is left. */
export const sharesBags = ({ waves, week }: Days, { guessed }: { guessed: number }): boolean =>
  waves > BAGS || guessed >= week;

/** What a player has to do with the bags of a week; each begins at nothing. */
export const weekNotes = ({ own: { legionDays: notes } }: Player, week: number) => ({
  ...notes,
  bags: notes.week === week ? notes.bags : 0,
  week,
});

// The clock --------------------------------------------------------------------------------------------------

/** The next boss is beaten by somebody who is up to it. */
function beatNext(world: World, legion: Legion, chance: RandomSource): void {
  const { firsts } = legion.days;
  const next = modelData.data?.CorpsBosss?.[firsts.length + 1];
  if (!next) return;
  const able = people(world, legion).filter(one => isFolk(one) && one.level >= next.level);
  const first = anyOf(able, chance);
  if (first) firsts.push(first.userId);
}

/** Somebody guesses near the middle, as people do. */
function guessOne(world: World, legion: Legion, chance: RandomSource): void {
  const { waves, lowerLimit, upperLimit } = legion.days;
  const guesser = anyOf(people(world, legion).filter(isFolk), chance);
  if (!guesser || waves > BAGS) return;
  const room = upperLimit - lowerLimit - 1;
  guess(world, legion, guesser.userId, lowerLimit + 1 + Math.floor(room * (0.2 + 0.6 * chance())));
}

/** Lets the members do what they have done up to a moment. */
function liveOn(world: World, legion: Legion, to: number): void {
  const { days, id } = legion;
  const from = Math.max(days.seen, days.day);
  if (to <= from) return;
  days.seen = to;
  const folk = people(world, legion).filter(isFolk);
  if (!folk.length) return;
  const what = (
    name: string,
    every: number,
    does: (chance: RandomSource, at: number) => void,
    since = from,
  ) =>
    moments(`${name} ${id}`, every, since, to).map(({ at, chance }) => ({
      at,
      does: () => does(chance, at),
    }));
  const called = days.called + HELP_LASTS > from ? Math.min(to, days.called + HELP_LASTS) : 0;
  const strikes = { name: `legion dungeon ${id}`, every: DAY / (BLOWS_A_DAY * folk.length), people: folk };
  const events = [
    ...what('legion boss', BOSS_EVERY, chance => beatNext(world, legion, chance)),
    ...what('legion stage', LEND_EVERY, (chance, at) => helpOut(world, legion, at, chance)),
    ...what('legion bag', GUESS_EVERY, chance => guessOne(world, legion, chance)),
    ...blowsOf(world, strikes, from, to).map(({ at, userId, damage }) => ({
      at,
      does: () => void (isCleared(legion) || strikeBoss(world, legion, userId, damage)),
    })),
    ...moments(`legion help ${id}`, HELP_EVERY, Math.max(from, days.called), called).map(
      ({ at, chance }) => ({
        at,
        does: () => helpOut(world, legion, at, chance),
      }),
    ),
  ];
  for (const { does } of events.sort((a, b) => a.at - b.at)) does();
  if (events.length) world.save();
}

/** What nobody has taken comes by letter, once; then a new day begins, and on Mondays new bags. */
function turnDay(world: World, legion: Legion, since: number): void {
  const { days } = legion;
  if (days.day) {
    liveOn(world, legion, since);
    sendChests(world, legion, since);
    if (days.week !== weekOf(since)) sendBags(world, legion, since);
  }
  const { lent, paid, called, week, waves, lowerLimit, upperLimit, secret, guesses } = days;
  const kept = { lent, paid, called, week, waves, lowerLimit, upperLimit, secret, guesses };
  legion.days = { ...structuredClone(blankDays), ...kept, day: since, seen: since };
  if (week !== weekOf(since)) {
    Object.assign(legion.days, { week: weekOf(since), waves: 1, guesses: [] });
    nextBag(legion);
  }
  rise(world, legion);
}

/** Players who could have claimed something until then. Kept members of long ago don't tell since when they are there. */
export const claimants = (world: World, { members }: Legion, until: number): Player[] =>
  members.flatMap(({ id, since }) => {
    const player = world.state.players[id];
    return player?.own.login && !(since >= until) ? player : [];
  });

/** The dungeon's chests that a player could open. */
function unopenedChests(days: Days, player: Player): CorpsDungeonRow[] {
  const opened = chestsOf(player, days);
  return dungeonRows()
    .slice(0, days.stage - 1)
    .filter(row => !opened.includes(row.id));
}

/** The bags in which a player shares and that he could take. */
function unopenedBags(days: Days, player: Player): number[] {
  const notes = weekNotes(player, days.week);
  return sharesBags(days, notes)
    ? Array.from({ length: days.waves - 1 }, (_, i) => i + 1).slice(notes.bags)
    : [];
}

/** Takes all of these for a player, and answers what they hold. */
export function takeWaiting(world: World, legion: Legion, player: Player): string[] {
  const days = daysOf(world, legion);
  const chests = unopenedChests(days, player);
  const bags = unopenedBags(days, player);
  openChests(player, days, ...chests.map(({ id }) => id));
  if (bags.length) player.own.legionDays = { ...weekNotes(player, days.week), bags: bags.at(-1)! };
  return [
    ...chests.map(({ fixReward }) => fixReward),
    ...bags.map(wave => bagFor(legion, player.userId, wave)),
  ];
}

function sendChests(world: World, legion: Legion, time: number): void {
  const { days } = legion;
  for (const player of claimants(world, legion, time)) {
    const left = unopenedChests(days, player);
    const letter = { mail: letters.chest, values: [left.map(row => row.id).join('、')], time };
    sendUnclaimed(
      world,
      player.userId,
      letter,
      left.map(({ fixReward }) => fixReward),
    );
  }
}

function sendBags(world: World, legion: Legion, time: number): void {
  const { days } = legion;
  for (const player of claimants(world, legion, time)) {
    const left = unopenedBags(days, player);
    sendUnclaimed(
      world,
      player.userId,
      { mail: letters.bags, values: [left.join('、')], time },
      left.map(wave => bagFor(legion, player.userId, wave)),
    );
  }
}

/** The day of a legion as it stands now. */
export function daysOf(world: World, legion: Legion): Days {
  const now = world.seconds();
  const { begun: since } = phaseOf(world, legionDays);
  if (legion.days.day !== since) turnDay(world, legion, since);
  liveOn(world, legion, now);
  return legion.days;
}

/** Days of all legions: what is left over at midnight is sent, whether anybody is there or not. */
export const legionDays: Mode = {
  name: 'legionDays',
  round: startingAt(() => ['00:00']),
  phases: () => ({ day: DAY }),
  begins: {
    day(world, { since }) {
      for (const legion of Object.values(world.state.legions.all))
        if (isWatched(world, legion) && legion.days.day !== since) turnDay(world, legion, since);
    },
  },
  // Heroes are lent, and letters come, also while nobody looks
  goesOn(world) {
    for (const legion of Object.values(world.state.legions.all))
      if (isWatched(world, legion)) daysOf(world, legion);
  },
};

/** The hero of a row of `TeamNPCs`. */
export const bossOf = (team: number): number =>
  readIds(modelData.getTeamNPCsInfoById(team)?.npc, '|')[0] ?? 0;
