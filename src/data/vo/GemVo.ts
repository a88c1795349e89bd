import modelData from '~/data/modelData';
import type { GemRow } from '~/data/rows';
import { owner } from './owner';
import type { GemRecord } from './records';

/** One gem, or a stack of equal ones. */
export default class GemVo {
  id = 0;
  xmlId!: number;
  xmlInfo!: GemRow;
  /** 0 free, 1 set. */
  status = 0;
  num = 0;
  /** Kind of reward. */
  type = 6;

  init(record: GemRecord): void {
    this.xmlId = record.xmlId;
    this.xmlInfo = modelData.getGemXmlInfo(record.xmlId)!;
    this.updateData(record);
  }

  updateData(record: GemRecord): void {
    this.id = record.id ?? 0;
    this.num = record.num ?? 0;
    this.status = record.status ?? 0;
    this.type = record.type || 6;
  }

  /** Does the bag hold a better free gem of this kind? */
  getBest(): boolean {
    const free = owner.bag?.getGemVoAll(0, undefined, true) ?? [];
    const { gemType, score } = this.xmlInfo;
    return free.some(gem => gem.xmlInfo.gemType === gemType && gem.xmlInfo.score > score);
  }
}
