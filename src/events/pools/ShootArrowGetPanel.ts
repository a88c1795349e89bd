import rechargeInfo from '~/data/player/RechargeInfo';
import SixBoxPanel from './SixBoxPanel';

const ARROWS = 19;

/** Arrows for recharging. It waits while the player pays. */
export default class ShootArrowGetPanel extends SixBoxPanel {
  override init(from?: unknown): void {
    super.init(from, ARROWS);
  }
  override go(): void {
    rechargeInfo.choseRecharge();
  }
}
