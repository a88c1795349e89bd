import FightType from '~/data/enums/FightType';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { HeroKingTopVo } from '~/net/messages.generated';
import { type BattleRecord, fight, type Side } from '../battle';
import { cardOf } from '../card';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { sendLetter } from '../shared/letters';
import { keepNewest } from '../shared/logs';
import { chanceOf } from '../shared/moments';
import { farId, personOf, strongest } from '../shared/people';
import { type Mode, type Phase, phaseOf, sharedIn } from '../shared/phases';
import { giftsFor } from '../tables/GeneralKingGifts';
import { items } from '../tables/kit';
import { giveOne } from '../things';
import { sideNow } from '../verbs';
import { functionOpen } from '../wear';
import type { World } from '../world';
import {
  type Charm,
  type Course,
  chanceAgainst,
  courseOf,
  type Entrant,
  type KingBout,
  type Standing,
  shareOf,
} from './kingBouts';
import { boutsOf, GROUPS, lengths, PER_GROUP, rounds, Stage, seasonAt, UNTIL_KING } from './kingStages';

/** A season of the king of heroes: who has come, who backs whom, and who is paid. */

const FUNCTION = 54;
const PRICE = 10_262;
/** Share of the stakes that comes back, and how high and low odds go. */
const RETURNED = 0.92;
const ODDS = { least: 1.05, most: 9.9 };
const REMEMBERED = 20;
const EARLIER = 3;
/** Rows of `Mails`. */
const mails = { stake: 43, place: 44 };
/** Kinds of rows in `GeneralKingRewards`. */
export const Rewards = { SERVER: 1, PLACE: 2 } as const;

interface Stake {
  by: number;
  stage: number;
  /** The first of the bout, and who was backed. */
  atk: number;
  on: number;
}

export interface Season {
  /** All luck of the season follows from it. */
  name: string;
  /** The groups 1 to 8, the strongest first, as strong as they came. */
  groups: Entrant[][];
  /** The formations with which players came; those of the world's people don't change. */
  sides: Record<number, Side>;
  charms: Charm[];
  stakes: Stake[];
  likes: { by: number; on: number }[];
  /** The last one who was in the world when they were drawn. */
  lastUser: number;
  /** The last stage whose beginning has had its effect. */
  settled: number;
  /** Kings, the newest last. */
  kings: HeroKingTopVo[];
}

export const heroKing: Mode = {
  name: 'heroKing',
  round: seasonAt,
  phases: () => lengths,
  begins: Object.fromEntries(
    Object.keys(lengths).map(stage => [stage, (world, phase) => void seasonOf(world, phase)]),
  ),
};

/** The present season, with all that has happened in it so far. */
export function seasonOf(world: World, phase = phaseOf(world, heroKing)): Season {
  let season = sharedIn(world, phase, () => newSeason(world, phase));
  if (isOutdated(world, season)) {
    giveBack(world, season);
    const fresh = newSeason(world, phase);
    // Nobody is paid twice
    if (Object.keys(season.sides).length) fresh.settled = season.settled;
    season = Object.assign(season, fresh);
    courses.delete(season);
  }
  settle(world, season, phase, Number(phase.name));
  return season;
}

/**
 * A sample role that comes to the world is let in until somebody has a stake or used a charm, or the king is found;
 * one that was forgotten has to go.
 */
function isOutdated(world: World, season: Season): boolean {
  const { lastUser, players } = world.state;
  if (Object.keys(season.sides).some(id => !players[Number(id)])) return true;
  const isFixed = season.stakes.length || season.charms.length || season.settled === Stage.OVER;
  if (season.lastUser === lastUser || isFixed) return false;
  const isNew = world
    .players()
    .some(one => one.userId > season.lastUser && one.own.login && functionOpen(one, FUNCTION));
  season.lastUser = lastUser;
  return isNew;
}

function newSeason(world: World, phase: Phase): Season {
  const { round, shared } = world.state.rounds[heroKing.name] ?? {};
  const last = shared as Season | undefined;
  // A clock that was set can leave a season before its end
  if (last && round !== phase.round) settle(world, last, phase, Stage.OVER);
  const groups = draw(world);
  const near = groups.flat().flatMap(({ id }) => world.state.players[id] ?? []);
  return {
    name: `king ${phase.round}`,
    groups,
    sides: Object.fromEntries(near.filter(({ own }) => own.login).map(me => [me.userId, sideNow(me)])),
    charms: [],
    stakes: [],
    likes: [],
    lastUser: world.state.lastUser,
    settled: 0,
    kings: last?.kings ?? earlierKings(world),
  };
}

