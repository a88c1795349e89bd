import modelData from '~/data/modelData';
import type { LoopGiftRow } from '~/data/rows';
import timeUtil from '~/data/timeUtil';
import type { LoopGiftVo } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import uicreator from '~/ui/uicreator';

type LoopGift = LoopGiftVo & { xmlInfo: LoopGiftRow };
/** 1 comes with wishes, 2 with levels. */
export type Slot = 1 | 2;

/** Offers that come and go, one of each type at a time. */
class LoopGifts {
  /** By their types, from 1. One that has ended stays until another comes: whoever reads it looks at its end. */
  infoList: (LoopGift | undefined)[] = [undefined, undefined];

  /** The list of a sign-in stands for all of them; others are new offers, of which the best one opens. */
  initLoopGifts(list: readonly Partial<LoopGiftVo>[] = [], isLogin = false): void {
    if (isLogin) this.infoList = [undefined, undefined];
    const now = timeUtil.getCurTime();
    let best: LoopGift | undefined;
    for (const { type = 0, giftId = 0, giftEndTime = 0 } of list) {
      const xmlInfo = modelData.getLoopGiftsById(giftId);
      if (!xmlInfo) continue;
      const gift = { type, giftId, giftEndTime, xmlInfo };
      this.infoList[type - 1] = gift;
      if (giftEndTime > now && (!best || xmlInfo.order > best.xmlInfo.order)) best = gift;
    }
    if (isLogin || !list.length) return;
    if (best) {
      const { type } = best;
      gameContext.mainCity?.offer?.(`loopGift${type}`, () => {
        if (this.getIconActive(type)) uicreator.showBuyGifts(type as Slot);
      });
    }
    this.refreshMainCityIcon();
  }

  /** There is an offer of that type, and time left for it. */
  getIconActive(type: number): boolean {
    return (this.infoList[type - 1]?.giftEndTime ?? 0) > timeUtil.getCurTime();
  }

  /** It was bought, or its time is over. */
  removeInfo(type: number): void {
    this.infoList[type - 1] = undefined;
    this.refreshMainCityIcon();
  }

  refreshMainCityIcon(): void {
    gameContext.mainCity?.controlAllActive?.loopGift?.();
  }
}

export default new LoopGifts();
