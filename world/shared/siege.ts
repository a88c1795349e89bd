import { configured } from '~/data/configured';
import { DAY } from '~/data/kit/days';
import modelData from '~/data/modelData';
import type { GameLogVo } from '~/net/messages.generated';
import { sideOf } from '../battle';
import type { Player } from '../player';
import type { World } from '../world';
import { arenaLadder } from './arena';
import { payRanks } from './giants';
import { ranked } from './ladders';
import { sendLetter } from './letters';
import { keepNewest } from './logs';
import { announce } from './messages';
import { moments } from './moments';
import { anyOf } from './odds';
import { strongest } from './people';
import { type Mode, type Phase, phaseOf, sharedIn, startingEvery } from './phases';

const HOUR = 3600;

/** How the last siege ended. */
export const Outcome = { FALLEN: 1, HELD: 2 } as const;

/** Somebody who holds a post of the city: 1 outside, 2 inside, 3 the palace. */
export interface Guard {
  post: number;
  userId: number;
  life: number;
  most: number;
  /** When each of the three skills was used last. */
  used: [joint: number, wall: number, blood: number];
}

/** What all players share of a siege. */
export interface City {
  /** Those of whom the guards are chosen, the strongest first. */
  candidates: number[];
  guards: Guard[];
  /** The post under attack. */
  post: number;
  /** By so many percent all attackers do more. */
  bonus: number;
  /** The guards' joint skill: when the first one called for it, and when it worked last. */
  joint: { begun: number; worked: number };
  damage: Record<number, number>;
  /** When each attacker inspired the others, and until when he rests. */
  inspired: Record<number, number>;
  rests: Record<number, number>;
  /** Of each post. */
  logs: [GameLogVo[], GameLogVo[], GameLogVo[]];
  /** Up to when the others have done their part; 0 before the siege. */
  seen: number;
  /** When the palace fell; 0 while it holds. */
  fell: number;
  isPaid: boolean;
  /** How the siege before this one ended. */
  last: number;
}

const phases = { choice: 22 * HOUR + 50 * 60, wait: DAY + HOUR / 2, fight: HOUR / 2, over: 0 };

/**
 * The siege of the imperial city: guards are chosen at 20:00, the next day at 20:30 all others storm it for half an hour.
 * Ten minutes later the next round begins.
 */
export const siege: Mode = {
  name: 'siege',
  round: startingEvery(2, '21:10'),
  phases: () => phases,
  begins: {
    wait: (world, phase) => void cityOf(world, phase),
    over(world, phase) {
      const city = cityOf(world, phase);
      goOn(world, city, phase);
      end(world, city, timesOf(phase).end);
    },
  },
};

/** When the guards are chosen, and when the siege begins and ends. */
export function timesOf({ begun }: Pick<Phase, 'begun'>) {
  const chosen = begun + phases.choice;
  const begin = chosen + phases.wait;
  return { chosen, begin, end: begin + phases.fight };
}

const FIGHTERS = 5;
const GUARDS = 3;
/** A guard's life, in lives of the team: so many whole victories bring him down. */
const LIVES = 40;
/** Points for who is chosen. */
const CHOSEN = '10011_6000';
const posts = ['', '外城', '内城', '王宫'];

const blankCity = (last: number): City => ({
  candidates: [],
  guards: [],
  post: 1,
  bonus: 0,
  joint: { begun: 0, worked: 0 },
  damage: {},
  inspired: {},
  rests: {},
  logs: [[], [], []],
  seen: 0,
  fell: 0,
  isPaid: false,
  last,
});

/** Life of a player's whole team. */
const teamLife = (player: Player): number =>
  sideOf(player).heroes.reduce((sum, { attr }) => sum + attr.hpMax, 0);

