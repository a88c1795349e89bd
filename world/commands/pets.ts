import { growth } from '~/data/growth';
import { fedPet, petFood, petLevelExp } from '~/data/growth/pet';
import { Costs } from '~/data/kit/costs';
import modelData from '~/data/modelData';
import FightBeastVo from '~/data/vo/FightBeastVo';
import type { PetVo } from '~/net/messages.generated';
import { giveAll, isWayOpen, payStep } from '../growth';
import type { Handlers } from '../handler';
import { blank, type Player } from '../player';
import { refuse } from '../refusal';
import { DIAMONDS } from '../tables/kit';
import { countOf, payOne, SHORT } from '../things';

const AT_TOP = -2;

const petOf = (me: Player, kind: number): PetVo => me.petList.find(one => one.petId === kind) ?? refuse();

/** The record as the game's rules see it. */
function seen(record: PetVo): FightBeastVo {
  const pet = new FightBeastVo();
  pet.init(record);
  return pet;
}

/** Eats so much of the food, the plainest first, as the next level takes; less when there isn't more. */
function eatUp(me: Player, missing: number): number {
  let eaten = 0;
  for (const id of petFood()) {
    const worth = Number(modelData.getItemXmlInfo(id)?.usePara);
    const used = Math.min(countOf(me, id), Math.ceil(Math.max(0, missing - eaten) / worth));
    payOne(me, id, used);
    eaten += used * worth;
  }
  return eaten || refuse(SHORT);
}

/** One piece of food. */
function eat(me: Player, id: number): number {
  if (!petFood().includes(id)) refuse();
  payOne(me, id, 1);
  return Number(modelData.getItemXmlInfo(id)?.usePara);
}

/** Level and stars are given up; form and dragon balls stay. `form` is the row of its present form. */
export function makePetYoung(me: Player, form: number) {
  const record = petOf(me, modelData.getPetById(form)?.typeId ?? 0);
  const pet = seen(record);
  if (pet.level <= 1 && !pet.exp && !pet.intensifyLevel) refuse(AT_TOP);
  payOne(me, DIAMONDS, 1);
  Object.assign(record, { level: 1, exp: 0, intensifyLevel: 0 });
  const spent = new Costs().addItems([growth.petLevel, growth.petStar].flatMap(way => way.refund(pet)));
  return { itemVoList: giveAll(me, spent.list()) };
}

export const pets: Handlers = {
  petActivate(me, { petId }) {
    const row = modelData.getPetById(petId);
    if (!row || row.evoLevel || !isWayOpen(me, 'petLevel')) refuse(-3);
    if (me.petList.some(one => one.petId === petId)) refuse(-1);
    payOne(me, row!.fragmentId, row!.needNum);
    const petVo = { ...blank('PetVo'), petId, level: 1 };
    me.petList.push(petVo);
    return { petVo };
  },

  /** Without an item it eats up to the next level. */
  petLevelUp(me, { id, petId }) {
    const petVo = petOf(me, petId);
    const pet = seen(petVo);
    const need = petLevelExp(pet, pet.level);
    if (!need) refuse(AT_TOP);
    Object.assign(petVo, fedPet(pet, id ? eat(me, id) : eatUp(me, need - pet.exp)));
    return { petVo };
  },
  petStarUp(me, { petId }) {
    const petVo = petOf(me, petId);
    payStep(me, 'petStar', seen(petVo), { top: AT_TOP });
    petVo.intensifyLevel++;
    return { petVo };
  },
  petEvoUp(me, { petId }) {
    const petVo = petOf(me, petId);
    payStep(me, 'petEvolution', seen(petVo), { top: AT_TOP });
    petVo.evoLevel++;
    return { petVo };
  },

  /** Type 0 lets it rest. */
  petSetBattle(me, { petId, type }) {
    petOf(me, petId);
    if (type && me.petId === petId) refuse(-1);
    me.petId = type ? petId : 0;
    return undefined;
  },

  petPartnerActivate(me, { partnerId }) {
    const { partner } = modelData.getPetPartnerById(partnerId) ?? refuse(-2);
    if (me.petPartnerIds.includes(partnerId)) refuse(-1);
    if (!partner.every(kind => me.petList.some(one => one.petId === kind))) refuse(-2);
    me.petPartnerIds.push(partnerId);
    return undefined;
  },
};
