import modelData from '~/data/modelData';
import type { getRobRuneInfoBack, PVPPlayerVo } from '~/net/messages.generated';

/** Whose runes can be robbed, and how often. */
class RuneRob {
  count?: number;
  buyCount = 0;
  /** Since when the next turn grows. */
  lastTime = 0;
  /** Successful robs ever, and the treasures taken for them. */
  totalRobTimes = 0;
  rewardLogList: number[] = [];
  enemyList: PVPPlayerVo[] = [];

  /** What isn't told stays. */
  init(body: Partial<getRobRuneInfoBack>): void {
    Object.assign(this, body);
  }

  /** The next treasure is earned. */
  canRecive(): boolean {
    const next = modelData.getRuneTreasuresById(this.rewardLogList.length + 1);
    return !!next && this.totalRobTimes >= next.robNum;
  }
}

export default new RuneRob();
