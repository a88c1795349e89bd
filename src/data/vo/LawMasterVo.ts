import modelData from '~/data/modelData';
import type { MatrixStoneRow } from '~/data/rows';
import type { MatrixStoneRecord } from './records';

/** One matrix stone, or a stack of equal ones. */
export default class LawMasterVo {
  id = 0;
  xmlId = 0;
  xmlInfo!: MatrixStoneRow;
  num = 0;
  /** Kind of reward. */
  type = 10;
  /** 0 free, 1 set. */
  status = 0;
  /** The stone that was melted into this one, 0 for none. */
  secondaryAttr1 = 0;

  init(record: MatrixStoneRecord): void {
    this.xmlId = record.xmlId;
    this.xmlInfo = modelData.getMatrixStoneById(record.xmlId)!;
    this.updataVo(record);
  }

  updataVo(record: MatrixStoneRecord): void {
    this.id = record.id ?? 0;
    this.num = record.num ?? 0;
    this.type = record.type || 10;
    this.status = record.status ?? 0;
    this.secondaryAttr1 = record.secondaryAttr1 ?? 0;
  }
}
