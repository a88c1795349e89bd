import { wallClock } from '~/engine/clock';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import gameRoleDataManager from './gameRoleDataManager';
import { daysBetween, midnight } from './kit/days';
import { logOnce } from './kit/logOnce';
import modelData from './modelData';
import * as texts from './timeTexts';

/** Whether a function is open, and from which role level and server day. */
export interface FunctionState {
  isOpen: boolean;
  finishNum: number;
  openDays?: number;
}

/** Rank of titles from which a player's name is shown in the hero king's manner. */
const HERO_KING_RANK = 8;

/** The server's clock, texts of times, and what is open at this time of the role's life. Times are seconds. */
class TimeUtil {
  /** Server and device time when the server last told its own. */
  SERVER_TIME = 0;
  CLIENT_TIME = 0;

  readonly second2Str = texts.second2Str;
  readonly toStr = texts.toStr;
  readonly getlesstime = texts.getlesstime;
  readonly activeUseTime = texts.activeUseTime;
  readonly levelGiftuse = texts.levelGiftuse;
  readonly nianUse = texts.nianUse;

  initServerTime(time: number): void {
    this.SERVER_TIME = time;
    this.CLIENT_TIME = wallClock.now() / 1000;
  }

  /** The server's time now. */
  getCurTime(): number {
    return wallClock.now() / 1000 - this.CLIENT_TIME + this.SERVER_TIME;
  }

  /** The midnight that began the day, or one so many days later. */
  getZoreTime(days = 0): number {
    return midnight(this.getCurTime(), days);
  }

  /** The server's day now: the role's record holds that of the sign-in. */
  openDay(): number {
    const { openDays, serverDate } = gameRoleDataManager.roleVo;
    const gone = serverDate ? daysBetween(Number(serverDate) / 1000, this.getCurTime()) : 0;
    return openDays + Math.max(0, gone);
  }

  /** Time left until then; negative once it is past. */
  legionCountryWar(time: number): number {
    return time - this.getCurTime();
  }

  getTimeToLastOnline(logOutTime: number): string {
    return texts.offlineText(this.getCurTime() - logOutTime);
  }

  /** Whether the role may use a function; with `notice` a toast tells what is missing. */
  functionOpen(id: number | string, notice = false): FunctionState {
    const row = modelData.getFunctionOpen(id);
    if (!row) {
      logOnce(`FunctionOpens has no row ${id}`);
      if (notice) uicreator.showToast(Lang[100246]);
      return { isOpen: false, finishNum: 0 };
    }
    const { level, title } = gameRoleDataManager.roleVo;
    const openDays = this.openDay();
    const { finishNum, days } = row;
    if (level < finishNum) {
      if (notice) uicreator.showToast(format(Lang[100322], row.describe, finishNum));
      return { isOpen: false, finishNum };
    }
    if (openDays < days) {
      if (notice) uicreator.showToast(format(Lang[100323], row.describe, days));
      return { isOpen: false, finishNum, openDays: days };
    }
    if (title < row.titles) {
      if (notice) uicreator.showToast(row.unlock);
      return { isOpen: false, finishNum, openDays: days };
    }
    return { isOpen: true, finishNum };
  }

  /** Whether the role's title reaches the one that a tuning value names. */
  titleOpen(configId: number | string, notice = false): boolean {
    const needed = Number(modelData.getConfigById(configId)?.value);
    if (gameRoleDataManager.roleVo.title >= needed) return true;
    if (notice) uicreator.showToast(format(Lang[105250], modelData.getTitlesById(needed)?.name ?? ''));
    return false;
  }

  /** Whether a player is still shown as hero king, until `endTime`. */
  judgeIsHeroKingTime(endTime: number, titleId: number): boolean {
    const rank = titleId ? modelData.getTitlesById(titleId)?.titleRank : undefined;
    return rank !== undefined && rank >= HERO_KING_RANK && this.getCurTime() < endTime;
  }
}

export type { TimeUtil };
export default new TimeUtil();
