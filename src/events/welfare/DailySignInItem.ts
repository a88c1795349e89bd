/*
 * Fills one list cell with a day of signing in. `init` takes the row at the cell's index, writes
 * its texts and rewards, and lets its state pick which of button, hint or mark is visible. A press
 * isn't handled here: it goes on to the page, which asks the server and redraws the list.
 */
import { Claim, type Rung } from '~/data/kit/ladder';
import type { SignInRewardRow } from '~/data/rows';
import type { Label, Node, Sprite } from '~/engine';
import { format } from '~/ui/format';
import type RewardStrip from '~/ui/kit/RewardStrip';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import type dailySignInUI from './dailySignInUI';

/** A day of signing in and what it brings. */
export default class DailySignInItem extends viewCell {
  ground!: Sprite;
  day!: Label;
  rewards!: RewardStrip;
  /** From which VIP level on the day counts double. */
  double!: Label;
  signButton!: Node;
  ahead!: Node;
  signed!: Node;
  private page?: dailySignInUI;

  init(index: number, { array, page }: ListData<Rung<SignInRewardRow>> & { page: dailySignInUI }): void {
    const row = array[index];
    this.page = page;
    // A cell with no row at its index hides and leaves its old contents as they were.
    this.node.active = !!row;
    if (!row) return;
    const { id, rewards, doubleVipLv, state } = row;
    this.ground.setFrame('ui', state === Claim.Ready ? 'cardLight' : 'card');
    this.day.string = format('第%s天', id);
    this.rewards.show(rewards);
    this.double.string = doubleVipLv ? format('V%s双倍', doubleVipLv) : '';
    // A `doubleVipLv` of 0 means no doubling, so the label is emptied and hidden.
    this.double.node.active = doubleVipLv > 0;
    this.signButton.active = state === Claim.Ready;
    this.ahead.active = state === Claim.Below;
    this.signed.active = state === Claim.Taken;
  }

  sign(): void {
    this.page?.sign();
  }
}
