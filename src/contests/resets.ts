import gameRoleDataManager from '~/data/gameRoleDataManager';
import { priceAfter, readPrices } from '~/data/kit/prices';
import modelData from '~/data/modelData';

/** Rows of `Configs` with the prices of going back to the beginning: in a tower, and in the secret area. */
const TOWER = 10_159;
const SECRET = 10_180;

/** Diamonds for the next reset after so many today. */
export const resetPrice = (used: number, isSecret = false): number =>
  priceAfter(readPrices(modelData.getConfigById(isSecret ? SECRET : TOWER)?.value), used);

/** What speaks against one more reset today. */
export function resetObjection(used: number, allowed: number, isSecret = false): string | undefined {
  const { vipLv, gold } = gameRoleDataManager.roleVo;
  if (used >= allowed)
    return vipLv || isSecret ? '重置次数已用完，请明天再来' : '您还没有重置次数，请提升VIP等级';
  return gold < resetPrice(used, isSecret) ? '重置所需钻石不足' : undefined;
}
