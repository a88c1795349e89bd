import { configured } from '~/data/configured';
import { cashPrice, freeDraws } from '~/data/events/cash';
import { FEAST, isFeastOpen } from '~/data/events/feasts';
import { investedDay, takeDay } from '~/data/events/investment';
import { giftState } from '~/data/events/resourceGifts';
import { fundState } from '~/data/events/superFunds';
import { daysBetween, midnight } from '~/data/kit/days';
import { Claim } from '~/data/kit/ladder';
import { addId, hasId, readIds } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { ChargeRow } from '~/data/rows';
import { shopsIn } from '../events/shops';
import { type Handlers, instead } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { type Odds, oneOf } from '../shared/odds';
import { countRun, runsToday } from '../shared/runs';
import { COINS, DIAMONDS, HERO_EXP } from '../tables/kit';
import { give, giveOne, payOne, SHORT } from '../things';

/** Standing rewards that everybody can have: signing in, the growth fund, cards, the road's diamonds, cash draws. */

const ROUND = 30;
const BOXES = [7, 14, 21, 28];
/** Boxes are rows of the same table. */
const boxOf = (days: number): number => 1000 + days;

/** When a round is signed and its boxes are taken, the next one begins. */
function renewRound({ own: { welfare } }: Player): void {
  if (welfare.signInToday || welfare.signInDays < ROUND) return;
  if (!BOXES.every(days => welfare.totalSighInRewardLog.includes(boxOf(days)))) return;
  Object.assign(welfare, { signInDays: 0, totalSighInRewardLog: [] });
}

/** `Configs`: VIP level and price of the investment. */
const INVEST_VIP = 10_273;
const INVEST_PRICE = 10_274;

/** An investment comes to its present day, also for who was away: each day that has begun can be taken. */
export function followInvestment(me: Player, now: number): void {
  if (!me.own.invested) return;
  const last = modelData.getAllDiamondInvest().length;
  const marks = me.diamondInvestlog ? me.diamondInvestlog.split('|') : ['0'];
  me.diamondInvestDay = daysBetween(me.own.invested, now) + 1;
  while (marks.length <= Math.min(last, me.diamondInvestDay)) marks.push('0');
  me.diamondInvestlog = marks.join('|');
}

/** What can be claimed again on a new day. */
export function renewWelfare(me: Player): void {
  const { welfare, recharge } = me.own;
  welfare.signInToday = false;
  me.own.vipShop.totalHadDraw = 0;
  renewRound(me);
  welfare.vipDailyGiftLog = '';
  recharge.resGiftLog = '';
  for (const card of [1, 2, 3, 4] as const) recharge[`monthcard${card}DailyFlag`] = 0;
  for (const fund of [1, 2] as const) recharge[`superFund${fund}DailyFlag`] = 0;
}

/** `Configs`: VIP level and price of the growth fund. */
const FUND_VIP = 10_094;
const FUND_PRICE = 10_095;
const fundTaken = ({ own }: Player): number[] => readIds(own.recharge.growthFundLog, ',');

/** Cards by what they were sold as: `buyType` and `type2`. */
const cards = { '2 1': 1, '2 3': 2, '7 1': 3, '7 3': 4 } as const;
/** Which card a charge stands for. */
export const cardOf = ({ buyType, type2 }: ChargeRow) =>
  cards[`${buyType} ${type2}` as keyof typeof cards] ?? refuse();

/** From this VIP level on the road's diamonds can be taken. */
const GOLD_VIP = 2;
const NOTHING_THERE = -2;

interface Cash {
  gives: number;
  limit: 'coinsLimit' | 'heroExpLimit';
  /** Share of what a level has for a draw of coins. */
  share: number;
}
const cash: Record<number, Cash | undefined> = {
  1: { gives: COINS, limit: 'coinsLimit', share: 1 },
  2: { gives: HERO_EXP, limit: 'heroExpLimit', share: 0.5 },
};
const drawsOf = (type: number): string => `cash${type}`;
const costOf = (type: number): string => String(modelData.getExchangeById(type)?.cost ?? '');
/** A draw may bring several times as much. */
const luck: Odds = [
  [1, 70],
  [2, 20],
  [3, 6],
  [5, 3],
  [10, 1],
];

