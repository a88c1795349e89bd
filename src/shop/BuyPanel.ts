/*
 * Shows one item with the number held and the price of the next piece, and sends either a purchase
 * or a use of it. Two kinds part ways here: the wish token, whose price and limit both hang on
 * levyBuyNum, and other items, priced by their shop row and the VIP level. init has to come before
 * start, because drawing reads itemId. Both requests are given draw as their redraw, and their ok
 * handlers end by telling the opener.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import ItemXmlId from '~/data/ItemXmlId';
import type { Amount } from '~/data/kit/costs';
import { priceAfter, readPrices } from '~/data/kit/prices';
import languageUtil from '~/data/languageUtil';
import { pieceCost } from '~/data/lookups/shops';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import summonVo from '~/data/player/SummonVo';
import { onNewDay } from '~/data/server/newDay';
import { Component } from '~/engine';
import type { AbstractItemVo } from '~/net/messages.generated';
import { act } from '~/ui/kit/act';
import type CostLine from '~/ui/kit/CostLine';
import type ThingPane from '~/ui/kit/ThingPane';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

/** Prices of wishes: each token of a day costs more. */
const PRICES = 10_108;
const FAILED = 10_204;

/** Buys one more of an item, or uses one. */
export default class BuyPanel extends Component {
  pane!: ThingPane;
  price!: CostLine;
  itemId = 0;
  private callback?: () => void;

  /** Told after each purchase and each use. */
  init(itemId: number, callback?: () => void): void {
    Object.assign(this, { itemId, callback });
  }

  start(): void {
    this.draw();
    onNewDay(this, () => this.draw());
  }

  private get info() {
    return modelData.getItemXmlInfo(this.itemId);
  }
  private get isToken(): boolean {
    return this.itemId === ItemXmlId.XUYUAN;
  }
  /** Today's tokens are bought. */
  private get isExhausted(): boolean {
    const { vipLv } = gameRoleDataManager.roleVo;
    // A VIP level without a row gives a limit of 0, so the token then counts as exhausted from the
    // start: 0 >= 0.
    const most = modelData.getVipItemByVipLv(vipLv)?.buyLevyTokenTimes ?? 0;
    return this.isToken && summonVo.levyBuyNum >= most;
  }

  /** What the next one costs. */
  private get cost(): Amount[] {
    if (this.isToken) {
      const prices = readPrices(modelData.getConfigById(PRICES)?.value);
      return [{ id: ItemXmlId.GOLD, num: priceAfter(prices, summonVo.levyBuyNum) }];
    }
    const row = modelData.getShopItemById(this.itemId);
    const { vipLv } = gameRoleDataManager.roleVo;
    // Without a shop row the list is empty, so the price line is given nothing to show.
    return row ? [pieceCost(row, vipLv)] : [];
  }

  private draw(): void {
    const { info, itemId } = this;
    const note = `拥有：${packageData.getItemNumByXmlId(itemId)}`;
    this.pane.show({ id: itemId }, { name: info?.name ?? '', text: info?.desc, note });
    this.price.show(this.cost);
  }

  /**
   * An arrow in a field keeps its this, so buy can take it off the instance and pass it on as ok.
   */
  private readonly bought = ({ itemVoList }: { itemVoList: AbstractItemVo[] }): void => {
    const [first] = itemVoList;
    globalManager.receiveNoShow(itemVoList);
    // One press buys one piece, so one is shown whatever num the entry carries. The spread makes a
    // copy, which leaves the received entry as it was.
    if (first) uicreator.showObtainList([{ ...first, num: 1 }]);
    this.callback?.();
  };

  buy(): void {
    const redraw = () => this.draw();
    const { bought: ok, price } = this;
    if (!this.isToken) {
      const failed = languageUtil.getLanguage(FAILED);
      const send = ['shopBuy', { id: this.itemId, num: 1 }] as const;
      act(this, { check: () => price.missing(), send, ok, redraw, toasts: { other: failed } });
      return;
    }
    act(this, {
      // The limit is asked before the price: a player who is short of gold as well hears about the
      // VIP level.
      check: () => (this.isExhausted ? '提升VIP等级可获得更多购买次数' : price.missing()),
      send: ['buyLevy', { count: 1 }],
      ok,
      redraw,
      toasts: { [-1]: '可购买次数不足' },
    });
  }

  useIt(): void {
    const { info, itemId, isToken } = this;
    // A token can be used without useFlag, other items can't. Stopping without a row also lets the
    // lines below read info.name.
    if (!info || !(isToken || info.useFlag)) return;
    act(this, {
      check: () => (packageData.getItemNumByXmlId(itemId) > 0 ? undefined : format(Lang[100887], info.name)),
      send: ['useItemSend', { itemId, num: 1 }],
      ok: ({ itemVoList }) => {
        if (isToken) uicreator.showToast(`[许愿次数*${info.usePara}]`);
        else globalManager.receiveAndShow(itemVoList);
        this.callback?.();
      },
      redraw: () => this.draw(),
    });
  }
}
