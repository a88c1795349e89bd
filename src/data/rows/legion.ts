// Legions and cities: a feature adds the columns that it reads to its rows.
import type { Row } from './base';

export interface CityRow extends Row {
  name: string;
}

export type CityGiftRow = Row;

export interface CityRankRow extends Row {
  type: number;
}

export interface CoalitionInvadedAwardRow extends Row {
  type: number;
}

export type CorpsRow = Row;

export type CorpsBossRow = Row;

export type CorpsDonateRow = Row;

export interface CorpsDonateRewardRow extends Row {
  lv: number;
}

export type CorpsDungeonRow = Row;

export interface CorpsLogRow extends Row {
  text: string;
}

export interface CorpsPositionRow extends Row {
  name: string;
}

export interface CorpsShopRow extends Row {
  /** `type_id_count`. */
  goods: string;
  price: string;
  showDiscount: number;
}

export interface CrossCorpsBattleCityRow extends Row {
  name: string;
}

export interface CrossCorpsBattleCityRankRow extends Row {
  type: number;
}

export type LegionNoticeRow = Row;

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
