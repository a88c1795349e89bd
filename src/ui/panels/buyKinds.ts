import type { Sent } from '../kit/act';

/** What is bought for one mode: the day's limit by VIP level, the prices, and the request. */
export interface BuyKind {
  /** Column of `Vips`. */
  limit: string;
  /** Row of `Configs`: the price of the day's first purchase, of the second and so on. */
  prices: number | string;
  send(count: number, dungeon: number): Sent;
  /** At most 100 at once. */
  capped?: boolean;
}

const kind = (limit: string, prices: number, send: BuyKind['send'], capped = false): BuyKind => ({
  limit,
  prices,
  send,
  capped,
});
const invasion = (limit: string, prices: number, type: number) =>
  kind(limit, prices, times => ['buyCoalitionInvadedTimes', { times, type }], true);
const catching = (limit: string, prices: number, type: number) =>
  kind(limit, prices, num => ['buySlaveTimes', { num, type }], true);

const kinds: Readonly<Record<number, BuyKind>> = {
  // Arena, revolt, rune robbing, resources, country war
  2: kind('buyArenaTimes', 10099, count => ['buyArenaCount', { count }]),
  3: kind('buyRevoltTimes', 10098, num => ['buyRevoltTimes', { num }]),
  4: kind('buyRobRuneTimes', 10097, count => ['buyRobRuneTimes', { count }]),
  5: kind('buyBattleForTreasureTimes', 10107, count => ['btBuyCount', { count }]),
  6: kind('buyCountryWarTimes', 10131, count => ['buyCorpsBattleCount', { count }]),
  // Wild bosses, and the modes of several servers
  8: kind('wildBossTimes', 10173, num => ['buyWildBossTimes', { num }]),
  9: kind('crossCorpsBattleTines', 10175, count => ['buyCrossCorpsBattleCount', { count }]),
  10: kind('scoreArenaBuyTimes', 10185, count => ['buyScoreArenaCount', { count }]),
  11: kind('crossWildBossTimes', 10280, num => ['buyCrossWildBossTimes', { num }]),
  12: kind('topBattlefieldBuyTimes', 10194, count => ['buyTopBattlefieldCount', { count }], true),
  13: kind('mineTimes', 10203, num => ['buyMineTimes', { num }]),
  14: kind('gloryTeamBuyFightTimes', 10206, count => ['gloryTeamBuyCount', { count }], true),
  // League invasion: attacks, help, revenge
  15: invasion('coalitionInvadedBuyTimes', 10242, 0),
  16: invasion('coalitionInvadedHelpBuyTimes', 10253, 2),
  17: invasion('coalitionInvadedRevengeBuyTimes', 10252, 1),
  // Catching losers, and their revolts
  18: catching('buySlaveFightCount', 10299, 1),
  19: catching('buySlaveRevoltCount', 10300, 2),
};

const dungeonPrices: Readonly<Record<number, number>> = { 8: 10289, 9: 10290 };

/** The daily dungeons have a limit and prices each. */
const dungeon = (id: number): BuyKind => ({
  limit: `dailyDungeon${id}`,
  prices: dungeonPrices[id] ?? `1010${id - 1}`,
  send: count => ['buyDailyDungeonCount', { id, count }],
});
export const DUNGEON = 7;

export const kindOfBuying = (type: number, dungeonId: number): BuyKind | undefined =>
  type === DUNGEON ? dungeon(dungeonId) : kinds[type];
