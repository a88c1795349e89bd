import modelData from '~/data/modelData';
import type { PlayerTitleRow } from '~/data/rows';

/** A title that the player owns. */
export default class PlayerTitleVo {
  id = 0;
  xmlInfo!: PlayerTitleRow;
  /** Server time until which it may be worn. */
  endTime = 0;

  init(record: { xmlId: number; endTime?: number }): void {
    this.id = record.xmlId;
    this.endTime = record.endTime ?? 0;
    this.xmlInfo = modelData.getOneGeneralKingTitle(record.xmlId)!;
  }
}
