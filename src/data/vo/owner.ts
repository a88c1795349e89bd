import type { PackageData } from '../packageData';
import type { RoleVo } from '../RoleVo';
import type { StanceData } from '../stanceData';

/**
 * The player whom the value objects belong to, for their questions about the rest of the bag.
 * The stores enter themselves when they load; the local server computes without a player.
 */
export const owner: {
  bag?: PackageData;
  formation?: StanceData;
  role?: () => RoleVo | undefined;
} = {};
