import globalManager from '~/data/globalManager';
import { imageOf, infoOf } from '~/data/itemKinds';
import type { Amount } from '~/data/kit/costs';
import type { Offer } from '~/data/kit/offer';
import { readItems } from '~/data/kit/textLists';
import packageData from '~/data/packageData';
import type { RecruitActivityShopRow } from '~/data/rows';
import { Component, type Label, type Prefab, prefab, type Sprite, type Tree } from '~/engine';
import { flow, label, list, page, sprite } from '~/ui/kit';
import { act } from '~/ui/kit/act';
import type tableView from '~/ui/list/tableView';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import type gemSummonShopItem from './gemSummonShopItem';
import type Lottery from './Lottery';

/**
 * Prizes for the tokens of a lottery. What is used up lies at the end when the shop opens, and keeps its place after. Its prefab
 * is `lotteryShop(MyShopUI)`.
 */
export default abstract class LotteryShop extends Component {
  list!: tableView<gemSummonShopItem>;
  currency!: Sprite;
  held!: Label;
  protected abstract readonly lottery: Lottery;
  /** What is said to who has too few tokens. */
  protected readonly tooFew: string = Lang[100506];
  /** What is said when the server refuses, unless it is the same. */
  protected readonly refused?: string;
  private order: number[] = [];

  init(): void {
    this.order = this.lottery.goods.map(({ id }) => id);
    this.list.show({ array: this.goods, fatherUI: this });
    this.tellHeld();
  }

  private get goods(): Offer<RecruitActivityShopRow>[] {
    return this.lottery.goods.toSorted((a, b) => this.order.indexOf(a.id) - this.order.indexOf(b.id));
  }

  priceOf({ costItem }: RecruitActivityShopRow): Amount {
    return readItems(costItem)[0]!;
  }
  /** How much of the price the player has. */
  heldOf({ id }: Amount): number {
    return packageData.getItemNumByXmlId(id);
  }

  /** How often something can still be had. */
  limitOf({ left }: Offer<RecruitActivityShopRow>): string {
    return left > 0 ? format(Lang[100385], left) : '';
  }

  private tellHeld(): void {
    const [first] = this.lottery.goods;
    if (!first) return;
    const price = this.priceOf(first);
    uiUtils.loadItemIcon(imageOf(infoOf(price.id)), this.currency);
    this.held.string = convertMoneyNum2Str(this.heldOf(price));
  }

  exchange(row: RecruitActivityShopRow): void {
    const { id, costItem, costScore } = row;
    const price = this.priceOf(row);
    act(
      this,
      {
        check: () => (this.heldOf(price) < price.num ? this.tooFew : undefined),
        send: ['activityRecruitShopExchange', { id }],
        toasts: { [-2]: this.refused ?? this.tooFew, [-3]: Lang[100077] },
        ok: ({ itemVoList }) => {
          // Who pays with tokens keeps the points
          this.lottery.addShopLog(id, costItem ? 0 : costScore);
          globalManager.receiveAndShow(itemVoList);
        },
        redraw: () => {
          this.list.reload({ array: this.goods, fatherUI: this });
          this.tellHeld();
        },
      },
      id,
    );
  }
}

export const lotteryShop = <S extends LotteryShop>(type: new () => S): Prefab<S> => {
  const tree = page<LotteryShop>(
    '兑换商店',
    {},
    flow(
      { h: 40, gap: 8, justify: 'center', align: 'center' },
      sprite('currency', '', { w: 40, h: 40 }),
      label('held', '0', { size: 26, quality: 5 }),
    ),
    list('list', 'module/activity/gemSummon/gemSummonShopItem'),
  );
  return prefab(type, tree as Tree<S>);
};
