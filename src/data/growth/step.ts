import type { Condition } from '~/data/growth/conditions';
import type { Amount } from '~/data/kit/costs';
import type DragonBallVo from '~/data/vo/DragonBallVo';
import type EquipVo from '~/data/vo/EquipVo';
import type HeroVo from '~/data/vo/HeroVo';
import type RelicVo from '~/data/vo/RelicVo';
import type RuneVo from '~/data/vo/RuneVo';

/** The one whose things grow: the player here, or a player's record on the local server. */
export interface Keeper {
  level: number;
  /** Officer title. */
  title: number;
  /** How many of an item or currency there are. */
  count(itemId: number): number;
  functionOpen(id: number): boolean;
  heroes: readonly HeroVo[];
  equips: readonly EquipVo[];
  runes: readonly RuneVo[];
  relics: readonly RelicVo[];
  dragonBalls: readonly DragonBallVo[];
}

/** What one step takes. */
export interface Price {
  items: readonly Amount[];
  /** So many spare things like the one that grows. */
  spares?: number;
  /** Experience that is still missing, and the items that give it. */
  experience?: { missing: number; from: readonly Amount[] };
}

/** One thing that grows step by step: all that its panel, its dot and its rebirth need to know. */
export interface Growth<Thing> {
  /** The steps that it has made. */
  level(thing: Thing): number;
  /** As far as it goes. */
  top(thing: Thing): number;
  /** What the next step takes; nothing when the tables have no such step. */
  price(thing: Thing): Price | undefined;
  /** What else must hold for the next step. */
  gates?(thing: Thing, me: Keeper): Condition[];
  /** How many things could be used up for the next step. */
  spares?(thing: Thing, me: Keeper): number;
  /** Where a dot is worth a tap: many are shown only to players of some levels. */
  isWorth?(thing: Thing, me: Keeper): boolean;
  /** The thing one step further. A copy: the thing itself stays as it is. */
  next(thing: Thing): Thing;
  /** The thing one step earlier, a copy too; where steps can be taken back. */
  before?(thing: Thing): Thing;
  /** What all steps so far give back. */
  refund(thing: Thing): Amount[];
  /** What giving up the last step alone gives back, where it isn't just that step's share of the refund. */
  returned?(thing: Thing): Amount[];
}

const MANY = 5;

/** The levels that one press on "five at once" asks for: up to the player's own, but the next one always has its price. */
export const levelsAtOnce = <Thing>(
  { level }: Growth<Thing>,
  thing: Thing,
  me: Pick<Keeper, 'level'>,
): number => Math.max(1, Math.min(MANY, me.level - level(thing)));

/** The items that are short, in the order of the price. */
export const lacking = ({ items }: Price, me: Keeper): Amount[] =>
  items.filter(({ id, num }) => me.count(id) < num);

/** Can the price be paid? */
export function isPaid(price: Price, me: Keeper, spares = 0): boolean {
  if ((price.spares ?? 0) > spares || lacking(price, me).length) return false;
  const { experience } = price;
  if (!experience) return true;
  // `num` of an experience item is what one of them gives
  const held = experience.from.reduce((sum, { id, num }) => sum + num * me.count(id), 0);
  return held >= experience.missing;
}

/** Can the thing make a step now? */
export function canGrow<Thing>(growth: Growth<Thing>, thing: Thing, me: Keeper): boolean {
  const price = growth.price(thing);
  if (!price || !(growth.gates?.(thing, me) ?? []).every(({ holds }) => holds)) return false;
  const spares = price.spares ? growth.spares?.(thing, me) : 0;
  return isPaid(price, me, spares) && growth.level(thing) < growth.top(thing);
}

/** The dot of a thing that grows. */
export const isWorthTap = <Thing>(growth: Growth<Thing>, thing: Thing, me: Keeper): boolean =>
  growth.isWorth?.(thing, me) !== false && canGrow(growth, thing, me);
