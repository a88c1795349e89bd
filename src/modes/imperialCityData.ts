import type { getKindomBattleInfoBack } from '~/net/messages.generated';
import timeUtil from '~/ui/timeUtil';

/** Before the guards are chosen, until the siege, the siege, and after it. */
export const Siege = { CHOICE: 1, WAIT: 2, FIGHT: 3, OVER: 0 } as const;

/** The siege of the imperial city, as the server last told of it. Times in seconds. */
class ImperialCity {
  selectDefenderTime = 0;
  beginTime = 0;
  endTime = 0;

  initList(body: getKindomBattleInfoBack): void {
    Object.assign(this, body);
  }

  /** The phase now, and the seconds left of it. */
  getActiveTime(): { type: number; cdTime: number } {
    const now = timeUtil.getCurTime();
    if (now < this.selectDefenderTime) return { type: Siege.CHOICE, cdTime: this.selectDefenderTime - now };
    if (now < this.beginTime) return { type: Siege.WAIT, cdTime: this.beginTime - now };
    if (now <= this.endTime) return { type: Siege.FIGHT, cdTime: this.endTime - now };
    return { type: Siege.OVER, cdTime: 0 };
  }
}

export default new ImperialCity();
