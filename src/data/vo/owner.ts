import type { PackageData } from '../packageData';
import type RoleVo from '../player/RoleVo';
import type { StanceData } from '../stanceData';
import type FightBeastVo from './FightBeastVo';

/**
 * The player whom things belong to, for their questions about everything else that the player has.
 * The client's stores enter themselves when they load; the local server computes without a player.
 */
export const owner: {
  bag?: PackageData;
  formation?: StanceData;
  role?: () => RoleVo | undefined;
  /** Hero ids by assistant slot, 0 for an empty one. */
  assistants?: () => readonly number[];
  functionOpen?: (id: number) => boolean;
  /** A pet by its kind. */
  pet?: (kind: number) => FightBeastVo | undefined;
} = {};
