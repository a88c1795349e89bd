import { configured } from '~/data/configured';
import { type Restored, restore } from '~/data/kit/restore';
import timeUtil from '~/data/timeUtil';
import type { PVPPlayerVo } from '~/net/messages.generated';

export const BEATEN = 1;
/** Row of `Configs`: seconds until a turn comes back. */
const INTERVAL = 10_072;

/** Players whom one challenges for something, and the turns for it, which come back one after another. */
export default abstract class Rivals {
  /** Row of `Configs`: how many turns there can be by themselves. */
  protected abstract readonly limit: number;

  count?: number;
  /** Turns bought today. */
  buyCount = 0;
  /** Since when the next turn grows. */
  lastTime = 0;
  enemyList: PVPPlayerVo[] = [];

  get max(): number {
    return configured(this.limit);
  }

  /** The turns as they stand now. */
  grow(): Restored {
    const now = timeUtil.getCurTime();
    const grown = restore(this.count ?? 0, this.lastTime, this.max, configured(INTERVAL), now);
    this.count = grown.count;
    this.lastTime = grown.since;
    return grown;
  }

  /** How many turns there are now; nothing until the server has told. */
  get turns(): number | undefined {
    return this.count === undefined ? undefined : this.grow().count;
  }

  /** A turn was used: the next one grows from now on if none did. */
  spend(): void {
    this.grow();
    this.count = Math.max(0, (this.count ?? 0) - 1);
  }

  bought(count: number): void {
    this.count = (this.count ?? 0) + count;
    this.buyCount += count;
  }

  /** That player is beaten. */
  updataByUserId(userId: number): void {
    const rival = this.enemyList.find(one => one.userId === userId);
    if (rival) rival.status = BEATEN;
  }
}
