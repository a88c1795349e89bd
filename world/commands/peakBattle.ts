/*
 * Answers the game for a contest in two stages: in the phase "score" players beat chosen rivals
 * for score and stones, and in the phases "last" plus a number they stake coins on knock-out
 * bouts. Handlers that need the season get it from now, which also refuses when the wanted phase
 * isn't running. A player's score, stones and rivals are in his notes for the season, the bets in
 * the season itself. Fights, refreshes and claimed tasks are counted by day.
 */
import { awards, Kind } from '~/contests/peakBattle/awards';
import { type BoutPlace, FINAL } from '~/contests/peakBattle/bouts';
import { type Left, ROUNDS, roundOf } from '~/contests/peakBattle/season';
import { configured } from '~/data/configured';
import FightType from '~/data/enums/FightType';
import { readPrices } from '~/data/kit/prices';
import modelData from '~/data/modelData';
import type {
  TopBattlefieldFormationVo,
  TopBattlefieldKnockoutGroupVo,
  TopBattlefieldKnockoutUserVo,
} from '~/net/messages.generated';
import { cardOf } from '../card';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { note } from '../shared/logs';
import { type Phase, phaseOf } from '../shared/phases';
import { countRun, runsToday } from '../shared/runs';
import { COINS, DIAMONDS } from '../tables/kit';
import { give, payOne } from '../things';
import { backers } from '../tournaments/backers';
import {
  boutAt,
  peakBattle as mode,
  placesOf,
  rivalsAt,
  type Season,
  seasonOf,
  stake,
} from '../tournaments/peakBattle';
import {
  beRaided,
  chooseRivals,
  LOG,
  lines,
  mayFight,
  notesOf,
  ranking,
  scoreFor,
  scoreOf,
  stonesFrom,
} from '../tournaments/peakScore';
import { battle, boutOf, fought } from '../verbs';
import type { World } from '../world';

const TURNS = 10_187;
const REFRESHES = 10_189;
/** Places of the ranking that are told. */
const LISTED = 50;
/** Places of a formation. */
const SLOTS = 5;
/** Guesses of the world's people on a bout. */
const GUESSES = 300;

// What is counted by days
const FOUGHT = 'peakBattle';
const REFRESHED = 'peakRefresh';
/**
 * One counter for each task; any count above 0 today means that its reward has been claimed.
 */
const taken = (task: number) => `peakTask${task}`;

function turnsLeft(me: Player): number {
  const { topBattlefieldBuyTimes: bought = 0 } = me.own.bought;
  // With 5 configured, 2 bought and 3 fought today, 4 are left. The floor of 0 matters to
  // topBattlefieldFight, which takes any other number as a turn.
  return Math.max(0, configured(TURNS) + bought - runsToday(me, FOUGHT));
}

/** The present season and its phase; refuses outside of a phase that is asked for. */
function now(world: World, name?: string): { phase: Phase; season: Season } {
  // Without a name any phase will do. The handlers ask for "score" or, for stakes, for one such as
  // "last16".
  const phase = phaseOf(world, mode);
  if (name && phase.name !== name) refuse();
  return { phase, season: seasonOf(world, phase) };
}

/** Among how many a player was the last time that he had a bout; 0 for none. */
const standing = (season: Season, userId: number): number =>
  ROUNDS.findLast(left => placesOf(left).some(place => rivalsAt(season, place).includes(userId))) ?? 0;

/**
 * Ids that the world doesn't know are dropped, so the list can be shorter than what came in.
 */
const cards = (ids: readonly number[], world: World) =>
  ids.flatMap(id => {
    const player = world.state.players[id];
    return player ? cardOf('TopBattlefieldRivalVo', player, world) : [];
  });

