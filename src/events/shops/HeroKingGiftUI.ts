/*
 * Offers the gifts whose ids the role carries, each up to its own number of times. draw joins
 * those ids with their model rows and with the role's purchase log; purchase sends the order, adds
 * to that same log on success and draws again, so the counts move without asking the server for
 * the list.
 */
import type { Good } from '~/data/events/eventShops';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import { type Offer, offerState } from '~/data/kit/offer';
import { addCount, readIds, readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import rechargeInfo from '~/data/player/RechargeInfo';
import { stores } from '~/data/stores';
import { act } from '~/ui/kit/act';
import { buyer } from '~/ui/kit/costs';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import GoodsPage from './GoodsPage';

/** What is offered for a day to who has risen in the tournament of kings. */
export default class HeroKingGiftUI extends GoodsPage {
  protected override get store() {
    return stores.HeroKingData!;
  }

  protected draw(): void {
    const { generalKingGiftIds, generalKingGiftLogs } = gameRoleDataManager.roleVo;
    const { endTime } = this.store;
    // Without a gift state the clock is given undefined instead of an end time.
    this.time?.of(this.store.getHeroKingGiftState() ? { beginTime: 0, endTime } : undefined, 'end');
    // An id without a model row yields an empty array, which flatMap drops.
    const rows = readIds(generalKingGiftIds, ',').flatMap(id => modelData.getHeroKingGiftById(id) ?? []);
    this.showGoods(
      rows.map(({ id, price, times, discount, rewardItem, describe }) => {
        const good = { id, price, limit: times, discount, things: rewardItem, note: describe };
        const state = offerState({ ...good, asks: readItems(price) }, buyer(), generalKingGiftLogs, 0);
        // With times at 3 and two bought, left is 1 and the text gives 1 of 3.
        return { ...good, limits: format(Lang[105015], state.left, times), ...state };
      }),
    );
  }

  override nameOf({ id }: Good): string {
    return modelData.getHeroKingGiftById(id)?.name ?? '';
  }

  protected override lacks(): void {
    uicreator.showToast(Lang[104129]);
    rechargeInfo.choseRecharge();
  }

  protected purchase({ id }: Offer<Good>): void {
    act(
      this,
      {
        send: ['bugGeneralKingGift', { id }],
        ok: ({ itemVoList }) => {
          const { roleVo } = gameRoleDataManager;
          // Logged as id and count: the third purchase of 21 makes it 21_3.
          roleVo.generalKingGiftLogs = addCount(roleVo.generalKingGiftLogs, id);
          globalManager.receiveAndShow(itemVoList);
        },
        redraw: () => this.draw(),
        failed: result => result === -4 && this.lacks(),
        toasts: { [-3]: Lang[104313] },
      },
      id,
    );
  }
}
