// Events and offers: a feature adds the columns that it reads to its rows.
import type { ItemList, Row } from './base';

export interface ActivityConfigRow extends Row {
  /** How hot the event is; 0 keeps it off the list of the hottest. */
  star: number;
}

export interface ActivityDiceRow extends Row {
  floor: [number, number];
  /** The place; 21 has the floor's great prize. */
  checkId: number;
  rewards: ItemList;
  /** As the list of great prizes shows it. */
  showReward: ItemList;
}

export interface ActivityDiceTaskRow extends Row {
  /** 1 free, 2 for the day's liveness, 3 for recharging. */
  type: number;
  needCharge: number;
  /** Dice. */
  rewards: number;
}

/** A gift that a group of players buys, or the box for all purchases together. */
export interface ActivityElevenRow extends Row {
  isBigBox: number;
  /** Its picture. */
  name: string;
  /** Money that it is worth, tenths that it costs of that, and money to pay. */
  value: number;
  discount: number;
  money: number;
  /** Players that the group needs. */
  people: number;
  reward: ItemList;
}

/** An offer of which more boxes open as more players buy it. */
export interface ActivityGrouponRow extends Row {
  vip: number;
  times: number;
  costItem: ItemList;
  /** Diamonds that it cost before. */
  oldCost: number;
  itemInfo: ItemList;
}

export interface ActivityGrouponBoxRow extends Row {
  /** Its offer, and how many must have bought that. */
  grouponId: number;
  needTimes: number;
  itemInfo: ItemList;
}

/** What a week of rewards has, by kind: logins, places, gifts, tasks, recharges. What `param`s mean is each kind's own. */
export interface SeasonRow extends Row {
  type: number;
  param: number;
  param1: number;
  param2: number;
  reward: ItemList;
  /** Of tasks. */
  taskname: string;
  desc: string;
  /** Of gifts: which charge pays for them, where several cost as much. */
  chargeType2: number;
}

export type ActivityMergerServerRow = SeasonRow;

export type ActivityNationalDayRow = SeasonRow;

export interface ActivityPermitRow extends Row {
  level: number;
  /** What the next level needs; 0 on the last one. */
  exp: number;
  /** For everybody, and for who has paid. */
  small: ItemList;
  big: ItemList;
}

export interface ActivityPermitChargeRow extends Row {
  money: number;
  reward: ItemList;
}

export interface ActivityPermitTaskRow extends Row {
  /** 1: of the day, 2: of the season. */
  label: number;
  desc: string;
  /** What it counts, which is also where it is done, and what that takes besides. */
  type: number;
  logicType: number;
  param: number;
  exp: number;
}

export interface BossCommingRow extends Row {
  show: number;
}

export interface BossCommingStageRow extends Row {
  groupId: number;
  stageName: string;
  showReward: ItemList;
  showPower: number;
  bossReward: ItemList;
}

/** A prize for who spends most. */
export interface SpendingRankRow extends Row {
  groupId: number;
  /** One place, or the first and the last of several. */
  ranking: number[];
  /** The least that gets it. */
  minNeed: number;
  award: ItemList;
}

export type ConsumeRankRow = SpendingRankRow;

export type ConsumeRankWingRow = SpendingRankRow;

/** A run of the festival: its tabs, and what its other tables have for it. */
export interface CrossActivityRow extends Row {
  /** Numbers of its tabs, joined by ",". */
  openActivity: string;
  /** The set of its rewards for recharging. */
  rechargeTotalIndex: number;
  /** Points and the hundredths that its gifts cost from there on: "0_100|100_90". */
  priceDiscount: string;
}

export interface CrossActivityBossRow extends Row {
  /** Money recharged in the festival. */
  needMoney: number;
  showHero: number;
  rewardShow: ItemList;
  /** Thousandths for each of these, joined by "|". */
  probability: string;
}

export interface CrossActivityDailyRewardRow extends Row {
  groupId: number;
  days: number;
  award: ItemList;
}

/** Goods that are there for some hours. */
export interface CrossActivityLimitBuyRow extends Row {
  itemInfo: ItemList;
  /** Diamonds, before and now. */
  oldCost: number;
  costNum: number;
  /** How many there are for all players, and for each. */
  allTimes: number;
  times: number;
  vip: number;
}