function earlierKings(world: World): HeroKingTopVo[] {
  const best = strongest(world, { folk: true }).slice(0, EARLIER).reverse();
  return best.map(player => cardOf('HeroKingTopVo', player, world));
}

/** Which group the best of all come to, then the next eight: the strongest meet as late as can be. */
const seeds = [0, 2, 6, 4, 5, 7, 3, 1];

/** Everybody who may come, and as many from far away as there is room for. */
function draw(world: World): Entrant[][] {
  const near = strongest(world).filter(player => functionOpen(player, FUNCTION));
  const folk = near.filter(({ own }) => !own.login);
  const all = near.map(({ userId: id, capacity: power }) => ({ id, power }));
  for (let i = 0; folk.length && all.length < GROUPS * PER_GROUP; i++) {
    const id = farId(folk[i % folk.length].userId, 1 + Math.floor(i / folk.length));
    all.push({ id, power: personOf(world, id)!.capacity });
  }
  all.splice(GROUPS * PER_GROUP);
  all.sort((a, b) => b.power - a.power);
  const groups: Entrant[][] = seeds.map(() => []);
  for (const [i, one] of all.entries()) {
    const [tier, at] = [Math.floor(i / GROUPS), i % GROUPS];
    groups[seeds[tier % 2 ? GROUPS - 1 - at : at]].push(one);
  }
  return groups;
}

const courses = new WeakMap<Season, { charms: number; course: Course }>();

/** How the season goes. What was decided stays: a charm only tells in bouts to come. */
export function courseIn(season: Season): Course {
  const known = courses.get(season);
  if (known?.charms === season.charms.length) return known.course;
  const course = courseOf(season.name, season.groups, season.charms);
  courses.set(season, { charms: season.charms.length, course });
  return course;
}

/** Lets happen what begins with the stages up to one, each once. */
function settle(world: World, season: Season, phase: Phase, now: number): void {
  if (season.settled >= now) return;
  const from = season.settled + 1;
  season.settled = now;
  const course = courseIn(season);
  for (let stage = from; stage <= now; stage++) {
    const time = phase.since;
    payStakes(world, season, course, stage - 1, time);
    if (rounds[stage - 2]?.isLast) offerGifts(world, course, stage, time);
    if (stage === Stage.OVER) crown(world, season, course, phase);
  }
  world.save();
}

/** The stakes on bouts that won't take place. */
function giveBack(world: World, { stakes, settled }: Season): void {
  const { id, num } = price();
  for (const { by, stage } of stakes)
    if (stage >= settled && world.state.players[by]) world.edit(by, them => giveOne(them, id, num));
}

function payStakes(world: World, season: Season, { bouts }: Course, stage: number, time: number): void {
  for (const { by, stage: placed, atk, on } of season.stakes) {
    const bout = placed === stage && bouts[stage]?.find(({ ids }) => ids[0] === atk);
    if (!bout || bout.winner !== on) continue;
    const odds = oddsOf(season, bout)[bout.ids.indexOf(on)]!;
    const { id, num } = price();
    sendLetter(world, by, {
      mail: mails.stake,
      values: [personOf(world, on)?.userName ?? '', odds],
      rewards: items([id, num * odds]),
      time,
    });
  }
}

/** Who rises is offered a gift for a while. */
function offerGifts(world: World, { standings }: Course, stage: number, time: number): void {
  const gift = rounds.slice(0, stage - 1).filter(({ isLast }) => isLast).length;
  for (const { id, rise } of standings[stage]?.values() ?? [])
    if (rise === stage && world.state.players[id]?.own.login)
      world.edit(id, me => {
        me.generalKingGiftIds = giftsFor(gift).join(',');
        me.generalKingGiftLogs = '';
        me.generalKingGiftStartTime = time;
      });
}

/** The last eight, the king first. */
export function lastEight({ standings }: Course): Standing[] {
  const risen = [...(standings[Stage.OVER]?.values() ?? [])].filter(({ rise }) => rise >= Stage.QUARTERS);
  return risen.sort((a, b) => b.rise - a.rise);
}

