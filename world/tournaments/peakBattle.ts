import { awards, Kind } from '~/contests/peakBattle/awards';
import { type BoutPlace, FINAL, fields } from '~/contests/peakBattle/bouts';
import { endOf, type Left, type Part, parts, ROUNDS } from '~/contests/peakBattle/season';
import { configured } from '~/data/configured';
import { bracketText, holds } from '~/data/kit/brackets';
import type { TopBattlefieldTopVo } from '~/net/messages.generated';
import { cardOf } from '../card';
import { type Letter, sendLetter } from '../shared/letters';
import { keepNewest } from '../shared/logs';
import { chanceOf } from '../shared/moments';
import { strongest } from '../shared/people';
import { type Mode, type Phase, phaseOf, sharedIn, startingAt } from '../shared/phases';
import { COINS, items } from '../tables/kit';
import { type Bout, boutOf, fought } from '../verbs';
import type { World } from '../world';
import { mayFight, ranking } from './peakScore';

/** A season of the peak battle: who meets whom, who wins, and who is paid. */

const STAKE = 10_192;
/** A right guess brings the stake back so many times. */
const WINS = 2;
/** Coins for each star stone that is left after the score stage. */
const PER_STONE = 10;
/** Champions that are remembered, and how many there were before anybody looked. */
const REMEMBERED = 20;
const EARLIER = 3;
const GROUPS = [1, 2, 3, 4] as const;
const PER_GROUP = 8;
const HOUR = 3600;
/** Rows of `Mails`. */
const mails = { score: 40, guess: 41, place: 42 };

/** A bout that is over. Whoever had no rival has won without a fight. */
interface Held {
  winner: number;
  powers: number[];
  fight?: Bout;
}

export interface Season {
  number: number;
  /** Who came to the knock-out: the places of group A, then those of B, C and D; 0 for an empty one. */
  field: number[];
  /** Bouts that were fought, by group and number. */
  bouts: Record<string, Held | undefined>;
  /** Who backed whom, when so many were left. */
  bets: { by: number; on: number; left: Left }[];
  /** Letters with the rewards of a stage: they wait for midnight. */
  owed: { to: number; letter: Letter }[];
  /** Champions, the newest last. */
  tops: TopBattlefieldTopVo[];
}

const names = Object.keys(parts) as Part[];
const isOver = (part: Part, present: string) => names.indexOf(part) < names.indexOf(present as Part);

export const peakBattle: Mode = {
  name: 'peakBattle',
  round: startingAt(() => ['23:00'], 0),
  phases: () => parts,
  begins: Object.fromEntries(
    names.map(part => [
      part,
      (world, phase) => {
        seasonOf(world, phase);
        payOut(world, phase);
      },
    ]),
  ),
  goesOn: (world, phase) => payOut(world, phase),
};

/** The present season, with all that has happened in it so far. */
export function seasonOf(world: World, phase = phaseOf(world, peakBattle)): Season {
  const season = sharedIn(world, phase, () => newSeason(world, phase));
  playOn(world, season, phase);
  return season;
}

function newSeason(world: World, phase: Phase): Season {
  const last = world.state.rounds[peakBattle.name]?.shared as Season | undefined;
  // A clock that was set can leave a season before its end
  if (last) playOn(world, last, { ...phase, name: 'over' });
  const tops = last?.tops ?? earlierChampions(world);
  return {
    number: 1 + (tops.at(-1)?.season ?? 0),
    field: [],
    bouts: {},
    bets: [],
    owed: last?.owed ?? [],
    tops,
  };
}

function earlierChampions(world: World): TopBattlefieldTopVo[] {
  const best = strongest(world, { folk: true }).filter(mayFight).slice(0, EARLIER).reverse();
  return best.map((player, i) => ({ ...cardOf('TopBattlefieldTopVo', player, world), season: i + 1 }));
}

/** Lets happen what must have happened by a phase of the season, each thing once. */
function playOn(world: World, season: Season, phase: Phase): void {
  if (!isOver('score', phase.name)) return;
  if (!season.field.length) draw(world, season, phase);
  for (const left of ROUNDS)
    if (isOver(`last${left}`, phase.name) && !season.bouts[keyOf(placesOf(left)[0])])
      fightRound(world, season, left, phase.since);
}

/** Both stages end in the evening, and are paid at midnight: the last one in the first hour of the next season. */
function payOut(world: World, { name, begun }: Phase): void {
  const season = world.state.rounds[peakBattle.name]?.shared as Season | undefined;
  const evening = isOver('score', name) ? endOf(begun, 'score') : begun;
  const time = evening + HOUR;
  if (!season?.owed.length || name === 'over' || world.seconds() < time) return;
  for (const { to, letter } of season.owed.splice(0)) sendLetter(world, to, { ...letter, time });
}

const awardFor = (type: number, rank: number) => awards(type).find(row => holds(row.ranking, rank));

