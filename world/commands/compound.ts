/*
 * Turns spare heroes, equipment, runes and items into better ones, or breaks them up for material.
 * compoundSend chooses among three ways by action and type: joinSet uses the very things the
 * player named, joinSets picks enough pieces of one star by itself, and joinFour trades four of
 * one item for the next. The first two end in make, which charges coins, lets outcome choose each
 * result and hands back what had been spent on the material. decompose stands apart and pays out
 * material and earlier costs for the pieces it takes.
 */
import { type BreakableKind, breakUp, untrained } from '~/data/breakUp';
import {
  BATCH_STARS,
  type BatchType,
  batches,
  batchGrade,
  CRITICAL_STAR,
  compoundFee,
  FOUR,
  fourToOne,
  joined,
  MOST_SETS,
  runicItem,
  type SetType,
  sets,
} from '~/data/compounds';
import { kindOf } from '~/data/itemKinds';
import { type Amount, Costs } from '~/data/kit/costs';
import type EquipVo from '~/data/vo/EquipVo';
import type HeroVo from '~/data/vo/HeroVo';
import { noteDone } from '../events/ledger';
import { Grown } from '../events/racePoints';
import { giveAll, spentOn } from '../growth';
import type { Handlers } from '../handler';
import type { Player } from '../player';
import { refuse } from '../refusal';
import { oneOf } from '../shared/odds';
import { spares, takeSpares } from '../spare';
import { tables } from '../tables';
import { COINS } from '../tables/kit';
import { countOf, giveOne, payOne, remove } from '../things';

const TOGETHER = 0;
const MANY = 1;
/**
 * Codes handed to refuse: ALL when no id is filled in or not one join by four is possible,
 * ONE_GRADE when the named things differ in grade, ENOUGH for a wrong number of things or sets,
 * MATERIAL when joinSets runs out of pieces.
 */
const Missing = { ALL: -1, ONE_GRADE: -2, ENOUGH: -3, MATERIAL: -5000 };

const RUNIC = 3;
const GOD = 9;
const LEGENDARY = 3;
/** Up to this rarity a plain compound can become one of the best star. */
const PLAIN = 1;
const CRITICAL = 0.1;

type Graded = (vo: HeroVo | EquipVo) => number;

/**
 * Gives each row the weight 1, so all of them are equally likely.
 */
const any = (rows: readonly { id: number }[]): number => oneOf(rows.map(({ id }) => [id, 1]));

/** What a set of a grade becomes. */
function outcome(type: SetType | BatchType, grade: number): number {
  const next = grade + 1;
  if (type === RUNIC) {
    // A runic set of the last batch star becomes a random rune of the star above it; lower ones
    // become the item that runicItem names for the next star.
    const isLast = grade === BATCH_STARS.at(-1);
    return isLast ? any(Object.values(tables.Runes).filter(({ star }) => star === next)) : runicItem(next);
  }
  const rows = type === 1 ? Object.values(tables.Generals) : Object.values(tables.Equipments);
  // GOD goes by rarity and stops at LEGENDARY, so grades 2 and 3 both lead to rarity 3. Other
  // types go by star.
  const isNext = ({ star, rarity }: (typeof rows)[number]) =>
    type === GOD ? rarity === Math.min(LEGENDARY, next) : star === next && rarity <= PLAIN;
  // Neither changed forms nor who is only fought
  return any(rows.filter(row => row.srcId === row.id && (type !== 1 || row.id < 1000) && isNext(row)));
}

/** Pays for so many compounds of a grade and gives what they make, and what had been spent on the material. */
function make(
  me: Player,
  type: SetType | BatchType,
  grade: number,
  times: number,
  spent: readonly Amount[] = [],
) {
  payOne(me, COINS, times * compoundFee(type, grade));
  const isFine = type === GOD || grade >= CRITICAL_STAR;
  const made = new Costs();
  let critFlag = 0;
  for (let i = 0; i < times; i++) {
    made.add(outcome(type, grade), 1);
    // Below CRITICAL_STAR no roll is made, except for GOD. A hit adds one more result, chosen
    // afresh, so three sets make three to six things for the same fee.
    if (!isFine || Math.random() >= CRITICAL) continue;
    made.add(outcome(type, grade), 1);
    critFlag = 1;
  }
  return {
    itemVoList: [...giveAll(me, made.list()), ...giveAll(me, new Costs().addItems(spent).list())],
    critFlag,
  };
}

