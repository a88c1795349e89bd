/*
 * Describes the growth of pets and dragon balls as records that work out level, top, price and
 * refund from table rows. The row of a level holds the cost of reaching it, so prices read the row
 * after the present level, and tops climb until there is no next step. Refunds walk the levels
 * already reached and add up what they took. Steps return changed copies and leave the thing they
 * were given alone.
 */
import { copyOf } from '~/data/kit/copyOf';
import { Costs } from '~/data/kit/costs';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type DragonBallVo from '~/data/vo/DragonBallVo';
import type FightBeastVo from '~/data/vo/FightBeastVo';
import { countOf, isFree } from '../bag/pieces';
import { worthOf } from './equipment';
import { experienceBack } from './gear';
import type { Growth } from './step';

/** How pets grow: by food, by fragments of their kind, and into a second form. */

const TOP_LEVEL = 200;
const FOOD = 6;

const changed = (pet: FightBeastVo, fields: Partial<FightBeastVo>): FightBeastVo =>
  Object.assign(copyOf(pet), fields);

/** All pet food, the plainest first. */
export const petFood = (): number[] => modelData.getItemsByUseEffect(FOOD).map(({ id }) => id);

/** Experience from a level to the next; 0 at the last one. */
export function petLevelExp({ xmlInfo }: FightBeastVo, level: number): number {
  // The row of the next level tells what it takes to leave this one. 0 stands for the end, and the
  // loops below stop on it.
  const next = level < TOP_LEVEL && modelData.getPetLevelByStarAndLevel(xmlInfo.star, level + 1);
  return next ? Number(next.levelUpExp) || 0 : 0;
}

/** What a pet becomes with more experience: what is over counts for the levels that follow. */
export function fedPet(pet: FightBeastVo, added: number): Pick<FightBeastVo, 'level' | 'exp'> {
  let { level } = pet;
  let exp = pet.exp + added;
  // With needs of 100 and 150, a pet at 20 experience that gets 250 has 270, rises two levels and
  // keeps 20. The check of `need` itself ends the loop at the last level, where `exp >= 0` would
  // hold forever; what is left stays in `exp`.
  for (let need = petLevelExp(pet, level); need && exp >= need; need = petLevelExp(pet, level)) {
    exp -= need;
    level++;
  }
  return { level, exp };
}

export const petLevel: Growth<FightBeastVo> = {
  level: pet => pet.level,
  top(pet) {
    let { level } = pet;
    while (petLevelExp(pet, level)) level++;
    return level;
  },
  price(pet) {
    const need = petLevelExp(pet, pet.level);
    // Experience already gained lowers what is missing. Without a next level there is no price.
    return need
      ? { items: [], experience: { missing: need - pet.exp, from: worthOf(petFood()) } }
      : undefined;
  },
  // Shows exactly one level more, starting at 0; only `fedPet` carries experience over.
  next: pet => changed(pet, { level: pet.level + 1, exp: 0 }),
  refund(pet) {
    let eaten = pet.exp;
    // A pet at level 3 has eaten the needs of levels 1 and 2 besides its present experience.
    for (let level = 1; level < pet.level; level++) eaten += petLevelExp(pet, level);
    return experienceBack(new Costs(), eaten, petFood());
  },
};

const starRow = ({ petId }: FightBeastVo, star: number) => modelData.getPetStarByPetId(petId, star);

export const petStar: Growth<FightBeastVo> = {
  level: pet => pet.intensifyLevel,
  top(pet) {
    let star = pet.intensifyLevel;
    while (starRow(pet, star + 1)) star++;
    return star;
  },
  price(pet) {
    const row = starRow(pet, pet.intensifyLevel + 1);
    return row ? { items: readItems(row.cost) } : undefined;
  },
  next: pet => changed(pet, { intensifyLevel: pet.intensifyLevel + 1 }),
  refund(pet) {
    const costs = new Costs();
    // Stars count from 1, so a pet without any gets an empty list.
    for (let star = 1; star <= pet.intensifyLevel; star++) {
      const row = starRow(pet, star);
      if (row) costs.addItems(readItems(row.cost));
    }
    return costs.list();
  },
};

/**
 * Looks up by `typeId`, because `petId` changes with each form.
 */
const formOf = ({ xmlInfo }: FightBeastVo, evoLevel: number) =>
  modelData.getPetByIdAndLv(xmlInfo.typeId, evoLevel);

/** A form can't be given up again. */
export const petEvolution: Growth<FightBeastVo> = {
  level: pet => pet.evoLevel,
  top(pet) {
    let form = pet.evoLevel;
    while (formOf(pet, form + 1)) form++;
    return form;
  },
  price(pet) {
    const form = formOf(pet, pet.evoLevel + 1);
    return form ? { items: [{ id: form.fragmentId, num: form.needNum }] } : undefined;
  },
  next(pet) {
    // Level, id and row have to change together: `starRow` goes by `petId` and `formOf` by
    // `xmlInfo`. Without a next form the pet keeps its present row.
    const form = formOf(pet, pet.evoLevel + 1) ?? pet.xmlInfo;
    return changed(pet, { evoLevel: form.evoLevel, petId: form.id, xmlInfo: form });
  },
  refund: () => [],
};

const ballRow = ({ xmlId }: DragonBallVo, level: number) => modelData.getDragonBallEnhances(xmlId, level);

const ballAt = (ball: DragonBallVo, enhanceLevel: number): DragonBallVo =>
  Object.assign(copyOf(ball), { enhanceLevel });

/** Takes free copies of the ball. */
export const dragonBall: Growth<DragonBallVo> = {
  level: ball => ball.enhanceLevel,
  top(ball) {
    let level = ball.enhanceLevel;
    while (ballRow(ball, level + 1)) level++;
    return level;
  },
  price(ball) {
    const row = ballRow(ball, ball.enhanceLevel + 1);
    return row && { items: readItems(row.cost), spares: row.needSameNum };
  },
  // Only balls of the same kind that are free and not enhanced count, and never the ball itself.
  spares: (ball, me) =>
    countOf(
      me.dragonBalls.filter(
        spare => spare.id !== ball.id && spare.xmlId === ball.xmlId && isFree(spare) && !spare.enhanceLevel,
      ),
    ),
  next: ball => ballAt(ball, ball.enhanceLevel + 1),
  before: ball => ballAt(ball, ball.enhanceLevel - 1),
  refund(ball) {
    const costs = new Costs();
    for (let level = 1; level <= ball.enhanceLevel; level++) {
      const row = ballRow(ball, level);
      costs.addItems(readItems(row?.cost));
      // The copies used up come back next to the items: steps that took 1 and 2 balls return 3.
      costs.add(ball.xmlId, row?.needSameNum ?? 0);
    }
    return costs.list();
  },
};
