import { Component } from '~/engine';
import type tableView from '~/ui/list/tableView';
import type { ContestHub } from '../contests';
import LimitActivitiesData from './LimitActivitiesData';
import type LimitActivityItem from './LimitActivityItem';

/** The modes with hours of their own: which is on, which comes next, and the way into each. */
export default class LimitActivitiesUI extends Component implements ContestHub {
  tableview!: tableView<LimitActivityItem>;

  init(): void {
    this.initList();
    LimitActivitiesData.follow(this, () => this.initList());
  }

  /** Also when a mode closes that was opened from here. */
  initList(): void {
    const array = LimitActivitiesData.getCurFunctionInfo(LimitActivitiesData.limitActivitiesList);
    this.tableview.renew({ array, fatherUI: this });
  }
}
