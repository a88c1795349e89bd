/*
 * Runs the raid in which players attack members of other leagues for points. The commands that act
 * within a raid go through playing, which needs an open function, a league and the phase named
 * raid; the summary and the claiming of rewards ask only check, so they don't depend on that
 * phase. The state of a raid is shared by its players: their raiders, the calls for help and the
 * times of past fights. A fight spends its count first, then is fought, and only a win plunders
 * points and gives things.
 */
import { PER_PAGE, Raid } from '~/contests/leagues/rules';
import FightType from '~/data/enums/FightType';
import { Claim } from '~/data/kit/ladder';
import modelData from '~/data/modelData';
import { cardOf } from '../card';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import {
  LENGTH,
  leagues,
  OPENS,
  raiderOf,
  raidOf,
  ranking,
  scoreRewards,
  standings,
} from '../shared/leagues';
import { type Phase, phaseOf } from '../shared/phases';
import {
  callForHelp,
  hasCalled,
  isOf,
  leagueIds,
  leagueOf,
  plunder,
  pointsOf,
  prey,
  type Raider,
  serverOf,
} from '../shared/raiders';
import { spendTurns, turnsOf } from '../shared/runs';
import { give, pay } from '../things';
import { raidTurns } from '../turns';
import { battle } from '../verbs';
import { functionOpen } from '../wear';
import type { World } from '../world';

/**
 * Results with which a command is refused. The same number can stand for different things in
 * different commands: -2 is no turns left in a fight, but a reward already taken in a claim.
 */
const CLOSED = -100;
const NO_LEAGUE = -101;
const UNKNOWN_ONE = -10;
const OWN_LEAGUE = -11;
const TOO_SOON = -12;
const NO_TURNS = -2;
const TAKEN = -2;
const TOO_FEW = -3;

/** Revenges and helps of a raid, besides those that are bought. */
const FREE = 5;
/** Seconds until somebody can attack the same player again. */
const PAUSE = 300;
/** Until a mate answers a player's call. */
const ANSWERED = 240;
const HELP_COST = 10_249;
const LISTED = 50;
const SPOILS = '10001_10000';

/**
 * With 2 bought and 4 used, 5 + 2 - 4 leaves 3. Asking the league for help also uses one of these.
 */
const revengesLeft = (me: Player, { revenges }: Raider): number =>
  FREE + (me.own.bought.coalitionInvadedRevengeBuyTimes ?? 0) - revenges;
const helpsLeft = (me: Player, { helps }: Raider): number =>
  FREE + (me.own.bought.coalitionInvadedHelpBuyTimes ?? 0) - helps;

/** The player's league, or what keeps him out. */
function check(me: Player): number {
  if (!functionOpen(me, OPENS)) refuse(CLOSED);
  return leagueOf(me) || refuse(NO_LEAGUE);
}

/** The player in the raid that is on. */
function playing(me: Player, world: World): { raider: Raider; phase: Phase } {
  // This comes first, so that a player without a league is refused before his raider is taken for
  // granted below.
  check(me);
  const phase = phaseOf(world, leagues);
  if (phase.name !== 'raid') refuse(CLOSED);
  return { raider: raiderOf(world, me, phase)!, phase };
}

const card = (world: World, id: number) => cardOf('SimplePlayerVo', world.state.players[id]!, world);

