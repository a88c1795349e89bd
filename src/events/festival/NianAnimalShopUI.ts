/*
 * Sells the beast's goods through the shared exchange page, but reads and refreshes the boss
 * store, since that is where the hunt's answer is kept.
 */
import { shops } from '~/data/events/eventShops';
import wildBossData from '~/data/stores/WildBossData';
import ExchangeShop from '~/events/shops/ExchangeShop';
import { good } from '~/net/good';
import serviceProxy from '~/net/serviceProxy';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import festivalData from './CrossActivityData';

/** What hunters have for their tokens, anew each day. */
export default class NianAnimalShopUI extends ExchangeShop {
  readonly shop = shops.beast;
  protected override readonly toasts = { [-1]: Lang[100369], [-2]: Lang[101974] };

  protected override get store() {
    // The goods are told of by the hunt's answer, so until there is one an empty object stands in
    // for it.
    return {
      follow: festivalData.follow,
      told: wildBossData.nianBody ?? {},
      // The same request as the hunt page polls, put into the same store.
      initData: () => serviceProxy.getActivityFestivalBossInfo(good(body => wildBossData.initNianData(body))),
      changed: () => wildBossData.refresh(),
    };
  }

  override init(): void {}

  protected override lacks(): void {
    uicreator.showToast(Lang[101974]);
  }
}
