import type { AbstractItemVo } from '~/net/messages.generated';
import type { Thing } from './ItemFace';

type Told = Pick<AbstractItemVo, 'id' | 'type' | 'num' | 'itemId' | 'equipmentId' | 'generalXmlId' | 'xmlId'>;
export type Rewards = readonly Partial<Told>[];

/** Rewards of a reply as things to show. Each kind tells its row in a field of its own. */
export const asThings = (rewards: Rewards = []): Thing[] =>
  rewards.map(({ itemId, equipmentId, generalXmlId, xmlId, type, num }) => ({
    id: itemId || equipmentId || generalXmlId || xmlId,
    kind: type || undefined,
    count: num,
  }));
