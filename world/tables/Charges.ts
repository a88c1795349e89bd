import type { ChargeRow } from '~/data/rows';
import { groupPrices } from './ActivityElevens';
import FlySkyGifts from './FlySkyGifts';
import { dayGifts, raceSets } from './GodsActivitys';
import { COINS, DIAMONDS, items, table, things } from './kit';
import { heroGifts, holidayPrices, mergeGifts, plainGifts } from './seasons';
import VipSupplyGifts from './VipSupplyGifts';

const HOLY_STONES = 10_030;

/** Items and how many of them. */
type Amounts = [itemId: number, num: number][];

type Offer = Pick<ChargeRow, 'buyType' | 'price'> & Partial<ChargeRow>;

/** What the first payment can be made for; it brings the diamonds four times. */
const firstTiers = [6, 30, 98, 328];

/** Heaps of diamonds by what is paid. */
const heapOf = (price: number): number => (price < 30 ? 10 : price < 198 ? 20 : 50);

const diamonds = (price: number): Offer => ({
  buyType: 1,
  price,
  firstNum: 10 * price,
  extra: Math.floor(price / 3),
  icon: `show/diamonds_${heapOf(price)}`,
  ...(firstTiers.includes(price) && { itemNum: 10 * price, firstFour: 30 * price }),
});

/** What the card for life brings at once. */
export const LIFE_CARD = things([4, 22, 1], [2, 20_016, 20], [2, DIAMONDS, 1000]);

/** One charge a price: gifts of the same price share it. */
const pricesOf = (gifts: Record<number, { price: number }>) => [
  ...new Set(Object.values(gifts).map(({ price }) => price)),
];

/** Steps of the super recharge, one after the other. */
const steps = [1, 3, 6, 12, 18, 30, 45, 68, 98, 128];
/** With some of them a hero comes who has grown already. */
const fellows: { readonly [step: number]: string | undefined } = { 5: '4_9_1_10', 10: '4_24_1_25' };

/** Offers of the shortage panel by their key: all that a step takes besides coins, for a small price. */
const quick: [key: number, price: number, ...Amounts][] = [
  [1, 6, [20_102, 20]],
  [2, 12, [20_102, 50]],
  [3, 30, [20_102, 150], [20_103, 6]],
  [16, 6, [COINS, 500_000]],
  [17, 30, [COINS, 5_000_000]],
  [18, 12, [20_100, 100], [20_101, 10]],
  [19, 12, [20_134, 100]],
  [20, 12, [20_155, 100]],
  [21, 12, [20_111, 100]],
  [22, 30, [20_233, 100]],
  [30, 30, [20_102, 160], [20_103, 10]],
  [31, 68, [20_102, 250], [20_103, 30]],
  [32, 98, [20_102, 360], [20_103, 50]],
  [33, 128, [20_102, 490], [20_103, 80]],
];

const quickOffer = (quickParam: number, price: number, monthCardRewards: string): Offer => ({
  buyType: 100,
  price,
  quickParam,
  monthCardRewards,
});

/** Prices of copies of the rarest relics, the first of which is this one. */
const relicPrices = [98, 98, 128, 128, 198];
const FIRST_RELIC = 52_011;

/** Prices of the packs of the week and of the month. */
export const packPrices = [6, 30, 98, 198];

/** Gifts of what heroes and gear grow by, by the key with which their panels lead to them. */
const resources: [key: number, name: string, icon: string, itemId: number, aDay: number][] = [
  [2, '宝石礼包', 'gem', 20_163, 10],
  [3, '进阶礼包', 'elixir', 20_104, 2],
  [5, '符文礼包', 'rune', 20_180, 4],
  [6, '战宠礼包', 'apple', 20_404, 8],
  [7, '护盾礼包', 'core', 20_100, 60],
  [8, '神器礼包', 'dust', 20_111, 20],
  [9, '星力礼包', 'stardust', 20_155, 30],
  [10, '天赋礼包', 'page', 20_134, 20],
  [11, '装备礼包', 'refine', 20_112, 20],
  [12, '阵法礼包', 'flask', 20_158, 3],
  [13, '附魔礼包', 'essence', 20_175, 20],
  [16, '魔法礼包', 'book', 20_161, 15],
];

