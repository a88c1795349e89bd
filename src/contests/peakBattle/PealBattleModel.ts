import gameRoleDataManager from '~/data/gameRoleDataManager';
import { ladder, type Rung } from '~/data/kit/ladder';
import type { TopBattlefieldRankAwardRow } from '~/data/rows';
import timeUtil from '~/data/timeUtil';
import type { getTopBattlefieldInfoBack, TopBattlefieldKnockoutGroupVo } from '~/net/messages.generated';
import { awards, Kind } from './awards';
import { type BoutPlace, type Guess, guessIn, ownBout } from './bouts';
import { decidedAt, endOf, stageAt } from './season';

export type Task = Rung<TopBattlefieldRankAwardRow>;

/** What the game knows of the peak battle. The stage follows from the server's clock whenever somebody asks. */
class PealBattle {
  /** 0 before the season, 1 while score is won, 2 from the knock-out on. */
  status = 0;
  /** How many are left before the next round of the knock-out; 1 after the final. */
  peakStatus = 0;
  groupInfo?: TopBattlefieldKnockoutGroupVo[];
  allInfo?: getTopBattlefieldInfoBack;

  groupTime = 0;
  beginTime = 0;
  scoreGameEndTime = 0;
  weedOut32Time = 0;
  weedOut16Time = 0;
  weedOut8Time = 0;
  weedOut4Time = 0;
  weedOut2Time = 0;

  /** Takes in what the server told. */
  store(info: getTopBattlefieldInfoBack): void {
    this.allInfo = info;
    this.initTime(info.groupTime);
  }

  initTime(groupTime: number): void {
    Object.assign(this, {
      groupTime,
      beginTime: endOf(groupTime, 'rest'),
      scoreGameEndTime: endOf(groupTime, 'score'),
      weedOut32Time: decidedAt(groupTime, 32),
      weedOut16Time: decidedAt(groupTime, 16),
      weedOut8Time: decidedAt(groupTime, 8),
      weedOut4Time: decidedAt(groupTime, 4),
      weedOut2Time: decidedAt(groupTime, 2),
    });
    this.setStatus();
  }

  setStatus(): void {
    Object.assign(this, stageAt(this.groupTime, timeUtil.getCurTime()));
  }

  /** When the bouts of the present round are decided; 0 when none is left. */
  get nextBouts(): number {
    return decidedAt(this.groupTime, this.peakStatus);
  }

  /** What the day's challenges earn. */
  get tasks(): Task[] {
    const { dailyCount: reached, taskLog: taken } = this.allInfo ?? {};
    return ladder(awards(Kind.TASK), { reached, taken, needs: row => row.needTimes! });
  }

  getGroupInfoByIndex(groupId: number): TopBattlefieldKnockoutGroupVo | undefined {
    return this.groupInfo?.find(group => group.groupId === groupId);
  }

  /** Whom the player has backed in the present round. */
  groupGuess(): Guess | undefined {
    this.setStatus();
    return guessIn(this.groupInfo ?? [], this.peakStatus);
  }

  /** The player's own bout of the present round. */
  getMyGame(): BoutPlace | undefined {
    this.setStatus();
    return ownBout(this.groupInfo ?? [], this.peakStatus, gameRoleDataManager.roleVo.userId ?? 0);
  }
}

export default new PealBattle();
