/*
 * Turns what a hero wears into attribute bags, with separate functions for equipment, gems, gem
 * souls, runes, relics, magic weapons and magic. They take the value objects, look up the table
 * rows for their levels, and put plain values in with `add`, percentages with `addPul` and shares
 * of everything under `allAttr`. A bag is made anew in the call that returns it, and the private
 * helpers for equipment write into the bag of their caller. Missing gear gives an empty bag, and a
 * missing row costs only what depends on it.
 */
import { logOnce } from '~/data/kit/logOnce';
import { perRow } from '~/data/kit/perRow';
import modelData from '~/data/modelData';
import type {
  EquipBreachRow,
  EquipmentRow,
  EquipmentStrengtheningRow,
  GemRow,
  RuneEnhanceRow,
  RuneRow,
} from '~/data/rows';
import type BattleHeroVo from '~/data/vo/BattleHeroVo';
import type EquipVo from '~/data/vo/EquipVo';
import type MagicVo from '~/data/vo/MagicVo';
import type MagicWeaponVo from '~/data/vo/MagicWeaponVo';
import type RelicVo from '~/data/vo/RelicVo';
import type RuneVo from '~/data/vo/RuneVo';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import AttrBag, { attrOfId, baseAttrs, isBaseAttr, isRateProp } from './AttrBag';
import { attrPairs, numbers } from './tableLists';

/** What a hero has of the things that it wears. */

type Battler = BattleHeroVo | undefined;

// Equipment

/** A piece's row and its refining step; without either the piece counts for nothing. */
function equipRows(equip: EquipVo): [EquipmentRow, EquipmentStrengtheningRow] | undefined {
  // Callers read undefined as "skip this piece": getEquipBaseAttr passes over it, and
  // getEquipEnchanceAllAttrAddPul counts 0 for it.
  const row = equip.xmlInfo;
  if (!row) {
    logOnce(`equipment model is null,id:${equip.xmlId}`);
    return undefined;
  }
  const step = modelData.getRefiningInfoByStarAndLevel(row.star, equip.enchantLevel);
  if (!step) logOnce(`equipment strengthening model is null,star:${row.star},id:${equip.enchantLevel}`);
  return step && [row, step];
}

const breached = perRow((row: EquipBreachRow) => attrPairs(row.type, row.value));

function addBreach(bag: AttrBag, { xmlId, breachLevel }: EquipVo): void {
  const row = modelData.getEquipBreachModel(xmlId, breachLevel);
  if (!row) {
    logOnce(format(Lang[100030], xmlId, breachLevel));
    return;
  }
  // The breach values go in as the table has them; the refining factor of the piece doesn't touch
  // them.
  for (const [name, value] of breached(row)) bag.add(name, value);
  bag.add('allAttr', row.allEffect || 0);
}

function addEnchantment(bag: AttrBag, { xmlId, enchantmentLv }: EquipVo): void {
  const row = modelData.getEquipEnchantmentById(xmlId, enchantmentLv);
  if (row) bag.addEach(row.prop);
  else logOnce(`equipment enchantment model is null. equipXmlId:${xmlId} , enchantmentLv:${enchantmentLv}`);
}

/** The pieces themselves, without suits and masters. */
export function getEquipBaseAttr(equips: readonly EquipVo[] = [], skipEnchantment = false): AttrBag {
  const bag = new AttrBag();
  for (const equip of equips) {
    const rows = equipRows(equip);
    if (!rows) continue;
    const [row, step] = rows;
    const share = step.allAttr || 0;
    // A power of the level, not a product: ratio 1.1 at level 2 gives 1.21, and level 0 gives 1,
    // which changes nothing.
    const refined = step.ratio ** equip.enchantLevel;
    // Refining raises only what the piece itself gives
    bag.allAttr += share;
    for (const name of baseAttrs) {
      const value = row[name];
      if (value === undefined) continue;
      // Level 1 is the row's own value, so growth counts from level 2. With value 100, growth 10,
      // level 5 and a refining factor of 1.21 this is (100 + 10 × 4) × 1.21 = 169.4.
      bag.add(name, (value + (row[`${name}Eg`] ?? 0) * (equip.LV - 1)) * refined);
      // The share is noted for an attribute only if the row has it, and once more for each further
      // piece that does.
      bag.addPul(name, share);
    }
    if (equip.breachLevel > 0) addBreach(bag, equip);
    // getEquipAttr leaves skipEnchantment off; with it on, a caller gets the pieces with level,
    // refining and breach only.
    if (equip.enchantmentLv > 0 && !skipEnchantment) addEnchantment(bag, equip);
  }
  return bag;
}

