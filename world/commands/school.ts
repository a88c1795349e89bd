import { growth } from '~/data/growth';
import { canBeOffered, EQUIPMENT, HEROES, offeringsFor, skillLevels } from '~/data/growth/school';
import modelData from '~/data/modelData';
import { giveAll, isWayOpen, payStep, spentOn } from '../growth';
import type { Handlers } from '../handler';
import { refuse } from '../refusal';
import { takeSpares } from '../spare';
import { payOne } from '../things';

const CLOSED = -2000;
/** What the game's tables don't know. */
const UNKNOWN = -10_000;
/** The row of `Configs` with what it costs to get the points back: something, an item, a number. */
const RESET = 10267;

/** What is studied and offered for all heroes at once. The school answers with its whole state. */
export const school: Handlers = {
  magicTrain(me, { id }) {
    if (![1, 2, 3].includes(id)) refuse(-1);
    const thing = { tier: id, training: me.own.training };
    payStep(me, 'research', thing, { gate: -3, short: -2 });
    me.own.training = growth.research.next(thing).training;
    return me.own.training;
  },

  /** Skills are counted from 0. */
  magicTrainMedal(me, { id }) {
    if (!isWayOpen(me, 'specialisation')) refuse(CLOSED);
    if (!modelData.getMagicTrainPointById(id + 1)) refuse(UNKNOWN);
    const thing = { id: id + 1, training: me.own.training };
    payStep(me, 'specialisation', thing, { gate: -1, top: -2 });
    me.own.training = growth.specialisation.next(thing).training;
    return me.own.training;
  },

  magicTrainMedalReset(me) {
    const { training } = me.own;
    const levels = skillLevels(training);
    const spent = levels.reduce((sum, level) => sum + level, 0);
    if (!spent) refuse();
    const [, item, num] = (modelData.getConfigById(RESET)?.value ?? '').split('_').map(Number);
    payOne(me, item, num);
    me.own.training = { ...training, point: training.point + spent, medal: levels.map(() => 0).join('|') };
    return me.own.training;
  },

  /** Takes just as many as each rarity asks for, and gives back what had been spent on them. */
  fete(me, { type, ids }) {
    if (type !== HEROES && type !== EQUIPMENT) refuse();
    const level = type === HEROES ? 'heroFeteLv' : 'equipFeteLv';
    const thing = { type, level: me[level] };
    const given = type === HEROES ? takeSpares(me, 4, ids, -1) : takeSpares(me, 3, ids, -1);
    const wanted = offeringsFor(thing);
    const fits = wanted.every(
      ({ rarity, num }) => given.filter(({ xmlInfo }) => xmlInfo.rarity === rarity).length === num,
    );
    const all = wanted.reduce((sum, { num }) => sum + num, 0);
    if (!fits || ids.length !== all || !given.every(canBeOffered)) refuse(-1);
    payStep(
      me,
      'sacrifice',
      thing,
      {},
      type === HEROES ? { heroes: given as never } : { equips: given as never },
    );
    me[level]++;
    return { itemVoList: giveAll(me, given.flatMap(spentOn)) };
  },
};
