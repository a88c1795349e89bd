import config from '~/boot/config';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { imageOf, infoOf } from '~/data/itemKinds';
import { order, up } from '~/data/kit/order';
import { readItems } from '~/data/kit/textLists';
import { DIAMOND_SHOP, isOnSale, LEGION_SHOP } from '~/data/lookups/shops';
import modelData from '~/data/modelData';
import type { ShopRow } from '~/data/rows';
import { onNewDay } from '~/data/server/newDay';
import legionData, { type LegionGood } from '~/data/stores/legionData';
import timeUtil from '~/data/timeUtil';
import { Component, type Label, type Node, type Sprite } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import type TabStrip from '~/ui/kit/TabStrip';
import type { TabFace } from '~/ui/kit/TabStrip';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';
import { convertMainTopNum2Str } from '~/words/shortNumbers';
import type ShoppingItem2 from './ShoppingItem2';

export type ShopGood = ShopRow & Partial<LegionGood>;

/** Something that is short elsewhere: it is offered at once, in that number. */
export interface Wish {
  needBuyId?: number;
  needBuyNum?: number;
}

/** The shops in the order of their tabs. */
const names: readonly (readonly [type: number, name: string])[] = [
  [DIAMOND_SHOP, '钻石商城'],
  [2, '荣誉商店'],
  [LEGION_SHOP, '公会商店'],
  [5, '功勋商店'],
  [4, '战魂商店'],
  [6, '魔魂商店'],
  [8, '王城商店'],
  [31, '竞技商店'],
  [25, '荣耀商店'],
  [11, '秘境商店'],
  [63, '领主商店'],
];
/** Price of other goods in the legion's shop. */
const REFRESHING = 10_125;
/** The city's button that leads here. */
const SHOP = 5;
const LEFT = 'isInsufficient';

const byOrder = order<ShopGood>(up(row => row.order));

const currencyOf = (type: number) => infoOf(Number(uiUtils.getItemXmlIdByType(type)));

function tabOf([type, caption]: (typeof names)[number]): TabFace {
  const id = modelData.shopFunction(type);
  const isOpen = !id || timeUtil.functionOpen(id).isOpen;
  return {
    type,
    caption,
    icon: imageOf(currencyOf(type)),
    locked: isOpen ? undefined : Lang[101925],
    dot: () => type === LEGION_SHOP && legionData.hasShopDot,
  };
}

/** Eleven shops, each for one currency. */
export default class ShoppingUI extends Component {
  readonly litButton = SHOP;
  tabs!: TabStrip;
  currency!: Sprite;
  held!: Label;
  addGem!: Node;
  /** What VIPs save on diamonds. */
  banner!: Node;
  /** Other goods for contribution. */
  refreshing!: Node;
  cost!: Label;
  list!: tableView<ShoppingItem2>;
  empty!: Node;

  type = DIAMOND_SHOP;
  dataList: ShopGood[] = [];
  private wish: Wish = {};
  private callBack?: () => void;

  get ofLegion(): boolean {
    return this.type === LEGION_SHOP;
  }

  init(type = DIAMOND_SHOP, callBack?: () => void, wish: Wish = {}): void {
    Object.assign(this, { type, callBack, wish });
  }

  afterClose(): void {
    this.callBack?.();
  }

  start(): void {
    this.addGem.active = !config.isCloseCharge;
    this.showTabs(this.type);
    // What is sold, and which shops are open, may be others on the next day
    onNewDay(this, () => this.showTabs(this.type));
  }

  private showTabs(type: number): void {
    const tabs = names.map(tabOf);
    this.tabs.show(tabs, type);
    // A locked shop has said so
    if (!this.tabs.chosen) this.tabs.show(tabs, DIAMOND_SHOP);
  }

  open(type: number): void {
    this.type = type;
    this.banner.active = type === DIAMOND_SHOP;
    const currency = currencyOf(type);
    if (currency) uiUtils.loadItemIcon(imageOf(currency), this.currency);
    if (type !== LEGION_SHOP) {
      const day = timeUtil.openDay();
      this.show(
        modelData
          .getAllShopItemsByType(type)
          .filter(row => isOnSale(row, day))
          .toSorted(byOrder),
      );
      return;
    }
    this.show([]);
    this.empty.active = false;
    act(this, {
      send: ['getCorpsShopInfo'],
      ok: body => legionData.getCorpsShopList(body),
      redraw: () => this.showLegion(),
      toasts: { other: result => `error: ${result}` },
    });
  }

  private showLegion(): void {
    if (this.type === LEGION_SHOP) this.show(legionData.shopItemList);
  }

  private show(goods: ShopGood[]): void {
    this.dataList = goods;
    this.list.show({ array: goods, fatherUI: this });
    this.empty.active = !goods.length;
    this.showMoney();
    const { needBuyId, needBuyNum } = this.wish;
    const wanted = needBuyId && goods.find(({ itemId }) => itemId === needBuyId);
    if (!wanted) return;
    this.wish = {};
    this.choose(wanted, needBuyNum);
  }

  private showMoney(): void {
    this.held.string = convertMainTopNum2Str(uiUtils.getMoneyNumByType(this.type), 6);
    const { num = 0 } = readItems(String(modelData.getConfigById(REFRESHING)?.value))[0] ?? {};
    this.refreshing.active = this.type === LEGION_SHOP && this.dataList.length > 0;
    this.cost.string = String(num);
    const isShort = num > gameRoleDataManager.roleVo.corpsContribution;
    this.cost.node.color = isShort ? ColorType.TAVRIN_RED : ColorType.TAVRIN_WHITE;
  }

  /** Opens the dialog for a good. */
  choose(good: ShopGood, num?: number): void {
    if (good.bought) {
      uicreator.showToast(Lang[102153]);
      return;
    }
    const redraw = () => this.isValid && this.refresh();
    uicreator.showShoppingPanel(this.type, good, infoOf(good.itemId), redraw, () => this.onclose(), num);
  }

  /** Draws the goods in their places, after a purchase. */
  private refresh(): void {
    this.list.reload();
    this.showMoney();
  }

  refreshCorpsShopRequest(): void {
    act(this, {
      send: ['refreshCorpsShop'],
      ok: body => legionData.getCorpsShopList(body),
      redraw: () => this.showLegion(),
      toasts: { [-1000]: Lang[102158] },
    });
  }

  gotoCharge(): void {
    uicreator.showInsufficientPanel(Number(uiUtils.getItemXmlIdByType(this.type)), () => this.onclose(LEFT));
  }

  /** Who left for more of the currency doesn't come back to where the shop was opened. */
  onclose(reason?: unknown): void {
    if (reason === LEFT) this.callBack = undefined;
    gameContext.closePanel(this.node);
  }
}
