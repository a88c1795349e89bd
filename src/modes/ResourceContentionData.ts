import type { btGetInfoBack, PVPPlayerVo } from '~/net/messages.generated';

/** Victories for each of the three boxes. */
const PER_BOX = 2;
const BOXES = [1, 2, 3];
const BEATEN = 1;

/** The rivals for treasures, and how often they can be challenged. */
class ResourceContention {
  count?: number;
  buyCount = 0;
  /** Since when the next turn grows. */
  lastTime = 0;
  /** Boxes taken since the rivals came. */
  rewardLogList: number[] = [];
  enemyList: PVPPlayerVo[] = [];

  /** What isn't told stays. */
  init(body: Partial<btGetInfoBack>): void {
    Object.assign(this, body);
  }

  /** A box is earned. */
  judgeHaveGet(): boolean {
    const beaten = this.enemyList.filter(({ status }) => status === BEATEN).length;
    return BOXES.some(box => box * PER_BOX <= beaten && !this.rewardLogList.includes(box));
  }
}

export default new ResourceContention();
