import gameRoleDataManager from '~/data/gameRoleDataManager';
import timeUtil from '~/data/timeUtil';
import type { getKindomBattleInfoBack, KindomDefenderVo } from '~/net/messages.generated';

/** Before the guards are chosen, until the siege, the siege, and after it. */
export const Siege = { CHOICE: 1, WAIT: 2, FIGHT: 3, OVER: 0 } as const;

/** Seconds before the siege from which the city is shown. */
export const SOON = 60;
/** Seconds after which a finished siege is asked for the next one. */
const REST = 300;
/** The joint skill: seconds until it can be used again, and those in which all guards must call for it. */
export const JOINT = { pause: 300, joins: 120 };

/** The siege of the imperial city, as the server last told of it. Times in seconds. */
class ImperialCity implements getKindomBattleInfoBack {
  status = 0;
  selectDefenderTime = 0;
  beginTime = 0;
  endTime = 0;
  defenderVoList: KindomDefenderVo[] = [];
  /** The post under attack: 1 outside, 2 inside, 3 the palace. */
  curLocation = 0;
  /** What all attackers do more, in percent. */
  atkAddDamage = 0;
  lastInspireTime = 0;
  cdEndTime = 0;
  rankList: getKindomBattleInfoBack['rankList'] = [];
  myRank = 0;
  myDamage = 0;
  skill1BeginTime = 0;
  skill1ActiveTime = 0;
  lastSeasonResult = 0;
  candidateVo: getKindomBattleInfoBack['candidateVo'] = [];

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

  /** The siege is on, or about to begin: the city itself is shown. */
  isNear(): boolean {
    const { type, cdTime } = this.getActiveTime();
    return type === Siege.FIGHT || (type === Siege.WAIT && cdTime <= SOON);
  }

  /** When the next panel is due, or the next siege may be known. */
  get nextChange(): number {
    const { type, cdTime } = this.getActiveTime();
    if (type === Siege.CHOICE) return this.selectDefenderTime;
    if (type === Siege.WAIT) return cdTime > SOON ? this.beginTime - SOON : this.endTime + 1;
    return type === Siege.FIGHT ? this.endTime + 1 : timeUtil.getCurTime() + REST;
  }

  get isOn(): boolean {
    return this.getActiveTime().type === Siege.FIGHT;
  }

  guardOf(post: number): KindomDefenderVo | undefined {
    return this.defenderVoList.find(({ type }) => type === post);
  }

  /** The player's own post, if he is a guard. */
  get own(): KindomDefenderVo | undefined {
    return this.defenderVoList.find(({ userId }) => userId === gameRoleDataManager.roleVo.userId);
  }

  /** The guards are gathering for their joint skill, which hasn't worked yet. */
  private get isCalled(): boolean {
    const now = timeUtil.getCurTime();
    return now - this.skill1BeginTime <= JOINT.joins && now - this.skill1ActiveTime > JOINT.pause;
  }

  /** That guard has joined in and waits for the others. */
  hasCalled({ lastSkill1Time }: Pick<KindomDefenderVo, 'lastSkill1Time'>): boolean {
    return this.isCalled && lastSkill1Time >= this.skill1BeginTime;
  }
}

export default new ImperialCity();