/** The score stage is over: its rewards are written down, and its best are drawn into groups of equal strength. */
function draw(world: World, season: Season, phase: Phase): void {
  const ranked = ranking(world, season, phase);
  for (const [i, { player }] of ranked.entries()) {
    const { login, peak } = player.own;
    if (!login) continue;
    const stones = peak.season === season.number ? peak.stones : 0;
    const rewards = [awardFor(Kind.SCORE, i + 1)?.award, items([COINS, PER_STONE * stones])];
    const letter = {
      mail: mails.score,
      values: [i + 1, stones],
      rewards: rewards.filter(Boolean).join(','),
    };
    season.owed.push({ to: player.userId, letter });
  }
  const chance = chanceOf(`peak draw ${season.number}`);
  season.field = GROUPS.flatMap(group =>
    Array.from({ length: PER_GROUP }, (_, i) => ranked[GROUPS.length * i + group - 1]?.player.userId ?? 0)
      .map(userId => ({ userId, at: chance() }))
      .sort((a, b) => a.at - b.at)
      .map(({ userId }) => userId),
  );
  world.save();
}

const keyOf = ({ groupId, index }: BoutPlace) => `${groupId}:${index}`;

/** The bouts of a round. */
export function placesOf(left: Left): BoutPlace[] {
  const { base, isFinal } = fields[left];
  const groups = isFinal ? [FINAL] : GROUPS;
  const perGroup = left / 2 / groups.length;
  return groups.flatMap(groupId =>
    Array.from({ length: perGroup }, (_, i) => ({ groupId, index: base + i })),
  );
}

export const boutAt = (season: Season, place: BoutPlace): Held | undefined => season.bouts[keyOf(place)];
const winnerAt = (season: Season, place: BoutPlace): number => boutAt(season, place)?.winner ?? 0;

/** Who meets in a bout; 0 for somebody who isn't known yet. */
export function rivalsAt(season: Season, { groupId, index }: BoutPlace): [number, number] {
  const winners = (...places: BoutPlace[]) =>
    places.map(place => winnerAt(season, place)) as [number, number];
  const first = 2 * (index % 4);
  if (index === 6) return winners({ groupId, index: 4 }, { groupId, index: 5 });
  if (groupId === FINAL) return winners({ groupId: first + 1, index: 6 }, { groupId: first + 2, index: 6 });
  if (index > 3) return winners({ groupId, index: first }, { groupId, index: first + 1 });
  const at = PER_GROUP * (groupId - 1) + first;
  return [season.field[at] ?? 0, season.field[at + 1] ?? 0];
}

function hold(world: World, name: string, ids: readonly number[]): Held {
  const players = ids.flatMap(id => world.state.players[id] ?? []);
  const [attacker, defender] = players;
  const powers = players.map(({ capacity }) => capacity);
  if (!attacker || !defender) return { winner: attacker?.userId ?? 0, powers };
  const fight = boutOf(attacker, defender, Math.floor(2 ** 31 * chanceOf(name)()));
  const { winResult } = fought(fight, 0).fightResult;
  return { winner: players[winResult ? 1 : 0]!.userId, powers, fight };
}

function fightRound(world: World, season: Season, left: Left, time: number): void {
  for (const place of placesOf(left)) {
    const name = `peak ${season.number} ${keyOf(place)}`;
    season.bouts[keyOf(place)] = hold(world, name, rivalsAt(season, place));
  }
  const winners = placesOf(left).map(place => winnerAt(season, place));
  for (const { by, on, left: round } of season.bets)
    if (round === left && winners.includes(on))
      sendLetter(world, by, {
        mail: mails.guess,
        values: [world.state.players[on]?.userName ?? ''],
        rewards: items([COINS, WINS * stake()]),
        time,
      });
  if (left === 2) crown(world, season);
  world.save();
}

export const stake = (): number => configured(STAKE);

/** The final was fought: the champion is remembered, and what all places earn is written down. */
function crown(world: World, season: Season): void {
  const places = ROUNDS.flatMap(left => {
    const losers = placesOf(left).flatMap(place =>
      rivalsAt(season, place).filter(id => id !== winnerAt(season, place)),
    );
    return losers.map(userId => ({ userId, rank: left / 2 + 1 }));
  });
  const champion = world.state.players[winnerAt(season, { groupId: FINAL, index: 6 })];
  if (champion) {
    const top = { ...cardOf('TopBattlefieldTopVo', champion, world), season: season.number };
    keepNewest(season.tops, top, REMEMBERED);
    places.push({ userId: champion.userId, rank: 1 });
  }
  for (const { userId, rank } of places) {
    const row = awardFor(Kind.KNOCKOUT, rank);
    if (!row || !world.state.players[userId]?.own.login) continue;
    const letter = { mail: mails.place, values: [bracketText(row.ranking)], rewards: row.award };
    season.owed.push({ to: userId, letter });
  }
}