/** The first five of each server's arena come into question; the three strongest of them guard the city. */
function choose(world: World, city: City, time: number): void {
  const zones = new Set(world.players().map(({ own }) => own.zone));
  const { players } = world.state;
  const best = [...zones]
    .flatMap(zone => arenaLadder(world, zone).slice(0, FIGHTERS))
    .flatMap(id => players[id] ?? []);
  best.sort((a, b) => b.capacity - a.capacity);
  city.candidates = best.map(({ userId }) => userId);
  // The strongest has the palace
  city.guards = best
    .slice(0, GUARDS)
    .map((guard, i) => {
      const life = Math.round(LIVES * teamLife(guard));
      return { post: GUARDS - i, userId: guard.userId, life, most: life, used: [0, 0, 0] } satisfies Guard;
    })
    .reverse();
  for (const { userId, post } of city.guards)
    if (world.state.players[userId].own.login)
      sendLetter(world, userId, { mail: Letters.CHOSEN, values: [posts[post]], rewards: CHOSEN, time });
}

/** How a siege ended. */
const outcomeOf = ({ fell }: City): number => (fell ? Outcome.FALLEN : Outcome.HELD);

/** The outcome that is told: this round's once it is over, else that of the one before. */
export const lastOutcome = (city: City): number => (city.isPaid ? outcomeOf(city) : city.last);

/** The city in this round, as it was left last. */
export function cityOf(world: World, phase = phaseOf(world, siege)): City {
  const before = world.state.rounds[siege.name]?.shared as City | undefined;
  const city = sharedIn(world, phase, () => blankCity(before ? outcomeOf(before) : Outcome.HELD));
  const isHeld = city.guards.length > 0 && city.guards.every(({ userId }) => world.state.players[userId]);
  if (phase.name !== 'choice' && !isHeld) choose(world, city, timesOf(phase).chosen);
  return city;
}

/** Lines of the logs: a blow, a skill, and the fall of a post. */
const Line = { BLOW: 14_001, SKILL: 14_002, FALL: 14_003 };
const MOST_LINES = 30;

function tell(city: City, post: number, cid: number, values: string[], time: number): void {
  keepNewest(city.logs[post - 1], { cid, param: values.join('&'), time }, MOST_LINES);
}

const nameOf = (world: World, userId: number): string => `6|${world.state.players[userId]?.userName ?? ''}`;

/** Somebody storms the post under attack. Answers the damage, and its share of the guard's life. */
export function storm(world: World, city: City, userId: number, force: number, time: number) {
  const guard = city.guards[city.post - 1];
  const damage = Math.min(guard.life, Math.round(force * (1 + city.bonus / 100)));
  guard.life -= damage;
  city.damage[userId] = (city.damage[userId] ?? 0) + damage;
  const attacker = nameOf(world, userId);
  tell(city, guard.post, Line.BLOW, [attacker, nameOf(world, guard.userId), `8|${damage}`], time);
  if (!guard.life) {
    tell(city, guard.post, Line.FALL, [attacker], time);
    if (city.post < GUARDS) city.post++;
    else {
      city.fell = time;
      end(world, city, time);
    }
  }
  return { damage, percent: damage / guard.most };
}

/** Seconds in which all must join the first skill, and seconds until each can be used again. */
const JOINS = 120;
const PAUSES = [300, 60, 60];
const skillNames = ['同仇敌忾', '城墙加固', '不屈热血'];
/** Share of life that the first and the third give back, and what the second leaves of the attackers' bonus. */
const HEALS = { joint: 0.5, blood: 0.01 };
const WALL = 0.9;

const heal = (guard: Guard, share: number): void => {
  if (guard.life) guard.life = Math.min(guard.most, Math.round(guard.life + share * guard.most));
};

export const Skill = { CALLED: 1, WORKED: 2, TOO_SOON: -2 } as const;

/** A guard uses a skill, 1 to 3. The first one works once all three have called for it. */
export function useSkill(world: World, city: City, guard: Guard, skill: number, now: number): number {
  const { joint } = city;
  const at = skill - 1;
  if (now - (at ? guard.used[at] : joint.worked) < PAUSES[at]) return Skill.TOO_SOON;
  const isCalled = now - joint.begun <= JOINS;
  if (!at && isCalled && guard.used[0] >= joint.begun) return Skill.TOO_SOON;
  guard.used[at] = now;
  tell(city, guard.post, Line.SKILL, [nameOf(world, guard.userId), `8|${skillNames[at]}`], now);
  if (skill === 2) city.bonus = Math.round(10 * WALL * city.bonus) / 10;
  if (skill === 3) heal(guard, HEALS.blood);
  if (at) return Skill.CALLED;
  if (!isCalled) joint.begun = now;
  if (city.guards.some(({ used }) => used[0] < joint.begun)) return Skill.CALLED;
  joint.worked = now;
  for (const one of city.guards) heal(one, HEALS.joint);
  return Skill.WORKED;
}

