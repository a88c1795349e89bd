/*
 * Shows the result of a batch: one count serves for both fights and wins, beside the price paid
 * and the rewards, which may be left out.
 */
import { Component, type Label } from '~/engine';
import type { AbstractItemVo } from '~/net/messages.generated';
import type RewardStrip from '~/ui/kit/RewardStrip';
import { asThings } from '~/ui/kit/rewards';

/** How a batch of fights in the arena went. */
export default class NewArenaShow extends Component {
  fights!: Label;
  wins!: Label;
  spent!: Label;
  reward!: RewardStrip;

  init(count: number, spent: number, rewards: AbstractItemVo[] = []): void {
    this.fights.string = this.wins.string = String(count);
    this.spent.string = String(spent);
    this.reward.show(asThings(rewards));
  }
}
