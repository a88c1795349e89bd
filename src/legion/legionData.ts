import taskData from '~/city/TaskData';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import type { ShopRow } from '~/data/rows';
import type { CorpsPlayerVo, getCorpsShopInfoBack } from '~/net/messages.generated';
import { LEGION_SHOP } from '~/shop/shops';
import Lang from '~/ui/Lang';
import timeUtil from '~/ui/timeUtil';
import uicreator from '~/ui/uicreator';

/** Goods that the server drew for the legion's shop. They are sold whole, each once. */
export interface LegionGood extends ShopRow {
  /** 1 once it is sold. */
  bought: number;
  showDiscount: number;
}

/** So much contribution should be spent. */
const MUCH = 20_000;

/** What the game knows of the player's legion. */
class LegionData {
  crossCorpsBattleInfo: object = {};
  shopItemList: LegionGood[] = [];
  /** The members, once something has asked for them. */
  getCorpsMemberInfo: readonly CorpsPlayerVo[] = [];
  /** Midnight before the shop was last looked into. */
  private shopSeen = 0;

  /** Takes what the server shows in the legion's shop. */
  getCorpsShopList({ goods = [], buyLogs = [] }: Partial<getCorpsShopInfoBack> = {}): LegionGood[] {
    this.shopItemList =
      goods.length === buyLogs.length
        ? goods.flatMap((id, order) => this.good(id, order, buyLogs[order]!))
        : [];
    return this.shopItemList;
  }

  private good(id: number, order: number, bought: number): LegionGood | [] {
    const row = modelData.getCorpsShopsInfoById(id);
    if (!row) return [];
    const [itemType = 0, itemId = 0, num = 0] = row.goods.split('_').map(Number);
    const { price, showDiscount } = row;
    const plain = { quota: 0, stars: 0, hotSale: 0, oldCost: '' };
    return { id, shopType: LEGION_SHOP, order, itemType, itemId, num, price, ...plain, bought, showDiscount };
  }

  /** Notes that the good at that place was bought. */
  upDataShopItemListById(order: number): void {
    const good = this.shopItemList.find(one => one.order === order);
    if (good?.bought) uicreator.showToast(Lang[100098]);
    else if (good) good.bought = 1;
  }

  /** The shop's dot, in the city and on its tab: once a day, for who has much to spend. */
  get hasShopDot(): boolean {
    const isRich = gameRoleDataManager.roleVo.corpsContribution >= MUCH;
    return isRich && taskData.judgeIsFirstInGame() && this.shopSeen !== timeUtil.getZoreTime();
  }
  sawShop(): void {
    this.shopSeen = timeUtil.getZoreTime();
  }
}

export default new LegionData();
