import { midnight } from '../kit/days';
import { Claim } from '../kit/ladder';
import modelData from '../modelData';

/** What game and world both know of the festival. */

/** Type of the event. */
export const FESTIVAL = 30;
/** Its task that counts bosses beaten for recharging; the festival's own page leads there. */
export const VIP_BOSS = 83;
/** What its shops take, by the run that has them. */
export const Token = { FAIR: 20_186, BEAST: 20_093 } as const;
/** Against the beast: firecracker and cannon, as the attack numbers them. */
export const WEAPONS = [20_091, 20_092] as const;
/** Whether the beast has come; the end of its last visit stands before the next beginning. */
export const isBeastHere = (
  { openTime, endTime }: { openTime: number; endTime: number },
  now: number,
): boolean => now >= openTime && (now < endTime || endTime < openTime);
/** Gone when it ends. */
export const SUPPLIES: readonly number[] = [...WEAPONS, ...Object.values(Token)];

/** Its tabs. */
export const Tab = {
  PUZZLE: 0,
  FAIR: 1,
  PAID: 2,
  WELFARE: 3,
  LOGIN: 4,
  SALE: 5,
  GIFTS: 6,
  VIP_BOSS: 7,
  BEAST: 8,
} as const;

/** The tabs of a run, in their order. */
export const tabsOf = (group: number): number[] =>
  (modelData.getCrossActivity(group)?.openActivity ?? '').split(',').filter(Boolean).map(Number);

/** Points from which gifts cost so many hundredths. */
export interface Discount {
  from: number;
  cost: number;
}

export const discountsOf = (group: number): Discount[] =>
  (modelData.getCrossActivity(group)?.priceDiscount ?? '')
    .split('|')
    .filter(Boolean)
    .map(level => {
      const [from = 0, cost = 0] = level.split('_').map(Number);
      return { from, cost };
    });

/** Hundredths of their price that gifts cost with so many points. */
export const discountAt = (levels: readonly Discount[], points: number): number =>
  levels.findLast(({ from }) => from <= points)?.cost ?? 100;

/** What a gift costs then. */
export const priceAt = (price: number, cost: number): number => Math.floor((price * cost) / 100);

/** Hours at which other goods are on sale. */
const CHANGES = [2, 8, 14, 20];
const HOUR = 3600;

/** The goods that are on sale at a moment stay from `since` to `until`; `turn` counts the changes of all days. */
export function saleAt(now: number): { since: number; until: number; turn: number } {
  const moments = [-1, 0, 1].flatMap(day => CHANGES.map(hour => midnight(now, day) + HOUR * hour));
  const next = moments.findIndex(moment => moment > now);
  const since = moments[next - 1]!;
  return { since, until: moments[next]!, turn: Math.round(since / (6 * HOUR)) };
}

/** How a boss stands for who has recharged so much: not paid for, to be fought, or beaten. */
export const bossState = (paid: number, needs: number, life: number): Claim => {
  if (paid < needs) return Claim.Below;
  return life > 0 ? Claim.Ready : Claim.Taken;
};
