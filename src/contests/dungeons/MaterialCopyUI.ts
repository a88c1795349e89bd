import modelData from '~/data/modelData';
import type tableView from '~/ui/list/tableView';
import ModePanel from '../ModePanel';
import type MaterialCopyItem from './MaterialCopyItem';

/** The material dungeons: each gives one sort of things, some turns a day. */
export default class MaterialCopyUI extends ModePanel {
  readonly mode = { title: '', slot: 2 } as const;

  list!: tableView<MaterialCopyItem>;

  draw(): void {
    this.list.renew({ array: Object.values(modelData.getAllDailyDungeonTypes() ?? {}), fatherUI: this });
  }
}
