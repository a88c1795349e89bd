import modelData from '~/data/modelData';
import type EquipVo from '~/data/vo/EquipVo';

/** Levels beyond the highest piece that the others are raised to, and that one too. */
const AHEAD = 10;

/** Which pieces get how many levels, and what that costs. */
export interface Plan {
  upIdList: number[];
  upList: number[];
  /** Of all levels; where not even one can be paid, what the cheapest costs. */
  cost: number;
  /** Why there is nothing to do. */
  reason?: 'levelLimit' | 'costLimit';
}

type Piece = Pick<EquipVo, 'id' | 'LV' | 'xmlInfo'>;

/** One-key strengthening: the lowest piece that can be paid is always raised next, as far as levels and coins go. */
export function planOf(pieces: readonly Piece[], roleLevel: number, coins: number): Plan {
  const levels = pieces.map(({ LV }) => LV);
  const target = Math.min(roleLevel, Math.max(...levels) + AHEAD);
  const price = (at: number) =>
    modelData.getCostByNTAndStar(levels[at]!, levels[at]! + 1, pieces[at]!.xmlInfo.star);
  /** Those that may still grow, the lowest first. */
  const growing = () =>
    [...levels.keys()].filter(at => levels[at]! < target).sort((a, b) => levels[a]! - levels[b]!);
  let cost = 0;
  const next = () => growing().find(at => cost + price(at) <= coins);
  for (let at = next(); at !== undefined; at = next()) {
    cost += price(at);
    levels[at]!++;
  }
  const raised = pieces.map(({ id, LV }, i) => ({ id, by: levels[i]! - LV })).filter(({ by }) => by > 0);
  const upIdList = raised.map(({ id }) => id);
  const upList = raised.map(({ by }) => by);
  if (raised.length) return { upIdList, upList, cost };
  const prices = growing().map(price);
  if (!prices.length) return { upIdList, upList, cost, reason: 'levelLimit' };
  return { upIdList, upList, cost: Math.min(...prices), reason: 'costLimit' };
}
