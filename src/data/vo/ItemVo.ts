import { logOnce } from '~/data/kit/logOnce';
import modelData from '~/data/modelData';
import type { ItemRow } from '~/data/rows';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type { ItemRecord } from './records';

/** An item of the bag, or any item shown with a count. */
export default class ItemVo {
  xmlId!: number;
  xmlInfo!: ItemRow;
  num = 0;
  /** Server time at which it was gained. */
  gainTime = 0;
  /** Kind of reward, set where items stand among other things. */
  type?: number;

  init(record: ItemRecord): void {
    this.xmlId = record.itemId;
    this.xmlInfo = modelData.getItemXmlInfo(record.itemId)!;
    if (!this.xmlInfo) logOnce(format(Lang[100092], record.itemId));
    this.update(record);
  }

  update(record: ItemRecord): void {
    this.num = record.num ?? 0;
    this.gainTime = record.gainTime ?? 0;
  }
}
