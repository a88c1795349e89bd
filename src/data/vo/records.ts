/** What the value objects read of the server's records. Rewards and previews carry only some of the fields. */

export interface ItemRecord {
  itemId: number;
  num?: number;
  gainTime?: number;
}

export interface GeneralRecord {
  id?: number;
  generalXmlId: number;
  level?: number;
  status?: number;
  exp?: number;
  intensifyLevel?: number;
  reincarnateLevel?: number;
  skillLevel?: number[];
  awakenLevel?: number;
  troopEquipLevel?: number[];
  talentLevel?: number;
  num?: number;
  shieldLv?: number;
  starForceBead?: number[];
  magicSkillLv?: number;
}

export interface EquipmentRecord {
  id?: number;
  equipmentId: number;
  level?: number;
  status?: number;
  breachLevel?: number;
  enchantLevel?: number;
  num?: number;
  cost?: number;
  enchantmentLv?: number;
  enchantmentExp?: number;
}

/** Gems, magic, dragon balls, matrix stones, runes, relics, magic weapons and contracts. */
export interface GearRecord {
  id?: number;
  xmlId: number;
  status?: number;
  num?: number;
  type?: number;
  level?: number;
}

export interface RuneRecord extends GearRecord {
  exp?: number;
  enhanceLevel?: number;
  enchantmentLv?: number;
  enchantmentExp?: number;
}

export interface RelicRecord extends GearRecord {
  enchantLevel?: number;
}

export interface DragonBallRecord extends GearRecord {
  enhanceLevel?: number;
}

export interface MatrixStoneRecord extends GearRecord {
  secondaryAttr1?: number;
}

export interface MagicWeaponRecord extends GearRecord {
  /** Washed attributes: "name:quality:value", joined by commas. */
  magicWeaponPropAttr?: string;
}

export interface ContractRecord extends GearRecord {
  enhanceLevel?: number;
}

export interface TalentRecord {
  talentId: number;
  level?: number;
}

export interface PetRecord {
  petId: number;
  level?: number;
  exp?: number;
  intensifyLevel?: number;
  evoLevel?: number;
  dragoBallList?: number[];
}

export interface StanceRecord {
  location: number;
  generalId?: number;
  equipment?: number[];
  gem?: number[];
  rune?: number[];
  formation?: number;
  relic?: number;
  battlePartner?: number[];
  magic?: number[];
  gemSoul?: number[];
  magicWeapon?: number;
}

/** One hero of another player's team, with all that it wears. */
export interface BattleGeneralRecord {
  generalVo: GeneralRecord;
  location?: number;
  formation?: number;
  equipmentVoList?: EquipmentRecord[];
  runeVoList?: RuneRecord[];
  gemVoList?: GearRecord[];
  relic?: RelicRecord;
  fightPartner?: GeneralRecord[];
  battlePartnerLocation?: number[];
  magicList?: GearRecord[];
  gemSoulArray?: number[];
  magicWeapon?: MagicWeaponRecord;
}

/** Another player's team. */
export interface TeamRecord {
  teamId?: number;
  title?: number;
  lv?: number;
  heroFeteLv?: number;
  equipFeteLv?: number;
  battleGeneralObjList?: BattleGeneralRecord[];
  helpGeneralVoList?: GeneralRecord[];
  helpGeneralLocation?: number[];
  aideHeroVoList?: GeneralRecord[];
  talentList?: TalentRecord[];
  deedList?: ContractRecord[];
  petList?: PetRecord[];
  petPartnerIds?: number[];
  matrixStoneList?: MatrixStoneRecord[];
  matrixStonePositionId?: number[];
  dragonBallList?: DragonBallRecord[];
  playerTitle?: number;
  magicTrainInfo?: MagicTrainRecord;
}

/** State of the magic school. */
export interface MagicTrainRecord {
  lowLevel?: number;
  middleLevel?: number;
  highLevel?: number;
  point?: number;
  medal?: string;
}
