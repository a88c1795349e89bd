import type { FaithWingVo } from '~/net/messages.generated';
import gameRoleDataManager from '../gameRoleDataManager';
import activeData from './activeData';

/** The event in which they are won. */
const RANKING = 65;
/** What the city's button leads to: the ranking, or the wings themselves. */
const Status = { RANKING: 1, WINGS: 2 } as const;

/** The wings of faith: one player owns them, and all of his server have something of them. */
class MoneyWingsData {
  private body: FaithWingVo | 0 = 0;
  /** New wings were told of since the game began: while they last, they go before the next ranking. */
  haveTuiSong = false;

  /** Takes those that the role knows of. */
  readonly initOnce = (): void => this.setInit(gameRoleDataManager.roleVo.faithWingInfo);

  setInit(wings?: Partial<FaithWingVo> | 0 | null): void {
    this.body = wings && Object.keys(wings).length ? (wings as FaithWingVo) : 0;
  }

  getWingsData(): FaithWingVo | 0 {
    return this.body;
  }
  isWings(): boolean {
    return !!this.body;
  }
  /** 0 won, 1 activated once, 2 used up. */
  wingsStatus(): number | undefined {
    return this.body ? this.body.status : undefined;
  }

  /** They shine over the player's server. */
  isMyServer(): boolean {
    return !!this.body && gameRoleDataManager.getIsSameServer(this.body.serverId);
  }
  isMyWings(): boolean {
    return this.isMyServer() && this.body !== 0 && this.body.userId === gameRoleDataManager.roleVo.userId;
  }

  getActiveStatus(): number | undefined {
    if (this.haveTuiSong && this.isWings()) return Status.WINGS;
    if (activeData.judgeActiveOnByType(RANKING)) return Status.RANKING;
    return this.isWings() ? Status.WINGS : undefined;
  }
}

export default new MoneyWingsData();
