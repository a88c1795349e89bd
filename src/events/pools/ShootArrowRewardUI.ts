import { pools } from '~/data/events/pools';
import PoolPreview from './PoolPreview';

/** What stands on the shooting range. */
export default class ShootArrowRewardUI extends PoolPreview {
  protected readonly event = pools.arrows;
  init(_log?: string): void {}
}
