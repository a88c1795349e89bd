import type { AttrMap, BaseAttrs, ItemList, Row, Thing } from './base';

export interface ItemRow extends Thing {
  desc: string;
  /** Same path as `icon`. */
  resUrl: string;
  /** Frame colour, 1 to 7. */
  borderColor: number;
  type: number;
  type2?: number;
  /** What using it does: 200 emblem fragment, 8 melting card, 6 pet food, 2 rune experience … */
  useEffect: number;
  /** Value of the use, as text. */
  usePara: string;
  /** 1: has a use button; such things go first in lists. */
  useFlag: number;
  needPlayerLevel?: number;
  needVipLv?: number;
  /** Seconds it lasts after it was gained, 0 for ever. */
  validity: number;
  /** Date before which it cannot be used. */
  usableTime?: string;
  discard?: number;
  showOrder: number;
  /** `ItemGetWays` ids joined by "|". */
  accesssType: string;
}

export interface EquipmentRow extends Thing, BaseAttrs {
  resUrl: string;
  /** 1 weapon, 2 armour, 3 helmet, 4 shoes, 5 cuff, 6 ring. */
  type: number;
  rarity: number;
  rare: number;
  srcId: number;
  /** `EquipSuits` id, 0 for none. */
  suitId: number;
  phyAtkEg?: number;
  magAtkEg?: number;
  phyDefEg?: number;
  magDefEg?: number;
  hpMaxEg?: number;
  needOfficerLv: number;
  sortPriority: number;
  spsort: number;
  /** 1: no longer given out. */
  outOfPrint: number;
  desc: string;
  decompose: ItemList;
  useFlag?: number;
}

/** Key: level. */
export interface EquipmentStrengtheningCostRow extends Row {
  twoStarCost: number;
  threeStarCost: number;
  fourStarCost: number;
  fiveStarCost: number;
  sixStarCost: number;
  sevenStarCost: number;
}

/** Refining step of all equipment of one star. */
export interface EquipmentStrengtheningRow extends Row {
  star: number;
  level: number;
  ratio: number;
  allAttr: number;
  /** Entries `type_id_count`. */
  material: ItemList;
  decompose: ItemList;
}

export interface EquipBreachRow extends Row {
  equipId: number;
  grade: number;
  name: string;
  cost: ItemList;
  /** Spare pieces of the same kind. */
  consume: number;
  type: string;
  value: string;
  allEffect: number;
  downGain: ItemList;
}

export interface EquipEnchantmentRow extends Row {
  equipXmlId: number;
  level: number;
  needExp: number;
  /** Set on levels that take materials instead of experience. */
  needMaterials: ItemList;
  prop: AttrMap;
  name?: string;
}

export interface EquipMasterRow extends Row {
  level: number;
  /** Level that all six pieces need. */
  equipLevel: number;
  effect: AttrMap;
}

export interface EquipEnchantmentMasterRow extends Row {
  level: number;
  prop: AttrMap;
}

export interface EquipSuitRow extends Row {
  name: string;
  /** Pieces needed and what they give. */
  effect: [number, AttrMap][];
}

export interface GemRow extends Thing {
  /** 1 attack, 2 physical defence, 3 magic defence, 4 life, 5 rage. */
  gemType: number;
  level: number;
  score: number;
  /** Attribute ids and values, joined by ",". */
  attribute: string | number;
  value: string;
  allProp: number;
  desc: string;
  decompose?: ItemList;
}

export interface GemSoulRow extends Row {
  location: number;
  level: number;
  /** Id of the next level's row, 0 at the top. */
  nextLevelId: number;
  cost: ItemList;
  prop: AttrMap;
  name: string;
  icon: string;
}

export interface RuneRow extends Thing {
  rarity: number;
  /** Attribute ids joined by ","; `initValue` and `grow` run beside them. */
  attribute: string;
  initValue: string;
  grow: string;
  allAttrBase: number;
  allAttrGrow: number;
  /** Experience it gives when fed, 0 for none. */
  offerExp: number;
  desc: string;
  decompose: ItemList;
}

export interface RuneLevelRow extends Row {
  star: number;
  level: number;
  /** Experience to the next level, 0 on the last. */
  cost: number;
}

export interface RuneEnhanceRow extends Row {
  xmlId: number;
  grade: number;
  /** Runes that the next grade takes, 0 on the last. */
  consume: number;
  cost: ItemList;
  value: string;
  allAttr: number;
}

export interface RuneEnchantmentRow extends Row {
  runeXmlId: number;
  level: number;
  needExp: number;
  needMaterials: ItemList;
  prop: AttrMap;
}

export interface RelicRow extends Thing {
  rarity: number;
  grade: number;
  desc: string;
  srcId: number;
  allAdd: number;
  baseProp: AttrMap;
  growProp: AttrMap;
  /** Source id of the hero it favours, 0 for none. */
  fetterHero: number;
  partnerProp: AttrMap;
  partnerGrowProp: AttrMap;
  expParam: number;
  expParam2: number;
  decompose: ItemList;
}

/** Row k (from 0) is the step from advancement k to k + 1. */
export interface RelicEnhanceRow extends Row {
  cost: ItemList;
  /** Copies of the relic that the step takes. */
  consume: number;
  downGain: ItemList;
  downGainNum: number;
}

export interface MagicWeaponRow extends Thing {
  rarity: number;
  desc: string;
  /** `Skills` id from star 7, 0 below. */
  skillId: number;
  /** Lowest and highest yield of chips, joined by ",". */
  decompose: string;
}

export interface MagicWeaponEnhanceRow extends Row {
  star: number;
  level: number;
  phyAtk: number;
  phyMagDef: number;
  hpMax: number;
  /** Wash places open at this level. */
  propAttrNum: number;
  /** Chance in percent that reaching this level opens one more, 0 for none. */
  clear: number;
  /** Stones that a wash of the place takes which this level opens: for another value, for another attribute. */
  clearCostLow: number;
  clearCostHigh: number;
  /** Diamonds and chips to the next level. */
  levelCostDem: number;
  levelCostChip: number;
  skillLevel: number;
}

export interface MagicWeaponClearRow extends Row {
  /** Attribute name. */
  name: string;
  star: number;
  max: number;
}

export interface MagicRow extends Thing {
  /** Kind 1 to 4; a hero wears one of each. */
  type: number;
  level: number;
  attr: AttrMap;
}

export interface DragonBallRow extends Thing {
  rarity: number;
  type: number;
  attr: AttrMap;
  decompose: ItemList;
}

export interface DragonBallEnhanceRow extends Row {
  xmlId: number;
  enhanceLevel: number;
  attr: AttrMap;
  cost: ItemList;
  needSameNum: number;
}

export interface DragonBallLocationRow extends Row {
  needStar: number;
  needEnhanceLv: number;
}

export interface MatrixStoneRow extends Thing {
  title: string;
  level: number;
  prop: AttrMap;
  /** Part of a melting's success rate, in hundredths of a percent. */
  change: number;
  /** What breaking a melted stone may bring besides its two stones; "0" for nothing. */
  show: ItemList;
}

export interface MatrixMasterRow extends Row {
  name: string;
  description: string;
  prop: AttrMap;
}

/** What joining pieces of one star costs. Ids 1 to 5 heroes, 6 to 10 equipment. */
export interface CompoundRow extends Row {
  type: number;
  star: number;
  compoundExpend: number;
  needNum?: number;
  xmlId?: number;
}

export interface DecomposeRow extends Row {
  type: number;
  star: number;
  cost: ItemList;
}
