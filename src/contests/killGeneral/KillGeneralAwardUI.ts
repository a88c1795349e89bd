import modelData from '~/data/modelData';
import { Component } from '~/engine';
import type tableView from '~/ui/list/tableView';
import type KillGeneralAwardItem from './KillGeneralAwardItem';

/** Each so many layers more drops. */
const LANDING = 5;

/** What may drop on the layers of a tower that pay most. */
export default class KillGeneralAwardUI extends Component {
  list!: tableView<KillGeneralAwardItem>;
  private type = 1;

  init(type: number): void {
    this.type = type;
  }

  start(): void {
    const rows = Object.values(modelData.getAllKillGenerals() ?? {});
    this.list.show({ array: rows.filter(({ id, type }) => type === this.type && id % LANDING === 0) });
  }
}
