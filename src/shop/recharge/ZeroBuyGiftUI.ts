/*
 * Shows one pack in detail next to a list of names, and sells it. initList fetches the packs
 * afresh and settles on a valid index; refreshMidInfo draws that pack and stores itemIndex, which
 * the cells and btn_buyGift read. A purchase, a change in activeData and the end of the pack's
 * time lead back to initList, so no other place has to work out which packs are left.
 */
import config from '~/boot/config';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import ItemXmlId from '~/data/ItemXmlId';
import { Sale } from '~/data/kit/offer';
import rechargeInfo from '~/data/player/RechargeInfo';
import activeData from '~/data/stores/activeData';
import welfareData from '~/data/stores/welfareData';
import { Component, type Label, type Node } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type GoodsCell from '~/ui/kit/GoodsCell';
import type TimeLine from '~/ui/kit/TimeLine';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type ZeroBuyGiftItem from './ZeroBuyGiftItem';
import { endOf, type ZeroGift, zeroGifts } from './zeroGifts';

/** Names that fit beside one another. */
const FIT = 3;
/**
 * The result with which a purchase is refused for lack of diamonds.
 */
const SHORT = -1000;

/** Packs for diamonds that come back by mail, one shown at a time. */
export default class ZeroBuyGiftUI extends Component {
  names!: tableView<ZeroBuyGiftItem>;
  arrows: Node[] = [];
  paid!: Label;
  returned!: Label;
  goods!: GoodsCell;
  time!: TimeLine;
  content!: Node;
  empty!: Node;
  /** The pack that is shown. */
  itemIndex = 0;
  private gifts: ZeroGift[] = [];

  start(): void {
    gameContext.mainCity?.controlAllActive?.seeZeroGifts?.();
    this.initList();
    // Also on a new day
    activeData.follow(this, () => this.initList());
  }

  private initList(): void {
    this.gifts = zeroGifts();
    const { length } = this.gifts;
    // Three names need no arrows; a fourth brings them.
    for (const arrow of this.arrows) arrow.active = length > FIT;
    this.empty.active = !length;
    this.content.active = length > 0;
    // The list may have become shorter: at index 4 with three packs left, index 2 is shown.
    if (length) this.refreshMidInfo(Math.min(this.itemIndex, length - 1));
  }

  /** Shows one of the packs. */
  refreshMidInfo(index: number): void {
    const gift = this.gifts[index];
    if (!gift) return;
    // Must be set before the names are renewed, as each cell compares its own index with it to
    // decide on its light.
    this.itemIndex = index;
    this.names.renew({ array: this.gifts, fatherUI: this });
    const { name, rewardItem: rewards, paid, returned, sale, lock } = gift;
    this.paid.string = String(paid);
    this.returned.string = String(returned);
    this.goods.show({ name, rewards, price: { id: ItemXmlId.GOLD, num: paid }, sale, lock });
    // A pack whose day hasn't come shows no clock. For the others, the list is built again when
    // the time is up.
    this.time.node.active = sale !== Sale.Ahead;
    this.time.until(endOf(gift), () => this.initList());
  }

  /** The day comes first: what can't be bought yet leads to no payment. */
  btn_buyGift(): void {
    const gift = this.gifts[this.itemIndex];
    // There is no pack to buy while the list is empty.
    if (!gift) return;
    if (gift.sale === Sale.Ahead) uicreator.showToast(format(Lang[105081], gift.openDays));
    else if (gift.paid > gameRoleDataManager.roleVo.gold) this.lacksDiamonds();
    else
      act(this, {
        send: ['buyZeroGift', { id: gift.id }],
        ok: ({ itemVoList }) => {
          // gift was fixed at the press, so the right id is logged even if another pack has been
          // chosen since. The redraw then reads this log.
          welfareData.zeroGiftLogs = [...welfareData.zeroGiftLogs, gift.id];
          globalManager.receiveAndShow(itemVoList);
        },
        redraw: () => this.initList(),
        // The gold known here can be out of date, so a refusal for the same reason takes the same
        // way as the check above.
        failed: result => result === SHORT && this.lacksDiamonds(),
      });
  }

  private lacksDiamonds(): void {
    uicreator.showToast(Lang[100324]);
    // The toast comes in either case; only the way to the recharge depends on the setting.
    if (!config.isCloseCharge) rechargeInfo.choseRecharge();
  }

  scrollToLeft(): void {
    this.scroll(-1);
  }
  scrollToRight(): void {
    this.scroll(1);
  }
  /**
   * Moves by half of the scrollable width and stays within its ends. The offset may be negative,
   * hence the absolute value. With most at 400 and an offset of -100, a step right goes to 300 and
   * the next to 400, not 500; a step left from 100 goes to 0.
   */
  private scroll(way: 1 | -1): void {
    const most = this.names.getMaxScrollOffset().x;
    const x = this.names.getScrollOffset().x;
    this.names.scrollToOffset({ x: Math.min(most, Math.max(0, Math.abs(x) + (way * most) / 2)) }, 0.15);
  }
}
