/*
 * Ties the shared prize preview to the pool of the cards event.
 */
import { pools } from '~/data/events/pools';
import PoolPreview from './PoolPreview';

/** What the cards hold. */
export default class lookRewardUI extends PoolPreview {
  protected readonly event = pools.cards;
  init(_atlas?: unknown): void {}
}
