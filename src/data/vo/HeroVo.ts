import ItemXmlId from '~/data/ItemXmlId';
import { copyOf } from '~/data/kit/copyOf';
import { type Amount, Costs } from '~/data/kit/costs';
import { perRow } from '~/data/kit/perRow';
import { readIds } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { ConfigRow, GeneralRow, TroopEquipRow, TroopRow } from '~/data/rows';
import { owner } from './owner';
import type { GeneralRecord } from './records';
import { reincarnationPrefix } from './reincarnation';
import { conditionHolds } from './starPowerConditions';

const skillSlots = 6;
const troopSlots = 4;
const beadPlaces = 11;
/** Only heroes of this star have star power. */
const starPowerStar = 7;

/** Titles that open the skills. */
const titlesOf = perRow((row: ConfigRow) => readIds(row.value));

/** One hero of a player, or one shown from the tables alone. */
export default class HeroVo {
  id = 0;
  xmlId!: number;
  xmlInfo!: GeneralRow;
  /** The hero that changed forms have in common. */
  srcId = 0;
  LV = 1;
  /** 0 free, 1 formation, 2 assistant, 3 partner, 4 aide. */
  status = 0;
  exp = 0;
  /** Advancement within the present reincarnation. */
  intensifyLevel = 0;
  /** Each reincarnation counts as ten advancements. */
  reincarnateLevel = 0;
  skillLevel: number[] = [];
  awakenLevel = 0;
  troopEquipLevel: number[] = [];
  talentLevel = 0;
  /** So many equal heroes stand in this entry. */
  num = 1;
  shieldLv = 0;
  starForceBead: number[] = Array(beadPlaces).fill(0);
  magicSkillLv = 0;

  /** With a table id: the hero as it is when fresh, for previews. */
  constructor(xmlId?: number) {
    if (xmlId === undefined) return;
    this.setKind(xmlId);
    this.skillLevel = Array(skillSlots).fill(1);
    this.troopEquipLevel = Array(troopSlots).fill(0);
  }

  init(record: GeneralRecord): void {
    this.id = record.id ?? 0;
    this.setKind(record.generalXmlId);
    this.updateData(record);
  }

  updateData(record: GeneralRecord): void {
    this.LV = record.level ?? 1;
    this.status = record.status ?? 0;
    this.exp = record.exp ?? 0;
    this.intensifyLevel = record.intensifyLevel ?? 0;
    this.reincarnateLevel = record.reincarnateLevel ?? 0;
    this.awakenLevel = record.awakenLevel ?? 0;
    this.troopEquipLevel = [...(record.troopEquipLevel ?? [])];
    this.talentLevel = record.talentLevel ?? 0;
    this.num = record.num || 1;
    this.shieldLv = record.shieldLv ?? 0;
    this.magicSkillLv = record.magicSkillLv ?? 0;
    // An empty list was not sent
    if (record.skillLevel?.length) this.skillLevel = [...record.skillLevel];
    if (record.starForceBead?.length) this.starForceBead = [...record.starForceBead];
  }

  private setKind(xmlId: number): void {
    this.xmlId = xmlId;
    this.xmlInfo = modelData.getHeroXmlInfo(xmlId)!;
    this.srcId = this.xmlInfo?.srcId || xmlId;
  }

  copy(): HeroVo {
    return copyOf(this);
  }

  /** Never trained in any way. */
  isBaseHero(): boolean {
    return (
      this.LV <= 1 &&
      !this.exp &&
      !this.intensifyLevel &&
      !this.reincarnateLevel &&
      !this.awakenLevel &&
      !this.shieldLv &&
      this.magicSkillLv <= 1 &&
      this.skillLevel.every(level => level <= 1) &&
      this.troopEquipLevel.every(level => level <= 0) &&
      this.starForceBead.every(level => level <= 0)
    );
  }

  judgeIsPeiYang(): boolean {
    return !this.isBaseHero();
  }

