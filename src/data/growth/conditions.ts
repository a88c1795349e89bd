import modelData from '../modelData';
import type HeroVo from '../vo/HeroVo';
import { conditionHolds } from '../vo/starPowerConditions';

/** Something that must hold, in the words that players read. */
export interface Condition {
  text: string;
  holds: boolean;
}

export const condition = (holds: boolean, text: string): Condition => ({ text, holds });

/** One condition of a hero's star power, "type_value". `previous` is the index of the bead before. */
export function heroCondition(rule: string, hero: HeroVo, previous: number, roleLevel: number): Condition {
  const [type = '', value = ''] = rule.split('_');
  const [before = '', after = ''] = (modelData.getLanguageByKey(type)?.value ?? '').split('$$');
  return condition(conditionHolds(rule, hero, previous, roleLevel), before + value + after);
}

/** The conditions of a list such as "1_80|5_60"; an empty list has none. */
export const heroConditions = (
  rules: string | undefined,
  hero: HeroVo,
  previous: number,
  roleLevel: number,
): Condition[] =>
  (rules ?? '').split('|').flatMap(rule => (rule ? heroCondition(rule, hero, previous, roleLevel) : []));
