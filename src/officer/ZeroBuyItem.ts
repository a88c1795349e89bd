/*
 * Draws one gift of the table that ZeroBuyUI fills and lets the player take it. init keeps the
 * row, joined with its offer state, and the page it stands on; btn_buy reads both later, so a
 * blank cell ignores the tap. A gift that is granted goes into the log in playerTitleData, and
 * then the page's taken() decides whether to draw again or close.
 */
import globalManager from '~/data/globalManager';
import { type Offer, offerState, Sale } from '~/data/kit/offer';
import playerTitleData from '~/data/player/PlayerTitleData';
import type { TitleGiftRow } from '~/data/rows';
import { act } from '~/ui/kit/act';
import type GoodsCell from '~/ui/kit/GoodsCell';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type ZeroBuyUI from './ZeroBuyUI';

/** What the server says against it. */
const refusals = {
  [-1]: Lang[105262],
  [-2]: Lang[105263],
  [-3]: Lang[105264],
  [-4]: Lang[101941],
  [-5]: Lang[100369],
  [-6]: Lang[100475],
  other: Lang[104374],
};

/** A gift for a new rank, free from a VIP level on. */
export default class ZeroBuyItem extends viewCell {
  goods!: GoodsCell;
  private gift?: Offer<TitleGiftRow>;
  private fatherUI?: ZeroBuyUI;

  init(index: number, { array, fatherUI }: ListData<TitleGiftRow> & { fatherUI: ZeroBuyUI }): void {
    const row = array[index];
    this.node.active = !!row;
    const log = playerTitleData.KingWelfareBuyLog;
    // The state is worked out here and kept, so btn_buy judges by the last drawing.
    const gift = row && { ...row, ...offerState(row, { vipLv: fatherUI.nowVip }, log, 0) };
    Object.assign(this, { gift, fatherUI });
    if (!gift) return;
    const { vip, rewardItem: rewards } = gift;
    this.goods.show({ ...gift, rewards, price: '领 取', opens: format(Lang[104372], vip), dot: true });
  }

  btn_buy(): void {
    const { gift, fatherUI } = this;
    if (!gift || !fatherUI) return;
    const { id, sale } = gift;
    act(
      fatherUI,
      {
        check: () => (sale === Sale.Locked ? Lang[104373] : undefined),
        send: ['getTitleGiftReward', { id }],
        ok({ itemVoList }) {
          const { KingWelfareBuyLog: log } = playerTitleData;
          // Ids are joined by bars: 5 after "3" gives "3|5". It must precede taken(), whose redraw
          // reads this log.
          playerTitleData.KingWelfareBuyLog = log ? `${log}|${id}` : String(id);
          globalManager.receiveAndShow(itemVoList);
          fatherUI.taken();
        },
        toasts: refusals,
      },
      id,
    );
  }
}
