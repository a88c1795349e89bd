import modelData from '~/data/modelData';
import type { DeedEnhanceRow, DeedRow } from '~/data/rows';
import type { ContractRecord } from './records';

/** The copies that the player holds of one hero contract. */
export default class HeroContractVo {
  xmlId!: number;
  xmlInfo!: DeedRow;
  /** 0: not activated. */
  level = 1;
  num = 0;
  enhanceLevel = 0;
  status?: number;
  /** The row's star when something can be done, -1 when copies can be given up, else 0. */
  isRed = 0;
  /** Enhanced as far as it goes. */
  isMax = false;
  nowInfo?: DeedEnhanceRow;
  /** At the top the same as `nowInfo`. */
  nextInfo?: DeedEnhanceRow;

  init(record: ContractRecord, row?: DeedRow): void {
    this.xmlId = record.xmlId;
    this.xmlInfo = (row ?? modelData.getHeroContractsById(record.xmlId))!;
    this.fill(record);
  }

  updateData(record: ContractRecord): void {
    this.status = record.status;
    this.fill(record);
  }

  private fill(record: ContractRecord): void {
    this.level = record.level ?? 0;
    this.num = record.num ?? 0;
    this.enhanceLevel = record.enhanceLevel ?? 0;
    this.showIsRed();
  }

  showIsRed(): void {
    this.isRed = 0;
    this.isMax = false;
    const star = this.xmlInfo?.star ?? 0;
    const spare = this.num - 1;
    if (!this.level && this.num > 0) {
      this.isRed = star;
      return;
    }
    if (star <= 4) {
      if (spare > 0) this.isRed = -1;
      return;
    }
    this.nowInfo = modelData.getdeedEnhanceByIdAndLv(this.xmlId, this.enhanceLevel);
    this.nextInfo = modelData.getdeedEnhanceByIdAndLv(this.xmlId, this.enhanceLevel + 1);
    if (this.nextInfo) {
      if (spare >= this.nextInfo.costNum) this.isRed = star;
    } else if (this.nowInfo) {
      this.isMax = true;
      if (spare > 0) this.isRed = -1;
      this.nextInfo = this.nowInfo;
    }
  }
}