/** The groups A to D, then the final one in front of them. */
function groupsFor(me: Player, season: Season, world: World): TopBattlefieldKnockoutGroupVo[] {
  // The location counts through all rivals of the group in this round, two to a bout: the second
  // rival of the second bout has 3. It is taken before unknown players drop out, so they leave a
  // gap and the others keep their places.
  const line = (groupId: number, left: Left): TopBattlefieldKnockoutUserVo[] =>
    placesOf(left)
      .filter(place => place.groupId === groupId)
      .flatMap(place => rivalsAt(season, place))
      .flatMap((userId, location) => {
        const player = world.state.players[userId];
        // The round is compared too, since one player can be betted on in several rounds.
        const betOnFlag = season.bets.some(
          bet => bet.by === me.userId && bet.on === userId && bet.left === left,
        );
        return player
          ? { ...cardOf('TopBattlefieldKnockoutUserVo', player, world), location, betOnFlag }
          : [];
      });
  const winner = (groupId: number) => {
    // The bout with index 6 fills line4. As long as it has no winner, the lookup goes by id 0 and
    // the line stays empty.
    const player = world.state.players[boutAt(season, { groupId, index: 6 })?.winner ?? 0];
    return player ? [{ ...cardOf('TopBattlefieldKnockoutUserVo', player, world), location: 0 }] : [];
  };
  // Four groups give one winner each when 8 are left, so the rounds of 4 and 2 belong to the final
  // group.
  return [FINAL, 1, 2, 3, 4].map(groupId => ({
    groupId,
    line1: line(groupId, 32),
    line2: line(groupId, groupId === FINAL ? 4 : 16),
    line3: line(groupId, groupId === FINAL ? 2 : 8),
    line4: winner(groupId),
  }));
}

/** What is staked on one side of a bout: by players, and by the world's people. */
function stakesOn(
  season: Season,
  place: BoutPlace,
  side: 0 | 1,
  powers: readonly number[],
  phase: Phase,
  world: World,
) {
  const ids = rivalsAt(season, place);
  // A place belongs to one round, which is looked up here because bets are stored by round and not
  // by place. The place has to be one that placesOf knows.
  const left = ROUNDS.find(round =>
    placesOf(round).some(({ groupId, index }) => groupId === place.groupId && index === place.index),
  )!;
  // The season's number is part of the key, so the same place in another season is another bout.
  const bout = `${season.number} ${place.groupId} ${place.index}`;
  const isOver = !!boutAt(season, place);
  const crowd = backers(world, phase, { bout, usual: GUESSES, powers, side, isOver });
  const own = season.bets.filter(bet => bet.on === ids[side] && bet.left === left).length;
  // Crowd and own bets are both numbers of guesses, each worth one stake: at a stake of 100, 120
  // and 2 make 12,200.
  return stake() * (crowd + own);
}

