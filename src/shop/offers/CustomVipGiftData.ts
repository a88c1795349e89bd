import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import type { ChargeRow, VipSupplyGiftRow } from '~/data/rows';
import type { updateVipSupply } from '~/net/messages.generated';
import { chargeAt } from './OfferPage';

const SUPPLY = 9;

/** The gift that the server offers to this player alone, for some hours. Times are the server's. */
class CustomVipGiftData {
  giftId = 0;
  startTime = 0;
  /** 0 while there is none. */
  endTime = 0;
  giftData?: VipSupplyGiftRow;

  /** The offer that came with the role. */
  init(): void {
    this.setInit(gameRoleDataManager.roleVo);
  }

  setInit(offer: Partial<updateVipSupply>): void {
    this.giftId = offer.vipSupplyRewardId ?? 0;
    this.startTime = offer.vipSupplyStartTime ?? 0;
    this.endTime = offer.vipSupplyEndTime ?? 0;
    this.giftData = this.endTime ? modelData.getVipSupplyGiftById(this.giftId) : undefined;
  }

  /** What pays for it. */
  get chargeList(): ChargeRow | undefined {
    return this.giftData && chargeAt(SUPPLY, this.giftData.price);
  }
  get chargeId(): number | undefined {
    return this.chargeList?.id;
  }
}

export default new CustomVipGiftData();
