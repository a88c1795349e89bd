/*
 * Raises a player's pets and dragon balls by changing the records in his own lists in place.
 * Levels, stars and prices are judged on a FightBeastVo that `seen` fills from the record, while
 * results are written to the record itself. Checks come before payment and payment before the
 * change, because a refusal ends the command where it stands. A worn ball is noted on both sides:
 * its id stands at a place in the pet's list, and its own status is 1, so the two must change
 * together.
 */
import { growth } from '~/data/growth';
import { fedPet, petFood, petLevelExp } from '~/data/growth/pet';
import { Costs } from '~/data/kit/costs';
import modelData from '~/data/modelData';
import { BALL_DAYS, ballPlaces } from '~/data/sockets';
import FightBeastVo from '~/data/vo/FightBeastVo';
import type { PetVo } from '~/net/messages.generated';
import { ballForm } from '../forms';
import { giveAll, isWayOpen, payStep, step, stepBack } from '../growth';
import type { Handlers } from '../handler';
import { blank, type Player } from '../player';
import { refuse } from '../refusal';
import { rowNamed } from '../rows';
import { DIAMONDS } from '../tables/kit';
import { countOf, payOne, SHORT, single } from '../things';

const AT_TOP = -2;
const WRONG_ID = -5000;

const ballOf = (me: Player, id: number) => me.dragonBallList.find(ball => ball.id === id);
/** Why a ball can't be worn. */
const NoBall = { ASLEEP: -1, NO_PLACE: -2, CLOSED: -3, SAME_TYPE: -4, WORN: -5 };
const typeOf = (me: Player, id: number) => modelData.getDragonBallXmlInfo(ballOf(me, id)?.xmlId ?? 0)?.type;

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
    // Rounded up, so the last piece may overshoot, and the whole worth still counts. With 250
    // missing and two pieces worth 100 in the bag, both go; the remaining 50 then take one piece
    // of the next food, worth 500, and 700 are eaten. Once enough is eaten, `used` is 0 for the
    // foods that follow.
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
  // The refund is reckoned from `pet`, not from the record, which by now says level 1 with no
  // stars.
  const spent = new Costs().addItems([growth.petLevel, growth.petStar].flatMap(way => way.refund(pet)));
  return { itemVoList: giveAll(me, spent.list()) };
}

export const pets: Handlers = {
  petActivate(me, { petId }) {
    const row = modelData.getPetById(petId);
    // Only the row of a first form, with no evolution level, can be activated; later forms come
    // through petEvoUp.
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
    // Checked before anything is eaten, so a pet at the top costs no food.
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

  /** Places count from 1. With 0 the ball is taken off, also out of a place that a reset has closed. */
  equipDragonBall(me, { petId, location, dragonBallId: id }, world) {
    const record = me.petList.find(one => one.petId === petId) ?? refuse(NoBall.ASLEEP);
    const pet = seen(record);
    const place = ballPlaces(pet)[location - 1] ?? refuse(NoBall.NO_PLACE);
    const worn = record.dragoBallList;
    // Fills the gap with zeros, which mean an empty place: for location 3 a list of [7] becomes
    // [7, 0, 0].
    while (worn.length < location) worn.push(0);
    const old = ballOf(me, worn[location - 1]);
    if (id) {
      if (world.day(me) < BALL_DAYS || pet.intensifyLevel < place.needEnhanceLv) refuse(NoBall.CLOSED);
      // Also refuses a ball that the player doesn't own, as its status is then undefined, and one
      // that already sits in this very place.
      if (ballOf(me, id)?.status !== 0) refuse(NoBall.WORN);
      // The place being filled is left out of the comparison, so a ball can be exchanged for
      // another of the same type.
      if (worn.some((other, at) => at !== location - 1 && other && typeOf(me, other) === typeOf(me, id)))
        refuse(NoBall.SAME_TYPE);
      single(me, 12, id)!.status = 1;
    }
    // Freed only after all checks, so that a refused exchange leaves the old ball worn.
    if (old) old.status = 0;
    worn[location - 1] = id;
    return undefined;
  },
  /** Equal balls that lie in the bag are used up. */
  dragonBallEnhance(me, { id }) {
    const ball = ballOf(me, id) ?? refuse(WRONG_ID);
    const needed = growth.dragonBall.price(ballForm.of(ball))?.spares;
    // One entry can stand for several balls, so its id is repeated: id 7 with num 3 gives [7, 7,
    // 7]. Worn and enhanced balls are spared, and so is the ball to be enhanced.
    const spares = me.dragonBallList
      .filter(one => one.id !== id && one.xmlId === ball.xmlId && !one.status && !one.enhanceLevel)
      .flatMap(one => Array<number>(one.num).fill(one.id));
    step(me, ballForm, 'dragonBall', id, {}, spares.slice(0, needed));
    return undefined;
  },
  dragonBallEnhanceReturn(me, { id }) {
    if (!ballOf(me, id)) refuse(WRONG_ID);
    payOne(me, DIAMONDS, 1);
    return { itemVoList: stepBack(me, ballForm, 'dragonBall', id) };
  },

  /** Type 0 lets it rest. */
  petSetBattle(me, { petId, type }) {
    // Called for its refusal alone: even letting a pet rest needs the id of one that the player
    // has.
    petOf(me, petId);
    if (type && me.petId === petId) refuse(-1);
    me.petId = type ? petId : 0;
    return undefined;
  },

  petPartnerActivate(me, { partnerId }) {
    const { partner } = rowNamed('PetPartners', partnerId, -2);
    if (me.petPartnerIds.includes(partnerId)) refuse(-1);
    if (!partner.every(kind => me.petList.some(one => one.petId === kind))) refuse(-2);
    me.petPartnerIds.push(partnerId);
    return undefined;
  },
};
