import type { AttrMap, ItemList, Row } from './base';

/** Tuning value; each reader splits its text itself. */
export interface ConfigRow extends Row {
  value: string;
}

/** Key: role level, one row each without gaps. */
export interface PlayerLevelRow extends Row {
  roleLevel: number;
  /** Experience to the next level. */
  levelUpExp: number;
  /** `type_id_count`: coins for raising a skill from this level. */
  skillExpend: string;
  levyTimesLimit: number;
  prestigeMax: number;
  /** Coins a draw of the bazaar. */
  bazaarCoin: number;
}

export interface VipRow extends Row {
  /** Recharge needed for this level. */
  rexp: number;
  buyMoppingTimes: number;
  buyLevyTokenTimes: number;
  emblemBackpack: number;
  coinsLimit: number;
  heroExpLimit: number;
  desc: string;
  /** The level's gift: what it holds, its price in diamonds, the one crossed out, and its picture. */
  superReward: ItemList;
  superPrice: number;
  superOldPrice: number;
  icon: string;
  /** What the level brings each day. */
  vipDailyGift?: ItemList;
  /** Privileges: ids of `Languages` joined by "|". */
  languageId: string;
  [column: string]: number | string | undefined;
}

/** Officer title, the role's own rank. */
export interface TitleRow extends Row {
  name: string;
  name2: string;
  icon: string;
  titleRank: number;
  /** Number drawn beside the name, 0 for none. */
  starNum: number;
  desStr: string;
  /** Privileges, a line each. */
  decList: string[];
  /** `Tasks` ids joined by "|", at most six. */
  taskCondition: string;
  /** Daily salary. */
  award: ItemList;
  effect: AttrMap;
}

export interface TaskRow extends Row {
  type: number;
  /** What is counted. */
  logicType: number;
  logicParam: number | string;
  finishNum: number;
  describe: string;
  award: ItemList;
  /** Liveness points paid on claim. */
  activityValue: number;
  icon: string;
  order: number;
  days?: number;
  officerMidHint?: string;
}

/** Game function; also stands among the tasks, as type 3. */
export interface FunctionOpenRow extends Row {
  /** Role level, server day and title from which it is open. */
  finishNum: number;
  days: number;
  titles: number;
  /** Its name. */
  describe: string;
  unlock: string;
  /** 1: announced on level-up. */
  show: number;
  icon: string;
  openDescribe: string;
  award: ItemList;
  type?: number;
  activityValue?: number;
  order?: number;
}

export interface TimeLimitTaskRow extends Row {
  /** Title to reach. */
  finishNum: number;
  /** Seconds from its beginning. */
  timeLimit: number;
  icon: string;
  award: ItemList;
}

export interface ChargeRow extends Row {
  buyType: number;
  /** Name of the sales channel, "default" for all others. */
  channel: string;
  price: number;
  name: string;
  productId: string;
  icon: string;
  /** Diamonds, and the bonus of a doubled purchase. */
  firstNum: number;
  extra: number;
  /** Diamonds of the first payment, and what it brings on top; 0 where it can't be the first. */
  itemNum: number;
  firstFour: number;
  order: number;
  quickParam?: number;
  type2?: number;
  monthCardRewards?: ItemList;
  /** Hours on sale. */
  timeLimit?: number;
  /** Days that it lasts. */
  resDays?: number;
  // Gifts that pay day by day: what comes at once, by which key others lead to it, and for whom it is listed
  firstRewards?: ItemList;
  oldPrice?: number;
  giftOneId?: number;
  days?: number;
  levelLimits?: number;
}

export interface ShopRow extends Row {
  shopType: number;
  itemType: number;
  itemId: number;
  num: number;
  /** Currency and amount, `id_count`. */
  price: string;
  oldCost: string;
  order: number;
  /** Purchases allowed, 0 for no limit. */
  quota: number;
  hotSale: number;
  stars: number;
  daysStart?: number;
  daysEnd?: number;
  vipCount?: number;
  vipCountLevel?: number;
  /** On the first row of a type: the function that opens the shop. */
  functionID?: number;
  siegePoints?: number;
  power?: number;
}

export interface PlayerTitleRow extends Row {
  name: string;
  attr: number;
  resUrl: string;
}

export interface ItemGetWayRow extends Row {
  name: string;
  desc: string;
  icon: string;
}

export interface StrongerRow extends Row {
  /** 1 growing stronger, 2 where to get materials. */
  type: number;
  /** Name of its category. */
  group: string;
  name: string;
  desc: string;
  icon: string;
  priority: number;
  jump: number;
  accesssType: number;
}

export interface NameRow extends Row {
  f: string;
  m: string;
  l: string;
}

/** Text with "$$" where a number goes. */
export interface LanguageRow extends Row {
  value: string;
}

export interface MsgTemplateRow extends Row {
  /** Pieces between which the parameters stand. */
  value: string[];
  broadcast: number;
  priority: number;
}

export interface GameLogRow extends Row {
  value: string[];
}

export interface MailRow extends Row {
  title: string;
  title2: string;
  value: string;
}

export interface SubscribeRow extends Row {
  templateId?: string;
}

/** Reward box of the collection. */
export interface FieldGuideRow extends Row {
  /** 1 heroes, 2 equipment, 3 relics, 4 magic weapons. */
  type: number;
  needNum: number;
  reward: ItemList;
}

export interface ExperienceRow extends Row {
  type: number;
  icon: string;
  functionOpenId: number;
}

export interface RecruitRow extends Row {
  type: number;
  xmlId: number;
}

export interface TeamRecommendRow extends Row {
  name: string;
  generalId: number[];
  desc: string[];
  accessWay: string[];
  /** For each hero of it that the player has, and for all five. */
  singleReward: ItemList;
  collectionReward: ItemList;
}

export interface AdvertisingRow extends Row {
  num: number;
}
