import { condition } from '~/data/growth/conditions';
import ItemXmlId from '~/data/ItemXmlId';
import { copyOf } from '~/data/kit/copyOf';
import { type Amount, Costs } from '~/data/kit/costs';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type { RelicEnhanceRow } from '~/data/rows';
import type HeroContractVo from '~/data/vo/HeroContractVo';
import type MagicWeaponVo from '~/data/vo/MagicWeaponVo';
import type RelicVo from '~/data/vo/RelicVo';
import type RuneVo from '~/data/vo/RuneVo';
import Lang from '~/words/Lang';
import { countOf, isFree } from '../bag/pieces';
import { enchantPrice, experienceAfter, worthOf } from './equipment';
import type { Growth } from './step';

/** How runes, magic weapons, relics, gem souls and contracts grow. */

const changed = <Vo extends object>(vo: Vo, fields: Partial<Vo>): Vo => Object.assign(copyOf(vo), fields);

/** Nothing is given back for it. */
const spent = (): Amount[] => [];

const itemsOfUse = (useEffect: number): number[] =>
  modelData.getItemsByUseEffect(useEffect).map(({ id }) => id);

// Runes

const runeFood = 2;
const runeSealFood = 11;

/** Experience turned back into the items that give it, the large ones first; less than the smallest is lost. */
export function experienceBack(costs: Costs, experience: number, from: readonly number[]): Amount[] {
  let left = experience;
  for (const { id, num: worth } of worthOf(from).sort((a, b) => b.num - a.num)) {
    if (!worth) continue;
    costs.add(id, Math.floor(left / worth));
    left %= worth;
  }
  return costs.list();
}

/** The experience in a rune's levels. */
function levelled({ LV, xmlInfo }: Pick<RuneVo, 'LV' | 'xmlInfo'>): number {
  let fed = 0;
  for (let level = 1; level < LV; level++) fed += modelData.getRuneLevels(level, xmlInfo.star)?.cost ?? 0;
  return fed;
}

/** The experience that a rune gives to the one it is fed to. */
export const runeWorth = (rune: RuneVo): number => rune.xmlInfo.offerExp + levelled(rune);

/** The experience that a rune can still take, up to its top. */
export const runeRoom = (rune: RuneVo): number =>
  levelled({ LV: rune.getMaxLv(), xmlInfo: rune.xmlInfo }) - levelled(rune) - rune.exp;

/** For experience, from items or from runes that are fed. */
export const runeLevel: Growth<RuneVo> = {
  level: rune => rune.LV,
  top: rune => rune.getMaxLv(),
  price({ LV, exp, xmlInfo }) {
    const row = modelData.getRuneLevels(LV, xmlInfo.star);
    if (!row?.cost) return undefined;
    return { items: [], experience: { missing: row.cost - exp, from: worthOf(itemsOfUse(runeFood)) } };
  },
  next: rune => changed(rune, { LV: rune.LV + 1, exp: 0 }),
  refund: rune => experienceBack(new Costs(), rune.exp + levelled(rune), itemsOfUse(runeFood)),
};

/** Takes other runes of the same star. The row of the present grade tells the price of the next. */
export const runeGrade: Growth<RuneVo> = {
  level: rune => rune.enhanceLevel,
  top: rune => rune.getMaxEnhanceLevel(),
  price({ xmlId, enhanceLevel }) {
    const row = modelData.getRuneEnhances(xmlId, enhanceLevel);
    return row?.consume ? { items: readItems(row.cost), spares: row.consume } : undefined;
  },
  spares: (rune, me) =>
    countOf(
      me.runes.filter(
        spare =>
          spare.id !== rune.id &&
          isFree(spare) &&
          !!spare.xmlInfo.decompose &&
          spare.xmlInfo.star === rune.xmlInfo.star &&
          !spare.enhanceLevel &&
          !spare.enchantmentLv,
      ),
    ),
  next: rune => changed(rune, { enhanceLevel: rune.enhanceLevel + 1 }),
  /** For the runes that were used up it gives runes of its own kind. */
  refund({ xmlId, enhanceLevel }) {
    const costs = new Costs();
    for (let grade = 0; grade < enhanceLevel; grade++) {
      const row = modelData.getRuneEnhances(xmlId, grade);
      costs.addItems(readItems(row?.cost));
      costs.add(xmlId, row?.consume ?? 0);
    }
    return costs.list();
  },
};

export const runeSeal: Growth<RuneVo> = {
  level: rune => rune.enchantmentLv,
  top: rune => rune.getMaxEnchantmentLv(),
  price: ({ xmlId, enchantmentLv, enchantmentExp }) =>
    enchantPrice(
      modelData.getRuneEnchantmentById(xmlId, enchantmentLv + 1),
      enchantmentExp,
      itemsOfUse(runeSealFood),
    ),
  next: rune =>
    changed(rune, {
      enchantmentLv: rune.enchantmentLv + 1,
      enchantmentExp: experienceAfter(runeSeal.price(rune), rune.enchantmentExp),
    }),
  refund({ xmlId, enchantmentLv, enchantmentExp }) {
    const costs = new Costs();
    let fed = enchantmentExp;
    for (let level = 1; level <= enchantmentLv; level++) {
      const row = modelData.getRuneEnchantmentById(xmlId, level);
      if (!row) continue;
      costs.addItems(readItems(row.needMaterials));
      if (!row.needMaterials) fed += row.needExp;
    }
    return experienceBack(costs, fed, itemsOfUse(runeSealFood));
  },
};

