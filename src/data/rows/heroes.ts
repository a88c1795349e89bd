import type { AttrMap, BaseAttrs, ItemList, RateAttrs, Row } from './base';

export interface GeneralRow extends Row, BaseAttrs, RateAttrs {
  name: string;
  /** Portrait; heroes have no `icon`. */
  image: string;
  /** `Models` id. */
  model: number;
  star: number;
  rarity: number;
  /** Order among heroes of one star and rarity. */
  rare: number;
  /** Grade shown by badge and name colour. */
  generalRank: number;
  /** The hero that this row is a changed form of; its own id otherwise. */
  srcId: number;
  gender: number;
  /** 1 physical, 2 magic. */
  type1: number;
  /** 1 front, 2 middle, 3 back row. */
  type2: number;
  /** `Occupations` id. */
  occupation: number;
  /** `TroopTypes` id. */
  corps: number;
  /** Reach of a ranged hero, in points. */
  atkRng: number;
  /** Versus picture below "Face/"; empty for none. */
  face: string;
  /** Name plate picture of the versus scene. */
  battleName: string;
  desc: string;
  phyAtkGrow?: number;
  magAtkGrow?: number;
  phyDefGrow?: number;
  magDefGrow?: number;
  hpMaxGrow?: number;
  /** `Skills` ids of the six slots, 0 for none. */
  inbornSkillId: number[];
  /** `Skills` id of the plain blow. */
  atkSkill: number;
  /** `Partners` ids: four heroes first, then equipment. */
  partner: number[];
  /** `FightFriends` ids of the six partner places, 0 for none. */
  fightFriend: number[];
  /** Days of the server's life in which the catalogue shows the hero. */
  daysStart: number;
  daysEnd: number;
  /** Order in the catalogue, highest first. */
  spsort: number;
  sortPriority: number;
  /** Set on heroes that go before all others in lists. */
  useFlag?: number;
  decompose: ItemList;
  accesssType?: string;
}

/** Key: level + 200 × (star − 2). */
export interface GeneralLevelRow extends Row {
  star: number;
  level: number;
  /** Hero experience from this level to the next. */
  levelUpExp: number;
  tpMax: number;
}

export interface GeneralIntensifyRow extends Row {
  star: number;
  /** Absent on rows for heroes without a rarity. */
  rarity?: number;
  /** 10 × reincarnation + advancement. */
  intensifyLevel: number;
  /** Factor on the hero's basic attributes. */
  intensifyGrow: number;
  ratio: number;
  /** Exponent of `ratio`, 0 for none. */
  intensifyLevel_2: number;
  /** What reaching this level takes: coins first; a second item stands in for the spare hero. */
  needItems: ItemList;
  returnRewardItems: ItemList;
  /** Share that an assistant gives to the whole team; the second for changed forms. */
  helpAllAdd: number;
  helpAllAdd2: number;
}

export interface GeneralAwakenRow extends Row {
  heroId: number;
  grade: number;
  cost: ItemList;
  /** Spare copies needed. */
  consume: number;
  needIntensifyLv: number;
  /** Attribute ids and their values, joined by ",". */
  type: string;
  value: string;
  allEffect: number;
  describe: string;
  downGain: ItemList;
}

export interface GeneralTalentRow extends Row {
  talentGrow: number;
  rage?: number;
}

/** Key: shield level from 0. */
export interface GeneralShieldRow extends Row {
  /** Running count of bead steps. */
  consume: number;
  /** Fill of the energy ball within the present step, 0 to 4. */
  grade: number;
  /** "0" for none. */
  cost: ItemList;
  levelLimit: number;
  /** What the shield adds to the life that power is counted from. */
  maxValue: number;
  /** Damage it takes, in hundredths of a percent. */
  shieldRate: number;
  /** Stage number shown, and what star power asks for. */
  heroId: number;
}

export interface GeneralAidePropRow extends Row {
  heroId: number;
  awakenLv: number;
  aideAllEffect: number;
}

/** Place of an aide; ids run from 1 without gaps. */
export interface GeneralAideSiteRow extends Row {
  /** All must hold: `c` 1 role level `p1`, else `p2` heroes of rank 7 and rarity `p1`. */
  condition: { c: number; p1: number; p2?: number }[];
  desc: string;
}

/** Bond: a bonus while a hero or a piece of equipment is with the hero. */
export interface PartnerRow extends Row {
  name: string;
  /** 1 hero, 2 equipment. */
  type: number;
  /** Source id of the partner. */
  partner: number;
  effect: AttrMap;
}

export interface FightFriendRow extends Row {
  name: string;
  partner: number;
  effectStr: string;
  baseAttr: AttrMap;
  attr1: AttrMap;
  attr2: AttrMap;
  attr3: AttrMap;
}

export interface StarPowerRow extends Row {
  rarity: number;
  location: number;
  level: number;
  /** Conditions `type_value` joined by "|", empty for none. */
  unlock: string;
  compound: ItemList;
  attr: AttrMap;
  allEffect: number;
}

export interface StarPowerNameRow extends Row {
  name: string;
  icon: string;
}

/** Key: emblem level from 0. */
export interface EmblemLevelRow extends Row, BaseAttrs {
  cost: ItemList;
}

export interface MagicSkillLevelRow extends Row {
  name: string;
  skillValue: number;
  cost: ItemList;
  needEnhanceLv: number;
}

export interface SeeGeneralRow extends Row {
  openDays: number[];
  heroIds: number[];
  /** First and last day on which each hero can be had. */
  getList: [number, number][];
}

export interface TroopRow extends Row {
  name: string;
  tpMax: number;
}

export interface TroopTypeRow extends Row {
  name: string;
  /** `TroopEquips` equipment ids of the four places, joined by ",". */
  equip: string;
  troops: string;
}

export interface TroopEquipRow extends Row {
  equipId: number;
  level: number;
  name: string;
}
