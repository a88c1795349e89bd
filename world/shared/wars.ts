import { DAY } from '~/data/kit/days';
import modelData from '~/data/modelData';
import type { CityRow } from '~/data/rows';
import type { RandomSource } from '~/engine/random';
import type { Player } from '../player';
import { HOME, inhabited } from '../servers';
import type { World } from '../world';
import { crown, firstLegion } from './firstLegion';
import { blowsOf } from './giants';
import { ranked } from './ladders';
import { type Legion, legionsOn } from './legions';
import { sendLetter, sendPrizes } from './letters';
import { chanceOf } from './moments';
import { anyOf } from './odds';
import { type Mode, type Phase, phaseOf, startingAt, startingEvery } from './phases';

/**
 * Wars of legions for the cities of a map: one among those of a server, one between servers. Members strike by the clock;
 * what has fallen belongs to the legion that did most damage, until the next war.
 */

const HOUR = 3600;
/** A member of each legion strikes about so often: alone they bring down three quarters of a map, so that players matter. */
const EVERY = 1500;
/** Blows of ordinary members that a city of each level takes, for each legion that fights. */
const blows = [0, 15, 25, 45];
const FORCE = 4.5;
/** No battle brings more of a city down than this. */
const MOST_AT_ONCE = 1 / 12;
/** Of those who lead their own legion, so many go on where they have struck before. */
const STEADY = 0.7;

const letters = { legion: 82, player: 83, box: 84 };

export interface City {
  life: number;
  most: number;
  /** By legion. */
  damage: Record<number, number>;
  /** The legion that holds it, once it has fallen. */
  holder: number;
}

/** What all share in a war. */
interface Theatre {
  cities: City[];
  /** The legions that fight. */
  legions: number[];
  /** Damage by player. */
  players: Record<number, number>;
  /** Cities whose boxes a player has opened. */
  taken: Record<number, number[]>;
  /** Up to when the members have struck. */
  seen: number;
  /** Who won the war before this one. */
  last: number;
}

/** A war is a record of settings. */
export interface War {
  mode: Mode;
  isCross: boolean;
  /** The maps on which it is fought, by a server of each. */
  zones: readonly number[];
  legions: (world: World, zone: number) => Legion[];
}

export const rowsOf = ({ isCross }: War): CityRow[] => modelData.getCitysByGroup(isCross);

/** The map of a player's server; between servers there is one for all. */
const keyOf = ({ mode, isCross }: War, zone: number): string => `${mode.name} ${isCross ? 'all' : zone}`;

const people = (world: World, { members }: Legion): Player[] =>
  members.flatMap(({ id }) => world.state.players[id] ?? []);

/** What an ordinary member of these legions does with a blow. */
function forceOf(world: World, legions: readonly Legion[]): number {
  const all = legions.flatMap(legion => people(world, legion));
  const folk = all.filter(({ own }) => !own.login);
  const counted = folk.length ? folk : all;
  return (FORCE * counted.reduce((sum, { capacity }) => sum + capacity, 0)) / Math.max(1, counted.length);
}

/** Role level for which the garrisons are made: that of an ordinary member. */
export function levelOf(world: World, { legions }: Theatre): number {
  const all = fighting(world, legions).flatMap(legion => people(world, legion));
  return all.reduce((sum, { level }) => sum + level, 0) / Math.max(1, all.length);
}

/** Those of the legions that still exist. */
export const fighting = (world: World, ids: readonly number[]): Legion[] =>
  ids.flatMap(id => world.state.legions.all[id] ?? []);

function begin(world: World, war: War, zone: number, { begun }: Phase, last: number): Theatre {
  const legions = war.legions(world, zone);
  const force = forceOf(world, legions);
  return {
    cities: rowsOf(war).map(({ territorialLevel }) => {
      const life = Math.max(1, Math.round(force * blows[territorialLevel]! * legions.length));
      return { life, most: life, damage: {}, holder: 0 };
    }),
    legions: legions.map(({ id }) => id),
    players: {},
    taken: {},
    seen: begun + startOf(war),
    last,
  };
}

