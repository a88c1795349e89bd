import type { KillGeneralVo } from '~/net/messages.generated';

/** How far the player is in a tower: today's layers, the best ever, and today's resets. */
export type TowerInfo = Partial<KillGeneralVo>;

/** The three towers of generals. */
class KillGeneralData {
  info_1: TowerInfo | null = null;
  info_2: TowerInfo | null = null;
  info_3: TowerInfo | null = null;

  initData(record: TowerInfo, type: number): void {
    const slot = record.type || type;
    if (slot === 1) this.info_1 = record;
    else if (slot === 2) this.info_2 = record;
    else if (slot === 3) this.info_3 = record;
  }

  of(type: number): TowerInfo | null {
    return [this.info_1, this.info_2, this.info_3][type - 1] ?? null;
  }

  /** Layers up to the best one can be swept. */
  judgeTypeRed(record: TowerInfo | null): boolean {
    return !!record?.maxLayer && (record.layer ?? Number.NaN) < record.maxLayer;
  }
  judgeRed(): boolean {
    return [this.info_1, this.info_2, this.info_3].some(record => this.judgeTypeRed(record));
  }
}

export default new KillGeneralData();
