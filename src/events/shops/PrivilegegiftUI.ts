/*
 * Lists one gift per VIP level, priced in gold, and marks each by the player's level and the log
 * of gifts already bought. start asks the server for that log, stores it in activeData and draws
 * again; draw rebuilds the offers from it.
 */
import type { Good } from '~/data/events/eventShops';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import ItemXmlId from '~/data/ItemXmlId';
import { type Offer, offerState, shopOrder } from '~/data/kit/offer';
import modelData from '~/data/modelData';
import activeData from '~/data/stores/activeData';
import welfareData from '~/data/stores/welfareData';
import { act } from '~/ui/kit/act';
import Lang from '~/words/Lang';
import GoodsPage from './GoodsPage';

/** The gift of each VIP level, to be bought once; the panel of VIP levels sells the same ones. */
export default class PrivilegegiftUI extends GoodsPage {
  override start(): void {
    super.start();
    act(this, {
      send: ['getWelfareRecord'],
      ok: ({ superKacLog }) => {
        activeData.superKacLog = superKacLog;
      },
      redraw: () => this.draw(),
    });
  }

  protected draw(): void {
    const { vipLv } = gameRoleDataManager.roleVo;
    this.showGoods(
      shopOrder(
        Object.values(modelData.getVIPsAll()).map(({ id, superPrice, superOldPrice, superReward }) => {
          // The row's id serves twice, as the gift's own id and as the VIP level it asks for: gift
          // 3 needs level 3.
          const good = { id, vip: id, price: `${ItemXmlId.GOLD}_${superPrice}`, things: superReward };
          return {
            ...good,
            oldPrice: superOldPrice,
            ...offerState(good, { vipLv }, activeData.superKacLog, 0),
          };
        }),
      ),
    );
  }

  override nameOf({ id }: Good): string {
    return `VIP${id} 专属礼包`;
  }

  protected purchase({ id: kacId }: Offer<Good>): void {
    act(
      this,
      {
        send: ['buySuperKac', { kacId }],
        ok: ({ itemVoList }) => {
          // The answer is read only for its things, so the purchase has to be noted here.
          welfareData.noteKac(kacId);
          globalManager.receiveAndShow(itemVoList);
        },
        redraw: () => this.draw(),
        toasts: { [-1000]: Lang[100324] },
      },
      kacId,
    );
  }
}
