/*
 * Fills the list of floors once, on start, from the tower's rows of great prizes.
 */
import modelData from '~/data/modelData';
import { Component } from '~/engine';
import type tableView from '~/ui/list/tableView';
import type stepLookRewardItem from './stepLookRewardItem';

/** The great prizes of the tower. */
export default class lookStepRewardUI extends Component {
  floors!: tableView<stepLookRewardItem>;

  start(): void {
    // The keys tier and reward are read by name in stepLookRewardItem.
    const array = modelData
      .getAllStepBigRewards()
      .map(({ floor, showReward }) => ({ tier: floor[0], reward: showReward }));
    this.floors.show({ array });
  }
}