/** Seconds from the round's beginning to the first blow. */
const startOf = ({ mode }: War): number => {
  let before = 0;
  for (const [name, seconds] of Object.entries(mode.phases())) {
    if (name === 'fight') return before;
    before += seconds;
  }
  return before;
};
export const timesOf = (war: War, { begun }: Pick<Phase, 'begun'>) => {
  const beginTime = begun + startOf(war);
  return { groupTime: begun, beginTime, endTime: beginTime + war.mode.phases().fight! };
};

/** Some damage to a city. Answers how much that really was. */
export function hit(city: City, legion: number, userId: number, theatre: Theatre, damage: number): number {
  const lost = Math.min(city.life, Math.max(1, Math.round(Math.min(damage, MOST_AT_ONCE * city.most))));
  city.life -= lost;
  city.damage[legion] = (city.damage[legion] ?? 0) + lost;
  theatre.players[userId] = (theatre.players[userId] ?? 0) + lost;
  if (!city.life) city.holder = Number(ranked(city.damage)[0]?.[0] ?? 0);
  return lost;
}

/** Open cities that a legion has struck, the weakest first. */
export const targetsOf = ({ cities }: Theatre, legion: number): number[] =>
  cities
    .map((city, i) => ({ city, id: i + 1 }))
    .filter(({ city }) => city.life && city.damage[legion])
    .sort((a, b) => a.city.life - b.city.life)
    .map(({ id }) => id);

function targetFor(theatre: Theatre, legion: number, chance: RandomSource): City | undefined {
  const [present] = targetsOf(theatre, legion);
  if (present && chance() < STEADY) return theatre.cities[present - 1];
  const open = theatre.cities.filter(({ life }) => life);
  return anyOf(open, chance);
}

/** Lets the world's people strike up to a moment of the war. */
function liveOn(world: World, war: War, zone: number, theatre: Theatre, to: number): void {
  const from = theatre.seen;
  if (to <= from) return;
  theatre.seen = to;
  const all = fighting(world, theatre.legions).flatMap(legion => {
    const folk = people(world, legion).filter(({ own }) => !own.login);
    const name = `${keyOf(war, zone)} ${legion.id}`;
    return folk.length
      ? blowsOf(world, { name, every: EVERY, people: folk }, from, to).map(blow => ({
          ...blow,
          legion: legion.id,
        }))
      : [];
  });
  for (const { at, userId, damage, legion } of all.sort((a, b) => a.at - b.at)) {
    const city = targetFor(theatre, legion, chanceOf(`${legion} ${at}`));
    if (city) hit(city, legion, userId, theatre, damage);
  }
  if (all.length) world.save();
}

/** A war's map as it stands now. */
export function theatreOf(world: World, war: War, zone: number, phase = phaseOf(world, war.mode)): Theatre {
  const { rounds } = world.state;
  const key = keyOf(war, zone);
  const kept = rounds[key] as { round: number; shared: Theatre } | undefined;
  if (kept?.round !== phase.round) {
    const last = kept ? winnerOf(war, kept.shared) : 0;
    if (kept) sendBoxes(world, war, kept.shared, phase.begun);
    rounds[key] = { round: phase.round, shared: begin(world, war, zone, phase, last) };
    world.save();
  }
  const theatre = rounds[key].shared as Theatre;
  liveOn(world, war, zone, theatre, Math.min(world.seconds(), timesOf(war, phase).endTime));
  return theatre;
}

/** Lets a war that runs choose its legions anew. */
export function chooseAnew(world: World, war: War, zone: number): Theatre {
  delete world.state.rounds[keyOf(war, zone)];
  return theatreOf(world, war, zone);
}

/** Score of each legion, and how many cities it holds. */
export function scoresOf(war: War, { cities }: Theatre): Record<number, number> {
  const scores: Record<number, number> = {};
  rowsOf(war).forEach(({ reward1 }, i) => {
    const holder = cities[i]?.holder;
    if (holder) scores[holder] = (scores[holder] ?? 0) + reward1;
  });
  return scores;
}
/** Score of a player's legion in the war between servers. */
export const warScore = (world: World, { corpsId, own }: Pick<Player, 'corpsId' | 'own'>): number =>
  corpsId ? (scoresOf(crossWar, theatreOf(world, crossWar, own.zone))[corpsId] ?? 0) : 0;
