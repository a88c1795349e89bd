/*
 * Asks the server for the recharge total, keeps the answer in `rechargeInfo` and draws it as a
 * ladder to claim from. The inherited methods read that same object through `store`, so it has to
 * be filled before `draw`.
 */
import type { ClaimLadder } from '~/data/events/ladders';
import modelData from '~/data/modelData';
import rechargeInfo from '~/data/player/RechargeInfo';
import activeData from '~/data/stores/activeData';
import serviceProxy from '~/net/serviceProxy';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import LadderPage from './LadderPage';

/** Rewards for all that was ever recharged. They are no event and have no end. */
export default class AccumulateUI extends LadderPage {
  readonly ladder: ClaimLadder = {
    event: 0,
    counts: 'paid',
    record: 'getRechargeActivityInfo',
    reached: 'totalRecharge',
    log: 'totalRechargeLog',
    separator: ',',
    rows: () => Object.values(modelData.getAllTotalRecharge()),
    claim: 'getTotalRechargeActivityReward',
    text: `${Lang[100342]}%s${Lang[100343]}`,
    progress: `${Lang[100344]}%s/%s`,
  };

  /**
   * `recordsOf` has no entry for this record, so the inherited getter would give undefined.
   */
  protected override get store() {
    return { follow: activeData.follow, told: rechargeInfo };
  }

  override init(): void {
    serviceProxy.getRechargeActivityInfo(({ head: { result }, body }) => {
      if (result !== 1) uicreator.showToast(Lang[100345]);
      // The page may be gone by the time the answer comes.
      if (result !== 1 || !this.isValid) return;
      rechargeInfo.initAccumulate(body);
      this.draw();
    });
  }
}
