import { configured } from '~/data/configured';
import FightType from '~/data/enums/FightType';
import { DAY } from '~/data/kit/days';
import modelData from '~/data/modelData';
import type { Side } from '../battle';
import type { Strength } from '../battle/units';
import type { Player } from '../player';
import { giveOne } from '../things';
import { battle, sideNow } from '../verbs';
import { functionOpen } from '../wear';
import type { World } from '../world';
import { ranked } from './ladders';
import { keepNewest, note } from './logs';
import { chanceOf } from './moments';
import { type Mode, type Phase, phaseOf, sharedIn, startingAt } from './phases';
import { countRun, runsToday, type Turns } from './runs';

/**
 * Lords and captives: who works for whom in this season, and what that brings. It goes on with the clock, whenever
 * somebody asks for anything.
 */

export const OPENS = 63;
/** Captives of a lord, at most. */
export const ROOM = 2;
export const SCORE = 20_266;
/** What `own.runs` calls the score of a day. */
export const EARNED = 'lord score';
const LOG = 15;
const MONDAY = 1;
/** Between two seasons. */
const REST = 8 * 3600;
const PER_MINUTE = 5;
const LUCKY = 3;
/** Whom a player has beaten, and who robbed him: so many are remembered. */
export const MOST_FOES = 20;

/** Seconds for which a captive works. */
export const workTime = (): number => configured(10305);

/** Turns to catch others, and to fight the own lord. */
export const catching = (): Turns => ({
  mode: 'catching',
  most: configured(10316),
  every: configured(10314),
});
export const revolting = (): Turns => ({
  mode: 'revolting',
  most: configured(10317),
  every: configured(10314),
});

/** A captive and his lord. Times in seconds of the world. */
export interface Bond {
  lord: number;
  captive: number;
  since: number;
  /** Up to when the work has been paid, and what it has brought. */
  paid: number;
  score: number;
  /** Until then he takes no other order. */
  busy: number;
}

export interface Season {
  bonds: Bond[];
  /** Captives who ask a friend for help. One of the world's own people comes at `comes`. */
  calls: { from: number; to: number; at: number; comes?: number }[];
  scores: Record<number, number>;
  /** Whom a player has beaten, and who took a captive away from him, the newest last. */
  beaten: Record<number, number[]>;
  robbers: Record<number, { id: number; at: number }[]>;
  /** Players who take part, and up to when the others had their try at them. */
  hunted: Record<number, number>;
  /** What has happened already: up to which second, and in which span of work. */
  seen: number;
  span: number;
}

/** Opens on Monday morning and ends with the Sunday. What its end brings stands with the others' doings. */
export const season: Omit<Mode, 'begins'> = {
  name: 'lords',
  round: startingAt(() => ['08:00'], MONDAY),
  phases: () => ({ open: 7 * DAY - REST, settling: REST }),
};

const blankSeason = (): Season => ({
  bonds: [],
  calls: [],
  scores: {},
  beaten: {},
  robbers: {},
  hunted: {},
  seen: 0,
  span: 0,
});

/** The season that is on; none from Sunday's midnight to Monday morning. */
export function seasonOf(world: World): Season | undefined {
  const phase = phaseOf(world, season);
  return phase.name === 'open' ? sharedIn(world, phase, blankSeason) : undefined;
}
export const seasonIn = (world: World, phase: Phase): Season => sharedIn(world, phase, blankSeason);

/** The bond in which a player works for a lord. */
export const workOf = ({ bonds }: Season, captive: number): Bond | undefined =>
  bonds.find(bond => bond.captive === captive);
export const captivesOf = ({ bonds }: Season, lord: number): Bond[] =>
  bonds.filter(bond => bond.lord === lord);
export const isLordOf = (season: Season, lord: number, captive: number): boolean =>
  workOf(season, captive)?.lord === lord;

/** Those who have luck today. */
export function isLucky(world: World, userId: number): boolean {
  const luck = (id: number) => chanceOf(`luck ${world.day()} ${id}`)();
  const mine = luck(userId);
  return world.players().filter(one => functionOpen(one, OPENS) && luck(one.userId) > mine).length < LUCKY;
}

/** A line in a player's log; the world's own people keep none. */
export function tell(world: World, userId: number, line: number, values: (string | number)[], time: number) {
  if (world.state.players[userId]?.own.login) world.edit(userId, them => note(them, LOG, line, values, time));
}
export const named = (player: Player): string => `6|${player.userName}`;
export const fullyNamed = (player: Player): string[] => [`18|${player.own.zone}`, named(player)];

/** Sets a captive free, with all who were asked to help. */
export function setFree(season: Season, bond: Bond): void {
  season.bonds = season.bonds.filter(one => one !== bond);
  season.calls = season.calls.filter(({ from }) => from !== bond.captive);
}

/** From then on a captive works for a lord. */
export function bind(season: Season, lord: number, captive: number, since: number): void {
  season.bonds.push({ lord, captive, since, paid: since, score: 0, busy: 0 });
}

/** A lord has won a captive: a free player, or one who worked for another lord. */
export function capture(world: World, season: Season, lord: Player, captive: Player, at: number): void {
  const old = workOf(season, captive.userId);
  if (old) {
    setFree(season, old);
    season.robbers[old.lord] ??= [];
    keepNewest(season.robbers[old.lord], { id: lord.userId, at }, MOST_FOES);
    tell(world, old.lord, 15_010, [...fullyNamed(lord), named(captive)], at);
  }
  bind(season, lord.userId, captive.userId, at);
  tell(world, lord.userId, 15_006, fullyNamed(captive), at);
  tell(world, captive.userId, 15_007, fullyNamed(lord), at);
  world.lines.get(captive.userId)?.push('updateCrossSlave', { name: lord.userName });
}

