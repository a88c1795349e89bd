/*
 * Runs a weekly season in which a player picks two mates, is matched with three rivals and fights
 * them place against place. A player's part is kept in `own.glory` and starts afresh when it is
 * first touched in a new round, while the count of who was asked is shared by the whole world.
 * Candidates have to be listed before a mate can be selected, and after a fight new rivals must be
 * matched before the next one. Rankings are not stored but worked out each time from these numbers
 * and the clock.
 */
import { current, isDraft } from 'immer';
import { Search, searchPrice } from '~/contests/glory/prices';
import FightType from '~/data/enums/FightType';
import modelData from '~/data/modelData';
import { cardOf } from '../card';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { sendPrizes } from '../shared/letters';
import { moments } from '../shared/moments';
import { strongest } from '../shared/people';
import { type Mode, type Phase, phaseOf, seasonTimes, sharedIn, startingAt } from '../shared/phases';
import { countRun, runsToday, spendTurns, turnsOf } from '../shared/runs';
import { DIAMONDS } from '../tables/kit';
import { give, payOne } from '../things';
import { gloryTurns } from '../turns';
import { boutOf, fought } from '../verbs';
import { functionOpen } from '../wear';
import type { World } from '../world';

const FUNCTION = 38;
const TUESDAY = 2;
const HOUR = 3600;
/** Until Sunday at 22:00. */
const SEASON = (5 * 24 + 12) * HOUR;
/** The two rankings: who was asked most often to fight along, and who won most. */
const Rankings = { fame: 1, wins: 2 } as const;
const mails = { [Rankings.fame]: 31, [Rankings.wins]: 32 };
/**
 * Place told to somebody who is not in a ranking.
 */
const UNRANKED = -1;
const LISTED = 50;

const TEAM = 3;
const CANDIDATES = 6;
/** People of like strength among whom mates and rivals are found. */
const NEAR = 24;
const WON = '10024_60,10002_20';
const LOST = '10024_15';

// What is counted by days
const SOUGHT_MATES = 'gloryMates';
const SOUGHT_RIVALS = 'gloryRivals';

/** Teams of three, a season a week. */
export const gloryTeam: Mode = {
  name: 'gloryTeam',
  round: startingAt(() => ['10:00'], TUESDAY),
  // SEASON is 132 hours: from Tuesday at 10:00 five days lead to Sunday at 10:00, and twelve hours
  // more to 22:00. Settling takes no time itself; its start is what sends the prizes.
  phases: () => ({ season: SEASON, settling: 0 }),
  begins: {
    settling(world, phase) {
      // Each ranking is paid by its own award rows and its own mail, with the ids passed on from
      // the first place down.
      const awards = Object.values(modelData.getAllGloryTeamRankAward() ?? {});
      for (const type of [Rankings.fame, Rankings.wins])
        sendPrizes(
          world,
          { mail: mails[type] },
          ranking(world, phase, type).map(({ id }) => id),
          awards.filter(award => award.type === type),
        );
    },
  },
};

/** How often players asked each other to fight along in this season. */
const askedIn = (world: World, phase: Phase) =>
  sharedIn(world, phase, () => ({ asked: {} as Record<number, number> })).asked;

/** What the player has done in this season. */
function seasonOf({ own }: Player, { round }: Phase): Player['own']['glory'] {
  // Nothing resets players when a season starts; the first call in a new round does it here. Code
  // that reads `own.glory` without this function has to compare the season itself, as ranking
  // does. The zeros in `mates` are empty places. What is returned is the player's own record, so
  // callers change it directly.
  if (own.glory.season !== round)
    Object.assign(own.glory, {
      season: round,
      wins: 0,
      mates: [0, 0],
      waiting: [],
      rivals: [],
      bouts: [],
      results: [],
    });
  return own.glory;
}

