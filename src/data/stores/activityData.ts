/*
 * Holds three login figures and a list of activities in one shared object; look-ups read the list
 * as it stands, so they give undefined until it is filled.
 */
import type { Span } from '../events/spans';

interface Activity extends Pick<Span, 'endTime'> {
  type: number;
}

/**
 * Login rewards and activities that somebody hands over. Nobody does: which events are open, `activeData` knows.
 */
class ActivityData {
  sumLoginDays = 0;
  loginRewardLog = 0;
  loginRewardOnWeekLog = 0;
  readonly activityList: Activity[] = [];

  initloginPoliteData({
    sumLoginDays,
    loginRewardLog,
    loginRewardOnWeekLog,
  }: Pick<ActivityData, 'sumLoginDays' | 'loginRewardLog' | 'loginRewardOnWeekLog'>): void {
    Object.assign(this, { sumLoginDays, loginRewardLog, loginRewardOnWeekLog });
  }
  initActivityData(list: readonly Activity[]): void {
    // Appends to the same array, so one already taken from `getActive` grows too, and a second
    // call keeps the earlier entries.
    this.activityList.push(...list);
  }

  getActiveTimeByType(type: number): Activity | undefined {
    // Of two entries with one type, the one added first is found.
    return this.activityList.find(activity => activity.type === type);
  }
  getActive(): readonly Activity[] {
    return this.activityList;
  }
  getType(): number | undefined {
    return this.activityList[0]?.type;
  }
}

export default new ActivityData();
