import modelData from '~/data/modelData';
import timeUtil from '~/data/timeUtil';
import type HeroVo from '~/data/vo/HeroVo';
import { BEARER_STAR } from '~/data/vo/MagicWeaponVo';
import type { IsOpen } from './HubSign';

/** Star power is for heroes from this star on. */
const BEST_STAR = 7;

const isOpen = (id: number) => timeUtil.functionOpen(id).isOpen;

export const canAwake = (hero: HeroVo): boolean => modelData.getAllGeneralAwakens(hero.xmlId).length > 0;
export const hasPartners = ({ xmlInfo }: HeroVo): boolean => !!xmlInfo.fightFriend?.length;

/** A button of the hero panel that leads to another one. */
export interface Sign {
  /** Number of its button, and the slot of its dot. */
  press: number;
  red?: number;
  text: string;
  icon: string;
  /** Told behind the text. */
  level?(hero: HeroVo): number;
  /** Function without which it stands there locked. */
  needs?: number;
  /** Whether it stands there at all. */
  shows?(hero: HeroVo, isOpen: IsOpen): boolean;
}

/** In the order in which they stand below the hero. */
export const signs: readonly Sign[] = [
  { press: 13, red: 15, text: '强化大师', icon: 'hammer' },
  { press: 11, red: 16, text: '宝石', icon: 'gem', needs: 5 },
  { press: 9, red: 17, text: '符文', icon: 'rune', needs: 13 },
  { press: 22, red: 24, text: '魔纹', icon: 'magic', shows: (_, isOpen) => isOpen(46) },
  {
    press: 12,
    red: 18,
    text: '觉醒',
    icon: 'sun',
    needs: 18,
    shows: canAwake,
    level: hero => hero.awakenLevel,
  },
  { press: 16, red: 19, text: '护盾', icon: 'shield', shows: (_, isOpen) => isOpen(27) },
  {
    press: 18,
    red: 21,
    text: '星力',
    icon: 'star',
    shows: (hero, isOpen) => isOpen(37) && hero.xmlInfo.star >= BEST_STAR,
  },
  { press: 17, text: '伙伴', icon: 'friend', needs: 34, shows: hasPartners },
];

/** The button by which another player's hero shows the same, where there is one; the awakening is only told. */
const elsewhere: { readonly [press: number]: number | undefined } = {
  9: 9,
  11: 11,
  12: 12,
  16: 15,
  18: 16,
  22: 22,
};

export const signsOfOthers: readonly Sign[] = signs.flatMap(sign => {
  const press = elsewhere[sign.press];
  return press ? { ...sign, press, red: undefined, needs: undefined } : [];
});

/** The two places for what is worn besides the six pieces. */
export const takesRelic = (): boolean => isOpen(31);
export const takesMagicWeapon = (hero: HeroVo): boolean => isOpen(52) && hero.xmlInfo.star >= BEARER_STAR;
