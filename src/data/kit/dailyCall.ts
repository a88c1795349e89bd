import { stores } from '../stores';
import timeUtil from '../timeUtil';

/** Calls to what is always there, once a day: from its first sign-in on, until the player has looked. */
export class DailyCall {
  private seenOn = 0;

  get isDue(): boolean {
    return this.seenOn !== timeUtil.getZoreTime() && !!stores.TaskData?.judgeIsFirstInGame();
  }

  see(): void {
    this.seenOn = timeUtil.getZoreTime();
  }
}