export interface CrossActivityPriceGiftRow extends Row {
  groupId: number;
  name: string;
  /** Diamonds, before the festival's points lower them. */
  price: number;
  award: ItemList;
}

export interface CrossActivityPriceTaskRow extends Row {
  describe: string;
  /** Points that it brings. */
  score: number;
  finishNum: number;
  logicType: number;
  logicParam: number;
}

export interface CrossActivityPriceTaskBoxRow extends Row {
  groupId: number;
  /** Points that open it. */
  need: number;
  award: ItemList;
}

export interface DiamondInvestRow extends Row {
  /** What the day brings on itself, and later. */
  nowReward: ItemList;
  oldReward: ItemList;
}

export interface ExchangeRow extends Row {
  cost: string;
}

export interface ExchangeActivityRow extends Row {
  type: number;
  /** The set of rows that it belongs to, and the event's day on which it is offered; 0 is every day. */
  group: number;
  days?: number;
  /** Role level and VIP level that it asks for. */
  lv: number;
  vip: number;
  /** How often it can be had. */
  times: number;
  costItem: ItemList;
  /** Diamonds that it cost before. */
  oldCost?: number;
  itemInfo: ItemList;
}

/** The beast of the festival. */
export interface FestivalBossRow extends Row {
  name: string;
}

export interface FestivalBossBoxRow extends Row {
  need: number;
  award: ItemList;
}

/** What a place among the beast's hunters earns. */
export interface FestivalBossRankRow extends Row {
  award: ItemList;
}

/** Sold for the tokens of the festival that runs. */
export interface FestivalBossShopRow extends Row {
  name: string;
  desc: string;
  itemInfo: ItemList;
  cost: number;
  times: number;
}

/** What an event of the welfare tab is about, in two lines joined by "|". */
export interface FestivalWelfareRow extends Row {
  actDes: string;
}

/** A pool that empties: what it holds, and the price of each draw in turn. */
export interface FlipCardRow extends Row {
  rewards: ItemList;
  costs: ItemList;
}

/** What an event's draws are paid with, for recharging. */
export interface FlipCardTaskRow extends Row {
  type: number;
  needCharge: number;
  rewards: ItemList;
}

export interface FlySkyGiftRow extends Row {
  reward: ItemList;
  name: string;
  oldPrice: number;
  price: number;
  /** Combat power that it adds, in ten thousands. */
  powerUp: number;
}

/** A run of a jackpot. */
export interface GambleRow extends Row {
  date: number;
  /** Its prizes, joined by "|". */
  bigShow: string;
  /** Of each prize: how often it is there, and in a hundredth of a percent how often it is drawn. */
  stock: number[];
  weight: number[];
  /** What a draw brings that hits none of them. */
  rest: ItemList;
}

/** A gift for who rises in the tournament of kings, to be bought for a while. */
export interface GeneralKingGiftRow extends Row {
  /** Seconds for which it is offered. */
  time: number;
  name: string;
  /** Rich text. */
  describe: string;
  /** Look of its card. */
  type: number;
  /** Tenths of the usual price; 0 for none. */
  discount: number;
  price: ItemList;
  /** How often it can be bought. */
  times: number;
  rewardItem: ItemList;
}

export interface GeneralKingRewardRow extends Row {
  /** 1 for the servers of those who rise, 2 for the last eight. */
  type: number;
  /** Stage to which somebody has risen. */
  param: number;
  reward: ItemList;
}

/** What the gods race rewards and sells. */
export interface GodsActivityRow extends Row {
  /** 1 points, 2 shop, 3 paid, 4 spent, 5 gifts for money, 6 a look at these, 7 boxes for buying them, 8 gifts of a day. */
  type: number;
  /** What it asks for; how often it can be bought; its day; or which charge it is. */
  param: number;
  /** Phase in which it holds. */
  date: number;
  /** Theme of the phase: 1 enchanted gear, 2 runes, 3 magic patterns. */
  activityType: number;
  reward: ItemList;
  /** VIP level of a good; of a day's gift how many there are for all players. */
  vip?: number;
  price?: number;
  /** Of a day's gift which charge it is. */
  oldPrice?: number;
  disCount?: number;
  /** What a gift for money is called. */
  name?: string;
}

