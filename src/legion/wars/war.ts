import { DAY } from '~/data/kit/days';
import modelData from '~/data/modelData';
import type { CityRow } from '~/data/rows';
import legionData from '~/data/stores/legionData';
import { second2Str } from '~/data/timeTexts';
import timeUtil from '~/data/timeUtil';
import type { CorpsBattleCityVo, CorpsBattleCorpsTargetVo } from '~/net/messages.generated';
import Lang from '~/words/Lang';

/** A war for the cities of a map, as settings: panels are the same for both. */
export interface War {
  isCross: boolean;
  /** Of the map. */
  picture: string;
  /** Told on the map; where there is a hall before it, they are told there. */
  rules?: string;
  /** Kind of buying attacks. */
  buys: number;
  /** Row of `Configs`: the title from which one attacks five times at once. */
  oneKey: number;
  map: 'getCorpsBattleInfo' | 'crossCorpsBattleCityInfo';
  ranks: 'getCorpsBattleRank' | 'crossCorpsBattleRankInfo';
  fights: 'corpsBattleFight' | 'crossCorpsBattleFight';
  boxes: 'getCorpsBattleReward' | 'getCrossCorpsBattleReward';
  /** What is said when an attack is refused; without attacks left some can be bought. */
  refusals: { readonly [result: number]: string };
  none: number;
  over: string;
}

export const homeWar: War = {
  isCross: false,
  picture: 'module/legion/images/legion_map',
  rules: Lang[101625],
  buys: 6,
  oneKey: 10_285,
  map: 'getCorpsBattleInfo',
  ranks: 'getCorpsBattleRank',
  fights: 'corpsBattleFight',
  boxes: 'getCorpsBattleReward',
  refusals: { [-1]: Lang[100100], [-2]: Lang[101607], [-4]: Lang[101608] },
  none: -3,
  over: Lang[101607],
};

export const crossWar: War = {
  isCross: true,
  picture: 'module/legion/images/legion_crossServer_map',
  buys: 9,
  oneKey: 10_286,
  map: 'crossCorpsBattleCityInfo',
  ranks: 'crossCorpsBattleRankInfo',
  fights: 'crossCorpsBattleFight',
  boxes: 'getCrossCorpsBattleReward',
  refusals: { [-1]: Lang[100100], [-2]: Lang[100101], [-3]: Lang[101609], [-5]: Lang[101608] },
  none: -4,
  over: Lang[101606],
};

export const warOf = (isCross = false): War => (isCross ? crossWar : homeWar);

/** The map as the server told it last, in the form that both wars share. */
export interface WarMapVo {
  cityVoList: CorpsBattleCityVo[];
  corpsTargetCityVoList: CorpsBattleCorpsTargetVo[];
  breakRewardLog: number[];
  count: number;
  buyCount: number;
  cityLv: number;
}
export const mapOf = ({ isCross }: War): WarMapVo | undefined =>
  isCross ? legionData.crossCorpsBattleCityInfo : legionData.corpsBattleInfo;
export function keepMap({ isCross }: War, map: WarMapVo): void {
  Object.assign(legionData, { [isCross ? 'crossCorpsBattleCityInfo' : 'corpsBattleInfo']: map });
}

export interface Times {
  groupTime?: number;
  beginTime: number;
  endTime: number;
}
export type WarPhase = 'closed' | 'matched' | 'fight';

/** Where a war stands, and when that changes. */
export function phaseAt(
  { groupTime = 0, beginTime, endTime }: Times,
  now: number,
): { name: WarPhase; until: number } {
  if (now < groupTime) return { name: 'closed', until: groupTime };
  if (now < beginTime) return { name: 'matched', until: beginTime };
  if (now < endTime) return { name: 'fight', until: endTime };
  return { name: 'closed', until: 0 };
}
export const timesOf = ({ isCross }: War): Times =>
  (isCross ? legionData.crossCorpsBattleInfo : legionData.corpsBattleInfo) ?? { beginTime: 0, endTime: 0 };
export const phaseNow = (war: War) => phaseAt(timesOf(war), timeUtil.getCurTime());

/** Between servers a war lasts for days: whole ones are told, begun ones as well. */
export const leftText = ({ isCross }: War, phase: WarPhase, left: number): string =>
  isCross && phase === 'fight' ? `${Math.ceil(left / DAY)}天` : second2Str(left, true);

/** Cities of the own legion whose box is still closed. */
export const boxesLeft = (war: War): number[] => {
  const taken = mapOf(war)?.breakRewardLog ?? [];
  return legionData.getOccupyCityIdList(war.isCross).filter(id => !taken.includes(id));
};

/** Rows of the cities, and how each stands. */
export interface CityPair {
  xmlInfo: CityRow;
  cityVo: CorpsBattleCityVo;
}
export const citiesOf = (war: War): CityPair[] => {
  const list = mapOf(war)?.cityVoList ?? [];
  return modelData.getCitysByGroup(war.isCross).flatMap(xmlInfo => {
    const cityVo = list.find(({ cityId }) => cityId === xmlInfo.cityId);
    return cityVo ? { xmlInfo, cityVo } : [];
  });
};

const OWN_LINES = 5;

/** Cities to which the arrows of a flag lead: the own legion has five, the others one; of many the weakest. */
export function linesOf(
  { targetCityList }: Pick<CorpsBattleCorpsTargetVo, 'targetCityList'>,
  cities: readonly Pick<CorpsBattleCityVo, 'cityId' | 'curHp' | 'percent'>[],
  isOwn: boolean,
): number[] {
  const targets = targetCityList.flatMap(id => cities.find(({ cityId }) => cityId === id) ?? []);
  const chosen = targets.length > OWN_LINES ? targets.toSorted((a, b) => a.curHp - b.curHp) : targets;
  return chosen
    .slice(0, isOwn ? OWN_LINES : 1)
    .filter(({ percent }) => percent > 0)
    .map(({ cityId }) => cityId);
}

/** "12.34%" */
export const shareText = (share: number): string => `${(100 * share).toFixed(2)}%`;