function crown(world: World, season: Season, course: Course, phase: Phase): void {
  const eight = lastEight(course);
  const king = personOf(world, eight[0]?.id ?? 0);
  if (king) keepNewest(season.kings, cardOf('HeroKingTopVo', king, world), REMEMBERED);
  const rewards = Object.values(modelData.getAllGeneralKingRewards() ?? {}).filter(
    ({ type }) => type === Rewards.PLACE,
  );
  for (const { userId, heroKingEndTime } of world.players())
    if (heroKingEndTime)
      world.edit(userId, former => {
        former.heroKingEndTime = 0;
      });
  // Until the next one is found
  const endTime = phase.next + UNTIL_KING;
  for (const { id, rise } of eight) {
    if (!world.state.players[id]) continue;
    const place = Stage.OVER - rise;
    world.edit(id, them => {
      if (!place) them.heroKingEndTime = endTime;
      const title = place + 1;
      them.playerTitles = [
        ...them.playerTitles.filter(({ xmlId }) => xmlId !== title),
        { xmlId: title, id: title, endTime },
      ];
    });
    if (!world.state.players[id].own.login) continue;
    const values = [boutsOf(rise)];
    sendLetter(world, id, { mail: mails.place, values, rewards: rewards[place]?.reward, time: phase.since });
  }
}

/** What a stake costs. */
export function price(): { id: number; num: number } {
  return readItems(modelData.getConfigById(PRICE)?.value)[0];
}

export function strengthOf(season: Season, id: number, stage: number): number {
  const power = season.groups.flat().find(one => one.id === id)?.power ?? 0;
  return power * (1 + shareOf(season.charms, id, stage));
}

/** By how much a stake on each side grows. */
export function oddsOf(season: Season, { ids, stage }: KingBout): number[] {
  const [one, other] = ids.map(id => strengthOf(season, id, stage));
  const chance = chanceAgainst(one, other);
  return [chance, 1 - chance].map(
    share => Math.round(100 * Math.min(ODDS.most, Math.max(ODDS.least, RETURNED / share))) / 100,
  );
}

/** Why charms can't be used: enough are, the player is out, nobody fights. */
const ENOUGH = -3;
const OUT = -2;
const NO_SEASON = -4;
/** What one adds, and what all can. */
const CHARM = 0.01;
const MOST_CHARMS = 0.2;

/** Charms make a player stronger in the bouts that are still to come. */
export function useCharms(me: Player, num: number, world: World): void {
  const season = seasonOf(world);
  const stage = Number(phaseOf(world, heroKing).name);
  if (!stage || stage === Stage.OVER) refuse(NO_SEASON);
  if (courseIn(season).standings[stage]?.get(me.userId)?.rise !== stage) refuse(OUT);
  const share = CHARM * num;
  // Sums of shares are never quite even
  if (shareOf(season.charms, me.userId, stage) + share > MOST_CHARMS + CHARM / 2) refuse(ENOUGH);
  season.charms.push({ by: me.userId, stage, share });
  world.save();
}

/** Tries with other luck, then with growing strength of who has won. */
const TRIES = 12;
const MOST_TRIES = 100;

const lifted = (side: Side, by: number): Side => ({
  ...side,
  heroes: side.heroes.map(hero => {
    const { phyAtk, magAtk, phyDef, magDef, hpMax } = hero.attr;
    const grown = { phyAtk: phyAtk * by, magAtk: magAtk * by, phyDef: phyDef * by, magDef: magDef * by };
    return { ...hero, attr: { ...hero.attr, ...grown, hpMax: Math.round(hpMax * by) } };
  }),
});

/** The battle of a bout that is over. It ends as that did, and is the same whenever somebody looks. */
export function replayOf(world: World, season: Season, bout: KingBout): BattleRecord | undefined {
  const { ids, stage, group, index, winner } = bout;
  const sides = ids.map(id => {
    const person = personOf(world, id);
    const side = season.sides[id] ?? (person && sideNow(person));
    return side && lifted(side, 1 + shareOf(season.charms, id, stage));
  });
  const [one, other] = sides;
  if (!one || !other) return undefined;
  const seed = Math.floor(2 ** 30 * chanceOf(`${season.name} ${stage} ${group} ${index}`)());
  for (let tries = 0; tries < MOST_TRIES; tries++) {
    const luck = 1.05 ** Math.max(0, tries - TRIES);
    const pair = [one, other].map((side, i) => (ids[i] === winner ? lifted(side, luck) : side));
    const record = fight(FightType.HERO_PLAYBACK, pair[0], pair[1], seed + tries);
    if (ids[record.fightResult.winResult ? 1 : 0] === winner) return record;
  }
  return undefined;
}