export const heldBy = ({ cities }: Theatre, legion: number): number =>
  cities.filter(({ holder }) => holder === legion).length;

const winnerOf = (war: War, theatre: Theatre): number => ranked(scoresOf(war, theatre))[0]?.[0] ?? 0;

const isPlayer = (world: World, userId: number): boolean => !!world.state.players[userId]?.own.login;

/** The cities of a legion whose boxes a member hasn't opened. */
const unopenedBy = (war: War, { cities, taken }: Theatre, legion: number, userId: number): CityRow[] =>
  rowsOf(war).filter(({ cityId }, i) => cities[i]?.holder === legion && !taken[userId]?.includes(cityId));

/** Opens them all for who leaves the legion, and answers what they hold. */
export function openBoxes(world: World, { id: legion, zone }: Legion, userId: number): string[] {
  return [homeWar, crossWar].flatMap(war => {
    const theatre = theatreOf(world, war, zone);
    const rows = unopenedBy(war, theatre, legion, userId);
    theatre.taken[userId] = [...(theatre.taken[userId] ?? []), ...rows.map(({ cityId }) => cityId)];
    return rows.map(({ reward3 }) => reward3);
  });
}

/** Boxes that nobody has opened until the next war come by letter. */
function sendBoxes(world: World, war: War, theatre: Theatre, time: number): void {
  for (const { id: legion, members } of fighting(world, theatre.legions))
    for (const { id } of members)
      if (isPlayer(world, id))
        for (const { name, reward3 } of unopenedBy(war, theatre, legion, id))
          sendLetter(world, id, { mail: letters.box, values: [name], rewards: reward3, time });
}

/** Pays both rankings. */
function end(world: World, war: War, zone: number, phase: Phase): void {
  const theatre = theatreOf(world, war, zone, phase);
  const time = phase.since;
  const prizes = (type: number) =>
    modelData
      .getCityRanksByType(type, war.isCross)
      .map(({ fixReward }, i) => ({ ranking: String(i + 1), award: fixReward }));
  const legions = ranked(scoresOf(war, theatre)).map(([id]) =>
    fighting(world, [id]).flatMap(({ members }) => members.map(member => member.id)),
  );
  sendPrizes(world, { mail: letters.legion, time }, legions, prizes(1));
  const players = ranked(theatre.players).map(([id]) => id);
  sendPrizes(world, { mail: letters.player, time }, players, prizes(2));
  const winner = winnerOf(war, theatre);
  if (!war.isCross && winner) crown(world, zone, winner);
}

const beginning = (war: () => War): NonNullable<Mode['begins']> => {
  const begins = (world: World, phase: Phase) => {
    for (const zone of war().zones) theatreOf(world, war(), zone, phase);
  };
  return {
    matched: begins,
    fight: begins,
    rest: (world, phase) => {
      for (const zone of war().zones) end(world, war(), zone, phase);
    },
  };
};

const ROUND = 3;

/** Among the legions of a server: from 8:00 of one day to 22:00 of the second day after it. */
export const homeWar: War = {
  mode: {
    name: 'war',
    round: startingEvery(ROUND, '08:00'),
    phases: () => ({ fight: (ROUND - 1) * DAY + 14 * HOUR, rest: 0 }),
    begins: beginning(() => homeWar),
  },
  isCross: false,
  zones: inhabited,
  // Both files need each other: only when it is called
  legions: (world, zone) => legionsOn(world, zone),
};

/** Between the first legions of the servers: chosen on Sunday at 8:00, at war from Monday at 8:00 to Friday at 22:00. */
export const crossWar: War = {
  mode: {
    name: 'crossWar',
    round: startingAt(() => ['08:00'], 0),
    phases: () => ({ matched: DAY, fight: 4 * DAY + 14 * HOUR, rest: 0 }),
    begins: beginning(() => crossWar),
  },
  isCross: true,
  zones: [HOME],
  legions: world => inhabited.flatMap(zone => firstLegion(world, zone) ?? []),
};
