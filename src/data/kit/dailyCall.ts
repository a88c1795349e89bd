import { stores } from '../stores';
import timeUtil from '../timeUtil';

/**
 * Calls to what is always there, once a day: from its first sign-in on, until the player has looked. Later sign-ins of
 * that day, as after a lost line, change nothing.
 */
export class DailyCall {
  private calledOn = 0;
  private seenOn = 0;

  get isDue(): boolean {
    const today = timeUtil.getZoreTime();
    if (stores.TaskData?.judgeIsFirstInGame()) this.calledOn = today;
    return this.calledOn === today && this.seenOn !== today;
  }

  see(): void {
    this.seenOn = timeUtil.getZoreTime();
  }
}
