import type { Good } from '~/data/events/eventShops';
import modelData from '~/data/modelData';
import ShopPage from '~/events/shops/ShopPage';
import commonUtil from '~/ui/tools/commonUtil';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { merge } from './merge';

/** Gifts for money, of which all players share a stock. */
export default class MergeServerBuyUI extends ShopPage {
  readonly shop = merge.shop;
  protected override readonly toasts = { [-4]: Lang[105097] };

  protected override get store() {
    return merge.store;
  }

  /** What it would cost elsewhere. */
  override nameOf({ id }: Good): string {
    const { param2 = 0 } = modelData.getMergeServerActivityById(id) ?? {};
    return format(Lang[105328], commonUtil.moneyTransfer(param2));
  }
}