function addSuits(bag: AttrBag, equips: readonly EquipVo[]): void {
  // Pieces worn by suit id. Pieces without a row or a suit don't count.
  const worn = new Map<number, number>();
  for (const { xmlInfo } of equips) {
    if (xmlInfo?.suitId) worn.set(xmlInfo.suitId, (worn.get(xmlInfo.suitId) ?? 0) + 1);
  }
  for (const [id, count] of worn) {
    const suit = modelData.getEquipSuitsById(id);
    if (!suit) logOnce(`equipment suit model is null,id:${id}`);
    for (const [needed, effect] of suit?.effect ?? []) {
      // Every step that is reached counts, not just the highest: with four pieces worn, the
      // effects for two and for four both go in.
      if (needed > count) continue;
      for (const [name, value] of Object.entries(effect)) {
        // For base attributes the suit's value is a percentage, for rates and rage a plain amount.
        // Other names in the effect are ignored.
        if (isBaseAttr(name)) bag.addPul(name, value);
        else if (isRateProp(name) || name === 'rage') bag.add(name, value);
      }
    }
  }
}

/** All that equipment gives: the pieces, their suits, and the masters of a hero who wears all six. */
export function getEquipAttr(hero: Battler): AttrBag {
  const equips = hero?.equipmentVoList;
  const bag = getEquipBaseAttr(equips);
  if (!hero || !equips?.length) return bag;
  addSuits(bag, equips);

  const level = hero.getEquipMasterLv();
  const master = modelData.getEquipMasterModel(level);
  // The masters come in a fixed order, and a missing row ends the method: without this one the
  // refining and enchantment masters aren't counted either, while pieces and suits stay in the
  // bag.
  if (!master) {
    logOnce(`equipment master model is null,id:${level}`);
    return bag;
  }
  bag.addEach(master.effect);

  const refining = hero.getEquipEnhanceMasterLv();
  const refiner = modelData.getEquipEnchanceMasterModel(refining);
  if (!refiner) {
    logOnce(`equipment enhance master model is null,id:${refining}`);
    return bag;
  }
  bag.addEach(refiner.effect);

  const enchantment = hero.getEquipEnchantmentMasterLv();
  if (enchantment > 0) bag.addEach(modelData.getEquipEnchantmentMasterByLv(enchantment)?.prop);
  return bag;
}

/** The share that refining gives. */
export const getEquipEnchanceAllAttrAddPul = (equips: readonly EquipVo[] = []): number =>
  equips.reduce((sum, equip) => sum + (equipRows(equip)?.[1].allAttr || 0), 0);

// Gems and gem souls

const gemAttrs = perRow((row: GemRow) => attrPairs(row.attribute, row.value));

export function getGemAttr(hero: Battler): AttrBag {
  const bag = new AttrBag();
  // Shares are summed over the gems and go in once at the end. Shares of 0.02 and 0.03 become a
  // single 0.05.
  let share = 0;
  for (const { xmlInfo } of hero?.gemVoList ?? []) {
    if (!xmlInfo) continue;
    for (const [name, value] of gemAttrs(xmlInfo)) bag.add(name, value);
    share += xmlInfo.allProp || 0;
  }
  bag.add('allAttr', share);
  return bag;
}

export function getGemSoulAttr(souls: readonly number[] = []): AttrBag {
  const bag = new AttrBag();
  // Ids of 0 or below are empty places and are not looked up.
  for (const id of souls) if (id > 0) bag.addEach(modelData.getGemSoulById(id)?.prop);
  return bag;
}

// Runes

const runeAttrs = perRow((row: RuneRow) => {
  const first = numbers(row.initValue);
  const grow = numbers(row.grow);
  // An id that names nothing keeps its place here, unlike in attrPairs, because getRuneAttr finds
  // the enhancement value by the same index. Filtering here would shift the later values onto the
  // wrong attributes.
  return `${row.attribute}`.split(',').map((id, at) => ({
    name: attrOfId(id.trim()),
    first: first[at] ?? 0,
    grow: grow[at] ?? 0,
  }));
});
const enhanced = perRow((row: RuneEnhanceRow) => numbers(row.value));

