import type { PlayerLogVo } from '~/net/messages.generated';
import ItemXmlId from './ItemXmlId';
import type { Amount } from './kit/costs';
import { readItems } from './kit/textLists';
import modelData from './modelData';

/** Draws of heroes and equipment, by their numbers in `recruitSend`: what the desk shows and what the world charges. */
export const DrawType = { Hero: 1, HeroDiamonds: 2, Gear: 3, GearDiamonds: 4 } as const;
export type DrawType = (typeof DrawType)[keyof typeof DrawType];

interface Way {
  /** Row of `Configs` with the price of one draw. */
  price: number;
  /** What is bought; the draws come on top of it. */
  buys: number;
  /** What the draw is called, and what it brings. */
  verb: string;
  sort: string;
  /** In the player's log: free draws left, and draws towards the next sure one. */
  free?: 'recruitGeneralFreeTimes' | 'recruitEquipmentFreeTimes';
  drawn?: 'recruitGeneralTimes' | 'recruitEquipmentTimes';
}

export const heroDraws = { buys: ItemXmlId.MONEY, verb: '召唤', sort: '英雄' };
export const gearDraws = { buys: ItemXmlId.HERO_EXP, verb: '寻宝', sort: '装备' };

export const drawWays: Readonly<Record<number, Way | undefined>> = {
  [DrawType.Hero]: { price: 10038, ...heroDraws },
  [DrawType.HeroDiamonds]: {
    price: 10039,
    ...heroDraws,
    free: 'recruitGeneralFreeTimes',
    drawn: 'recruitGeneralTimes',
  },
  [DrawType.Gear]: { price: 10040, ...gearDraws },
  [DrawType.GearDiamonds]: {
    price: 10041,
    ...gearDraws,
    free: 'recruitEquipmentFreeTimes',
    drawn: 'recruitEquipmentTimes',
  },
};

/** The most draws at once. */
export const MOST_DRAWS = 10;
/** Each so many-th draw for diamonds brings a rank of SR or better. */
export const SURE_DRAW = 10;
/** What comes along with each draw. */
const BOUGHT = 1000;

/** So many draws and what is paid for them now. */
export interface DrawTerms {
  count: number;
  cost: Amount;
  buys: Amount;
}

export const boughtWith = (count: number, id: number = ItemXmlId.MONEY): Amount => ({
  id,
  num: BOUGHT * count,
});

/** What one draw costs without a free one. */
export const drawPrice = (type: number): Amount =>
  readItems(String(modelData.getConfigById(drawWays[type]?.price ?? 0)?.value ?? ''))[0] ?? { id: 0, num: 0 };

/** One of the draws is free while there are free ones. */
export function drawTerms(type: number, count: number, log: Partial<PlayerLogVo>): DrawTerms {
  const { free, buys } = drawWays[type] ?? {};
  const { id, num } = drawPrice(type);
  const isFree = !!free && (log[free] ?? 0) > 0;
  return { count, cost: { id, num: num * (count - Number(isFree)) }, buys: boughtWith(count, buys) };
}

/** What a press leads to: nothing is sent while something lacks, and what is paid is asked for until that is ticked off. */
export function nextStep({ cost }: DrawTerms, held: number, isAgreed: boolean): 'lacks' | 'asks' | 'draws' {
  if (held < cost.num) return 'lacks';
  return cost.num && !isAgreed ? 'asks' : 'draws';
}

/** A prize may be a share of an event's pool: "51_10002_20" is a fifth of its diamonds. */
export const isShare = (prize: string): boolean => prize.startsWith('51_');

/** Whether a hero has come to a server on one of its days. Equipment is there from the beginning. */
export const isThere = (id: number, day: number): boolean =>
  (modelData.getHeroXmlInfo(id)?.daysStart ?? 0) <= day;
