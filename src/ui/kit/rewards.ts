import type { BattleRecord } from '~/battle/vo/records';
import type { Thing } from './ItemFace';

export type Rewards = NonNullable<BattleRecord['rewardItemList']>;

/** Rewards of a reply as things to show. Each kind tells its row in a field of its own. */
export const asThings = (rewards: Rewards = []): Thing[] =>
  rewards.map(({ itemId, equipmentId, generalXmlId, xmlId, type, num }) => ({
    id: itemId || equipmentId || generalXmlId || xmlId,
    kind: type || undefined,
    count: num,
  }));
