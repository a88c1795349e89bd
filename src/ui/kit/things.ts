import { kindOf } from '~/data/itemKinds';
import DragonBallVo from '~/data/vo/DragonBallVo';
import EquipVo from '~/data/vo/EquipVo';
import GemVo from '~/data/vo/GemVo';
import HeroVo from '~/data/vo/HeroVo';
import ItemVo from '~/data/vo/ItemVo';
import LawMasterVo from '~/data/vo/LawMasterVo';
import MagicVo from '~/data/vo/MagicVo';
import MagicWeaponVo from '~/data/vo/MagicWeaponVo';
import RelicVo from '~/data/vo/RelicVo';
import type RuneVo from '~/data/vo/RuneVo';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { newGetTableAwardList, type Reward } from '../uiUtils/rewards';
import { getHeroNameUrl } from '../uiUtils/texts';
import type { Thing } from './ItemFace';

const plus = (level: number): string => (level ? `+${level}` : '');

/** Advancement in signs of the quality digits: the letter of the rebirth, then "+" and the level. */
export const advanced = (reborn = 0, level = 0): string => getHeroNameUrl(reborn) + plus(level);

/** Refining in the same signs: "+9", "-" for ten, "-+5", "@" for all twenty. */
export function refined(level: number): string {
  if (level >= 20) return '@';
  return (level >= 10 ? '-' : '') + plus(level % 10);
}

/** Where heroes fight, from 1: frames of the common atlas for front, middle and back. */
const LINES = ['', 'font', 'middle', 'back'];

type Gear = EquipVo | RuneVo | GemVo | MagicVo | LawMasterVo | RelicVo | DragonBallVo | MagicWeaponVo;

/** Something that the player owns, with what it was raised to. */
export function ownedThing(vo: ItemVo | HeroVo | Gear): Thing {
  const thing = { info: vo.xmlInfo, kind: kindOf(vo.xmlInfo.id) };
  if (vo instanceof ItemVo) return { ...thing, count: vo.num };
  if (vo instanceof GemVo || vo instanceof MagicVo) return thing;
  if (vo instanceof LawMasterVo) return { ...thing, level: vo.xmlInfo.level };
  const ranked = { ...thing, star: vo.xmlInfo.star };
  if (vo instanceof RelicVo) return { ...ranked, level: vo.level, grade: plus(vo.enchantLevel) };
  if (vo instanceof DragonBallVo || vo instanceof MagicWeaponVo)
    return { ...ranked, grade: plus(vo.enhanceLevel) };
  const raised = { ...ranked, level: vo.LV };
  if (vo instanceof HeroVo) {
    const { reincarnateLevel, intensifyLevel, xmlInfo } = vo;
    return { ...raised, grade: advanced(reincarnateLevel, intensifyLevel), mark: LINES[xmlInfo.type2] };
  }
  const gear = { ...raised, enchanted: vo.enchantmentLv };
  if (vo instanceof EquipVo) return { ...gear, grade: refined(vo.enchantLevel), breach: vo.breachLevel };
  return { ...gear, grade: plus(vo.enhanceLevel) };
}

/** Labels of the formation, assistants, partners and aides. */
const SERVES = ['', 'label_shangzhen', 'label_zhuzhan', 'label_huoban', 'label_fuguan_png'];

/** What a hero serves as, or that gear is worn: for lists of which something is chosen. */
export function stateOf(vo: { status: number }): string {
  if (!(vo instanceof HeroVo)) return vo.status === 1 ? 'label_chuandai_png' : (SERVES[vo.status] ?? '');
  return SERVES[vo.status] || (vo.isBaseHero() ? '' : 'label_peiyang');
}

const thing = ({ itemId, type, num, xmlInfo, reincarnateLevel, intensifyLevel }: Reward): Thing => ({
  id: itemId,
  info: xmlInfo,
  kind: type,
  count: num,
  grade: type === 4 ? advanced(reincarnateLevel, intensifyLevel) : '',
});

/** What a reward text of the tables stands for: "10002_50,4_101_1_23". */
export const thingsOf = (text: string): Thing[] => newGetTableAwardList(text.split(',')).map(thing);

/** How awakened heroes are called, by what a reward text says of them. */
const awakened: { readonly [extra: number]: string | undefined } = {
  10: Lang[102269],
  20: Lang[102270],
  30: Lang[102271],
};
const WAN = 10_000;

/** Of one thing nothing, and above 10000 cut to a tenth of 万. */
const shortCount = (num: number): string =>
  num > WAN ? format(Lang[100338], Math.floor(num / (WAN / 10)) / 10) : num > 1 ? String(num) : '';

/** The same for the named faces of a ranking: awakened heroes are called so, and counts are short. */
export const prizesOf = (text: string): Thing[] =>
  newGetTableAwardList(text.split(',')).map(reward => {
    const title = reward.type === 4 && awakened[reward.secondaryAttr1];
    const name = title ? format(title, reward.xmlInfo?.name ?? '') : undefined;
    return { ...thing(reward), name, count: shortCount(reward.num) };
  });
