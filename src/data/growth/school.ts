import { configured } from '~/data/configured';
import { condition } from '~/data/growth/conditions';
import type { Amount } from '~/data/kit/costs';
import { readItems } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type EquipVo from '~/data/vo/EquipVo';
import HeroVo from '~/data/vo/HeroVo';
import type { MagicTrainRecord } from '~/data/vo/records';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { countOf, isFree } from '../bag/pieces';
import type { Growth, Keeper } from './step';

/** What the player studies and offers for all heroes at once. */

const spent = (): Amount[] => [];

// The school of magic

/** The tiers of research: each but the first opens with a level of the one before. */
export const tiers = [
  { level: 'lowLevel' },
  { level: 'middleLevel', opens: 10265, text: 105112 },
  { level: 'highLevel', opens: 10266, text: 105113 },
] as const;

export interface Research {
  /** From 1. */
  tier: number;
  training: MagicTrainRecord;
}

const levelOf = ({ tier, training }: Research): number => training[tiers[tier - 1]!.level];

/** What a tier waits for, in the words that players read; nothing for an open one. */
export function tierWaits({ tier, training }: Research): string | undefined {
  const row = tiers[tier - 1]!;
  if (!('opens' in row)) return undefined;
  const needed = configured(row.opens);
  return levelOf({ tier: tier - 1, training }) < needed ? format(Lang[row.text], needed) : undefined;
}

export const research: Growth<Research> = {
  level: levelOf,
  top: ({ tier }) => (modelData.getMaxPointByType(tier) || undefined)?.level ?? 0,
  price(thing) {
    const row = modelData.getMagicTrainByTypeAndLevel(thing.tier, levelOf(thing) + 1);
    return row ? { items: readItems(row.costItem) } : undefined;
  },
  gates(thing) {
    const waits = tierWaits(thing);
    return [condition(!waits, waits ?? '')];
  },
  next(thing) {
    const { tier, training } = thing;
    const level = levelOf(thing) + 1;
    const point = training.point + (modelData.getMagicTrainByTypeAndLevel(tier, level)?.point || 0);
    return { tier, training: { ...training, [tiers[tier - 1]!.level]: level, point } };
  },
  refund: spent,
};

/** One of the skills for which points are spent. */
export interface Specialisation {
  id: number;
  training: MagicTrainRecord;
}

export const skillLevels = ({ medal }: Pick<MagicTrainRecord, 'medal'>): number[] =>
  medal.split('|').map(Number);

/** Have the skills that come first been raised far enough? */
export const isSkillOpen = ({ id, training }: Specialisation): boolean => {
  const levels = skillLevels(training);
  const { parent = [] } = modelData.getMagicTrainPointById(id) || {};
  return parent.every(
    before =>
      (levels[before - 1] ?? 0) >= ((modelData.getMagicTrainPointById(before) || undefined)?.lockLevel ?? 0),
  );
};

export const specialisation: Growth<Specialisation> = {
  level: ({ id, training }) => skillLevels(training)[id - 1] ?? 0,
  top: ({ id }) => (modelData.getMagicTrainPointById(id) || undefined)?.maxLevel ?? 0,
  /** A point, which isn't kept among the things. */
  price: () => ({ items: [] }),
  gates: thing => [
    condition(isSkillOpen(thing), Lang[105135]),
    condition(thing.training.point > 0, Lang[105134]),
  ],
  next({ id, training }) {
    const medal = skillLevels(training).map((level, at) => (at === id - 1 ? level + 1 : level));
    return { id, training: { ...training, medal: medal.join('|'), point: training.point - 1 } };
  },
  refund: spent,
};

// Sacrifices

export const HEROES = 1;
export const EQUIPMENT = 2;

/** Heroes or equipment are offered, and how often that was done. */
export interface Sacrifice {
  type: number;
  level: number;
}

const OFFERED_STAR = 7;
const LAST = 30;

/** The best heroes and equipment are offered, as long as nothing was spent on them. */
export function canBeOffered(piece: HeroVo | EquipVo): boolean {
  const { star, rarity = 0 } = piece.xmlInfo;
  if (!isFree(piece) || star !== OFFERED_STAR || rarity <= 0) return false;
  if (piece instanceof HeroVo) return !piece.getCountIntensifyLevel() && !piece.awakenLevel;
  return !piece.enchantLevel && !piece.breachLevel;
}

/** What the next sacrifice takes besides items: a rarity, and how many of it. */
export const offeringsFor = ({ type, level }: Sacrifice): { rarity: number; num: number }[] =>
  readItems((modelData.getFeteByTypeAndLevel(type, level + 1) || undefined)?.cost2).map(({ id, num }) => ({
    rarity: id,
    num,
  }));

const offered = (type: number, rarity: number, me: Keeper): number =>
  countOf(
    (type === HEROES ? me.heroes : me.equips).filter(
      piece => piece.xmlInfo.rarity === rarity && canBeOffered(piece),
    ),
  );

export const sacrifice: Growth<Sacrifice> = {
  level: ({ level }) => level,
  top: () => LAST,
  price({ type, level }) {
    const row = modelData.getFeteByTypeAndLevel(type, level + 1);
    return row ? { items: readItems(row.cost) } : undefined;
  },
  gates: (thing, me) =>
    offeringsFor(thing).map(({ rarity, num }) =>
      condition(offered(thing.type, rarity, me) >= num, Lang[105312]),
    ),
  next: ({ type, level }) => ({ type, level: level + 1 }),
  refund: spent,
};
