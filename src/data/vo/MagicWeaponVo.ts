import { magicWeaponQuality } from '~/data/bag/orders';
import type { Amount } from '~/data/kit/costs';
import modelData from '~/data/modelData';
import type { MagicWeaponEnhanceRow, MagicWeaponRow } from '~/data/rows';
import { flatLabels, rateLabels } from './attributeLabels';
import { owner } from './owner';
import type { MagicWeaponRecord } from './records';

/** What a wash has put into one place of a weapon. */
export interface WashedAttr {
  /** Text to show: name, "+", value. */
  value: string;
  /** Colour of the text and number of its star. */
  color: number;
  /** The most that a wash can give, as text. */
  maxValue: string;
  /** Attribute and value, for the hero's totals. */
  FightNum: readonly [attribute: string, value: number];
}

/** Heroes from this star on can wear one. */
export const BEARER_STAR = 7;
const skillStar = 7;
const chips = 20233;

/** One magic weapon. */
export default class MagicWeaponVo {
  id = 0;
  xmlId!: number;
  xmlInfo!: MagicWeaponRow;
  enhanceLevel = 1;
  /** 0 free, 1 worn. */
  status = 0;
  num = 1;
  /** The wash places; 0 for an empty one. */
  propAttr: (WashedAttr | 0)[] = [];
  /** Kind of reward. */
  type = 13;
  /** Effect of the skill for each of its levels. */
  effectBaseCount = 0;
  /** Description of the skill, before and after the number. */
  effectStr?: string[];
  skillName = '';

  init(record: MagicWeaponRecord): void {
    this.id = record.id ?? 0;
    this.xmlId = record.xmlId;
    this.xmlInfo = modelData.getMagicWeaById(record.xmlId)!;
    this.updateData(record);
    this.getEffectInfo();
  }

  updateData(record: MagicWeaponRecord): void {
    this.enhanceLevel = record.level ?? 0;
    this.status = record.status ?? 0;
    this.num = record.num ?? 1;
    this.propAttr = this.openPropAttr(record.magicWeaponPropAttr ?? '');
  }

  /** Reads the wash places of "name:quality:value,…"; attributes without a name of their own are left out. */
  openPropAttr(text: string): (WashedAttr | 0)[] {
    const flat = flatLabels().dic;
    const rate = rateLabels().dic;
    return text.split(',').flatMap(piece => {
      const [name, quality, value = ''] = piece.split(':');
      if (!name) return 0;
      const label = flat[name] ?? rate[name];
      if (!label) return [];
      return {
        value: `${label}+${value}${flat[name] ? '' : '%'}`,
        color: Number(quality) + 1,
        maxValue: `${modelData.getMagicWeaClearByNameAndStar(name, 5) ?? 0}%`,
        FightNum: [name, Number(value)] as const,
      };
    });
  }

  /** Works out the skill that the best weapons carry. */
  getEffectInfo(): void {
    if (!this.xmlInfo || this.xmlInfo.star < skillStar) return;
    const skill = modelData.getSkillXmlInfo(this.xmlInfo.skillId);
    if (!skill) return;
    this.effectBaseCount = Number(modelData.getEffectsById(Number(skill.effects))?.atkRAdd ?? 0) / 100;
    this.effectStr = skill.description.split('##');
    this.skillName = `【${skill.name}】`;
  }

  judgeIsBetter(other: MagicWeaponVo): boolean {
    return magicWeaponQuality.beats(other, this);
  }

  getEnhanceInfo(): MagicWeaponEnhanceRow | undefined {
    return modelData.getMagicWeaByStarAndLevel(this.xmlInfo.star, this.enhanceLevel) ?? undefined;
  }

  /** Name of the hero who wears it. */
  getOwner(): string {
    return (this.status === 1 && owner.formation?.getMagicWeaOwner(this.id)) || '';
  }

  /** The chips that a rebirth gives back; diamonds stay spent. */
  getAllCostList(): Amount[] {
    const steps = modelData.getMagicWeaByStarAndLevel(this.xmlInfo.star) ?? [];
    const num = steps.slice(0, this.enhanceLevel).reduce((sum, step) => sum + step.levelCostChip, 0);
    return [{ id: chips, num }];
  }
}
