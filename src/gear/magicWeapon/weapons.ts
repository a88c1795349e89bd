import type { AttrLine } from '~/data/attr/lines';
import { magicWeapons } from '~/data/bag/stores';
import { allPlaces, openingLevel, openPlaces, washedPlaces } from '~/data/growth/washing';
import type MagicWeaponVo from '~/data/vo/MagicWeaponVo';
import type { Thing } from '~/ui/kit/ItemFace';
import { ownedThing } from '~/ui/kit/things';
import ColorType from '~/ui/uiUtils/ColorType';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type { TellsSkill } from './skillBox';

/** Magic weapons as their panels tell them. */

/** From this star on they have a skill. */
const SKILLED = 7;

/** The weapon as the bag has it now. */
export const fresh = (weapon: MagicWeaponVo): MagicWeaponVo => magicWeapons.find(weapon.id) ?? weapon;

export const nameOf = ({ xmlInfo, enhanceLevel }: MagicWeaponVo): string =>
  xmlInfo.name + (enhanceLevel > 0 ? `+${enhanceLevel}` : '');

export const weaponFace = (weapon: MagicWeaponVo): Thing => ({
  ...ownedThing(weapon),
  name: nameOf(weapon),
});

export function weaponLines(weapon: MagicWeaponVo): AttrLine[] {
  const { phyAtk = 0, phyMagDef = 0, hpMax = 0 } = weapon.getEnhanceInfo() ?? {};
  const names = Lang[104187].split('\n').map(name => name.replace('：', ''));
  return [phyAtk, phyMagDef, hpMax].map((value, i) => ({ name: names[i] ?? '', value }));
}

/** How many places hold something, and one more by a chance in percent. */
export function washLine(weapon: MagicWeaponVo, chance = 0): AttrLine {
  const held = washedPlaces(weapon).length;
  const value = chance ? `${held + 1}(${chance}${Lang[104236]})` : held;
  return { name: Lang[104186].replace('：', ''), value };
}

/** The skill at the weapon's level, or why it has none. */
export function skillOf(weapon: MagicWeaponVo): string {
  const { xmlInfo, skillName, effectStr = [], effectBaseCount } = weapon;
  if (xmlInfo.star < SKILLED) return Lang[104182];
  const level = weapon.getEnhanceInfo()?.skillLevel ?? 0;
  const [before = '', after = ''] = effectStr;
  return `${level}${Lang[104164]}${skillName}${before}${effectBaseCount * level}${after}`;
}

export function tellSkill(panel: TellsSkill, weapon: MagicWeaponVo): void {
  panel.skill.string = skillOf(weapon);
  panel.serves.active = weapon.xmlInfo.star >= SKILLED;
}

/** What is told of a place to wash. */
export interface PlaceTold {
  text: string;
  /** Quality of what is in it; nothing while it isn't open or holds nothing. */
  quality?: number;
  isOpen: boolean;
}

/** All places that a weapon can have. What a step back has closed keeps its attribute. */
export function placesOf(weapon: MagicWeaponVo): PlaceTold[] {
  const { star } = weapon.xmlInfo;
  const open = openPlaces(weapon);
  return Array.from({ length: allPlaces(star) }, (_, place) => {
    const attr = weapon.propAttr[place];
    const isOpen = place < open;
    if (attr) {
      const text = `${attr.value}(${attr.maxValue})`;
      return { text, isOpen, quality: isOpen ? attr.color : undefined };
    }
    return { text: isOpen ? Lang[104276] : format(Lang[104196], openingLevel(star, place)), isOpen };
  });
}

type Colour = 'WHITE' | 'PINK' | 'YELLOW' | 'ORANGE';
const colours: { readonly [C in Colour]: string } = {
  WHITE: ColorType.RICH_TAVRIN_WHITE,
  PINK: ColorType.RICH_SPECIAL_PINK,
  YELLOW: ColorType.RICH_TAVRIN_YELLOW,
  ORANGE: ColorType.RICH_TAVRIN_ORANGE,
};

/** Pieces of a question, each in its colour. */
export const coloured = (...texts: readonly (readonly [text: string, colour: Colour])[]): string =>
  texts.map(([text, colour]) => `<color=${colours[colour]}>${text}</c>`).join('');