/** Wins and calls of all who take part, the most in front. The world's people win and ask by the clock. */
function ranking(world: World, phase: Phase, type: number): { id: number; value: number }[] {
  // The clock stops at the end of the season, so a ranking asked for later counts no further
  // fights or calls.
  const until = Math.min(world.seconds(), phase.begun + SEASON);
  const asked = askedIn(world, phase);
  // Who has nothing is left out and thus unranked. The sort is stable, so equals keep the order in
  // which `strongest` lists them.
  return strongest(world)
    .filter(player => functionOpen(player, FUNCTION))
    .map(({ userId: id, own }, i, all) => {
      if (type === Rankings.fame) {
        // A season has room for about 16 spans of eight hours, and 0.6 of them count, which makes
        // roughly ten calls. Real requests are added on top, for the world's people and players
        // alike.
        const calls = moments(`glory call ${id}`, 8 * HOUR, phase.begun, until);
        return { id, value: calls.filter(({ chance }) => chance() < 0.6).length + (asked[id] ?? 0) };
      }
      // Wins left over from an earlier season count as 0 for players who have not yet touched this
      // one.
      if (own.login) return { id, value: own.glory.season === phase.round ? own.glory.wins : 0 };
      // The further back somebody stands in the list, the fewer fights are won: the first wins
      // nearly all of them, while number 50 of 100 wins about half of some 22.
      const fights = moments(`glory fight ${id}`, 6 * HOUR, phase.begun, until);
      return { id, value: fights.filter(({ chance }) => chance() > i / all.length).length };
    })
    .filter(({ value }) => value > 0)
    .sort((a, b) => b.value - a.value);
}

/**
 * Without a match the index is -1, which finds no entry, so the value falls back to 0.
 */
function placeIn(places: { id: number; value: number }[], { userId }: Player) {
  const at = places.findIndex(({ id }) => id === userId);
  return { place: at < 0 ? UNRANKED : at + 1, value: places[at]?.value ?? 0 };
}

/** Some people of other servers who are about as strong as a player, in any order. */
function near(world: World, { capacity, own }: Player, num: number, without: readonly number[]): number[] {
  // Takes the 24 nearest in strength, shuffles them and cuts off `num`, so repeated searches
  // differ while opponents stay comparable. Fewer come back when too few people qualify, which
  // gloryTeamFight checks for rivals.
  return strongest(world)
    .filter(
      player =>
        player.own.zone !== own.zone && functionOpen(player, FUNCTION) && !without.includes(player.userId),
    )
    .sort((a, b) => Math.abs(a.capacity - capacity) - Math.abs(b.capacity - capacity))
    .slice(0, NEAR)
    .map(({ userId }) => ({ userId, at: Math.random() }))
    .sort((a, b) => a.at - b.at)
    .slice(0, num)
    .map(({ userId }) => userId);
}

/**
 * Gives a list of one or none, so that flatMap drops empty places. The location is set before
 * that: mates [0, 17] yield a single seat, still at location 2.
 */
const seat = (world: World, id: number, location: number) => {
  const player = world.state.players[id];
  return player ? [{ location, playerVo: cardOf('SimplePlayerVo', player, world) }] : [];
};

/** The player's season while one is on. */
function present(me: Player, world: World): Player['own']['glory'] {
  // Guards the commands that change something; reading ones call seasonOf directly, so they also
  // answer outside the season.
  const phase = phaseOf(world, gloryTeam);
  if (phase.name !== 'season' || !functionOpen(me, FUNCTION)) refuse();
  return seasonOf(me, phase);
}

