import { type Name, prefab, type Tree } from '~/engine';
import type tableView from '../list/tableView';
import viewCell, { type ListData } from '../list/viewCell';
import { list } from './blocks';
import type { ListOptions } from './blocks/lists';
import { cellsOf } from './cells';
import { type RewardLook, type default as RewardRow, type RewardText, rewardRow } from './RewardRow';

/** A row that is told all it does. */
export class RewardCell extends viewCell {
  row!: RewardRow;

  init(index: number, { array }: ListData<RewardText>): void {
    const shown = array[index];
    this.node.active = !!shown;
    if (shown) this.row.show(shown);
  }
}

export type RewardList = tableView<RewardCell>;

/**
 * Tasks, rungs of a ladder or gifts below one another, without a cell of their own:
 * `this.gifts.renew({ array: rows.map(row => ({ text, rewards: row.award, state, claim: () => this.claim(row) })) })`.
 */
export function rewardList<C>(
  name: Name<C, RewardList>,
  look: Omit<RewardLook, 'w'> = {},
  options: ListOptions = {},
): Tree<C> {
  const row = (w: number) => prefab(RewardCell, rewardRow<RewardCell>('row', { ...look, w }));
  return list<C>(name, cellsOf(`kit/reward ${JSON.stringify(look)}`, row), options);
}
