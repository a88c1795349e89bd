/*
 * Maps the number of a game mode to what buying more attempts there takes: its source of turns and
 * a function that builds the request. A request is a pair of name and fields, and the field for
 * the count is called count, num or times depending on the request. Callers go through
 * kindOfBuying, which has to cope with dungeons apart from the fixed table.
 */
import { dungeonTurns, type MoreTurns, moreTurns } from '~/data/moreTurns';
import type { Sent } from '../kit/act';

/** What is bought for one mode: the turns, and the request. */
export interface BuyKind {
  turns: MoreTurns;
  send(count: number, dungeon: number): Sent;
  /** At most 100 at once. */
  capped?: boolean;
}

const kind = (turns: MoreTurns, send: BuyKind['send'], capped = false): BuyKind => ({ turns, send, capped });
const invasion = (turns: MoreTurns, type: number) =>
  kind(turns, times => ['buyCoalitionInvadedTimes', { times, type }], true);
const catching = (turns: MoreTurns, type: number) =>
  kind(turns, num => ['buySlaveTimes', { num, type }], true);

/**
 * Filled while the module loads, so the helper constants above must be defined before it. The
 * types don't follow the order of the keys: 16 sends type 2 and 17 sends type 1.
 */
const kinds: Readonly<Record<number, BuyKind>> = {
  2: kind(moreTurns.arena, count => ['buyArenaCount', { count }]),
  3: kind(moreTurns.revolt, num => ['buyRevoltTimes', { num }]),
  4: kind(moreTurns.runes, count => ['buyRobRuneTimes', { count }]),
  5: kind(moreTurns.treasure, count => ['btBuyCount', { count }]),
  6: kind(moreTurns.countryWar, count => ['buyCorpsBattleCount', { count }]),
  8: kind(moreTurns.wildBosses, num => ['buyWildBossTimes', { num }]),
  9: kind(moreTurns.crossWar, count => ['buyCrossCorpsBattleCount', { count }]),
  10: kind(moreTurns.scoreArena, count => ['buyScoreArenaCount', { count }]),
  11: kind(moreTurns.crossWildBosses, num => ['buyCrossWildBossTimes', { num }]),
  12: kind(moreTurns.peakBattle, count => ['buyTopBattlefieldCount', { count }], true),
  13: kind(moreTurns.mines, num => ['buyMineTimes', { num }]),
  14: kind(moreTurns.gloryTeam, count => ['gloryTeamBuyCount', { count }], true),
  15: invasion(moreTurns.invasion, 0),
  16: invasion(moreTurns.invasionHelp, 2),
  17: invasion(moreTurns.invasionRevenge, 1),
  18: catching(moreTurns.captives, 1),
  19: catching(moreTurns.captivesRevolt, 2),
};

const dungeon = (id: number): BuyKind => ({
  turns: dungeonTurns(id),
  send: count => ['buyDailyDungeonCount', { id, count }],
});
export const DUNGEON = 7;

/**
 * Dungeons are built per call because their turns and request depend on the id; the id is ignored
 * for other types. A number without an entry gives undefined, which the caller has to handle.
 */
export const kindOfBuying = (type: number, dungeonId: number): BuyKind | undefined =>
  type === DUNGEON ? dungeon(dungeonId) : kinds[type];
