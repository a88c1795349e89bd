/*
 * Chooses the pool to preview by event type; init() has to run before the inherited start(), and
 * an unknown type leaves pools.lucky.
 */
import { type PoolEvent, poolEvents, pools } from '~/data/events/pools';
import PoolPreview from './PoolPreview';

/** What the boxes and the mine hold. */
export default class SixBoxRewardUI extends PoolPreview {
  protected event: PoolEvent = pools.lucky;

  init(type: number, _row?: number): void {
    this.event = poolEvents.find(({ event }) => event === type) ?? pools.lucky;
  }
}