/** What the growth fund pays at a level. */
export interface GrowthFundRow extends Row {
  needLevel: number;
  rewards: ItemList;
}

/** What a stage of the tournament is called, by its number. */
export interface HeroKingComTittleRow extends Row {
  /** The bouts that are decided when it ends. */
  title2: string;
  /** While their results are computed. */
  title3: string;
  /** Beside its count-down. */
  title4: string;
}

export interface InnRewardActivityRow extends Row {
  type: number;
  /** What is asked for, in words. */
  des: string;
  /** Draws. */
  needTimes: number;
  rewards: ItemList;
}

export type LevelGiftRow = Row;

export interface LimitActivityConfigRow extends Row {
  icon: string;
  desc: string;
  order: number;
  name: string;
  crossServer: number;
}

/** What can happen while exploring; one that lasts waits until `endTime` of its record. */
export interface LookforRow extends Row {
  /** 1 bandits who three players beat together, 2 and 4 offers. */
  eventType: number;
  /** Its name, which also picks the picture. */
  eventIcon: string;
  eventDesc: string;
  rewards: ItemList;
  /** Price of an offer. */
  cost: ItemList;
}

/** A place to explore. */
export interface LookforShowRow extends Row {
  type: number;
  titleLimit: number;
  /** Shown until then. */
  title: string;
  /** What can be found there. */
  show: ItemList;
}

export interface LoopGiftRow extends Row {
  price: number;
  oldPrice: number;
  powerUp: number;
  reward: ItemList;
  order: number;
  level: number;
}

export interface LuckyRouletteRow extends Row {
  type: number;
  /** How often it is drawn; of a reward for points: what it asks for. */
  weight?: number;
  reward: string;
}

/** What is exchanged for things of the bag, so often a day. */
export interface MagicShopRow extends Row {
  needVipLv: number;
  dailyQuota: number;
  cost: ItemList;
  reward: ItemList;
}

/** A roll for diamonds, by its number: what it costs, and the most that it can bring. */
export interface MamonActivityRow extends Row {
  cost: number;
  maxReward: number;
  /** What must have been paid in the event; 0 for those that are there from the beginning. */
  needCharge: number;
}

/** For telling friends of the holiday so often. */
export interface NationaldayShareRow extends Row {
  reward: ItemList;
  /** Its things shine. */
  show: boolean;
}

/** What an event exchanges for its own tokens. */
export interface NationnaldayShopRow extends Row {
  type: number;
  /** Phase of the event in which it holds, where that has any. */
  date: number;
  cost: ItemList;
  itemInfo: ItemList;
  times: number;
  /** On the event's page, of the first row: what there is to be had. */
  itemshow: ItemList;
}

/** What players choose from for their box of nine. */
export interface NineGiftRow extends Row {
  /** Tier, and how many are chosen from it. */
  type: number;
  max: number;
  date: number;
  reward: ItemList;
}

export interface OnlineTurnRow extends Row {
  /** Seconds to wait after the draw before. */
  time: number;
  /** What lies on the wheel, in the order of its places. */
  reward: ItemList;
}

export interface OpenRankRow extends Row {
  days: number;
  /** -1 for all who have `minValue` and no place of their own. */
  rank: number;
  minValue: number;
  logicType: number;
  award: ItemList;
}

export interface OpenRankNamesRow extends Row {
  name: string;
  desc: string;
}

export type PrizeClawRow = GambleRow;

/** A card of the puzzle (type 1), or a box for a row or column of them. */
export interface PuzzleActivityTaskRow extends Row {
  type: number;
  describe: string;
  finishNum: number;
  /** The piece of the picture on a card; 0 for a box. */
  num: number;
  /** A box has none: its `logicParam` names the pieces that it asks for. */
  logicType: number;
  logicParam: number | string;
  award: ItemList;
  /** The run of the festival that has it; 0 for all. */
  groupId: number;
}

