import { logOnce } from '~/data/kit/logOnce';
import { perRow } from '~/data/kit/perRow';
import modelData from '~/data/modelData';
import type { PetPartnerRow } from '~/data/rows';
import type DragonBallVo from '~/data/vo/DragonBallVo';
import type FightBeastVo from '~/data/vo/FightBeastVo';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import AttrBag, { allAttrs, baseAttrs } from './AttrBag';

/** What heroes have of the player's pets: every pet counts for every hero. */

/** Each tenth level adds one more step than the one before. */
function growthSteps(level: number): number {
  const tens = Math.floor(level / 10);
  return ((1 + tens) * tens) / 2;
}

/** Adds a pet's own strength; false when the tables don't know it. */
function addPet(bag: AttrBag, pet: FightBeastVo): boolean {
  const { petId, level, intensifyLevel, xmlInfo } = pet;
  if (!xmlInfo) {
    logOnce(format(Lang[100032], petId));
    return false;
  }
  const steps = growthSteps(level);
  const star = modelData.getPetStarByPetId(petId, intensifyLevel);
  for (const name of baseAttrs) {
    const value = xmlInfo[name];
    if (value) bag.add(name, value * level + steps * (xmlInfo[`${name}Growth`] ?? 0));
    if (star) bag.add(name, star[name] ?? 0);
  }
  if (star) bag.add('allAttr', star.allRate || 0);
  return true;
}

export function getDragonBallAttr(balls: readonly DragonBallVo[] = []): AttrBag {
  const bag = new AttrBag();
  for (const { xmlId, xmlInfo, enhanceLevel } of balls) {
    bag.addEach(xmlInfo?.attr);
    if (enhanceLevel > 0) bag.addEach(modelData.getDragonBallEnhances(xmlId, enhanceLevel)?.attr);
  }
  return bag;
}

/** One pet with its dragon balls. */
export function getPetVoAttr(pet: FightBeastVo | undefined, balls: readonly DragonBallVo[] = []): AttrBag {
  const bag = new AttrBag();
  if (!pet || !(pet.level > 0) || !addPet(bag, pet)) return bag;
  const worn = getDragonBallAttr(balls);
  for (const name of allAttrs) bag.attrCount(worn, name);
  return bag;
}

/** What a pet's level alone gives. */
export function getPetVoLevelUpAttr(pet: FightBeastVo | undefined): AttrBag {
  const bag = new AttrBag();
  if (!pet?.xmlInfo) return bag;
  const steps = growthSteps(pet.level);
  for (const name of allAttrs) {
    const value = pet.xmlInfo[name];
    if (value !== undefined) bag.add(name, value * pet.level + steps * (pet.xmlInfo[`${name}Growth`] ?? 0));
  }
  return bag;
}

/** Values of a pet bond by star level, for each base attribute. */
const bondValues = perRow((row: PetPartnerRow) =>
  baseAttrs.map(name => `${row[name] ?? ''}`.split('|').map(value => Number(value) || 0)),
);

export function getPetPartnerAttr(
  pets: readonly FightBeastVo[] = [],
  bonds: readonly number[] = [],
): AttrBag {
  const bag = new AttrBag();
  for (const id of bonds) {
    const bond = modelData.getPetPartnerById(id);
    if (!bond?.partner) continue;
    const stars = bond.partner.flatMap(member => {
      const kind = modelData.getPetById(member)?.typeId;
      return kind === undefined ? [] : (pets.find(pet => pet.xmlInfo?.typeId === kind)?.intensifyLevel ?? 0);
    });
    const star = Math.min(...stars);
    bondValues(bond).forEach((values, at) => {
      bag.add(baseAttrs[at]!, values[star] ?? 0);
    });
  }
  return bag;
}

/** All pets, their bonds and the dragon balls that they wear. */
export function getPetAttr(
  pets: readonly FightBeastVo[] = [],
  bonds: readonly number[] = [],
  balls: readonly DragonBallVo[] = [],
): AttrBag {
  const bag = new AttrBag();
  for (const pet of pets) if (pet.level > 0 && !addPet(bag, pet)) return bag;
  const together = getPetPartnerAttr(pets, bonds);
  const worn = getDragonBallAttr(balls);
  for (const name of allAttrs) {
    bag.attrCount(together, name);
    bag.attrCount(worn, name);
  }
  return bag;
}
