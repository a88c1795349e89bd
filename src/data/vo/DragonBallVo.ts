import modelData from '~/data/modelData';
import type { DragonBallRow } from '~/data/rows';
import type { DragonBallRecord } from './records';

/** Gear of pets: one dragon ball, or a stack of equal ones. */
export default class DragonBallVo {
  id = 0;
  xmlId!: number;
  xmlInfo!: DragonBallRow;
  /** 0 free, 1 worn by a pet. */
  status = 0;
  num = 0;
  enhanceLevel = 0;
  /** Kind of reward. */
  readonly type = 12;
  /** The count that a list shows, where it lists piece by piece. */
  showNum?: number;

  init(record: DragonBallRecord): void {
    this.xmlId = record.xmlId;
    this.xmlInfo = modelData.getDragonBallXmlInfo(record.xmlId)!;
    this.updateData(record);
  }

  updateData(record: DragonBallRecord): void {
    this.id = record.id ?? 0;
    this.num = record.num ?? 0;
    this.status = record.status ?? 0;
    this.enhanceLevel = record.enhanceLevel ?? 0;
  }
}