/** Prices of the packs of a day, of the VIP shop, and of the pass. */
export const dayPrices = [6, 30, 128];
export const vipPrices = [98, 198, 328, 648];
export const PASS_PRICE = 68;

const offers: Offer[] = [
  ...[6, 30, 68, 98, 198, 328, 648].map(diamonds),
  {
    buyType: 2,
    price: 30,
    type2: 1,
    resDays: 30,
    name: '月卡',
    monthCardRewards: things([2, DIAMONDS, 100]),
  },
  {
    buyType: 2,
    price: 200,
    type2: 3,
    name: '终身卡',
    monthCardRewards: things([2, DIAMONDS, 80], [2, 20_016, 1]),
  },
  ...steps.map((price, i) => ({
    buyType: 4,
    price,
    type2: i + 1,
    timeLimit: 24,
    oldPrice: 3 * price,
    monthCardRewards: [things([2, DIAMONDS, 30 * price], [2, 20_016, i + 1]), fellows[i + 1]]
      .filter(Boolean)
      .join(','),
  })),
  {
    buyType: 7,
    price: 30,
    type2: 1,
    resDays: 30,
    name: '圣石月卡',
    monthCardRewards: things([2, HOLY_STONES, 30]),
  },
  { buyType: 7, price: 200, type2: 3, name: '圣石终身卡', monthCardRewards: things([2, HOLY_STONES, 50]) },
  ...pricesOf(FlySkyGifts).map(price => ({ buyType: 8, price })),
  ...pricesOf(VipSupplyGifts).map(price => ({ buyType: 9, price })),
  { buyType: 10, price: 648 },
  { buyType: 12, price: 6 },
  { buyType: 12, price: 12 },
  { buyType: 13, price: 30, type2: 1 },
  { buyType: 13, price: 68, type2: 2 },
  { buyType: 15, price: 30, resDays: 7, name: '跃关特权' },
  { buyType: 20, price: 98 },
  { buyType: 20, price: 328 },
  ...quick.map(([key, price, ...amounts]) => quickOffer(key, price, items(...amounts))),
  // Ids follow this order, and players' logs hold them: what is new stands last
  ...[79, 80].flatMap(buyType => packPrices.map(price => ({ buyType, price }))),
  ...raceSets.map((price, i) => ({ buyType: 22, price, type2: i + 1 })),
  ...dayGifts.map(([price, type2]) => ({ buyType: 23, price, type2 })),
  ...holidayPrices.map((price, i) => ({ buyType: 17, price, type2: i + 1 })),
  ...resources.map(([giftOneId, name, icon, itemId, aDay]) => ({
    buyType: 3,
    price: 30,
    oldPrice: 98,
    giftOneId,
    name,
    icon: `icon/item/${icon}`,
    resDays: 7,
    firstRewards: things([2, itemId, 5 * aDay], [2, DIAMONDS, 300]),
    monthCardRewards: things([2, itemId, aDay], [2, COINS, 50_000]),
  })),
  ...mergeGifts.map(({ param: price }) => ({ buyType: 14, price })),
  // Gifts for groups: their things come when the group is full
  ...groupPrices.map(price => ({ buyType: 82, price })),
  ...dayPrices.map((price, i) => ({ buyType: 6, price, type2: i + 1 })),
  ...vipPrices.map(price => ({ buyType: 16, price })),
  { buyType: 21, price: PASS_PRICE },
  ...heroGifts.map(gift => ({ buyType: 18, ...gift })),
  ...plainGifts.map(gift => ({ buyType: 19, ...gift })),
  quickOffer(5, 12, items([20_176, 10], [20_171, 10])),
  quickOffer(7, 12, items([20_112, 100])),
  ...relicPrices.map((price, i) => quickOffer(FIRST_RELIC + i, price, things([9, FIRST_RELIC + i, 1]))),
];

/** A channel has all offers or none: the mini-game build, which development runs, and all others. */
const channels = ['default', 'miniGame'];

export default table<ChargeRow>(
  channels.flatMap((channel, c) =>
    offers.map((offer, i) => {
      const id = 1000 * c + i + 1;
      return {
        id,
        channel,
        name: `${offer.price}元礼包`,
        productId: `pack${i + 1}`,
        icon: 'icon/item/diamond',
        firstNum: 0,
        extra: 0,
        firstFour: 0,
        itemNum: 0,
        order: i + 1,
        ...offer,
      };
    }),
  ),
);
