/*
 * Keeps a skill's id together with the rows that the item table and the skill table hold under the
 * same number; id stays 0 when the record brings no skillIdForUser.
 */
import modelData from '~/data/modelData';
import type { ItemRow, SkillRow } from '~/data/rows';

/** A skill shown like an item. */
export default class SkillVo {
  id = 0;
  xmlId!: number;
  itemType = 's';
  xmlInfo?: ItemRow;
  skillInfo?: SkillRow;

  init(record: { skillId: number; skillIdForUser?: number }): void {
    this.id = record.skillIdForUser ?? 0;
    this.xmlId = record.skillId;
    this.xmlInfo = modelData.getItemXmlInfo(record.skillId);
    this.skillInfo = modelData.getSkillXmlInfo(record.skillId);
  }
}