  /** May be used up as material. */
  isCanCompound(): boolean {
    return !this.intensifyLevel && !this.reincarnateLevel && !this.awakenLevel;
  }

  /** All advancements, those of earlier reincarnations too. */
  getCountIntensifyLevel(): number {
    return 10 * this.reincarnateLevel + this.intensifyLevel;
  }

  getShowName(): string {
    const advanced = this.intensifyLevel ? `+${this.intensifyLevel}` : '';
    return reincarnationPrefix(this.reincarnateLevel) + (this.xmlInfo?.name ?? '') + advanced;
  }

  /** Levels of the skills that work at an officer title; 0 for those that don't yet. */
  getSkillLevelArray(title: number): number[] {
    const row = modelData.getConfigById(10043);
    const titles = row ? titlesOf(row) : [];
    return this.skillLevel.map((level, slot) => (title >= (titles[slot] ?? 0) ? level : 0));
  }

  /** The troop gear to raise next: the first of the lowest, or -1 when all are at the top. */
  getTroopEquipLevel(): number {
    const lowest = Math.min(...this.troopEquipLevel);
    return lowest < modelData.getLastEmblemLevel() ? this.troopEquipLevel.indexOf(lowest) : -1;
  }

  getTroopEquipModelList(): (TroopEquipRow | undefined)[] {
    const equips = readIds(modelData.getTroopTypesById(this.xmlInfo?.corps)?.equip, ',');
    return this.troopEquipLevel.map((level, slot) => modelData.getTroopEquipModel(equips[slot]!, level || 1));
  }

  /** The hero's troops; every hero leads the first kind of its troop type. */
  getCurrentTroopModel(): TroopRow | undefined {
    const [first] = readIds(modelData.getTroopTypesById(this.xmlInfo?.corps)?.troops, ',');
    return first ? modelData.getTroopsById(first) : undefined;
  }

  getTpMax(): number {
    const level = modelData.getGeneralLevelModel(this.xmlInfo?.star, this.LV);
    return (level?.tpMax ?? 0) + (this.getCurrentTroopModel()?.tpMax ?? 0);
  }

  /** Is a star power place (from 0) unlocked? Role level 0 stands for the player's own. */
  getThisStarPowerState(index: number, roleLevel = 0): boolean {
    if (this.xmlInfo?.star !== starPowerStar) return false;
    const power = modelData.getStarPowerByRLL(this.xmlInfo.rarity ?? 0, index + 1, 0);
    if (!power) return false;
    const level = roleLevel || owner.role?.()?.level || 0;
    return (power.unlock || '')
      .split('|')
      .every(condition => !condition || conditionHolds(condition, this, index - 1, level));
  }

  /** All that was spent on the hero, as its rebirth gives it back. */
  getAllCostList(): Amount[] {
    if (this.isBaseHero()) return [];
    const { star, rarity = 0 } = this.xmlInfo ?? {};
    const costs = new Costs()
      .add(ItemXmlId.HERO_EXP, modelData.getGeneralExpCost(star, this.LV) + this.exp)
      .add(
        ItemXmlId.MONEY,
        this.skillLevel.reduce((sum, level) => sum + modelData.getGeneralLvCost(level), 0),
      );
    for (const level of this.troopEquipLevel) {
      if (level > 0) costs.addAll(modelData.getEmblemLevelsCost(level));
    }
    if (this.shieldLv) costs.addAll(modelData.getShieldLevelsCost(this.shieldLv));
    this.starForceBead.forEach((level, place) => {
      if (level > 0) costs.addAll(modelData.getStarPowerCost(rarity, place + 1, level));
    });
    const advanced = this.getCountIntensifyLevel();
    if (advanced) costs.addAll(modelData.getIntensifyLvCost(star, advanced, rarity));
    if (this.awakenLevel) costs.addAll(modelData.getHeroAwakenCost(this.xmlId, this.awakenLevel));
    if (this.magicSkillLv) costs.addAll(modelData.getMagicSkillCost(this.magicSkillLv));
    return costs.list();
  }
}