export const inspire = (city: City): void => {
  city.bonus += configured(10_151);
};

/** Others come once in so many seconds; how much of a team's life a blow takes, and how often one inspires. */
const EVERY = 3;
const BLOW = { least: 0.3, more: 0.7 };
const INSPIRES = 0.1;
/** How often a guard nobody plays uses a skill then: calls for the first, joins it, uses the others. */
const CALLS = 0.0015;
const JOINED = 0.06;
const ALONE = 0.04;
const ATTACKS_FROM = 65;

/** The others have stormed and guarded the city up to now, or to the end of the siege. */
export function goOn(world: World, city: City, phase: Phase): void {
  const { begin, end: close } = timesOf(phase);
  const to = Math.min(close, world.seconds());
  const from = Math.max(begin, city.seen);
  if (to <= from || city.fell || !city.guards.length) return;
  const isGuard = (id: number) => city.guards.some(({ userId }) => userId === id);
  const people = strongest(world, { folk: true }).filter(
    ({ userId, level }) => level >= ATTACKS_FROM && !isGuard(userId),
  );
  if (!people.length) return;
  for (const { at, chance } of moments(`siege ${phase.round}`, EVERY, from, to)) {
    if (city.fell) break;
    const attacker = anyOf(people, chance)!;
    const guard = city.guards[city.post - 1];
    const strength = Math.min(1, attacker.capacity / world.state.players[guard.userId].capacity);
    const force = (strength * (BLOW.least + BLOW.more * chance()) * guard.most) / LIVES;
    storm(world, city, attacker.userId, force, at);
    if (chance() < INSPIRES) inspire(city);
    for (const one of city.guards) {
      const [joint, wall, blood] = [chance(), chance(), chance()];
      if (world.state.players[one.userId].own.login) continue;
      if (joint < (at - city.joint.begun <= JOINS ? JOINED : CALLS)) useSkill(world, city, one, 1, at);
      if (wall < ALONE) useSkill(world, city, one, 2, at);
      if (blood < ALONE) useSkill(world, city, one, 3, at);
    }
  }
  city.seen = to;
}

const reward = (id: number): string => String(modelData.getConfigById(id)?.value ?? '');
/** What each guard gets besides, by the post. */
const extras = [10_143, 10_144, 10_145];
const Letters = { CHOSEN: 50, TAKEN: 51, HELD: 52, RANKED: 53 };
const NEWS: Record<number, number> = { [Outcome.FALLEN]: 10_206, [Outcome.HELD]: 10_207 };
/** Seconds for which the outcome is news. */
const FRESH = 600;

/** The siege is over: prizes go out by letter, once. */
function end(world: World, city: City, time: number): void {
  if (city.isPaid) return;
  city.isPaid = true;
  const attackers = ranked(city.damage);
  const reads = (userId: number) => !!world.state.players[userId]?.own.login;
  if (city.fell)
    sendLetter(world, attackers.map(([id]) => id).filter(reads), {
      mail: Letters.TAKEN,
      rewards: reward(10_146),
      time,
    });
  else
    for (const { userId, post } of city.guards.filter(guard => reads(guard.userId)))
      sendLetter(world, userId, {
        mail: Letters.HELD,
        values: [posts[post]],
        rewards: `${reward(10_142)},${reward(extras[post - 1])}`,
        time,
      });
  payRanks(world, city, modelData.getKindomBattleRankRewardsAll(), { mail: Letters.RANKED, time });
  const hero = city.fell ? attackers[0]?.[0] : city.guards[GUARDS - 1]?.userId;
  if (hero && world.seconds() - time < FRESH)
    announce(world, NEWS[outcomeOf(city)], [nameOf(world, hero), `8|${city.fell ? '攻城众将' : '守城众将'}`]);
}
