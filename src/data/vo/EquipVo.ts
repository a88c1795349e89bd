import ItemXmlId from '~/data/ItemXmlId';
import { copyOf } from '~/data/kit/copyOf';
import { type Amount, Costs } from '~/data/kit/costs';
import { lastStep } from '~/data/kit/steps';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { EquipEnchantmentRow, EquipmentRow } from '~/data/rows';
import { owner } from './owner';
import type { EquipmentRecord } from './records';

/** One piece of hero equipment, or a stack of equal ones. */
export default class EquipVo {
  id = 0;
  xmlId!: number;
  xmlInfo!: EquipmentRow;
  /** The equipment that changed forms have in common. */
  srcId = 0;
  /** Strengthening. */
  LV = 0;
  /** 0 free, 1 worn. */
  status = 0;
  breachLevel = 0;
  /** Refining. */
  enchantLevel = 0;
  num = 1;
  /** Coins that strengthening has taken, as the server counts them. */
  cost = 0;
  enchantmentLv = 0;
  enchantmentExp = 0;
  private maxBreachLevel?: number;

  init(record: EquipmentRecord): void {
    this.updateData(record);
    this.srcId = this.xmlInfo?.srcId || this.xmlId;
    this.maxBreachLevel = undefined;
  }

  updateData(record: EquipmentRecord): void {
    this.id = record.id ?? 0;
    this.xmlId = record.equipmentId;
    this.xmlInfo = modelData.getEquipXmlInfo(record.equipmentId)!;
    this.LV = record.level ?? 0;
    this.status = record.status ?? 0;
    this.breachLevel = record.breachLevel ?? 0;
    this.enchantLevel = record.enchantLevel ?? 0;
    this.num = record.num || 1;
    this.cost = record.cost ?? 0;
    this.enchantmentLv = record.enchantmentLv ?? 0;
    this.enchantmentExp = record.enchantmentExp ?? 0;
  }

  copy(): EquipVo {
    return copyOf(this);
  }

  /** Never trained in any way. */
  isBaseEquip(): boolean {
    return (
      this.LV <= 1 && !this.breachLevel && !this.enchantLevel && !this.enchantmentLv && !this.enchantmentExp
    );
  }

  /** Neither refined nor broken through: such pieces serve as material. */
  isPlain(): boolean {
    return !this.enchantLevel && !this.breachLevel;
  }

  /** Can one more refining step be paid? */
  canRefine(): boolean {
    const { star } = this.xmlInfo;
    const { bag } = owner;
    if (!bag || this.enchantLevel >= (star >= 5 ? 20 : 10) || !bag.listEquip(star, true).length) return false;
    const next = modelData.getRefiningInfoByStarAndLevel(star, this.enchantLevel + 1);
    return readItems(next?.material).every(({ id, num }) => bag.checkItemEnough(id, num));
  }

  getMaxBreachLv(): number {
    this.maxBreachLevel ||= lastStep(this.breachLevel || 1, grade =>
      modelData.getEquipBreachModel(this.xmlId, grade),
    );
    return this.maxBreachLevel ?? 0;
  }

  canBreach(): boolean {
    return this.breachLevel < this.getMaxBreachLv();
  }

  getEnchantmentInfo(): EquipEnchantmentRow | undefined {
    return modelData.getEquipEnchantmentById(this.xmlId, this.enchantmentLv);
  }

  getEnchantmentNextInfo(): EquipEnchantmentRow | undefined {
    return modelData.getEquipEnchantmentById(this.xmlId, this.enchantmentLv + 1);
  }

  getEnchantmentBeforeInfo(): EquipEnchantmentRow | undefined {
    return modelData.getEquipEnchantmentById(this.xmlId, this.enchantmentLv - 1);
  }

  /** The next enchantment level that takes materials instead of experience. */
  getNextUpEnchatLv(): EquipEnchantmentRow | undefined {
    return modelData.getEquipEnchantmentNext(this.xmlId, this.enchantmentLv) ?? undefined;
  }

  /** All that was spent on the piece, as its rebirth gives it back. */
  getAllCostList(): Amount[] {
    const star = this.xmlInfo?.star;
    const costs = new Costs();
    if (this.LV > 1) {
      const coins = this.cost || Math.floor(0.9 * modelData.getCostByNTAndStar(1, this.LV, star));
      costs.set(ItemXmlId.MONEY, coins);
    }
    if (this.breachLevel) costs.addAll(modelData.getEquipBreachCost(this.xmlId, this.breachLevel));
    if (this.enchantLevel) costs.addAll(modelData.getThingCost(star, this.enchantLevel));
    if (this.enchantmentLv) {
      const spent = modelData.getEquipEnchantmentCost(this.xmlId, this.enchantmentLv, this.enchantmentExp);
      costs.addAll(spent);
    }
    return costs.list();
  }
}
