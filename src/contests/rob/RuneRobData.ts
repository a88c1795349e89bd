import modelData from '~/data/modelData';
import type { RuneTreasureRow } from '~/data/rows';
import type { getRobRuneInfoBack } from '~/net/messages.generated';
import Rivals, { BEATEN } from './Rivals';

/** Whose runes can be robbed, and how often. */
class RuneRob extends Rivals {
  protected readonly limit = 10_075;
  /** Successful robs ever, and the treasures taken for them. */
  totalRobTimes = 0;
  rewardLogList: number[] = [];

  /** What isn't told stays. */
  init(body: Partial<getRobRuneInfoBack>): void {
    Object.assign(this, body);
  }

  /** All have been robbed, or there is nobody: others are to come. */
  whichToReflash(): boolean {
    return this.enemyList.every(({ status }) => status === BEATEN);
  }

  /** The treasure that comes next; nothing after the last. */
  get next(): RuneTreasureRow | undefined {
    return modelData.getRuneTreasuresById(this.rewardLogList.length + 1);
  }

  /** The treasure that is shown: the next one, in the end the last that was taken. */
  get treasure(): RuneTreasureRow | undefined {
    return this.next ?? modelData.getRuneTreasuresById(this.rewardLogList.length);
  }

  /** The next treasure is earned. */
  canRecive(): boolean {
    return !!this.next && this.totalRobTimes >= this.next.robNum;
  }
}

export default new RuneRob();
