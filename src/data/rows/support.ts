import type { AttrMap, BaseAttrs, ItemList, RateAttrs, Row, Thing } from './base';

/** Hero contract. */
export interface DeedRow extends Thing {
  group: number;
  desc: string;
  baseAttr: AttrMap;
  addAttr: AttrMap;
  allAdd: number;
  cardIcon: string;
  face: string;
  /** Highest level up to star 4. */
  maxLevel: number;
  /** Experience from level L to the next: `expParam` + `expParam2` × L. */
  expParam: number;
  expParam2: number;
}

export interface DeedEnhanceRow extends Row {
  xmlId: number;
  enhanceLevel: number;
  /** Spare cards that this level takes. */
  costNum: number;
  attr: AttrMap;
}

type Growth<T> = { [K in keyof T & string as `${K}Growth`]?: number };

/** One form of a pet; the base form's id is the pet's kind. */
export interface PetRow
  extends Row,
    BaseAttrs,
    RateAttrs,
    Growth<Required<BaseAttrs>>,
    Growth<Required<RateAttrs>> {
  name: string;
  /** Pet kind; its forms share it. */
  typeId: number;
  evoLevel: number;
  star: number;
  rarity: number;
  icon: string;
  image: string;
  model: number;
  type2: number;
  atkRng: number;
  face: string;
  battleName: string;
  occupation: number;
  atkSkill: number;
  inbornSkillId: number;
  /** Fragments that activate the pet, or evolve it into this form. */
  fragmentId: number;
  needNum: number;
  desc: string;
}

/** Key by quality grade and level. */
export interface PetLevelRow extends Row {
  star: number;
  level: number;
  /** Experience from the level below to this one. */
  levelUpExp: number;
}

export interface PetIntensifyRow extends Row, BaseAttrs {
  petId: number;
  intensifyLevel: number;
  /** Fragments, then coins. */
  cost: ItemList;
  allRate: number;
}

/** Pet bond; attribute columns are lists by star level, joined by "|". */
export interface PetPartnerRow extends Row {
  name: string;
  partner: number[];
  phyAtk?: string;
  magAtk?: string;
  phyDef?: string;
  magDef?: string;
  hpMax?: string;
}

export interface TalentRow extends Thing {
  desc: string;
  /** 0 all heroes, else their row. */
  target: number;
  parent: number[];
  unLockLevel: number;
  addAttr: AttrMap;
  param1Base?: number;
  param1Add?: number;
  param2Base?: number;
  param2Add?: number;
}

export interface TalentLevelRow extends Row {
  star: number;
  level: number;
  costNum: ItemList;
}

export interface MagicTrainRow extends Row {
  /** Tier 1 to 3. */
  type: number;
  level: number;
  atk: number;
  hp: number;
  douDef: number;
  costItem: ItemList;
  /** Skill points given on reaching this level. */
  point?: number;
}

export interface MagicTrainPointRow extends Thing {
  maxLevel: number;
  /** Skills that come first, and the level of this one that its followers ask for. */
  parent: number[];
  lockLevel: number;
  /** Value a level of the attribute `pName`. */
  accu: number;
  pName: string;
}

/** Sacrifice: type 1 heroes, 2 equipment. */
export interface FeteRow extends Row {
  type: number;
  lv: number;
  prop: AttrMap;
  reduceRage: number;
  cost: ItemList;
  cost2: ItemList;
}

export interface FeteMasterRow extends Row {
  lv: number;
  prop: AttrMap;
}
