/*
 * Lists the pet bonds as the page of the last tab, handing itself to the cells so that they can
 * reach the panel.
 */
import type { PetPartnerRow } from '~/data/rows';
import fightBeastData from '~/data/stores/fightBeastData';
import type tableView from '~/ui/list/tableView';
import type BeastMapItem from './BeastMapItem';
import BeastTab from './BeastTab';

/** All bonds of two pets. */
export default class BeastMaps extends BeastTab {
  list!: tableView<BeastMapItem>;

  protected draw(): void {
    const data = { array: fightBeastData.getMapsList() as readonly PetPartnerRow[], fatherUI: this };
    // The page is drawn again after changes, and a list already set up is only reloaded.
    if (this.list._initSuccess) this.list.reload(data);
    else this.list.show(data);
  }
}
