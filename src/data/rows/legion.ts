// Legions and cities: a feature adds the columns that it reads to its rows.
import type { ItemList, Row } from './base';

/** A city of a war's map. */
export interface CityRow extends Row {
  cityId: number;
  name: string;
  /** Where it stands, from the map's lower left corner: "320,480". */
  xy: string;
  /** 1 to 3, the capital. */
  territorialLevel: number;
  /** Score for who breaks it. */
  reward1: number;
  /** For an attack, and for each member once it is broken. */
  reward2: ItemList;
  reward3: ItemList;
  /** Who defends it: a row of `TeamNPCs`, and how strong they are. */
  bossArmy: number;
  power: number;
}

export type CityGiftRow = Row;

/** What a place on a ranking of a war gives: 1 of legions, 2 of players. */
export interface CityRankRow extends Row {
  type: number;
  fixReward: ItemList;
}

export interface CoalitionInvadedAwardRow extends Row {
  /** Ranks of players and of leagues, scores of players and of leagues. */
  type: 1 | 2 | 3 | 4;
  /** Places, as `brackets.ts` reads them; '' for a score. */
  ranking: string;
  needScore: number;
  award: ItemList;
}

/** A level of a legion. */
export interface CorpsRow extends Row {
  /** Members that it may have. */
  memberCount: number;
  /** Experience that leads to the next level. */
  groupExp: number;
  /** What is in the first lucky bag; each later one holds a fifth more. */
  bagReward: ItemList;
}

/** A boss that each member fights alone, stronger from one to the next. */
export interface CorpsBossRow extends Row {
  name: string;
  /** Who it is: a row of `TeamNPCs`. */
  bossTeamId: number;
  /** Role level for which it is made. */
  level: number;
  fixReward: ItemList;
}

/** A way to give something to the legion. */
export interface CorpsDonateRow extends Row {
  /** VIP level that allows it. */
  vip: number;
  /** What the legion gains, how far its boxes come, and what the giver earns. */
  exp: number;
  grade: number;
  contribution: number;
  /** `type_id_count`. */
  cost: string;
}

/** A box that a week's donations open, by the legion's level. */
export interface CorpsDonateRewardRow extends Row {
  lv: number;
  grade: number;
  fixedReward: string;
}

/** A boss that the whole legion fights; its chest is for every member. */
export interface CorpsDungeonRow extends Row {
  name: string;
  bossTeamId: number;
  fixReward: ItemList;
}

export interface CorpsLogRow extends Row {
  /** "$$" where values stand. */
  text: string;
}

/** What a post allows: 1 for yes. */
export interface CorpsPositionRow extends Row {
  name: string;
  status: number;
  /** So many members may hold it. */
  statusCount: number;
  audit: number;
  rename: number;
  dismissZL: number;
  setJoin: number;
  leave: number;
  giveLeader: number;
  giveZL: number;
  dismissLeader: number;
  donate: number;
  kick: number;
  dissolveGroup: number;
  guard: number;
  image: number;
}

export interface CorpsShopRow extends Row {
  /** `type_id_count`. */
  goods: string;
  price: string;
  showDiscount: number;
}

export type CrossCorpsBattleCityRow = CityRow;

export type CrossCorpsBattleCityRankRow = CityRankRow;

/** A notice (type 1) or declaration (2) to choose from. */
export interface LegionNoticeRow extends Row {
  type: number;
  /** Offered from that day of the server on. */
  serviceDay: number;
  value: string;
}

/** What it takes to recruit a hero, by the hero's id. */
export interface PoachHeroRow extends Row {
  titleLv: number;
  newName: string;
  /** Prestige of a try. */
  cost: number;
  /** In hundredths of a percent. */
  costChance: number;
  /** Shown until the title is reached. */
  openDes: string;
}
