import globalManager from '~/data/globalManager';
import { imageOf, infoOf } from '~/data/itemKinds';
import type { Offer } from '~/data/kit/offer';
import { readItems } from '~/data/kit/textLists';
import packageData from '~/data/packageData';
import type { RecruitActivityShopRow } from '~/data/rows';
import { Component, type Label, type Sprite } from '~/engine';
import { act } from '~/ui/kit/act';
import Lang from '~/ui/Lang';
import type tableView from '~/ui/list/tableView';
import { convertMoneyNum2Str } from '~/ui/texts/shortNumbers';
import uiUtils from '~/ui/uiUtils';
import allSummonData from './allSummonData';
import type gemSummonShopItem from './gemSummonShopItem';

/** Prizes for the tokens of an event. What is used up lies at the end when the shop opens, and keeps its place after. */
export default class gemSummonShopUI extends Component {
  list!: tableView<gemSummonShopItem>;
  currency!: Sprite;
  held!: Label;
  private order: number[] = [];
  private shown?: () => void;

  /** For a panel below that hides meanwhile. */
  init(hide?: () => void, show?: () => void): void {
    this.shown = show;
    hide?.();
    this.order = allSummonData.goods.map(({ id }) => id);
    this.list.show({ array: this.goods, fatherUI: this });
    this.tellHeld();
  }

  afterClose(): void {
    this.shown?.();
  }

  private get goods(): Offer<RecruitActivityShopRow>[] {
    return allSummonData.goods.toSorted((a, b) => this.order.indexOf(a.id) - this.order.indexOf(b.id));
  }

  private tellHeld(): void {
    const [cost] = readItems(allSummonData.goods[0]?.costItem);
    const info = infoOf(cost?.id ?? 0);
    if (info) uiUtils.loadItemIcon(imageOf(info), this.currency);
    this.held.string = convertMoneyNum2Str(packageData.getItemNumByXmlId(cost?.id ?? 0));
  }

  exchange({ id, costItem }: RecruitActivityShopRow): void {
    const [cost] = readItems(costItem);
    act(
      this,
      {
        check: () => (packageData.getItemNumByXmlId(cost!.id) < cost!.num ? '玉牌数量不足' : undefined),
        send: ['activityRecruitShopExchange', { id }],
        toasts: { [-2]: Lang[100414], [-3]: Lang[100077] },
        ok: ({ itemVoList }) => {
          allSummonData.addShopLog(id);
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