/** What so many minutes of work bring: double from the lucky, half to a lord who works for another one. */
export function worth(world: World, season: Season, { lord, captive }: Bond, minutes: number): number {
  const isHalved = !!workOf(season, lord) && !isLucky(world, lord);
  return Math.floor(minutes * PER_MINUTE * (isLucky(world, captive) ? 2 : 1) * (isHalved ? 0.5 : 1));
}

/** How much score a lord can still earn today. */
export const leftToday = (lord: Player): number => Math.max(0, configured(10291) - runsToday(lord, EARNED));

/** Gives a lord what a captive has earned, as far as the day allows. Answers how much that was. */
export function payWork(world: World, season: Season, bond: Bond, score: number): number {
  const { lord } = bond;
  const given = world.edit(lord, them => {
    const sum = Math.min(score, leftToday(them));
    countRun(them, EARNED, sum);
    if (sum && them.own.login) giveOne(them, SCORE, sum);
    return sum;
  });
  bond.score += given;
  season.scores[lord] = (season.scores[lord] ?? 0) + given;
  return given;
}

/** Captives work, and go when their time is over. */
export function work(world: World, season: Season, now: number): void {
  const { players } = world.state;
  for (const bond of season.bonds) {
    const end = bond.since + workTime();
    const [lord, captive] = [players[bond.lord], players[bond.captive]];
    if (!lord || !captive) {
      setFree(season, bond);
      continue;
    }
    const minutes = Math.floor((Math.min(now, end) - bond.paid) / 60);
    if (minutes > 0) {
      payWork(world, season, bond, worth(world, season, bond, minutes));
      bond.paid += 60 * minutes;
    }
    if (now < end) continue;
    setFree(season, bond);
    tell(world, bond.lord, 15_016, [named(captive), `0|${bond.score}`], end);
    tell(world, bond.captive, 15_017, [named(lord)], end);
  }
}

/** Somebody has beaten a captive's lord. */
export function rescue(world: World, season: Season, friend: Player, bond: Bond, at: number): void {
  const { players } = world.state;
  const [lord, captive] = [players[bond.lord], players[bond.captive]];
  setFree(season, bond);
  tell(world, bond.captive, 15_013, [named(friend), named(lord)], at);
  tell(world, bond.lord, 15_014, [named(friend), named(captive)], at);
  tell(world, friend.userId, 15_015, [named(lord), named(captive)], at);
}

/** A captive asks a friend for help, perhaps once more. */
export function callForHelp(world: World, season: Season, from: Player, to: number, now: number): void {
  const friend = world.state.players[to];
  season.calls = season.calls.filter(call => call.from !== from.userId || call.to !== to);
  season.calls.push({
    from: from.userId,
    to,
    at: now,
    comes: friend.own.login ? undefined : now + 30 + Math.floor(60 * Math.random()),
  });
  world.lines.get(to)?.push('updateSosSlave', { name: from.userName });
}

/** Scores of the season, the best in front. */
export const ranking = ({ scores }: Season): [userId: number, score: number][] =>
  ranked(scores).filter(([, score]) => score);

/** What has happened to a player who was away: who caught him, and how many ask for his help. */
export function newsOf(world: World, userId: number, seen: number) {
  const season = seasonOf(world);
  const bond = season && workOf(season, userId);
  return {
    beSlavedName: bond && bond.since > seen ? world.state.players[bond.lord].userName : '',
    slaveHaveSos: season?.calls.filter(({ to }) => to === userId).length ?? 0,
  };
}

/** Incomes that orders to captives raise, in the order of their rows. */
export const incomes = [
  'slaveLevyBuff',
  'slaveGoldenRoadBuff',
  'slaveLevelBuff',
  'slaveNotOnlineBuff',
] as const;

/** The factor by which such an order raises an income today. */
export function raised(me: Player, income: (typeof incomes)[number]): number {
  const { param = 0 } = modelData.getSlaveFight()[incomes.indexOf(income)] ?? {};
  return me[income] > 0 ? 1 + param / 100 : 1;
}

/** What each battle spirit raises by a tenth. */
const spirits: { readonly [id: number]: readonly (keyof Strength)[] } = {
  29995: ['hitRat'],
  29996: ['hpMax'],
  29997: ['phyDef', 'magDef'],
  29998: ['phyAtk', 'magAtk'],
};
export const spiritIds = Object.keys(spirits).map(Number);

/** A player's formation as it fights here: in the spirit that is roused. */
function sideHere(me: Player): Side {
  const side = sideNow(me);
  const { id, isOn } = me.own.spirit;
  if (!isOn || !spirits[id]) return side;
  const roused = (attr: Strength) =>
    Object.assign({ ...attr }, Object.fromEntries(spirits[id].map(name => [name, 1.1 * attr[name]])));
  return { ...side, heroes: side.heroes.map(hero => ({ ...hero, attr: roused(hero.attr) })) };
}

/** Lets two players fight. */
export const duel = (one: Player, other: Player): ReturnType<typeof battle> =>
  battle(sideHere(one), sideHere(other), FightType.SLAVE_RACE);
