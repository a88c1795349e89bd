import { holds } from '~/data/kit/brackets';
import { DAY } from '~/data/kit/days';
import { priceOf } from '~/data/kit/prices';
import modelData from '~/data/modelData';
import { moreTurns, turnsFor } from '~/data/moreTurns';
import type { ArenaPlayerVo, getArenaInfoBack } from '~/net/messages.generated';
import { cardOf } from '../card';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { arenaLadder, dare, defend, ladderFor } from '../shared/arena';
import { overtake, placeOn } from '../shared/ladders';
import { sendLetter } from '../shared/letters';
import { type Mode, startingAt } from '../shared/phases';
import { COINS, DIAMONDS, HONOR, items } from '../tables/kit';
import { Counts } from '../tables/Tasks';
import { count } from '../tasks';
import { give, payOne } from '../things';
import { functionOpen } from '../wear';
import type { World } from '../world';

const ARENA = 4;
const NO_TURNS = -1;
const OUT_OF_REACH = -2;
const BATCH = 1;
const MOST_AT_ONCE = 100;
/** The row of `Mails` with the night's reward. */
const PAID = 2;

/** The top is always seen; so many rivals above can be challenged, and so many are seen below. */
const TOP = 3;
const ABOVE = 5;
const BELOW = 3;
/** Those among whom somebody finds his first place. */
const FIRST_PLACES = 6;
/** Diamonds for each place that nobody has seen the player on before. */
const RECORD = 10;

/** The places above that can be challenged: the next one, and others, further apart at the foot of the ladder. */
const above = (mine: number): number[] =>
  Array.from({ length: ABOVE }, (_, i) => mine - 1 - i * Math.max(1, Math.floor(mine / 10)));
/** Those between them too: a list may be a little old. */
const isInReach = (mine: number, theirs: number): boolean =>
  theirs > 0 && theirs < mine && theirs >= Math.min(...above(mine));

/** Places that a player is shown, his own among them. */
function seenFrom(mine: number, length: number): number[] {
  const span = (from: number, to: number) =>
    Array.from({ length: Math.max(0, to - from + 1) }, (_, i) => from + i);
  const places = mine
    ? [...span(1, TOP), ...above(mine), ...span(mine, mine + BELOW)]
    : span(length - FIRST_PLACES + 1, length);
  return [...new Set(places)].filter(place => place > 0 && place <= length).sort((a, b) => a - b);
}

function stateOf(me: Player, world: World): getArenaInfoBack {
  defend(world, me);
  const ladder = ladderFor(world, me);
  const rank = placeOn(ladder, me.userId);
  const log = me.playerLog!;
  log.arenaRank = rank;
  if (rank && (rank < me.own.arena.best || !me.own.arena.best)) me.own.arena.best = rank;
  return {
    rank,
    rankMax: me.own.arena.best,
    remainDareTimes: log.arenaRemainDareTimes,
    buyTimes: me.own.bought.buyArenaTimes ?? 0,
    arenaPlayerList: seenFrom(rank, ladder.length).map((place): ArenaPlayerVo => {
      const player = world.state.players[ladder[place - 1]];
      const canDare = Number(isInReach(rank, place));
      return { ...cardOf('ArenaPlayerVo', player, world), rank: place, canDare };
    }),
  };
}

/** What so many fights give. */
const pay = (me: Player, fights: number, isWon: boolean) =>
  give(me, items([HONOR, fights * (isWon ? 20 : 10)], [COINS, fights * (isWon ? 40 : 20) * me.level]));

/** Reaching a better place than ever is paid once. */
function payRecord(me: Player, rank: number, length: number) {
  const { arena } = me.own;
  const gained = (arena.best || length + 1) - rank;
  if (gained <= 0) return [];
  arena.best = rank;
  return give(me, items([DIAMONDS, RECORD * gained]));
}

/** Buys what a batch needs beyond the turns that are left. */
function buyMissing(me: Player, missing: number): void {
  const bought = me.own.bought.buyArenaTimes ?? 0;
  const { prices, most } = turnsFor(moreTurns.arena, me.vipLv);
  if (bought + missing > most) refuse(NO_TURNS);
  payOne(me, DIAMONDS, priceOf(prices, bought, missing));
  me.own.bought.buyArenaTimes = bought + missing;
}

/** Places on the server's ladder, and the fights for them. */
export const arena: Handlers = {
  getArenaInfo: (me, _, world) => stateOf(me, world),

  /**
   * A fight against somebody above, for the place that he holds now. A batch is for those who stand below and always won;
   * it gives a first place to who has none.
   */
  arenaDare(me, { hitUserId, num, action }, world) {
    if (!functionOpen(me, ARENA)) refuse();
    const ladder = ladderFor(world, me);
    const [mine, theirs] = [me.userId, hitUserId].map(id => placeOn(ladder, id));
    const log = me.playerLog!;

    if (action === BATCH) {
      const isBelow = mine ? theirs > mine : theirs > ladder.length - FIRST_PLACES;
      if (!isBelow) refuse(OUT_OF_REACH);
      if (!(num >= 1 && num <= MOST_AT_ONCE)) refuse(NO_TURNS);
      const missing = Math.max(0, num - log.arenaRemainDareTimes);
      if (missing) buyMissing(me, missing);
      log.arenaRemainDareTimes -= num - missing;
      count(me, Counts.ARENA, num);
      const rewards = pay(me, num, true);
      if (!mine) overtake(ladder, me.userId, hitUserId);
      const rank = placeOn(ladder, me.userId);
      if (!mine) rewards.push(...payRecord(me, rank, ladder.length));
      return { rank, maxRank: me.own.arena.best, extraRewardList: rewards };
    }

    const foe = world.state.players[hitUserId];
    if (!foe || !isInReach(mine, theirs)) refuse(OUT_OF_REACH);
    if (log.arenaRemainDareTimes < 1) refuse(NO_TURNS);
    log.arenaRemainDareTimes--;
    count(me, Counts.ARENA);
    const { record, isWon, rank } = dare(world, me, foe, world.seconds());
    // Told as the way up from the best place so far: whoever only comes back to it has set no record
    const rankChange = Math.max(0, (me.own.arena.best || mine) - rank);
    const extraRewardList = payRecord(me, rank, ladder.length);
    log.arenaRank = rank;
    return {
      fightData: { ...record, rewardItemList: pay(me, 1, isWon) },
      rank,
      maxRank: me.own.arena.best,
      rankChange,
      extraRewardList,
    };
  },

  getArenaLog(me, _, world) {
    defend(world, me);
    return { record: me.own.arena.log };
  },
};

/** Each night every place is paid, whether its player is there or away. */
export const arenaNights: Mode = {
  name: 'arena',
  round: startingAt(() => ['22:00']),
  phases: () => ({ open: DAY }),
  begins: {
    open(world, { since }) {
      const awards = Object.values(modelData.getArenaRankAwards() ?? {});
      for (const { userId, own } of world.players()) {
        if (!own.login || !own.arena.best) continue;
        world.edit(userId, me => defend(world, me, since));
        const rank = placeOn(arenaLadder(world, own.zone), userId);
        const row = awards.find(({ ranking }) => holds(ranking, rank));
        if (row) sendLetter(world, userId, { mail: PAID, values: [rank], rewards: row.award, time: since });
      }
    },
  },
};