export interface RechargeActivityRow extends Row {
  type: number;
  channel?: string;
  /** The set of rows that it belongs to. */
  index: number;
  /** Money recharged, or days. */
  needCharge: number;
  /** Diamonds spent, where spending counts too. */
  needConsume?: number;
  times: number;
  rewards: ItemList;
  /** Of a pack: its name, a word of praise, what it cost before, and which of the charges for its price it is. */
  des1?: string;
  des?: string;
  oldPrice?: number;
  chargeType2?: number;
}

export type RechargeRankRow = SpendingRankRow;

export interface RecruitActivityRow extends Row {
  desc: string;
  costTen: number;
}

export interface RecruitActivityBoxRow extends Row {
  type: number;
  need: number;
  reward: ItemList;
}

export interface RecruitActivityDropRow extends Row {
  showRewards: ItemList;
  showRewards2: ItemList;
  /** How often each of them is drawn, where they stand in a ring. */
  weights?: readonly number[];
  shopIndex: number;
}

export interface RecruitActivityShopRow extends Row {
  type: number;
  shopIndex: number;
  itemInfo: string;
  /** A thing, or points. */
  costItem: string;
  costScore?: number;
  times: number;
}

/** A task of a role's first days: its day, and its page among that day's four. */
export interface SevendayRow extends Row {
  days: number;
  index: number;
  describe: string;
  award: ItemList;
  logicType: number;
  logicParam: number | string;
  finishNum: number;
}

export interface SevendayNameRow extends Row {
  name: string;
}

/** A day of signing in by its number, or a box for so many days: 1007, 1014 … */
export interface SignInRewardRow extends Row {
  rewards: ItemList;
  /** VIP level from which it counts double; 0 for none. */
  doubleVipLv: number;
}

export interface SkyDragonTaskRow extends Row {
  type: number;
  parm: number;
  rewards: number;
}

/** A wheel of eight prizes, and the group of its tasks. */
export interface SpecialTurnRow extends Row {
  taskType: number;
  reward: ItemList;
  /** How often each is drawn, joined by "_". */
  weight: string;
}

export interface SpecialTurnTaskRow extends Row {
  type: number;
  order: number;
  /** Money recharged. */
  parm: number;
}

export interface SuperFundRow extends Row {
  /** The fund, 1 or 2. */
  type: number;
  days: number;
  rewards: ItemList;
  /** 1 for days that are shown before it is bought. */
  isPreView: number;
}

export interface SuperRechargeDayRow extends Row {
  groupId: number;
  days: number;
  rewards: ItemList;
}

export interface SuperStoneShopRow extends Row {
  /** The set that it belongs to, and whether it is offered for a day (1) or a week (2). */
  shopIndex: number;
  type: number;
  /** Diamonds, then holy stones. */
  costItem: ItemList;
  itemInfo: ItemList;
  times: number;
}

export interface TalentRewardRow extends Row {
  date: number;
  heroIdList: number[];
  multiple: number;
  weight: number;
}

/** A prize and how often it is drawn, or a box (type 2) and the points that open it. */
export interface ThreeCountriesRow extends Row {
  type: number;
  scorc: number;
  weight: number;
  reward: ItemList;
}

export interface TitleGiftRow extends Row {
  titleId: number;
  date: number;
  /** VIP level from which it can be bought. */
  vip: number;
  name: string;
  rewardItem: ItemList;
}

export interface VipLimitBuyRow extends Row {
  price: number;
  /** The first one is the best. */
  item: ItemList;
}

export interface VipLimitBuyDrawRow extends Row {
  /** Money that must have been spent. */
  price: number;
  item: ItemList;
  /** "1" for each thing that stands out. */
  show: string;
}

export interface VipSupplyGiftRow extends Omit<FlySkyGiftRow, 'name'> {
  /** Picture and quality of the pack, from 1. */
  type: number;
}

export interface ZeroGiftRow extends Row {
  name: string;
  /** The server's day from which it can be bought, and for how many days. */
  openDays: number;
  lastDays: number;
  /** Diamonds paid, and those that come back. */
  costItems: ItemList;
  returnItems: ItemList;
  rewardItem: ItemList;
  /** Rewards in a glow, by their place. */
  indexList: string;
}
