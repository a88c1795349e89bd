import { priceOf } from '~/data/kit/prices';
import { type MoreTurns, moreTurns, turnsFor } from '~/data/moreTurns';
import type { CommandName } from '~/net/cmdConfig';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { catching, revolting } from '../shared/captives';
import { type Mode, phaseOf } from '../shared/phases';
import { type Turns as Returning, spendTurns } from '../shared/runs';
import { crossWar, homeWar } from '../shared/wars';
import { DIAMONDS } from '../tables/kit';
import { payOne } from '../things';
import { peakBattle } from '../tournaments/peakBattle';
import {
  contestTurns,
  gloryTurns,
  mineTurns,
  raidTurns,
  revoltTurns,
  runeTurns,
  treasureTurns,
  wildBossTurns,
} from '../turns';
import type { World } from '../world';

const MOST_AT_ONCE = 100;

/** Commands name the number of turns in their own ways. */
type Wish = { count?: number; num?: number; times?: number; type?: number };

const invasions = [moreTurns.invasion, moreTurns.invasionRevenge, moreTurns.invasionHelp];
const hunts = [moreTurns.captives, moreTurns.captivesRevolt];

const sold: { [N in CommandName]?: MoreTurns | ((wish: Wish) => MoreTurns | undefined) } = {
  buyArenaCount: moreTurns.arena,
  buyRevoltTimes: moreTurns.revolt,
  buyRobRuneTimes: moreTurns.runes,
  btBuyCount: moreTurns.treasure,
  buyCorpsBattleCount: moreTurns.countryWar,
  buyWildBossTimes: moreTurns.wildBosses,
  buyCrossCorpsBattleCount: moreTurns.crossWar,
  buyScoreArenaCount: moreTurns.scoreArena,
  buyCrossWildBossTimes: moreTurns.crossWildBosses,
  buyTopBattlefieldCount: moreTurns.peakBattle,
  buyMineTimes: moreTurns.mines,
  gloryTeamBuyCount: moreTurns.gloryTeam,
  buyCoalitionInvadedTimes: ({ type = 0 }) => invasions[type],
  buySlaveTimes: ({ type = 0 }) => hunts[type - 1],
};

/** Modes whose turns come back by themselves, by the same column: what is bought is there at once. */
const returning: { [limit: string]: (() => Returning) | undefined } = {
  buyRevoltTimes: revoltTurns,
  wildBossTimes: wildBossTurns,
  scoreArenaBuyTimes: contestTurns,
  gloryTeamBuyFightTimes: gloryTurns,
  buyRobRuneTimes: runeTurns,
  buyBattleForTreasureTimes: treasureTurns,
  mineTimes: mineTurns,
  coalitionInvadedBuyTimes: raidTurns,
  buySlaveFightCount: catching,
  buySlaveRevoltCount: revolting,
};

/** Modes that are fought in one phase alone. What nobody can use before the day ends isn't sold. */
const fought: { [limit: string]: readonly [mode: Mode, phase: string] | undefined } = {
  buyCountryWarTimes: [homeWar.mode, 'fight'],
  crossCorpsBattleTines: [crossWar.mode, 'fight'],
  topBattlefieldBuyTimes: [peakBattle, 'score'],
};

/** Buys turns. How many there were today stands in the player's notes by limit, for the mode to count with. */
const buyTurns =
  (kind: NonNullable<(typeof sold)[CommandName]>) =>
  (me: Player, wish: Wish, world: World): undefined => {
    const turns = (typeof kind === 'function' ? kind(wish) : kind) ?? refuse();
    const { limit } = turns;
    const { prices, most } = turnsFor(turns, me.vipLv);
    const count = wish.count || wish.num || wish.times || 0;
    const bought = me.own.bought[limit] ?? 0;
    const [mode, phase] = fought[limit] ?? [];
    if (mode && phaseOf(world, mode).name !== phase) refuse();
    if (count < 1 || count > MOST_AT_ONCE || bought + count > most) refuse();
    payOne(me, DIAMONDS, priceOf(prices, bought, count));
    me.own.bought[limit] = bought + count;
    if (limit === 'buyArenaTimes') me.playerLog!.arenaRemainDareTimes += count;
    const returns = returning[limit]?.();
    if (returns) spendTurns(me, returns, world.seconds(), -count);
  };

/** Paying for turns with diamonds. */
export const buying: Handlers = {
  ...Object.fromEntries(Object.entries(sold).map(([name, kind]) => [name, buyTurns(kind)])),
};
