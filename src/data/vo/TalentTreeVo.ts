/*
 * Joins a talent's level to its table row. init picks the row, a given one before a lookup, and
 * upDataVo then changes id and level but leaves the row alone.
 */
import modelData from '~/data/modelData';
import type { TalentRow } from '~/data/rows';
import type { TalentRecord } from './records';

/** One talent; level 0 is not learned yet. */
export default class TalentTreeVo {
  id!: number;
  xmlInfo!: TalentRow;
  level = 0;

  init(record: TalentRecord, row?: TalentRow): void {
    this.xmlInfo = (row ?? modelData.getTalentsById(record.talentId))!;
    this.upDataVo({ id: record.talentId, level: record.level });
  }

  upDataVo(record: { id: number; level?: number }): void {
    this.id = record.id;
    this.level = record.level ?? 0;
  }
}