// Magic weapons

const chips = 20233;

/** A rebirth gives back the chips; diamonds stay spent. */
export const magicWeapon: Growth<MagicWeaponVo> = {
  level: weapon => weapon.enhanceLevel,
  top: ({ xmlInfo }) => (modelData.getMagicWeaByStarAndLevel(xmlInfo.star)?.length ?? 1) - 1,
  price(weapon) {
    const row = weapon.getEnhanceInfo();
    if (!row) return undefined;
    const { levelCostDem, levelCostChip } = row;
    return {
      items: [
        { id: ItemXmlId.GOLD, num: levelCostDem },
        { id: chips, num: levelCostChip },
      ],
    };
  },
  next: weapon => changed(weapon, { enhanceLevel: weapon.enhanceLevel + 1 }),
  before: weapon => changed(weapon, { enhanceLevel: weapon.enhanceLevel - 1 }),
  refund: weapon => weapon.getAllCostList(),
};

// Relics

export const relicExperience = 20110;

export const relicLevel: Growth<RelicVo> = {
  level: relic => relic.level,
  top: () => modelData.getMaxPlayerLevel(),
  price: ({ level, xmlInfo }) => ({
    items: [{ id: relicExperience, num: xmlInfo.expParam + xmlInfo.expParam2 * level }],
  }),
  gates: (relic, me) => [condition(relic.level < me.level, Lang[101430])],
  next: relic => changed(relic, { level: relic.level + 1 }),
  /** All levels are given up at once. */
  before: relic => changed(relic, { level: 1 }),
  refund({ level, xmlInfo: { expParam, expParam2 } }) {
    const steps = level - 1;
    return new Costs().add(relicExperience, steps * expParam + (expParam2 * level * steps) / 2).list();
  },
};

/** The k-th row leads from advancement k on, for every relic. */
const relicSteps = (): readonly RelicEnhanceRow[] => modelData.getAllRelices();

/** Takes free copies of the relic. */
export const relicAdvance: Growth<RelicVo> = {
  level: relic => relic.enchantLevel,
  top: ({ xmlInfo }) => xmlInfo.grade,
  price({ enchantLevel }) {
    const row = relicSteps()[enchantLevel];
    return row && { items: readItems(row.cost), spares: row.consume };
  },
  spares: (relic, me) =>
    countOf(
      me.relics.filter(
        spare => spare.id !== relic.id && isFree(spare) && spare.srcId === relic.srcId && spare.canDo(),
      ),
    ),
  next: relic => changed(relic, { enchantLevel: relic.enchantLevel + 1 }),
  before: relic => changed(relic, { enchantLevel: relic.enchantLevel - 1 }),
  refund({ enchantLevel, srcId }) {
    const costs = new Costs();
    for (const { downGain, downGainNum } of relicSteps().slice(0, enchantLevel)) {
      costs.addItems(readItems(downGain));
      costs.add(srcId, downGainNum);
    }
    return costs.list();
  },
};

// Gem souls

/** Id of the first level of a place's soul. */
const firstSoul = (position: number): number => modelData.getGemSoulByPos(position, 0)?.id ?? -1;

export interface GemSoul {
  /** Place of the soul, its gem type less 1. */
  position: number;
  /** -1 until it is activated. */
  id: number;
}

/** A gem of this level wakes the soul of its type. */
export const wakingGem = 9;
const soulFunction = 51;

export const gemSoul: Growth<GemSoul> = {
  level: ({ id }) => modelData.getGemSoulById(id)?.level ?? -1,
  top: () => 11,
  price({ id }) {
    const row = id < 0 ? undefined : modelData.getGemSoulById(id);
    return row?.nextLevelId ? { items: readItems(row.cost) } : undefined;
  },
  gates: (_, me) => [condition(me.functionOpen(soulFunction), Lang[100246])],
  next: ({ position, id }) => ({
    position,
    id: id < 0 ? firstSoul(position) : modelData.getGemSoulById(id)?.nextLevelId || id,
  }),
  refund: spent,
};

// Contracts

/** Up to star 4 contracts grow by experience, above by spare cards. The first card activates them. */
const isSimple = ({ xmlInfo }: HeroContractVo): boolean => xmlInfo.star <= 4;

export const contract: Growth<HeroContractVo> = {
  level: deed => (isSimple(deed) || !deed.level ? deed.level : deed.enhanceLevel),
  top(deed) {
    if (!deed.level) return 1;
    if (isSimple(deed)) return deed.xmlInfo.maxLevel;
    let level = deed.enhanceLevel;
    while (modelData.getdeedEnhanceByIdAndLv(deed.xmlId, level + 1)) level++;
    return level;
  },
  price(deed) {
    const { level, xmlInfo, xmlId, enhanceLevel } = deed;
    if (!level) return { items: [], spares: 1 };
    if (isSimple(deed))
      return { items: [{ id: ItemXmlId.CONTRACTEXP, num: xmlInfo.expParam + xmlInfo.expParam2 * level }] };
    const row = modelData.getdeedEnhanceByIdAndLv(xmlId, enhanceLevel + 1);
    return row && { items: [], spares: row.costNum };
  },
  /** One card is the contract itself. */
  spares: ({ level, num }) => (level ? num - 1 : num),
  next: deed =>
    changed(
      deed,
      isSimple(deed) || !deed.level ? { level: deed.level + 1 } : { enhanceLevel: deed.enhanceLevel + 1 },
    ),
  refund: spent,
};
