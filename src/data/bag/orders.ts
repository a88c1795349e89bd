import { down, order, up } from '~/data/kit/order';
import type DragonBallVo from '~/data/vo/DragonBallVo';
import type EquipVo from '~/data/vo/EquipVo';
import type GemVo from '~/data/vo/GemVo';
import type HeroVo from '~/data/vo/HeroVo';
import type ItemVo from '~/data/vo/ItemVo';
import type MagicVo from '~/data/vo/MagicVo';
import type MagicWeaponVo from '~/data/vo/MagicWeaponVo';
import type RelicVo from '~/data/vo/RelicVo';
import type RuneVo from '~/data/vo/RuneVo';

/** How lists of owned things are ordered, and what beats what. */

/** A changed form of another hero, piece or relic. */
export const isVariant = (vo: { srcId: number; xmlId: number }): boolean => vo.srcId !== vo.xmlId;

/** Things in use first, in the order of their status: formation, assistants, partners, aides; then the free ones. */
const inUse = up((vo: { status: number }) => vo.status || 10);
const status = down((vo: { status: number }) => vo.status);
const star = down((vo: { xmlInfo: { star: number } }) => vo.xmlInfo.star);
const rarity = down((vo: { xmlInfo: { rarity?: number } }) => vo.xmlInfo.rarity);

export const itemRank = order<ItemVo>(
  down(item => item.xmlInfo.useFlag),
  down(item => item.xmlInfo.borderColor),
);

export const heroRank = order<HeroVo>(
  inUse,
  star,
  rarity,
  down(isVariant),
  down(hero => hero.awakenLevel),
  down(hero => hero.reincarnateLevel),
  down(hero => hero.intensifyLevel),
  down(hero => hero.LV),
  down(hero => hero.xmlInfo.rare),
);

/** Which hero is the better one to stand in the formation. */
export const heroQuality = order<HeroVo>(
  down(hero => hero.xmlInfo.generalRank),
  down(hero => hero.awakenLevel),
  down(hero => hero.reincarnateLevel),
  down(hero => hero.intensifyLevel),
  down(hero => hero.LV),
  down(hero => hero.xmlInfo.rare),
);

export const aideQuality = order<HeroVo>(
  down(hero => hero.awakenLevel),
  rarity,
);
export const aideRank = order<HeroVo>(
  status,
  down(hero => hero.awakenLevel),
  rarity,
);

const equipSteps = [
  star,
  rarity,
  down(isVariant),
  down((equip: EquipVo) => equip.breachLevel),
  down((equip: EquipVo) => equip.enchantLevel),
  down((equip: EquipVo) => equip.LV),
  down((equip: EquipVo) => equip.xmlInfo.sortPriority),
];
export const equipQuality = order<EquipVo>(...equipSteps);
export const equipRank = order<EquipVo>(inUse, ...equipSteps);
/** By the officer level that equipment asks for. */
export const officerRank = order<EquipVo>(
  down(equip => equip.xmlInfo.needOfficerLv),
  down(equip => equip.enchantLevel),
  down(equip => equip.xmlId),
);

export const gemRank = order<GemVo>(status, star);
/** Kinds of gems as they are offered at equal score. */
const gemKinds = [1, 4, 2, 3];
export const gemOffer = order<GemVo>(
  down(gem => gem.xmlInfo.score),
  up(gem => gemKinds.indexOf(gem.xmlInfo.gemType)),
);
export const gemQuality = order<GemVo>(down(gem => gem.xmlInfo.score));

export const runeQuality = order<RuneVo>(
  star,
  down(rune => rune.enhanceLevel),
  down(rune => rune.LV),
);
export const runeRank = order<RuneVo>(
  status,
  star,
  down(rune => rune.enhanceLevel),
  down(rune => rune.LV),
  down(rune => rune.exp),
);

/** With a hero's source id, relics bound to that hero come before those of others. */
export const relicRank = (hero?: number) =>
  order<RelicVo>(
    status,
    star,
    down(isVariant),
    down(relic => relic.enchantLevel),
    down(relic => !!relic.xmlInfo.fetterHero),
    down(relic => hero !== undefined && relic.xmlInfo.fetterHero === hero),
  );
export const relicQuality = order<RelicVo>(
  star,
  down(relic => relic.enchantLevel),
);

export const magicRank = order<MagicVo>(
  status,
  down(magic => magic.xmlInfo.level),
  up(magic => magic.xmlInfo.type),
);
export const magicQuality = order<MagicVo>(down(magic => magic.xmlInfo.level));

export const dragonBallQuality = order<DragonBallVo>(
  star,
  down(ball => ball.enhanceLevel),
);
export const dragonBallRank = order<DragonBallVo>(
  status,
  star,
  down(ball => ball.enhanceLevel),
  up(ball => ball.xmlInfo.id),
);

export const magicWeaponQuality = order<MagicWeaponVo>(
  star,
  down(weapon => weapon.enhanceLevel),
);
export const magicWeaponRank = order<MagicWeaponVo>(
  status,
  star,
  down(weapon => weapon.enhanceLevel),
);

interface Trained {
  LV?: number;
  /** Of relics. */
  level?: number;
  exp?: number;
}
/** Whoever has trained a thing wants to keep it, though he would get back what that cost. */
export const leastTrained = [up((vo: Trained) => vo.LV ?? vo.level), up((vo: Trained) => vo.exp)];

/** What is given up first: free things, the plainest at the front. */
export const spareRank = order<Trained & { status: number; xmlInfo: { star: number; rarity?: number } }>(
  up(vo => vo.status !== 0),
  up(vo => vo.xmlInfo.star),
  up(vo => vo.xmlInfo.rarity),
  ...leastTrained,
);
/** Which copies of a thing are used up first: changed forms come last, as they are out of print. */
export const copyRank = order<Trained & { srcId: number; xmlId: number }>(up(isVariant), ...leastTrained);
