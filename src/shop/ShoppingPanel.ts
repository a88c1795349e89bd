/*
 * Asks how many pieces of a good to buy, checks the money and sends the purchase. init stores the
 * good and fixes its price, then start draws it and sets the first count through the quantity
 * panel, which works within the bounds from quantities. onBuy either sends the request, or points
 * out that the currency is short. The legion's shop differs throughout: it sells a stack as one
 * unit, so there is no count to choose.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import { type ItemInfo, imageOf, infoOf } from '~/data/itemKinds';
import { LEGION_SHOP, MOST_PIECES, unitPrice } from '~/data/lookups/shops';
import packageData from '~/data/packageData';
import { isDayKnown } from '~/data/server/information';
import { onNewDay } from '~/data/server/newDay';
import type { Label, Node, Sprite } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import { type Quantities, QuantityPanel } from '~/ui/kit/quantity';
import type ThingPane from '~/ui/kit/ThingPane';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import type { ShopGood } from './ShoppingUI';

/** A shop without a currency that could be had elsewhere. */
const LUCK = 51;

/** How many of a good, and what they cost. */
export default class ShoppingPanel extends QuantityPanel {
  pane!: ThingPane;
  choice!: Node;
  /** In place of the choice, where a stack is sold whole. */
  whole!: Label;
  currency!: Sprite;

  type = 0;
  dataVo!: ShopGood;
  /** Price of one. */
  jiage = 0;
  private info?: ItemInfo;
  private needBuyNum = 1;
  private callBack?: () => void;
  private callBack2?: () => void;

  get ofLegion(): boolean {
    return this.type === LEGION_SHOP;
  }

  /** Told after a purchase, and when the player leaves for more of the currency. */
  init(
    type: number,
    dataVo: ShopGood,
    info?: ItemInfo,
    callBack?: () => void,
    callBack2?: () => void,
    needBuyNum = 1,
  ): void {
    // A needBuyNum that is left out or undefined has become 1 by now, so start has a number to
    // begin with.
    Object.assign(this, { type, dataVo, info, callBack, callBack2, needBuyNum });
    // Fixed for as long as the dialog is open: the bounds, the check in onBuy and the deduction
    // all use this one price.
    this.jiage = unitPrice(dataVo, gameRoleDataManager.roleVo.vipLv);
  }

  start(): void {
    const { type, info, dataVo } = this;
    const isWhole = type === LEGION_SHOP;
    const isHeld = dataVo.itemType === 1 || dataVo.itemType === 2;
    const held = convertMoneyNum2Str(packageData.getItemNumByXmlId(dataVo.itemId));
    this.pane.show(
      { info, count: isWhole ? dataVo.num : undefined },
      { name: info?.name ?? '', text: info?.desc, note: isHeld ? format(Lang[102154], held) : '' },
    );
    this.choice.active = !isWhole;
    this.whole.string = isWhole ? format(Lang[102155], dataVo.num) : '';
    const currency = infoOf(Number(uiUtils.getItemXmlIdByType(type)));
    if (currency) uiUtils.loadItemIcon(imageOf(currency), this.currency);
    this.refreshCountAndMoney(this.needBuyNum);
    // Something else may be sold in its place
    onNewDay(this, () => gameContext.closePanel(this.node));
  }

  quantities(): Quantities {
    const { type, jiage } = this;
    // A legion stack counts as one piece, so least and limit are both 1 there, whatever dataVo.num
    // says.
    const limit = type === LEGION_SHOP ? 1 : MOST_PIECES;
    return { price: () => jiage, held: uiUtils.getMoneyNumByType(type), limit, least: 1 };
  }

  /**
   * The limit speaks each time. Otherwise the count must not have grown: with 5 shown, being held
   * at 5 gives a toast, being held at 8 doesn't. The lower end speaks only if 1 was shown already,
   * so a drop from 4 to 1 is silent. While showCount is 0 neither of these two speaks.
   */
  protected override stopped(by: 'least' | 'held' | 'limit', count: number): void {
    const { showCount, type } = this;
    if (by === 'limit') uicreator.showToast(Lang[102157]);
    // Only a step that leads nowhere needs a word
    else if (showCount && count <= showCount && (by === 'held' || showCount === 1))
      uicreator.showToast(by === 'held' ? uiUtils.notStringByType(type) : Lang[102156]);
  }

  onBuy(): void {
    const { type, dataVo, jiage, showCount, callBack } = this;
    const short = uiUtils.notStringByType(type);
    // Three pieces at 40 need 120: with 119 held nothing is sent, with exactly 120 the purchase
    // goes on.
    if (showCount * jiage > uiUtils.getMoneyNumByType(type)) {
      if (type === LUCK) uicreator.showToast(short);
      else uicreator.showInsufficientPanel(Number(uiUtils.getItemXmlIdByType(type)), () => this.leave());
      return;
    }
    // A legion purchase names a place and no count, as the whole stack goes at once; another shop
    // gets the row's id and the chosen count.
    act(this, {
      // The legion's goods are bought by their place on the shelf
      check: () => (type === LEGION_SHOP && !isDayKnown() ? Lang[101465] : undefined),
      send:
        type === LEGION_SHOP
          ? ['buyCorpsShop', { location: dataVo.order }]
          : ['shopBuy', { id: dataVo.id, num: showCount }],
      ok: ({ itemVoList }) => {
        uiUtils.reduceMoneyByType(type, jiage, dataVo.order);
        globalManager.receiveNoShow(itemVoList);
        uicreator.showObtainList(itemVoList.slice(0, 1));
        // The player may have closed the dialog before the answer came. The opener is told in
        // either case, so its list is still redrawn.
        if (this.isValid) gameContext.closePanel(this.node);
        callBack?.();
      },
      toasts: { [-1000]: short, other: Lang[104374] },
    });
  }

  /**
   * Handed to the panel for more currency, which may call it after this dialog has gone.
   * ShoppingUI passes its own onclose as callBack2, so the shop behind closes too.
   */
  private leave(): void {
    if (this.isValid) gameContext.closePanel(this.node);
    this.callBack2?.();
  }
}
