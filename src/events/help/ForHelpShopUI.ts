/*
 * Sells goods for two kinds of help coins, one shop to a tab, with a separate ShopRecord for what
 * was bought in each. toggleHandler() draws the chosen shop and asks for its record if that is not
 * known yet; the answer draws again, now with goods. Purchases go through the same record and also
 * redraw the panel that opened the shop.
 */
import type { Good } from '~/data/events/eventShops';
import ItemXmlId from '~/data/ItemXmlId';
import { type Offer, offerState } from '~/data/kit/offer';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import type { Label } from '~/engine';
import GoodsPage from '~/events/shops/GoodsPage';
import { buyer } from '~/ui/kit/costs';
import type ItemFace from '~/ui/kit/ItemFace';
import ShopRecord from '~/ui/kit/ShopRecord';
import type TabStrip from '~/ui/kit/TabStrip';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { isPortal } from './BoxOpener';
import type ForHelpFunctionTest from './ForHelpFunctionTest';

/** Its two shops, by their tabs. */
const shops = {
  1: { caption: Lang[100442], icon: 'sign/chest', type: 22, coin: ItemXmlId.HELPSCORE },
  2: { caption: Lang[100443], icon: 'sign/heart', type: 23, coin: ItemXmlId.HELPGOLD },
} as const;
type Shop = keyof typeof shops;

/** Goods for the coins of the help box, a shop for each. */
export default class ForHelpShopUI extends GoodsPage {
  tabs!: TabStrip;
  coin!: ItemFace;
  held!: Label;
  private readonly records = { 1: new ShopRecord(shops[1].type), 2: new ShopRecord(shops[2].type) };
  private first: Shop = 1;
  private panel?: ForHelpFunctionTest;

  override init(tab?: unknown, panel?: ForHelpFunctionTest): void {
    // Anything but 2 leads to the first shop, a missing tab included, since Number(undefined) is
    // NaN.
    this.first = Number(tab) === 2 ? 2 : 1;
    this.panel = panel;
  }

  override start(): void {
    // `type` must come after the spread: the tabs go by 1 and 2, the keys of `records`, not by the
    // shop types 22 and 23.
    const all = ([1, 2] as const).map(tab => ({ ...shops[tab], type: tab }));
    this.tabs.show(isPortal() ? all.slice(0, 1) : all, this.first);
    super.start();
  }

  private get tab(): Shop {
    return (this.tabs.chosen ?? this.first) as Shop;
  }

  /** What was bought in a shop is asked for when it is first shown. */
  toggleHandler(): void {
    const record = this.records[this.tab];
    // Drawn before asking, so that the coin and the amount held change at once while the goods are
    // still hidden.
    this.draw();
    if (!record.bought) record.ask(this, { redraw: () => this.draw() });
  }

  protected draw(): void {
    const { type, coin } = shops[this.tab];
    const { bought } = this.records[this.tab];
    this.coin.show({ id: coin });
    this.held.string = String(packageData.getItemNumByXmlId(coin));
    // Until it is known, the other shop's goods must not stand here
    this.list.node.active = !!bought;
    if (!bought) return;
    this.showGoods(
      modelData.getAllShopItemsByType(type).map(({ id, itemId, num, price, quota }) => {
        const good = { id, price, limit: quota, things: `${itemId}_${num}` };
        const state = offerState({ ...good, asks: readItems(price) }, buyer(), bought, 0);
        // A quota of 0 means no limit on the goods, so another text stands in place of the number
        // left.
        return { ...good, limits: quota ? format(Lang[100439], state.left) : Lang[100438], ...state };
      }),
    );
  }

  protected override lacks(): void {
    uicreator.showToast(Lang[100441]);
  }

  protected purchase({ id }: Offer<Good>): void {
    this.records[this.tab].buy(this, id, {
      // The panel shows how many coins are held, which a purchase changes. It may be missing or
      // closed by now.
      done: () => this.panel?.isValid && this.panel.draw(),
      redraw: () => this.draw(),
    });
  }
}