/** The peak battle: a week of battles for score, then a knock-out on which all can place a stake. */
export const peakBattle: Handlers = {
  getTopBattlefieldInfo(me, _, world) {
    const { phase, season } = now(world);
    // Comes before stones, rank and score are read, so that whatever it changes is already in this
    // answer.
    if (mayFight(me)) beRaided(me, world, season, phase);
    const { stones } = notesOf(me, season);
    // A player who isn't ranked is told -1 here, while getTopBattlefieldScoreRank tells him 0.
    const place = ranking(world, season, phase).findIndex(({ player }) => player.userId === me.userId);
    return {
      groupTime: phase.begun,
      count: turnsLeft(me),
      buyCount: me.own.bought.topBattlefieldBuyTimes ?? 0,
      refreshTimes: runsToday(me, REFRESHED),
      score: scoreOf(me, season, phase, world.seconds()),
      starStone: stones,
      scoreRank: place < 0 ? -1 : place + 1,
      topRank: standing(season, me.userId),
      dailyCount: runsToday(me, FOUGHT),
      taskLog: awards(Kind.TASK)
        .filter(({ id }) => runsToday(me, taken(id)))
        .map(({ id }) => id)
        .join('|'),
      lastTopVo: season.tops.at(-1),
    };
  },

  getTopBattlefieldRival(me, _, world) {
    const { season } = now(world, 'score');
    if (!mayFight(me)) refuse();
    // These are the live notes: what is assigned to them stays. Asking again on the same day
    // therefore gives the same rivals, without those beaten meanwhile.
    const mine = notesOf(me, season);
    // Each day begins with new ones
    if (mine.day !== world.day()) Object.assign(mine, { day: world.day(), rivals: chooseRivals(me, world) });
    return { rivalList: cards(mine.rivals, world) };
  },

  refreshTopBattlefieldRival(me, _, world) {
    const { season } = now(world, 'score');
    const done = runsToday(me, REFRESHED);
    const most = Number(modelData.getVipItemByVipLv(me.vipLv)?.topBattlefieldRefreshTimes ?? 0);
    // The refreshes done today are the index of the next price, so the first one costs entry 0.
    // Past the last price there is none, and the refresh is refused even if the VIP level would
    // allow more.
    const price = readPrices(modelData.getConfigById(REFRESHES)?.value)[done];
    if (!mayFight(me) || done >= most || price === undefined) refuse();
    payOne(me, DIAMONDS, price!);
    countRun(me, REFRESHED);
    const mine = notesOf(me, season);
    // Replaces the whole list, not just the rivals already beaten.
    mine.rivals = chooseRivals(me, world);
    return { rivalList: cards(mine.rivals, world) };
  },

  topBattlefieldFight(me, { targetUserId }, world) {
    const { phase, season } = now(world, 'score');
    beRaided(me, world, season, phase);
    const mine = notesOf(me, season);
    const rival = world.state.players[targetUserId];
    // Only a rival on the player's present list can be fought. This also keeps one from being
    // beaten twice, as a victory takes him off the list.
    if (!mayFight(me) || !turnsLeft(me) || !rival || !mine.rivals.includes(targetUserId)) refuse();
    const fightData = battle(me, rival, FightType.TOP_BATTLEFIELD);
    const time = world.seconds();
    // Counted before the result is looked at: a defeat uses up a turn as well, and counts towards
    // the tasks.
    countRun(me, FOUGHT);
    // A set winResult means that the player has lost. The rival then stays on the list and can be
    // tried again.
    if (fightData.fightResult.winResult) {
      note(me, LOG, lines.lost, [`6|${rival.userName}`], time);
      return { fightData };
    }
    const score = scoreFor(me, rival);
    // Worked out once, before anyone's stones change, so that the same number is added here, taken
    // from the rival and written in both logs.
    const starStone = stonesFrom(rival, season);
    mine.score += score;
    mine.stones += starStone;
    mine.rivals = mine.rivals.filter(id => id !== targetUserId);
    note(me, LOG, lines.won, [`6|${rival.userName}`, `0|${score}`, `0|${starStone}`], time);
    // Only a rival with own.login set loses stones and gets a log entry. The winner gains the
    // stones in either case.
    if (rival.own.login)
      world.edit(targetUserId, them => {
        notesOf(them, season).stones -= starStone;
        note(them, LOG, lines.robbed, [`6|${me.userName}`, `0|${starStone}`], time);
      });
    return { fightData, score, starStone };
  },

  getTopBattlefieldScoreRank(me, _, world) {
    const { phase, season } = now(world);
    const ranked = ranking(world, season, phase);
    return {
      rankList: ranked
        .slice(0, LISTED)
        .map(({ player, score }, i) => ({ ...cardOf('RankVo', player, world), rank: i + 1, score })),
      myRank: 1 + ranked.findIndex(({ player }) => player.userId === me.userId),
    };
  },

  getTopBattlefieldTaskReward(me, { id }) {
    // Without an id, or with 0, every task that is ready is claimed at once. One that needs 5
    // fights is ready from the fifth of the day until it is claimed.
    const ready = awards(Kind.TASK).filter(
      row =>
        (!id || row.id === id) && row.needTimes! <= runsToday(me, FOUGHT) && !runsToday(me, taken(row.id)),
    );
    if (!ready.length) refuse();
    for (const row of ready) countRun(me, taken(row.id));
    return { itemVoList: ready.flatMap(({ award }) => give(me, award)) };
  },

  getTopBattlefieldKnockoutInfo: (me, _, world) => ({ groupInfo: groupsFor(me, now(world).season, world) }),

  getTopBattlefieldFightData(_, place, world) {
    // Refused both when the bout hasn't been held and when it was decided without a fight to play
    // back.
    const { fight } = boutAt(now(world).season, place) ?? refuse();
    return { fightData: fight ? fought(fight, FightType.PEAK_PLAYBACK) : refuse() };
  },

  getTopBattlefieldBothInfo(_, { group: groupId, index }, world) {
    const { phase, season } = now(world);
    const place = { groupId, index };
    const players = rivalsAt(season, place).flatMap(id => world.state.players[id] ?? []);
    const [one, other] = players;
    // With a rival missing there is nothing to compare, and the answer stays empty.
    if (!one || !other) return {};
    const held = boutAt(season, place);
    // A bout that was held keeps the powers of its time; before that, the players' present
    // capacity is shown. The line-up below follows the same rule.
    const powers = held?.powers ?? players.map(({ capacity }) => capacity);
    const { sides } = held?.fight ?? boutOf(one, other);
    const voList = players.map((player, i): TopBattlefieldFormationVo => {
      const { heroes } = sides[i];
      return {
        ...cardOf('TopBattlefieldFormationVo', player, world),
        left: !i,
        wager: stakesOn(season, place, i as 0 | 1, powers, phase, world),
        capacity: powers[i],
        heroXmlId: heroes[0]?.heroId ?? 0,
        formationHeroXmlId: Array.from({ length: SLOTS }, (_, slot) => heroes[slot]?.heroId ?? 0),
      };
    });
    return { voList };
  },

  betOnTopBattlefield(me, { round, betOnUserId }, world) {
    // Rounds are counted from 1, so round 1 is entry 0; a number outside the list is refused.
    const left = ROUNDS[round - 1] ?? refuse();
    const { season } = now(world, `last${left}`);
    const rivals = placesOf(left).map(place => rivalsAt(season, place));
    // Both sides must be filled: a bout with an id of 0 can't be betted on.
    const isOpen = rivals.some(pair => pair.includes(betOnUserId) && pair.every(id => id > 0));
    // One stake for each round, whichever player it is on.
    const hasGuessed = season.bets.some(bet => bet.by === me.userId && bet.left === left);
    if (!mayFight(me) || !isOpen || hasGuessed) refuse();
    // Paid only after all checks, and before the bet is entered.
    payOne(me, COINS, stake());
    season.bets.push({ by: me.userId, on: betOnUserId, left });
    return undefined;
  },

  getTopBattlefieldGuessRecord(me, _, world) {
    const { season } = now(world);
    const recordList = season.bets
      .filter(({ by }) => by === me.userId)
      .map(({ on, left }) => {
        // Finds a place because betOnTopBattlefield only takes bets on players who are in a bout
        // of that round.
        const place = placesOf(left).find(one => rivalsAt(season, one).includes(on))!;
        const bout = boutAt(season, place);
        // A player can be unknown by now; his fields are then left undefined, but the record is
        // still listed.
        const [a, b] = rivalsAt(season, place).map(id => world.state.players[id] as Player | undefined);
        const [powerA, powerB] = bout?.powers ?? [a?.capacity, b?.capacity];
        return {
          round: roundOf(left),
          betOnUserId: on,
          winUserId: bout?.winner ?? 0,
          userIdA: a?.userId,
          nameA: a?.userName,
          serverIdA: a?.own.zone,
          powerA,
          userIdB: b?.userId,
          nameB: b?.userName,
          serverIdB: b?.own.zone,
          powerB,
        };
      });
    return { recordList };
  },

  // toReversed makes a copy, so the season keeps its order, on which lastTopVo relies for the
  // latest entry.
  getTopBattlefieldTopInfo: (_, __, world) => ({ topVoList: now(world).season.tops.toReversed() }),
};
