/** A row of a static table; most rows repeat their key as `id`. */
export interface Row {
  id: number;
}

/** Attribute name → value: flat numbers, rates and percentages as fractions (0.05 is 5 %). */
export type AttrMap = Record<string, number>;

/** Item list as text: entries joined by ",", each `id_count` or `type_id_count`. */
export type ItemList = string;

/** What nearly everything that can be owned shows of itself. */
export interface Thing extends Row {
  name: string;
  /** Grade from 1; decides the frame's colour together with `rarity`. */
  star: number;
  rarity?: number;
  icon: string;
  /** Where it comes from: `ItemGetWays` ids joined by "|". */
  accesssType?: string;
}

/** The five base attributes as columns. */
export interface BaseAttrs {
  phyAtk?: number;
  magAtk?: number;
  phyDef?: number;
  magDef?: number;
  hpMax?: number;
}

/** Rates and rage as columns. */
export interface RateAttrs {
  hitRat?: number;
  evdRat?: number;
  crtRat?: number;
  atcRat?: number;
  addDmg?: number;
  subDmg?: number;
  rage?: number;
  skillAddDmg?: number;
  skillSubDmg?: number;
  crtDmg?: number;
  crtSubDmg?: number;
  parryRat?: number;
  refRat?: number;
}
