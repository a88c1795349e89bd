import type { VipRow } from '~/data/rows';
import { COINS, DIAMONDS, table, things } from './kit';
import { privileges } from './Languages';

/** Money that must have been spent for each level. */
const needed = [
  0, 60, 300, 1000, 2000, 5000, 10_000, 20_000, 50_000, 100_000, 200_000, 500_000, 1_000_000, 1_500_000,
  2_000_000, 3_000_000, 5_000_000, 8_000_000, 12_000_000,
];

/** What may be bought or refreshed each day. */
const bought = [
  'buyArenaTimes',
  'buyRevoltTimes',
  'buyRobRuneTimes',
  'buyBattleForTreasureTimes',
  'buyCountryWarTimes',
  'wildBossTimes',
  'crossWildBossTimes',
  'crossCorpsBattleTines',
  'scoreArenaBuyTimes',
  'topBattlefieldBuyTimes',
  'topBattlefieldRefreshTimes',
  'mineTimes',
  'gloryTeamBuyFightTimes',
  'gloryTeamRefreshRivalTimes',
  'coalitionInvadedBuyTimes',
  'coalitionInvadedHelpBuyTimes',
  'coalitionInvadedRevengeBuyTimes',
  'buySlaveFightCount',
  'buySlaveRevoltCount',
  ...[1, 2, 3, 4, 5, 6, 7, 8, 9].map(dungeon => `dailyDungeon${dungeon}`),
];

/** Heroes that come with a level's gift. */
const heroes: Record<number, number> = { 5: 8, 8: 17, 12: 24, 15: 209, 18: 222 };

/** The gift of a level: worth four or five times its price. */
const gift = (level: number) => ({
  superReward: things(
    ...(heroes[level] ? [[4, heroes[level], 1] as const] : []),
    [2, 20_016, 2 + level],
    [2, 20_015, 1 + level],
    [2, 20_102, 5 * (1 + level)],
    [2, COINS, 50_000 * (1 + level)],
    ...(level > 2 ? [[2, 20_104, level] as const] : []),
    // A card of a contract, of a better one with each third level
    [2, 20_851 + Math.min(5, Math.floor(level / 3)), 1],
  ),
  superPrice: 60 * (1 + level),
  superOldPrice: 280 * (1 + level),
  icon: level < 4 ? 'gift' : level < 10 ? 'purse' : 'treasure',
});

/** What a level brings each day. */
const daily = (level: number): string =>
  things([2, DIAMONDS, 10 * level], [2, COINS, 10_000 * level], [2, 20_102, level]);

export default table<VipRow>(
  needed.map((rexp, id) => ({
    id,
    vipLv: id,
    rexp,
    buyMoppingTimes: 1 + id,
    buyLevyTokenTimes: 5 + 5 * id,
    emblemBackpack: 50 * id,
    secretAreaResetTimes: 1 + Math.floor(id / 4),
    resetKillGeneralTimes: id && Math.max(1, Math.floor(id / 4)),
    coinsLimit: 10 + id,
    heroExpLimit: 10 + id,
    ...gift(id),
    ...(id && { vipDailyGift: daily(id) }),
    languageId: privileges(id),
    desc: id ? `每日可挂机扫荡${1 + id}次` : '',
    ...Object.fromEntries(bought.map(column => [column, 1 + id])),
  })),
);
