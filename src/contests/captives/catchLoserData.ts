import { configured } from '~/data/configured';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import timeUtil from '~/data/timeUtil';
import type { getMySlaveInfoBack } from '~/net/messages.generated';

/** Pages of the hub, and who else fills the record. */
export const Filled = { HOME: 1, WORK: 2, CLOSED: 3, LOGIN: 99 } as const;

/** What the open hub does when something comes from outside. */
export interface OpenHub {
  readonly isValid: boolean;
  changeToContent(page: number): void;
  setBeiQiuZhu(): void;
  setBeiQiuZhuRed(): void;
}

/** Seconds for which a captive works. */
const WORK_TIME = 10_305;

/** How the player stands among lords and captives, as the server told it last. */
class CatchLoserData {
  data?: Partial<getMySlaveInfoBack>;
  /** Who filled the record last. */
  flag?: number;
  /** The hub while it is open. */
  fatherUI?: OpenHub;
  /** How many captives ask the player for help. */
  havePlayerSosNum = 0;
  /** One of them since the letter was shown last. */
  havePlayerSos = false;
  sosName = '';

  init(body: Partial<getMySlaveInfoBack>, flag?: number, panel?: OpenHub): void {
    this.data = body;
    if (flag === Filled.LOGIN) this.havePlayerSosNum = gameRoleDataManager.roleVo.slaveHaveSos;
    // After a later sign-in the open hub goes on hearing what comes
    if (!panel && this.hub) return;
    this.flag = flag;
    this.fatherUI = panel;
  }

  /** The open hub. */
  get hub(): OpenHub | undefined {
    return this.fatherUI?.isValid ? this.fatherUI : undefined;
  }

  isOpen(): boolean {
    return timeUtil.getCurTime() < (this.data?.functionEndTime ?? 0);
  }

  /** Seconds of work that are left. */
  getShengYuGongZuoTimes(beginWorkTime: number): number {
    const end = beginWorkTime + configured(WORK_TIME);
    return Math.max(0, end - timeUtil.getCurTime());
  }

  /** A captive asks for help. */
  setBeiQiuZhu(name: string): void {
    this.havePlayerSosNum = Math.max(0, this.havePlayerSosNum) + 1;
    this.havePlayerSos = true;
    this.sosName = name;
    if (this.flag === Filled.HOME) this.hub?.setBeiQiuZhu();
    if (this.flag === Filled.WORK) this.hub?.setBeiQiuZhuRed();
  }
}

export default new CatchLoserData();
