import type { TalentRewardRow } from '~/data/rows';
import { Component } from '~/engine';
import type tableView from '~/ui/list/tableView';
import type TalentSeeItem from './TalentSeeItem';

/** The patterns that a shot can hit, and what each multiplies. */
export default class TalentSeeUI extends Component {
  list!: tableView<TalentSeeItem>;

  init(patterns: readonly TalentRewardRow[]): void {
    this.list.show({ array: patterns });
  }
}
