/*
 * On start it reads the rewards and the wins of its event's pool, has them sorted by tier, and
 * hands each tier view the prizes at its own index.
 */
import { type PoolEvent, prizesOf } from '~/data/events/pools';
import { Component } from '~/engine';
import type LookRewardItem from './LookRewardItem';
import { standing } from './standing';

/** What a pool holds, by tiers; what was won is grey. */
export default abstract class PoolPreview extends Component {
  tiers: LookRewardItem[] = [];
  protected abstract readonly event: PoolEvent;

  start(): void {
    const { rewards, won } = standing(this.event);
    // Each tier is a tuple that begins with its size.
    const sizes = this.event.tiers.map(([size]) => size);
    const prizes = prizesOf(rewards, sizes, won);
    this.tiers.forEach((tier, i) => void tier.show(prizes[i]!));
  }
}