/** Four leagues of servers that raid one another. */
export const invasion: Handlers = {
  getCoalitionInvadedInfo(me, _, world) {
    const myCoalitionId = check(me);
    const phase = phaseOf(world, leagues);
    // There may be no raider for this player, which is why his fields below fall back to 0 or an
    // empty list.
    const raider = raiderOf(world, me, phase);
    const raid = raidOf(world, phase);
    const { count, since, left } = turnsOf(me, raidTurns(), world.seconds());
    const places = standings(world, raid);
    // The raid that is on, or the next one: who is there at noon needn't ask again
    const beginTime = phase.name === 'raid' ? phase.begun : phase.next;
    return {
      beginTime,
      endTime: beginTime + LENGTH,
      coalitionList: leagueIds.map(id => {
        // A league that has no standing is shown with 0 points and rank -1.
        const { points = 0, rank = -1 } = places.find(one => one.id === id) ?? {};
        return {
          id,
          rank,
          score: points,
          maxScore: raid.most[id] ?? 0,
          userNum: membersOf(world, id).length,
          serverIds: [serverOf(id)],
        };
      }),
      myCoalitionId,
      rank: ranking(raid).findIndex(({ id }) => id === me.userId) + 1,
      fixScore: raider?.fixed ?? 0,
      flowScore: raider?.flow ?? 0,
      plunderScore: raider?.plundered ?? 0,
      maxScore: raider?.most ?? 0,
      rewardLog: [...(raider?.claimed ?? [])],
      times: count,
      buyTimes: me.own.bought.coalitionInvadedBuyTimes ?? 0,
      lastRecoverTime: left ? since : 0,
      helpTimes: raider ? helpsLeft(me, raider) : 0,
      helpBuyTimes: me.own.bought.coalitionInvadedHelpBuyTimes ?? 0,
      revengeTimes: raider ? revengesLeft(me, raider) : 0,
      revengeBuyTimes: me.own.bought.coalitionInvadedRevengeBuyTimes ?? 0,
    };
  },

  getCoalitionInvadedCoalitionInfo(me, { id, beginIndex }, world) {
    playing(me, world);
    if (!leagueIds.includes(id)) refuse(UNKNOWN_ONE);
    const { raiders } = raidOf(world);
    // A negative index would make slice count from the end of the list.
    const from = Math.max(0, beginIndex);
    return {
      playerList: membersOf(world, id)
        .slice(from, from + PER_PAGE)
        .map(one => ({ playerVo: card(world, one), canPlunderScore: prey(raiders[one]!) })),
    };
  },

  /** Attacks somebody of another league: an attack costs a turn, a revenge a count of its own. */
  coalitionInvadedPlunder(me, { targetId, type }, world) {
    const { raider } = playing(me, world);
    const raid = raidOf(world);
    const them = world.state.players[targetId];
    if (!them || !raid.raiders[targetId]) refuse(UNKNOWN_ONE);
    if (leagueOf(them) === leagueOf(me)) refuse(OWN_LEAGUE);
    const now = world.seconds();
    // The key has a direction: 7 attacking 9 is noted as "7 9", and 9 striking back as "9 7", so
    // neither holds up the other.
    const pair = `${me.userId} ${targetId}`;
    if (type === Raid.Attack) {
      // After a fight at second 1000 an attack is refused up to 1299 and allowed again at 1300.
      if (now < (raid.fought[pair] ?? 0) + PAUSE) refuse(TOO_SOON);
      spendTurns(me, raidTurns(), now, 1, NO_TURNS);
    } else if (type === Raid.Revenge) {
      if (!raider.enemies.includes(targetId)) refuse(UNKNOWN_ONE);
      if (revengesLeft(me, raider) < 1) refuse(NO_TURNS);
      raider.revenges++;
    } else {
      if (!callsFor(me, world).some(({ enemy }) => enemy === targetId)) refuse(UNKNOWN_ONE);
      if (helpsLeft(me, raider) < 1) refuse(NO_TURNS);
      raider.helps++;
    }
    // Written for all three kinds and before the outcome is known, so a lost fight, a revenge or a
    // help also starts the pause, though only an attack has to wait for it.
    raid.fought[pair] = now;
    const record = battle(me, them, FightType.IEAGUEINVADE);
    // Any result other than 0 is not a win. The turn, revenge or help that was spent stays spent.
    if (record.fightResult.winResult) return { fightData: record, score: 0 };
    const score = plunder(world, raid, me, targetId);
    // Who helps others may attack once more
    if (type === Raid.Help) spendTurns(me, raidTurns(), now, -1);
    return { fightData: { ...record, rewardItemList: give(me, SPOILS) }, score };
  },

  getCoalitionInvadedRankInfo(me, _, world) {
    playing(me, world);
    const places = ranking(raidOf(world));
    // Without a place this is -1, which becomes rank 0 and 0 points below.
    const mine = places.findIndex(({ id }) => id === me.userId);
    return {
      personRankList: places.slice(0, LISTED).map(({ id, points }, i) => ({
        playerVo: card(world, id),
        score: points,
        rank: i + 1,
      })),
      myRank: mine + 1,
      myScore: places[mine]?.points ?? 0,
    };
  },

  getCoalitionInvadedReward(me, { rewardId }, world) {
    check(me);
    const raid = raidOf(world);
    const raider = raid.raiders[me.userId] ?? refuse();
    const row = scoreRewards(raid, me).find(({ id }) => id === rewardId) ?? refuse();
    if (row.state === Claim.Taken) refuse(TAKEN);
    if (row.state === Claim.Below) refuse(TOO_FEW);
    raider.claimed.push(rewardId);
    return { itemVoList: give(me, row.award) };
  },

  getCoalitionInvadedEnemy(me, { type }, world) {
    const { raider } = playing(me, world);
    const raid = raidOf(world);
    const { raiders } = raid;
    // An empty list makes flatMap drop an enemy who has no raider in this raid.
    const shown = (enemy: number, by?: number) => {
      const them = raiders[enemy];
      if (!them) return [];
      return {
        enemyId: enemy,
        playerVo: card(world, enemy),
        helpPlayerVo: by === undefined ? undefined : card(world, by),
        canPlunderScore: prey(them),
        score: pointsOf(them),
      };
    };
    // Type 0 lists the player's own enemies, and his own card in the helper's field marks one
    // against whom he has already called. Any other type lists the calls of his league. Both start
    // with the last entry.
    const enemyList =
      type === 0
        ? raider.enemies
            .toReversed()
            .flatMap(id => shown(id, hasCalled(raid, me.userId, id) ? me.userId : undefined))
        : callsFor(me, world)
            .toReversed()
            .flatMap(({ enemy, by }) => shown(enemy, by));
    return { enemyList };
  },

  /** Asks the league for help against somebody. */
  coalitionInvadedHelp(me, { enemyId }, world) {
    const { raider } = playing(me, world);
    if (!raider.enemies.includes(enemyId)) refuse(UNKNOWN_ONE);
    const raid = raidOf(world);
    if (hasCalled(raid, me.userId, enemyId)) refuse();
    // A call uses up a revenge, so one must be left. Payment comes after all these checks, and the
    // count and the call are written only once it has gone through.
    if (revengesLeft(me, raider) < 1) refuse(NO_TURNS);
    pay(me, String(modelData.getConfigById(HELP_COST)?.value ?? ''));
    raider.revenges++;
    callForHelp(raid, me.userId, enemyId, world.seconds() + ANSWERED);
    return undefined;
  },
};

/** Players of a league in the present raid, the most points in front. */
const membersOf = (world: World, league: number): number[] =>
  ranking(raidOf(world)).flatMap(({ id }) => (isOf(world, id, league) ? id : []));

/** Calls for help in the player's league. */
const callsFor = (me: Player, world: World) =>
  raidOf(world).calls.filter(({ by }) => isOf(world, by, leagueOf(me)));