export const glory: Handlers = {
  getGloryTeamInfo(me, _, world) {
    const phase = phaseOf(world, gloryTeam);
    const season = seasonOf(me, phase);
    const isOpen = functionOpen(me, FUNCTION);
    // The first candidates are free, and are sought only while the list is empty; later ones are
    // paid for in gloryTeamRefreshTeammate.
    if (isOpen && phase.name === 'season' && !season.waiting.length)
      season.waiting = near(world, me, CANDIDATES, [me.userId, ...season.rivals, ...season.mates]);
    // Players without the function get an empty ranking, hence no place and a value of 0.
    const [wins, fame] = [Rankings.wins, Rankings.fame].map(type =>
      placeIn(isOpen ? ranking(world, phase, type) : [], me),
    );
    const { count, since } = turnsOf(me, gloryTurns(), world.seconds());
    const { begins, ends } = seasonTimes(phase, SEASON);
    return {
      beginTiem: begins,
      endTime: ends,
      rivalList: season.rivals.flatMap((id, at) => seat(world, id, at)),
      teammateList: season.mates.flatMap((id, at) => seat(world, id, at + 1)),
      waitingTeammateList: season.waiting.flatMap(id => seat(world, id, 0)),
      fightCount: count,
      buyfightCount: me.own.bought.gloryTeamBuyFightTimes ?? 0,
      lastRecoverFightCountTime: since,
      rivalCount: runsToday(me, SOUGHT_RIVALS),
      teammateCount: runsToday(me, SOUGHT_MATES),
      winCount: season.wins,
      myRank: wins.place,
      myFameRank: fame.place,
      fame: fame.value,
      ourResult: [...season.results],
    };
  },

  gloryTeamRefreshTeammate(me, _, world) {
    const season = present(me, world);
    // The price depends on the searches already made today, so it is read before this one is
    // counted.
    payOne(me, DIAMONDS, searchPrice(Search.Mates, runsToday(me, SOUGHT_MATES)));
    countRun(me, SOUGHT_MATES);
    // The present candidates are excluded too, so a paid search never shows the same face again at
    // once.
    season.waiting = near(world, me, CANDIDATES, [
      me.userId,
      ...season.waiting,
      ...season.mates,
      ...season.rivals,
    ]);
    return { waitingTeammateList: season.waiting.flatMap(id => seat(world, id, 0)) };
  },

  gloryTeamSelectTeammate(me, { teammateId, position }, world) {
    const season = present(me, world);
    // A chosen mate stays among the candidates, so the second test is what keeps one person from
    // taking both places.
    const isFree = season.waiting.includes(teammateId) && !season.mates.includes(teammateId);
    if (!isFree || (position !== 1 && position !== 2)) refuse();
    // Positions are 1 and 2 because place 0 is the player's. Whoever sat there before is replaced,
    // but keeps the call that was counted.
    season.mates[position - 1] = teammateId;
    const asked = askedIn(world, phaseOf(world, gloryTeam));
    asked[teammateId] = (asked[teammateId] ?? 0) + 1;
    return undefined;
  },

  /** With one mate alone there is nothing to change. */
  gloryTeamChangeTeammatePosition(me, _, world) {
    const { mates } = present(me, world);
    if (mates.every(Boolean)) mates.reverse();
    return undefined;
  },

  gloryTeamMatchRival(me, _, world) {
    const season = present(me, world);
    const done = runsToday(me, SOUGHT_RIVALS);
    // Without a row for the VIP level the limit is 0, and no search is possible.
    if (done >= Number(modelData.getVipItemByVipLv(me.vipLv)?.gloryTeamRefreshRivalTimes ?? 0)) refuse();
    payOne(me, DIAMONDS, searchPrice(Search.Rivals, done));
    countRun(me, SOUGHT_RIVALS);
    season.rivals = near(world, me, TEAM, [me.userId, ...season.mates, ...season.waiting, ...season.rivals]);
    // Clearing the bouts is what allows the next fight, since gloryTeamFight refuses while some
    // are stored.
    Object.assign(season, { bouts: [], results: [] });
    return { rivalList: season.rivals.flatMap((id, at) => seat(world, id, at)) };
  },

  /** Three bouts, place against place; two of them win the fight. */
  gloryTeamFight(me, _, world) {
    const season = present(me, world);
    const { players } = world.state;
    const ours = [me, ...season.mates.map(id => players[id])];
    const theirs = season.rivals.map(id => players[id]);
    // Refuses a second fight against the same rivals, too few rivals, and teams with an empty
    // place. This stands before the turn is spent.
    if (season.bouts.length || theirs.length < TEAM || ![...ours, ...theirs].every(Boolean)) refuse();
    spendTurns(me, gloryTurns(), world.seconds());
    // The bouts are kept, not their records, so gloryTeamFightData can work out the playback when
    // somebody looks at it.
    const bouts = ours.map((one, at) => boutOf(one, theirs[at]));
    const ourResult = bouts.map(bout => fought(bout, FightType.GLORY_PLAYBACK).fightResult.winResult);
    Object.assign(season, { bouts, results: ourResult });
    // A result of 0 is a win. Two wins give 4, which is more than 3; one gives 2 and loses.
    const isWon = ourResult.filter(result => result === 0).length * 2 > TEAM;
    if (isWon) season.wins++;
    return { ourResult, rewardInfo: give(me, isWon ? WON : LOST) };
  },

  gloryTeamFightData(me, { position }, world) {
    const bout = seasonOf(me, phaseOf(world, gloryTeam)).bouts[position] ?? refuse();
    // Inside an immer recipe the stored bout may be a draft; `current` turns it into plain data
    // and throws on anything else, hence the test.
    return { fightData: fought(isDraft(bout) ? current(bout) : bout, FightType.GLORY_PLAYBACK) };
  },

  gloryTeamRankInfo(me, { type }, world) {
    const places = ranking(world, phaseOf(world, gloryTeam), type);
    // The place is sought in the whole ranking, so players behind the listed 50 learn theirs too.
    const { place, value } = placeIn(places, me);
    return {
      myRank: place,
      myRankValue: value,
      rankInfo: places.slice(0, LISTED).map(({ id, value: rankValue }, i) => ({
        ...cardOf('GloryTeamRankVo', world.state.players[id], world),
        rank: i + 1,
        rankValue,
      })),
    };
  },
};
