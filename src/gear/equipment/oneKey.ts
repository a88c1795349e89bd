import modelData from '~/data/modelData';
import type EquipVo from '~/data/vo/EquipVo';

/** Levels beyond the highest piece that the others are raised to, and that one too. */
const AHEAD = 10;

/** Which pieces get how many levels, and what that costs. */
export interface Plan {
  upIdList: number[];
  upList: number[];
  /** Of all levels; where not even one can be paid, what that one costs. */
  cost: number;
  /** Why there is nothing to do. */
  reason?: 'levelLimit' | 'costLimit';
}

type Piece = Pick<EquipVo, 'id' | 'LV' | 'xmlInfo'>;

/** One-key strengthening: always the lowest piece is raised next, as far as levels and coins go. */
export function planOf(pieces: readonly Piece[], roleLevel: number, coins: number): Plan {
  const levels = pieces.map(({ LV }) => LV);
  const target = Math.min(roleLevel, Math.max(...levels) + AHEAD);
  let cost = 0;
  let reason: Plan['reason'];
  while (!reason) {
    const lowest = Math.min(...levels);
    const at = levels.indexOf(lowest);
    if (!(lowest < target)) {
      reason = 'levelLimit';
      break;
    }
    const step = modelData.getCostByNTAndStar(lowest, lowest + 1, pieces[at]!.xmlInfo.star);
    if (cost + step > coins) {
      reason = 'costLimit';
      cost ||= step;
    } else {
      cost += step;
      levels[at]!++;
    }
  }
  const raised = pieces.map(({ id, LV }, i) => ({ id, by: levels[i]! - LV })).filter(({ by }) => by > 0);
  return {
    upIdList: raised.map(({ id }) => id),
    upList: raised.map(({ by }) => by),
    cost,
    reason: raised.length ? undefined : reason,
  };
}
