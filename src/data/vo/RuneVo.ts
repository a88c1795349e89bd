import { copyOf } from '~/data/kit/copyOf';
import { lastStep } from '~/data/kit/steps';
import modelData from '~/data/modelData';
import type { RuneRow } from '~/data/rows';
import { owner } from './owner';
import type { RuneRecord } from './records';

/** One rune, or a stack of equal ones. */
export default class RuneVo {
  id = 0;
  xmlId!: number;
  xmlInfo!: RuneRow;
  LV = 1;
  exp = 0;
  enhanceLevel = 0;
  num = 0;
  /** 0 free, else worn. */
  status = 0;
  /** Kind of reward. */
  type = 5;
  /** Seal cutting. */
  enchantmentLv = 0;
  enchantmentExp = 0;
  private maxLv?: number;
  private maxEnhanceLevel?: number;
  private maxEnchantmentLv?: number;

  init(record: RuneRecord): void {
    this.id = record.id ?? 0;
    this.xmlId = record.xmlId;
    this.xmlInfo = modelData.getRuneXmlInfoById(record.xmlId)!;
    this.updateData(record);
  }

  updateData(record: RuneRecord): void {
    this.LV = record.level ?? 1;
    this.exp = record.exp ?? 0;
    this.enhanceLevel = record.enhanceLevel ?? 0;
    // A count of 0 was not sent: runes that are gone come in the list of deletions
    if (record.num) this.num = record.num;
    this.status = record.status ?? 0;
    this.type = record.type || 5;
    this.enchantmentLv = record.enchantmentLv ?? 0;
    this.enchantmentExp = record.enchantmentExp ?? 0;
  }

  copy(): RuneVo {
    return copyOf(this);
  }

  getMaxLv(): number {
    const from = this.LV || 1;
    this.maxLv ||= lastStep(from, level => modelData.getRuneLevels(level, this.xmlInfo.star)) ?? from;
    return this.maxLv;
  }

  canLevelUp(): boolean {
    return this.LV < this.getMaxLv();
  }

  getMaxEnhanceLevel(): number {
    const from = this.enhanceLevel;
    this.maxEnhanceLevel ||= lastStep(from, grade => modelData.getRuneEnhances(this.xmlId, grade)) ?? from;
    return this.maxEnhanceLevel;
  }

  canEnhance(): boolean {
    return this.enhanceLevel < this.getMaxEnhanceLevel();
  }

  getMaxEnchantmentLv(): number {
    const from = this.enchantmentLv || 1;
    this.maxEnchantmentLv ||=
      lastStep(from, level => modelData.getRuneEnchantmentById(this.xmlId, level)) ?? from;
    return this.maxEnchantmentLv;
  }

  canSealCut(): boolean {
    return this.enchantmentLv < this.getMaxEnchantmentLv();
  }

  /** Does the list hold a free rune that beats this one? With an id, only runes of that rune's attribute count. */
  getBestRune(list: readonly RuneVo[], id = 0): boolean {
    const better = owner.bag?.getRuneListBest(list, this.xmlInfo.star, this.enhanceLevel, this.LV, id);
    return !!better?.length;
  }
}
