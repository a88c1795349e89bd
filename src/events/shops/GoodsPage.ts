import type { Good } from '~/data/events/eventShops';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import { infoOf } from '~/data/itemKinds';
import { type Offer, Sale } from '~/data/kit/offer';
import { readItems } from '~/data/kit/textLists';
import packageData from '~/data/packageData';
import type { Kids, Node, Prefab } from '~/engine';
import TabPage, { type TabPageOptions, tabPage } from '~/events/hub/TabPage';
import { column, list } from '~/ui/kit';
import type { Action } from '~/ui/kit/act';
import type { CellName } from '~/ui/kit/cells';
import { firstShort } from '~/ui/kit/costs';
import { nothing } from '~/ui/kit/nothing';
import { showInPlace } from '~/ui/list/inPlace';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type GoodsRow from './GoodsRow';

/** What most lists of goods say to a refusal: a lack, bought already, VIP level, closed, no times left. */
const refusals = {
  [-1000]: Lang[100506],
  [-1]: Lang[100419],
  [-2]: Lang[100420],
  [-3]: Lang[100077],
  [-4]: Lang[100392],
};

/**
 * A list of goods that are bought one by one, in the order in which they can be had. `draw` shows them, `purchase` buys one
 * that nothing speaks against. Shops of events have both from their row: see `ShopPage`.
 */
export default abstract class GoodsPage extends TabPage {
  list!: tableView<GoodsRow>;
  /** What each good gives first stands in a light. */
  readonly glows: boolean = false;
  /** A tap on a price opens a dialog that asks for it. */
  readonly asksFirst: boolean = false;
  /** In place of an empty list. */
  empty?: Node;
  /** What refusals say where it isn't the usual; -1000 is a lack of the price. */
  protected readonly toasts: Action<'exchangeActivity'>['toasts'] = {};
  protected get refusals(): Action<'exchangeActivity'>['toasts'] {
    return { ...refusals, ...this.toasts };
  }

  /** What the prices ask for; the player's VIP level, and how much he had of each, when they were drawn. */
  private coins: readonly number[] = [];
  private had = '';

  private get has(): string {
    const held = this.coins.map(id => packageData.getItemNumByXmlId(id));
    return [gameRoleDataManager.roleVo.vipLv, ...held].join();
  }

  /** Diamonds are bought, VIP levels reached and things won while the page stays open below. */
  update(): void {
    const { has } = this;
    if (has === this.had) return;
    this.had = has;
    this.draw();
  }

  /** Who buys something finds it where it was: it comes last when the page is opened again. */
  protected showGoods(offers: readonly Offer<Good>[]): void {
    this.coins = [...new Set(offers.flatMap(({ price }) => readItems(price).map(({ id }) => id)))];
    this.had = this.has;
    showInPlace(this.list, offers, { page: this });
    if (this.empty) this.empty.active = !offers.length;
  }

  protected abstract purchase(good: Offer<Good>): void;

  /** What stands above a good: by itself what it gives first. */
  nameOf({ name, things }: Good): string {
    const [first] = readItems(things);
    return name ?? infoOf(first?.id ?? 0)?.name ?? '';
  }

  /** What is said of a good that the player can't buy yet. */
  protected lockText({ lock }: Offer<Good>): string {
    return format(Lang[100505], lock?.[1] ?? '');
  }

  /** The player has too little to pay with. */
  protected lacks(id: number): void {
    uicreator.showInsufficientPanel(id);
  }

  buy(good: Offer<Good>): void {
    const lacking = firstShort(readItems(good.price));
    if (good.sale === Sale.Locked) uicreator.showToast(this.lockText(good));
    else if (lacking) this.lacks(lacking.id);
    else this.purchase(good);
  }
}

/**
 * The prefab of a page of goods; what it has besides stands above them.
 *
 *     export default goodsPage(KingTreasureUI, { title: '国王宝藏', picture: 'banner/market' });
 */
export const goodsPage = <P extends GoodsPage>(
  type: new () => P,
  {
    empty = '现在没有商品，过几天再来看看',
    cell = 'cell/goodsRow',
    ...options
  }: TabPageOptions & { empty?: string; cell?: CellName },
  ...above: Kids<P>
): Prefab<P> =>
  tabPage<P>(
    type,
    options,
    ...above,
    column<GoodsPage>({ grow: 1 }, list('list', cell), nothing('empty', empty)) as never,
  );
