import { readPrices } from './kit/prices';
import modelData from './modelData';

/** Turns of a mode that can be bought. */
export interface MoreTurns {
  /** Row of `Configs`: the price of the day's first purchase, of the second and so on. */
  prices: number;
  /** Column of `Vips`: how many a day. */
  limit: string;
}

const turns = (prices: number, limit: string): MoreTurns => ({ prices, limit });

export const moreTurns = {
  arena: turns(10099, 'buyArenaTimes'),
  revolt: turns(10098, 'buyRevoltTimes'),
  runes: turns(10097, 'buyRobRuneTimes'),
  treasure: turns(10107, 'buyBattleForTreasureTimes'),
  countryWar: turns(10131, 'buyCountryWarTimes'),
  wildBosses: turns(10173, 'wildBossTimes'),
  crossWar: turns(10175, 'crossCorpsBattleTines'),
  scoreArena: turns(10185, 'scoreArenaBuyTimes'),
  crossWildBosses: turns(10280, 'crossWildBossTimes'),
  peakBattle: turns(10194, 'topBattlefieldBuyTimes'),
  mines: turns(10203, 'mineTimes'),
  gloryTeam: turns(10206, 'gloryTeamBuyFightTimes'),
  invasion: turns(10242, 'coalitionInvadedBuyTimes'),
  invasionHelp: turns(10253, 'coalitionInvadedHelpBuyTimes'),
  invasionRevenge: turns(10252, 'coalitionInvadedRevengeBuyTimes'),
  captives: turns(10299, 'buySlaveFightCount'),
  captivesRevolt: turns(10300, 'buySlaveRevoltCount'),
} as const;

/** The daily dungeons have a limit and prices each. */
export const dungeonTurns = (id: number): MoreTurns =>
  turns(id < 8 ? 10099 + id : 10281 + id, `dailyDungeon${id}`);

/** The prices of further turns, and how many a day somebody with this VIP level can buy. */
export function turnsFor({ prices, limit }: MoreTurns, vipLv: number): { prices: number[]; most: number } {
  const vip = modelData.getVipItemByVipLv(vipLv);
  return {
    prices: readPrices(modelData.getConfigById(prices)?.value),
    most: Number(vip?.[limit as keyof typeof vip]) || 0,
  };
}
