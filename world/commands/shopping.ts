/*
 * Sells goods for various currencies and keeps what was bought in the player's own state. The
 * general shops check a row's conditions, take the price and count limited pieces in `shopLog`,
 * which `openExploits` must clear of an earlier week's exploit goods before it is read. The
 * legion's shop is separate: `legionShop` redraws its shelf on the first look of a new day, and
 * its handlers go through that function, so they work on today's goods. Levy tokens and VIP gifts
 * have records of their own.
 */
import { priceAfter, readPrices } from '~/data/kit/prices';
import { isOnSale, listedPrice, MOST_PIECES, pieceCost } from '~/data/lookups/shops';
import modelData from '~/data/modelData';
import type { ShopRow } from '~/data/rows';
import { dayOfRole } from '../events/firstDays';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { rowNamed } from '../rows';
import { weekOf } from '../shared/legions';
import { warScore } from '../shared/wars';
import { CONTRIBUTION, DIAMONDS } from '../tables/kit';
import { give, giveOne, pay, payOne } from '../things';
import { functionOpen } from '../wear';
import type { World } from '../world';

const BARGAINS = 24;
const EXPLOITS = 21;
const MISSING = -1;
const USED_UP = -2;
const LEVY_TOKEN = 20_030;
const LEVY_PRICES = 10_108;
const LEGION = 6;
const REFRESHING = 10_125;
/** Goods that the legion's shop shows at a time. */
const SHELF = 9;

/** Different rows for the legion's shop, in any order. */
function drawGoods(me: Player, day: number): void {
  // Drawn ids are spliced out of `left`, so none comes twice; with 5 rows in the table the shelf
  // holds 5 goods instead of 9.
  const left = Object.keys(modelData.data?.CorpsShops ?? {}).map(Number);
  const goods = Array.from(
    { length: Math.min(SHELF, left.length) },
    () => left.splice(Math.floor(Math.random() * left.length), 1)[0]!,
  );
  // `buyLogs` runs parallel to `goods`, 0 for unsold and 1 for sold, so the two must be replaced
  // together.
  me.own.legionShop = { day, goods, buyLogs: goods.map(() => 0) };
}

/** What the legion sells to the player today; nothing to who has no legion. */
function legionShop(me: Player, world: World): Pick<Player['own']['legionShop'], 'goods' | 'buyLogs'> {
  if (!me.corpsId || !functionOpen(me, LEGION)) return { goods: [], buyLogs: [] };
  if (me.own.legionShop.day !== world.day()) drawGoods(me, world.day());
  const { goods, buyLogs } = me.own.legionShop;
  // These are the stored arrays, not copies: `buyCorpsShop` marks a sale by writing into
  // `buyLogs`.
  return { goods, buyLogs };
}

const isShopOpen = (me: Player, type: number, day: number): boolean => {
  // A shop type without a function is open from the start; a function without `days` asks for day
  // 0.
  const id = modelData.getAllShopItemsByType(type, true)?.functionID;
  return !id || (functionOpen(me, id) && day >= (modelData.getFunctionOpen(id)?.days ?? 0));
};

/** A new role's bargains go by its own days, all else by those of its server. */
const dayOfShop = (me: Player, { shopType }: ShopRow, world: World): number =>
  shopType === BARGAINS ? dayOfRole(me, world) : world.day(me);

/** What exploits buy begins anew each Monday. */
function openExploits(me: Player, world: World): void {
  const week = weekOf(world.seconds());
  if (me.own.exploits === week) return;
  me.own.exploits = week;
  // The log is shared with other shops, so just the exploit rows are dropped and other quotas keep
  // their counts.
  for (const id of Object.keys(me.own.shopLog))
    if (modelData.getShopItemById(Number(id))?.shopType === EXPLOITS) delete me.own.shopLog[Number(id)];
}

/** The shops of all currencies, and what VIP levels sell. */
export const shopping: Handlers = {
  shop_Buy(me, { id, num }, world) {
    const row = rowNamed('Shops', id);
    const day = dayOfShop(me, row, world);
    // Written as a negated range, so that a missing or NaN `num` is refused too.
    if (!(num >= 1 && num <= MOST_PIECES) || !isOnSale(row, day) || !isShopOpen(me, row.shopType, day))
      refuse();
    if (row.shopType === EXPLOITS) openExploits(me, world);
    if ((row.siegePoints ?? 0) > warScore(world, me) || (row.power ?? 0) > me.capacity) refuse(MISSING);
    // What stars open is sold once
    const quota = row.stars ? 1 : row.quota;
    // With a quota of 5 and 3 bought, 2 more pass and 3 are refused. A quota of 0 or none means no
    // limit, and then nothing is logged either.
    const bought = me.own.shopLog[id] ?? 0;
    if (quota && bought + num > quota) refuse(USED_UP);
    if (row.stars && me.playerLog!.historyDungeonStar < row.stars) refuse();
    const cost = pieceCost(row, me.vipLv);
    // `num` counts lots, not items: 3 of a row whose own `num` is 10 cost three piece prices and
    // bring 30 items.
    payOne(me, cost.id, num * cost.num);
    if (quota) me.own.shopLog[id] = bought + num;
    return { itemVoList: [giveOne(me, row.itemId, num * row.num)] };
  },

  getShopRecord(me, { shopType }, world) {
    if (shopType === EXPLOITS) openExploits(me, world);
    const bought = Object.entries(me.own.shopLog).map(([id, num]) => ({ goodId: Number(id), num }));
    return {
      recordList: bought.filter(({ goodId }) => modelData.getShopItemById(goodId)?.shopType === shopType),
    };
  },

  /** Tokens for wishes: each costs more than the one before, and VIP levels allow more of them a day. */
  buyLevy(me, { count }) {
    const log = me.playerLog!;
    const most = modelData.getVipItemByVipLv(me.vipLv)?.buyLevyTokenTimes ?? 0;
    if (count !== 1 || log.levyBuyNum >= most) refuse();
    // The price goes by the tokens bought before this one, so the counter rises after the payment.
    payOne(me, DIAMONDS, priceAfter(readPrices(modelData.getConfigById(LEVY_PRICES)?.value), log.levyBuyNum));
    log.levyBuyNum++;
    return { itemVoList: [giveOne(me, LEVY_TOKEN, 1)] };
  },

  getCorpsShopInfo: (me, _, world) => legionShop(me, world),

  refreshCorpsShop(me, _, world) {
    // Refuses before the payment when there is no shelf to refresh. The new draw also clears the
    // sold marks.
    if (!legionShop(me, world).goods.length) refuse();
    pay(me, String(modelData.getConfigById(REFRESHING)?.value ?? ''));
    drawGoods(me, world.day());
    return legionShop(me, world);
  },

  buyCorpsShop(me, { location }, world) {
    const { goods, buyLogs } = legionShop(me, world);
    // A location off the shelf looks up id 0, and a row that isn't found is refused.
    const row = modelData.getCorpsShopsInfoById(goods[location] ?? 0) ?? refuse();
    if (buyLogs[location]) refuse();
    payOne(me, CONTRIBUTION, listedPrice(row));
    buyLogs[location] = 1;
    return { itemVoList: give(me, row.goods) };
  },

  /** The gift of a VIP level, once. */
  buySuperKac(me, { kacId }) {
    const row = rowNamed('Vips', kacId);
    const { superKacLog } = me.own.welfare;
    if (me.vipLv < kacId || superKacLog.includes(kacId)) refuse();
    payOne(me, DIAMONDS, row.superPrice);
    superKacLog.push(kacId);
    return { itemVoList: give(me, row.superReward) };
  },
};