const ADVERT = 'advert';

export const welfare: Handlers = {
  /** The gift of a VIP level, each day; who has reached one has those below it, too. */
  getVipDailyGift(me, { id }) {
    const { welfare } = me.own;
    const gift = modelData.getVipItemByVipLv(id)?.vipDailyGift ?? refuse();
    if (me.vipLv < id) refuse(-2);
    if (hasId(welfare.vipDailyGiftLog, id)) refuse(-1);
    welfare.vipDailyGiftLog = addId(welfare.vipDailyGiftLog, id);
    return { itemVoList: give(me, gift) };
  },

  /** The fund stands in the record of recharging, the day's counts follow from what was done. */
  getWelfareRecord: instead((me, _, world) => ({
    ...me.own.welfare,
    ...shopsIn('getWelfareRecord', me, world),
    growthFundFlag: me.own.recharge.growthFundFlag,
    growthFundLogList: fundTaken(me),
    coinsExchangeFreeCount: Math.max(0, freeDraws(costOf(1)) - runsToday(me, drawsOf(1))),
    advertising: Object.entries(me.own.runs)
      .flatMap(([mode, times]) => (mode.startsWith(ADVERT) ? `${mode.slice(ADVERT.length)}_${times}` : []))
      .join('|'),
  })),

  /** The day's reward, from some VIP levels on doubled. */
  signIn(me) {
    const { welfare } = me.own;
    if (welfare.signInToday || welfare.signInDays >= ROUND) refuse();
    const row = modelData.getDailySignInData(welfare.signInDays + 1) ?? refuse();
    Object.assign(welfare, { signInToday: true, signInDays: welfare.signInDays + 1 });
    const isDouble = row.doubleVipLv > 0 && me.vipLv >= row.doubleVipLv;
    return { itemVoList: give(me, row.rewards, isDouble ? 2 : 1) };
  },

  /** Whoever comes at its hours has each feast once. */
  emperorFeast(me, _, world) {
    const { welfare } = me.own;
    const now = world.seconds();
    if (!isFeastOpen(midnight(now), welfare.lastEmperorFeastTime, now)) refuse();
    welfare.lastEmperorFeastTime = now;
    return { itemVoList: give(me, FEAST) };
  },

  getTotalSignInReward(me, { day }) {
    const { totalSighInRewardLog: taken, signInDays } = me.own.welfare;
    const row = BOXES.includes(day) ? modelData.getDailySignInData(boxOf(day)) : undefined;
    if (!row || taken.includes(row.id) || signInDays < day) return refuse();
    taken.push(row.id);
    renewRound(me);
    return { itemVoList: give(me, row.rewards) };
  },

  buyGrowthFund(me) {
    const { recharge } = me.own;
    if (recharge.growthFundFlag) refuse();
    if (me.vipLv < configured(FUND_VIP)) refuse(-3);
    payOne(me, DIAMONDS, configured(FUND_PRICE));
    recharge.growthFundFlag = 1;
    return undefined;
  },

  getGrowthFundReward(me, { id }) {
    const { recharge } = me.own;
    const taken = fundTaken(me);
    if (!recharge.growthFundFlag) refuse();
    if (taken.includes(id)) refuse(-2);
    const row = modelData.getAllGrowthFunds().find(one => one.id === id);
    if (!row || me.level < row.needLevel) return refuse(-3);
    recharge.growthFundLog = [...taken, id].sort((a, b) => a - b).join(',');
    return { itemVoList: give(me, row.rewards) };
  },

  /** What a card pays each day. */
  getMonthCardReward(me, { id }, world) {
    const row = modelData.getChargesById(id) ?? refuse();
    const card = cardOf(row);
    const { recharge } = me.own;
    const end = recharge[`monthcard${card}EndTime`];
    // One for life has no end
    if (!end || (end !== 1 && end < world.seconds())) refuse();
    if (recharge[`monthcard${card}DailyFlag`]) refuse(-2);
    recharge[`monthcard${card}DailyFlag`] = 1;
    return { itemVoList: give(me, row.monthCardRewards ?? '') };
  },

  /** What a gift pays each day of its time. */
  getResGiftsReward(me, { id }, world) {
    const { recharge } = me.own;
    const { daily } = giftState(id, recharge, world.seconds());
    if (daily !== Claim.Ready) refuse(daily === Claim.Taken ? -2 : -1);
    recharge.resGiftLog = addId(recharge.resGiftLog, id, ',');
    return { itemVoList: give(me, modelData.getChargesById(id)?.monthCardRewards ?? '') };
  },

  /** What it brings once. */
  getResGiftsFirstReward(me, { id }, world) {
    const { recharge } = me.own;
    const { first } = giftState(id, recharge, world.seconds());
    if (first !== Claim.Ready) refuse(first === Claim.Taken ? -2 : -1);
    recharge.resGiftFirstLog = addId(recharge.resGiftFirstLog, id, ',');
    return { itemVoList: give(me, modelData.getChargesById(id)?.firstRewards ?? '') };
  },

  /** Diamonds that come back day by day. Events don't count them as spent. */
  buyDiamondInvest(me, _, world) {
    const price = configured(INVEST_PRICE);
    if (me.diamondInvestDay || me.vipLv < configured(INVEST_VIP)) refuse();
    if (me.diamond < price) refuse(SHORT);
    me.diamond -= price;
    me.own.invested = midnight(world.seconds());
    followInvestment(me, world.seconds());
    return undefined;
  },

  getDiamondInvestReward(me, { day }) {
    const row = modelData.getDiamondInvest()?.[day];
    if (!me.diamondInvestDay || !row) return refuse();
    const { state, rewards } = investedDay(me, row);
    if (state !== Claim.Ready) refuse(state === Claim.Taken ? -2 : -3);
    me.diamondInvestlog = takeDay(me, day);
    return { itemVoList: give(me, rewards) };
  },

  /** What a super fund pays for today. */
  getSuperFundReward(me, { type }, world) {
    const { recharge } = me.own;
    const fund = type === 2 ? 2 : 1;
    const { isRunning, pays, days } = fundState(recharge, fund, world.seconds());
    if (!isRunning) refuse();
    if (!pays) refuse(-2);
    const row = Object.values(modelData.getAllSuperFund() ?? {}).find(
      one => one.type === fund && one.days === days + 1,
    );
    recharge[`superFund${fund}Days`] = days + 1;
    recharge[`superFund${fund}DailyFlag`] = 1;
    return { itemVoList: give(me, row?.rewards ?? '') };
  },

  /** The diamonds that won stages have collected. */
  getInstanceGoldReward(me) {
    const { recharge } = me.own;
    if (me.vipLv < GOLD_VIP) refuse();
    if (!recharge.instanceGold) refuse(NOTHING_THERE);
    const num = recharge.instanceGold;
    recharge.instanceGoldSum += num;
    recharge.instanceGold = 0;
    return { itemVoList: [giveOne(me, DIAMONDS, num)] };
  },

  getBazaarExchangeInfo: me => ({
    bazaarExchangeVoList: Object.keys(cash).map(type => ({
      type: Number(type),
      count: runsToday(me, drawsOf(Number(type))),
    })),
  }),

  /** Diamonds for coins or heroes' experience: as much as the role's level allows, sometimes more. */
  bazaarExchange(me, { type, num }) {
    const { gives, limit, share } = cash[type] ?? refuse();
    const made = runsToday(me, drawsOf(type));
    const most = modelData.getVipItemByVipLv(me.vipLv)?.[limit] ?? 0;
    if (!(num >= 1) || made + num > most) refuse();
    payOne(me, DIAMONDS, cashPrice(costOf(type), made, num));
    countRun(me, drawsOf(type), num);
    const amount = Math.round(share * (modelData.getLvUpXmlInfo(me.level)?.bazaarCoin ?? 0));
    const critList = Array.from({ length: num }, () => oneOf(luck));
    return { critList, itemVoList: critList.map(times => giveOne(me, gives, times * amount)) };
  },
};
