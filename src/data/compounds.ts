import { type ItemInfo, infoOf } from './itemKinds';
import modelData from './modelData';
import type EquipVo from './vo/EquipVo';
import type HeroVo from './vo/HeroVo';

/**
 * What `compoundSend` joins, by its `type`: the panels send and the local world answers by these tables. There are
 * three forms: things that the player puts together, many sets of spare ones at once, and four of one id.
 */

const star = ({ xmlInfo }: HeroVo | EquipVo): number =>
  xmlInfo.star >= 2 && xmlInfo.star <= 6 ? xmlInfo.star : 0;

const FIVE = [2, 3, 4, 5, 6];
const GOD_STAR = 7;

/**
 * Sets of spare things of one grade, which become one of the next: heroes and equipment by their star, god equipment by
 * its rarity. `gradeOf` answers 0 for what can't be used up.
 */
export const sets = {
  1: { kind: 4, need: 5, grades: FIVE, gradeOf: (hero: HeroVo) => (hero.isCanCompound() ? star(hero) : 0) },
  2: { kind: 3, need: 5, grades: FIVE, gradeOf: (equip: EquipVo) => (equip.isPlain() ? star(equip) : 0) },
  9: {
    kind: 3,
    need: 3,
    grades: [1, 2, 3],
    gradeOf: (equip: EquipVo) => {
      const { star, rarity = 0, outOfPrint } = equip.xmlInfo;
      return star === GOD_STAR && rarity <= 3 && !outOfPrint && equip.isBaseEquip() ? rarity : 0;
    },
  },
} as const;
export type SetType = keyof typeof sets;

/** Coins for one compound of a grade. */
export function compoundFee(type: SetType | 3, grade: number): number {
  const row =
    type === 9
      ? modelData.getCompoundsByTypeAndStar(type, grade)
      : modelData.getCompoundsById(5 * (type - 1) + grade - 1);
  return Number(row?.compoundExpend ?? 0);
}

/** Many sets at once: heroes, equipment, or runic experience, of which an item for each star counts as a piece. */
export const batches = { 1: sets[1], 2: sets[2], 3: { need: 5 } } as const;
export type BatchType = keyof typeof batches;
export const BATCH_STARS = [2, 3, 4, 5] as const;
/** Sets of one request. */
export const MOST_SETS = 50;
const RUNIC = 20_030;
/** The item with runic experience of a star. */
export const runicItem = (star: number): number => RUNIC + star;

/** What names the grade in a request for many sets. */
export const batchGrade = (type: BatchType, star: number): number => (type === 3 ? runicItem(star) : star);

/** From this star on a compound is now and then critical. */
export const CRITICAL_STAR = 5;

/** Four equal things (`star` is their id) make one of the next level. */
export const fourToOne = {
  /** Gems, stones of the formation, magic. `all` is the `num` that asks for as many as can be made, `most` at once. */
  4: { all: 2, most: Number.POSITIVE_INFINITY },
  10: { all: 50, most: 50 },
  11: { all: 2, most: Number.POSITIVE_INFINITY },
} as const;
export type FourToOne = keyof typeof fourToOne;

/** So many make one. */
export const FOUR = 4;

type Levelled = ItemInfo & { level: number };

/** What four of a thing become; nothing at the top of its kind. */
export function joined(id: number): Levelled | undefined {
  const from = infoOf(id) as Levelled | undefined;
  const next = infoOf(id + 1) as Levelled | undefined;
  return from && next?.level === from.level + 1 ? next : undefined;
}

export const joinRequest = (type: FourToOne, id: number, all: boolean) =>
  ['compoundSend', { action: 1, type, star: id, num: all ? fourToOne[type].all : 1 }] as const;
