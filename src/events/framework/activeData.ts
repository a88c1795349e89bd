import modelData from '~/data/modelData';
import type { ActivityConfigVo } from '~/net/messages.generated';
import timeUtil from '~/ui/timeUtil';

/** An open activity; `downTime` holds the seconds left since the last look-up. */
export type ActivityInfo = ActivityConfigVo & { downTime?: number };

/** Which timed events are open. The server's list decides, not the clock. */
class ActiveData {
  /** In the order of the server's list, one a type. */
  activityInfoList: ActivityInfo[] = [];
  /** By type; also holds what was pushed since the list came. */
  dic = new Map<number, ActivityInfo>();
  /** Step of the one-coin offers that the player has reached. */
  superRechargeId = 0;
  /** State of recharging as the server tells it. */
  serverData: { totalSpecialId?: number } = {};
  TodaySpecialdailyFlag?: number;

  initDataList(list: readonly ActivityConfigVo[] = []): void {
    this.dic = new Map();
    for (const info of list) if (!this.dic.has(info.type)) this.dic.set(info.type, info);
    this.activityInfoList = [...this.dic.values()];
  }

  /** A single activity that opened or changed since the last list. */
  updateInfo(info: ActivityConfigVo): void {
    this.dic.set(info.type, info);
  }

  judgeActiveOnByType(type: number): boolean {
    return this.dic.has(type);
  }

  getInfoByType(type: number): ActivityInfo | undefined {
    const info = this.dic.get(type);
    if (info) info.downTime = Math.max(0, info.endTime - timeUtil.getCurTime());
    return info;
  }

  getActiveList(): ActivityInfo[] {
    return this.activityInfoList;
  }

  /** Rows of the open activities that are worth showing first, the hottest on top. */
  getHotActivityList() {
    const open = new Set(this.activityInfoList.map(info => info.type));
    return Object.values(modelData.getActivityConfigs())
      .filter(row => row.star && open.has(row.id))
      .sort((a, b) => b.star - a.star);
  }

  initTodaySpecial(body: { dailyFlag?: number }): void {
    this.TodaySpecialdailyFlag = body.dailyFlag;
  }
}

export type { ActiveData };
export default new ActiveData();
