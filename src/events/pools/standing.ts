import { type Pool, type PoolEvent, poolOf, rowOfPool } from '~/data/events/pools';
import modelData from '~/data/modelData';
import { recordsOf } from '~/events/hub/records';

/** An event's pool as the player stands in it. */
export function standing(event: PoolEvent): Pool {
  const told = recordsOf[event.record]!.told as Readonly<Record<string, string>>;
  return poolOf(modelData.getFlipCardsById(rowOfPool(event, told)), told[event.log]);
}
