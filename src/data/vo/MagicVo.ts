import modelData from '~/data/modelData';
import type { MagicRow } from '~/data/rows';
import { owner } from './owner';
import type { MagicRecord } from './records';

/** One magic pattern, or a stack of equal ones. */
export default class MagicVo {
  id = 0;
  xmlId!: number;
  xmlInfo!: MagicRow;
  /** 0 free, 1 worn. */
  status = 0;
  num = 0;
  /** Kind of reward. */
  type = 11;

  init(record: MagicRecord): void {
    this.xmlId = record.xmlId;
    this.xmlInfo = modelData.getMagicXmlInfo(record.xmlId)!;
    this.updateData(record);
  }

  updateData(record: MagicRecord): void {
    this.id = record.id ?? 0;
    this.num = record.num ?? 0;
    this.status = record.status ?? 0;
    this.type = record.type || 11;
  }

  /** Does the bag hold a better free one of this kind? */
  getBest(): boolean {
    return !!owner.bag?.getSameFreeMagic(this.xmlInfo.type, this.xmlInfo.level);
  }
}