/** Runes raise rates, and everything else by a percentage. */
export function getRuneAttr(runes: readonly RuneVo[] = []): AttrBag {
  const bag = new AttrBag();
  let share = 0;
  for (const { xmlId, xmlInfo, LV, enhanceLevel, enchantmentLv } of runes) {
    if (!xmlInfo) continue;
    // Without enhancement there is no step, and both its values and its share count as 0 below.
    const step = enhanceLevel > 0 ? modelData.getRuneEnhances(xmlId, enhanceLevel) : undefined;
    runeAttrs(xmlInfo).forEach(({ name, first, grow }, at) => {
      if (!name) return;
      // Growth counts from level 1 on, unlike that of equipment. With first 0.02, growth 0.01,
      // level 3 and an enhancement of 0.05 this is 0.02 + 0.03 + 0.05 = 0.1.
      const value = first + LV * grow + (step ? (enhanced(step)[at] ?? 0) : 0);
      if (isRateProp(name)) bag.add(name, value);
      else bag.addPul(name, value);
    });
    if (enchantmentLv > 0) {
      const seal = modelData.getRuneEnchantmentById(xmlId, enchantmentLv);
      if (seal) bag.addEach(seal.prop);
    }
    // The share grows with the level in the same way as the values, and the enhancement adds its
    // own on top.
    share += (xmlInfo.allAttrBase || 0) + LV * (xmlInfo.allAttrGrow || 0) + (step?.allAttr || 0);
  }
  if (share > 0) bag.add('allAttr', share);
  return bag;
}

// Relics

/** A relic for any hero. */
export function getNakedRelicAttr(relic: RelicVo | undefined): AttrBag {
  const bag = new AttrBag();
  if (!relic?.xmlInfo) return bag;
  const { baseProp, growProp, allAdd } = relic.xmlInfo;
  // The names come from baseProp, so one that stands only in growProp adds nothing. Base 50 with
  // growth 5 at level 4 gives 70.
  for (const name in baseProp) bag.add(name, baseProp[name]! + relic.level * (growProp?.[name] ?? 0));
  bag.add('allAttr', (allAdd || 0) * relic.enchantLevel);
  return bag;
}

/** A relic for the hero who wears it: the one that it is bound to has more of it. */
export function getRelicAttr(hero: Battler): AttrBag {
  const relic = hero?.relic;
  if (relic && !relic.xmlInfo) logOnce(format(Lang[100034], relic.xmlId));
  const bag = getNakedRelicAttr(relic);
  // The `!` holds because a relic can only have come from a hero that exists.
  if (!relic?.xmlInfo || hero!.heroVo.srcId !== relic.xmlInfo.fetterHero) return bag;
  const { partnerProp, partnerGrowProp } = relic.xmlInfo;
  // The bonus grows with each full ten enchant levels: level 27 makes 2 steps, so 0.1 with growth
  // 0.02 gives 0.14. Below level 10 the hero still gets partnerProp itself.
  const steps = Math.floor(relic.enchantLevel / 10);
  for (const name in partnerProp) bag.add(name, partnerProp[name]! + steps * (partnerGrowProp?.[name] ?? 0));
  return bag;
}

// Magic weapons and magic

export function getNakedMagicWeaponAttr(weapon: MagicWeaponVo | undefined): AttrBag {
  const bag = new AttrBag();
  const step = weapon?.xmlInfo && weapon.getEnhanceInfo();
  if (!step) return bag;
  // The row has one number for both attacks and one for both defences, so each is added twice.
  bag.add('phyAtk', step.phyAtk);
  bag.add('magAtk', step.phyAtk);
  bag.add('phyDef', step.phyMagDef);
  bag.add('magDef', step.phyMagDef);
  bag.add('hpMax', step.hpMax);
  // Only the first propAttrNum washed attributes count at this enhancement step; later ones stay
  // without effect, and empty places are skipped.
  for (const washed of weapon.propAttr.slice(0, step.propAttrNum)) {
    if (!washed) continue;
    const [name, value] = washed.FightNum;
    // Washed values are held a hundred times as large as the bag wants them: 250 goes in as 2.5.
    bag.add(name, (value || 0) / 100);
    // The attack rate is rolled as the physical one but holds for both attacks.
    if (name === 'phyAtk_R') bag.add('magAtk_R', (value || 0) / 100);
  }
  return bag;
}

export function getMagicWeaponAttr(hero: Battler): AttrBag {
  const weapon = hero?.magicWeapon;
  if (weapon && !weapon.xmlInfo) logOnce(format(Lang[104246], weapon.xmlId));
  return getNakedMagicWeaponAttr(weapon);
}

export function getMagicAttr(magics: readonly (MagicVo | 0 | undefined)[] = []): AttrBag {
  const bag = new AttrBag();
  // A place in the list may hold 0 or undefined instead of magic; both are skipped.
  for (const magic of magics) if (magic) bag.addEach(magic.xmlInfo?.attr);
  return bag;
}
