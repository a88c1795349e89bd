import globalManager from '~/data/globalManager';
import { claimOf } from '~/data/kit/ladder';
import { hasId } from '~/data/kit/textLists';
import playerTitleData from '~/data/player/PlayerTitleData';
import type { TitleGiftRow } from '~/data/rows';
import { format } from '~/ui/format';
import { act } from '~/ui/kit/act';
import type RewardRow from '~/ui/kit/RewardRow';
import Lang from '~/ui/Lang';
import viewCell, { type ListData } from '~/ui/list/viewCell';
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
  row!: RewardRow;
  private gift?: TitleGiftRow;
  private fatherUI?: ZeroBuyUI;

  init(index: number, { array, fatherUI }: ListData<TitleGiftRow> & { fatherUI: ZeroBuyUI }): void {
    const gift = array[index];
    this.node.active = !!gift;
    Object.assign(this, { gift, fatherUI });
    if (!gift) return;
    const { id, vip, name, rewardItem } = gift;
    this.row.show({
      text: name,
      progress: fatherUI.nowVip < vip ? format(Lang[104372], vip) : '',
      rewards: rewardItem,
      state: claimOf(fatherUI.nowVip, vip, hasId(playerTitleData.KingWelfareBuyLog, id)),
    });
  }

  btn_buy(): void {
    const { gift, fatherUI } = this;
    if (!gift || !fatherUI) return;
    const { id, vip } = gift;
    act(
      fatherUI,
      {
        check: () => (fatherUI.nowVip < vip ? Lang[104373] : undefined),
        send: ['getTitleGiftReward', { id }],
        ok({ itemVoList }) {
          const { KingWelfareBuyLog: log } = playerTitleData;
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
