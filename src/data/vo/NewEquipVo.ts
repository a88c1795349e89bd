/*
 * Copies an equipment record and looks up its one id in both the item and the equipment table,
 * giving a piece two rows side by side.
 */
import modelData from '~/data/modelData';
import type { EquipmentRow, ItemRow } from '~/data/rows';
import type { EquipmentRecord } from './records';

/** A piece of equipment shown like an item. */
export default class NewEquipVo {
  id = 0;
  xmlId!: number;
  enchantLevel = 0;
  status = 0;
  level = 0;
  xmlInfo?: ItemRow;
  equipInfo?: EquipmentRow;

  init(record: EquipmentRecord): void {
    this.id = record.id ?? 0;
    this.xmlId = record.equipmentId;
    this.enchantLevel = record.enchantLevel ?? 0;
    this.status = record.status ?? 0;
    this.level = record.level ?? 0;
    // Both rows are typed as optional, so readers must check them.
    this.xmlInfo = modelData.getItemXmlInfo(record.equipmentId);
    this.equipInfo = modelData.getEquipXmlInfo(record.equipmentId);
  }
}