/** What the player put together. */
function joinSet(me: Player, type: SetType, ids: readonly number[]) {
  const { kind, need, gradeOf } = sets[type] ?? refuse();
  if (!ids.some(Boolean)) refuse(Missing.ALL);
  if (ids.length !== need) refuse(Missing.ENOUGH);
  const used = takeSpares(me, kind, ids, Missing.ENOUGH);
  // The first thing sets the grade for the rest. The default 0 sends an empty list into the same
  // refusal as a mixed one.
  const [grade = 0, ...others] = used.map(gradeOf as Graded);
  if (!grade || others.some(other => other !== grade)) refuse(Missing.ONE_GRADE);
  return make(me, type, grade, 1, used.flatMap(spentOn));
}

/** Many sets of a star at once; what nothing was spent on goes first. */
function joinSets(me: Player, type: BatchType, grade: number, times: number) {
  // The player sends the number from batchGrade and not the star. The search turns it back into
  // the star that make counts with, and refuses a number that fits none.
  const star = BATCH_STARS.find(one => batchGrade(type, one) === grade) ?? refuse();
  if (!(times >= 1 && times <= MOST_SETS)) refuse(Missing.ENOUGH);
  let left = batches[type].need * times;
  // For runic sets the grade sent is itself the id of the item to pay with, so one payment
  // replaces the search among spares and no costs have to be returned.
  if (type === RUNIC) {
    payOne(me, grade, left, Missing.ENOUGH);
    return make(me, type, star, times);
  }
  const { kind, gradeOf } = batches[type];
  const spent = new Costs();
  // The order compares how many entries the costs have and not their amounts: a piece with one
  // large cost still goes before one with two small ones.
  const material = spares(me, kind)
    .filter(({ vo }) => (gradeOf as Graded)(vo) === star)
    .map(({ piece, vo }) => ({ id: piece.id, num: piece.num, costs: spentOn(vo) }))
    .sort((a, b) => a.costs.length - b.costs.length);
  for (const { id, num, costs } of material) {
    // With 10 needed and stacks of 6 and 8, the first gives 6 and the second 4. Later stacks give
    // 0, which skips remove and multiplies their costs to 0.
    const used = Math.min(left, num);
    left -= used;
    if (used) remove(me, kind, id, used);
    spent.addItems(costs.map(cost => ({ id: cost.id, num: cost.num * used })));
  }
  if (left) refuse(Missing.MATERIAL);
  return make(me, type, star, times, spent.list());
}

/** Four free things of one id make one of the next. */
function joinFour(me: Player, type: number, id: number, num: number) {
  const form = fourToOne[type as keyof typeof fourToOne] ?? refuse();
  const made = kindOf(id) === kinds[type] && joined(id);
  if (!made || (num !== 1 && num !== form.all)) refuse();
  // Holding 11, a player who joins all gets floor(11 / 4) = 2, pays 8 and keeps 3, unless
  // form.most is lower. A single join is not counted here but left to payOne.
  const times = num === 1 ? 1 : Math.min(form.most, Math.floor(countOf(me, id) / FOUR));
  if (!times) refuse(Missing.ALL);
  payOne(me, id, FOUR * times, Missing.ALL);
  if (type === PATTERNS) noteDone(me, Grown.PATTERN, times);
  return { itemVoList: [giveOne(me, made.id, times)] };
}

/**
 * Standing below joinFour does no harm, as the function reads it when called, after the module has
 * been evaluated.
 */
const PATTERNS = 11;
/** The kind of things that each type joins. */
const kinds: { readonly [type: number]: number | undefined } = { 4: 6, 10: 10, 11: 11 };

const FULL = 5;

/** What becomes of spare things. */
export const compound: Handlers = {
  compoundSend(me, { action, type, star, num, ids }) {
    if (action === TOGETHER) return joinSet(me, type as SetType, ids);
    if (action !== MANY) refuse();
    // For types outside batches the star field carries the id of the item to join.
    return type in batches ? joinSets(me, type as BatchType, star, num) : joinFour(me, type, star, num);
  },

  /** Breaks things up for their material. What had been spent on them comes back. */
  decompose(me, { ids, type }) {
    const kind = type as BreakableKind;
    if (!(kind in untrained) || !ids.length || ids.length > FULL) refuse();
    const given = new Costs();
    for (const vo of takeSpares(me, kind, ids, -1)) {
      const rule = breakUp(kind, vo.xmlInfo) ?? refuse();
      if (!(untrained[kind] as (one: typeof vo) => boolean)(vo)) refuse();
      payOne(me, COINS, rule.fee);
      const { id, least, most } = rule;
      // Both ends are included: least 2 and most 4 give 2 plus floor(random * 3), so 2, 3 or 4.
      given.add(id, least + Math.floor(Math.random() * (most - least + 1))).addItems(spentOn(vo));
    }
    return { itemVoList: giveAll(me, given.list()) };
  },
};
