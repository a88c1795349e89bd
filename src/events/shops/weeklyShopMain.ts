import { shops } from '~/data/events/eventShops';
import Lang from '~/words/Lang';
import ShopPage from './ShopPage';

/** The week's bargains, each to be had once. */
export default class weeklyShopMain extends ShopPage {
  readonly shop = shops.weekly;
  protected override readonly toasts = { [-1000]: Lang[100324] };
}
