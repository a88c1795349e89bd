import modelData from '~/data/modelData';
import summonData from '~/data/stores/SummonData';
import { Component } from '~/engine';
import type tableView from '~/ui/list/tableView';
import type Summon_zrtjItem from './Summon_zrtjItem';

/** Lineups that get along well, each with rewards for those who gather it. */
export default class Summon_zrtj extends Component {
  list!: tableView<Summon_zrtjItem>;

  init(): void {
    const array = [1, 2, 3, 4].flatMap(lineup => modelData.getTeamRecommends(lineup) ?? []);
    this.list.show({ array });
  }

  afterClose(): void {
    summonData.refreshRed();
  }
}
