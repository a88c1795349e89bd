import { down, order } from '~/data/kit/order';
import modelData from '~/data/modelData';
import type { RelicRow } from '~/data/rows';
import { owner } from './owner';
import type { RelicRecord } from './records';

/** One relic, or a stack of equal ones. */
export default class RelicVo {
  id = 0;
  xmlId!: number;
  xmlInfo!: RelicRow;
  srcId = 0;
  level = 1;
  /** 0 free, 1 worn. */
  status = 0;
  /** Advancement. */
  enchantLevel = 0;
  num = 1;

  init(record: RelicRecord): void {
    this.id = record.id ?? 0;
    this.xmlId = record.xmlId;
    this.xmlInfo = modelData.getRelicById(record.xmlId)!;
    this.srcId = this.xmlInfo?.srcId || record.xmlId;
    this.updateData(record);
  }

  updateData(record: RelicRecord): void {
    this.level = record.level ?? 1;
    this.status = record.status ?? 0;
    this.enchantLevel = record.enchantLevel ?? 0;
    this.num = record.num ?? 1;
  }

  /** May be used up as material. */
  canDo(): boolean {
    return !this.enchantLevel;
  }

  /** Is the other relic better for this hero? */
  judgeOtherBetter(other: RelicVo, heroXmlId: number): boolean {
    return order<RelicVo>(
      down(relic => relic.xmlInfo.star),
      down(relic => relic.enchantLevel),
      down(relic => relic.xmlInfo.fetterHero === heroXmlId),
    ).beats(other, this);
  }

  getName(): string {
    return this.xmlInfo.name + (this.enchantLevel > 0 ? `+${this.enchantLevel}` : '');
  }

  /** Name of the hero who wears it. */
  getOwner(): string {
    return (this.status === 1 && owner.formation?.getReliceOwner(this.id)) || '';
  }
}
