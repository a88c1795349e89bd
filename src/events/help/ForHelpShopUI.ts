import type { Good } from '~/data/events/eventShops';
import globalManager from '~/data/globalManager';
import ItemXmlId from '~/data/ItemXmlId';
import { type Offer, offerState } from '~/data/kit/offer';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import wildBossData from '~/data/stores/WildBossData';
import type { Label } from '~/engine';
import GoodsPage from '~/events/shops/GoodsPage';
import { format } from '~/ui/format';
import { act } from '~/ui/kit/act';
import { buyer } from '~/ui/kit/costs';
import type ItemFace from '~/ui/kit/ItemFace';
import type TabStrip from '~/ui/kit/TabStrip';
import Lang from '~/ui/Lang';
import uicreator from '~/ui/uicreator';
import { isPortal } from './BoxOpener';
import type ForHelpFunctionTest from './ForHelpFunctionTest';

/** Its two shops: type, coin, and where the store keeps what was bought. */
const shops = {
  1: { caption: Lang[100442], icon: 'sign/chest', type: 22, coin: ItemXmlId.HELPSCORE, log: 'boxRecordList' },
  2: {
    caption: Lang[100443],
    icon: 'sign/heart',
    type: 23,
    coin: ItemXmlId.HELPGOLD,
    log: 'qiuzhuRecordList',
  },
} as const;
type Shop = keyof typeof shops;

/** Goods for the coins of the help box, a shop for each. */
export default class ForHelpShopUI extends GoodsPage {
  tabs!: TabStrip;
  coin!: ItemFace;
  held!: Label;
  private first: Shop = 1;
  private panel?: ForHelpFunctionTest;

  override init(tab?: unknown, panel?: ForHelpFunctionTest): void {
    this.first = Number(tab) === 2 ? 2 : 1;
    this.panel = panel;
  }

  override start(): void {
    const all = ([1, 2] as const).map(tab => ({ ...shops[tab], type: tab }));
    this.tabs.show(isPortal() ? all.slice(0, 1) : all, this.first);
    super.start();
  }

  private get shop() {
    return shops[(this.tabs.chosen ?? this.first) as Shop];
  }

  /** What was bought in a shop is asked for when it is first shown. */
  toggleHandler(): void {
    const { type, log } = this.shop;
    this.draw();
    if (wildBossData[log]) return;
    act(
      this,
      {
        send: ['getShopRecord', { shopType: type }],
        ok: ({ recordList }) => {
          wildBossData[log] = recordList;
        },
        redraw: () => this.draw(),
      },
      type,
    );
  }

  protected draw(): void {
    const { type, coin, log } = this.shop;
    const record = wildBossData[log];
    this.coin.show({ id: coin });
    this.held.string = String(packageData.getItemNumByXmlId(coin));
    // Until it is known, the other shop's goods must not stand here
    this.list.node.active = !!record;
    if (!record) return;
    const bought = record.flatMap(({ goodId, num }) => Array<number>(num).fill(goodId));
    this.showGoods(
      modelData.getAllShopItemsByType(type).map(({ id, itemId, num, price, quota }) => {
        const good = { id, price, limit: quota, things: `${itemId}_${num}` };
        const state = offerState({ ...good, asks: readItems(price) }, buyer(), bought, 0);
        return { ...good, limits: quota ? format(Lang[100439], state.left) : Lang[100438], ...state };
      }),
    );
  }

  protected override lacks(): void {
    uicreator.showToast(Lang[100441]);
  }

  protected purchase({ id }: Offer<Good>): void {
    const { log } = this.shop;
    act(
      this,
      {
        send: ['shopBuy', { id, num: 1 }],
        ok: ({ itemVoList }) => {
          wildBossData[log] = [...(wildBossData[log] ?? []), { goodId: id, num: 1 }];
          globalManager.receiveAndShow(itemVoList);
          if (this.panel?.isValid) this.panel.draw();
        },
        redraw: () => this.draw(),
      },
      id,
    );
  }
}
