/*
 * Draws one level of the pass with its free and its paid column, reading the progress from the
 * shared secretOrderData. A press is handed on with level and column to the page, which sends the
 * request.
 */
import { Column, columnState, rewardsOf } from '~/data/events/pass';
import { Claim } from '~/data/kit/ladder';
import type { ActivityPermitRow } from '~/data/rows';
import type { Label, Node, Sprite } from '~/engine';
import type RewardStrip from '~/ui/kit/RewardStrip';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type GatePassUI from './GatePassUI';
import secretOrderData from './SecretOrderData';

/** A level of the pass: what everybody gets, and what comes besides for who has paid. */
export default class GatePassRewardItem extends viewCell {
  ground!: Sprite;
  level!: Label;
  // Each of them twice, by the column
  rewards: RewardStrip[] = [];
  claimButtons: Node[] = [];
  taken: Node[] = [];
  below: Node[] = [];
  locked!: Node;
  private row?: ActivityPermitRow;
  private page?: GatePassUI;

  init(index: number, { array, page }: ListData<ActivityPermitRow> & { page: GatePassUI }): void {
    const row = array[index];
    Object.assign(this, { row, page });
    // A cell whose index lies past the rows hides itself, and claim then does nothing as row is
    // undefined.
    this.node.active = !!row;
    if (!row) return;
    const { told } = secretOrderData;
    const isReached = row.level <= (told.level ?? 0);
    this.ground.setFrame('ui', isReached ? 'cardLight' : 'card');
    this.level.string = format(Lang[100165], row.level);
    for (const column of [Column.FREE, Column.PAID] as const) {
      const state = columnState(told, row, column);
      this.rewards[column]!.show(rewardsOf(row, column));
      this.claimButtons[column]!.active = state === Claim.Ready;
      this.taken[column]!.active = state === Claim.Taken;
      // Below can mean two things: the level is not reached, or it is reached but the column is
      // not paid for. This mark stands for the first and locked for the second. At pass level 7
      // without payment, level 5 shows locked in the paid column, while level 9 shows below in
      // both.
      this.below[column]!.active = state === Claim.Below && !isReached;
    }
    this.locked.active = isReached && columnState(told, row, Column.PAID) === Claim.Below;
  }

  /** The columns' buttons name themselves. */
  claim(_touch: unknown, column: Column): void {
    if (this.row) this.page?.claim(this.row.level, column);
  }
}
