import type AttrBag from './AttrBag';

/** What counts of a unit when blows are exchanged. */
export type Fighter = Pick<
  AttrBag,
  | 'phyAtk'
  | 'magAtk'
  | 'phyDef'
  | 'magDef'
  | 'hitRat'
  | 'evdRat'
  | 'crtRat'
  | 'atcRat'
  | 'addDmg'
  | 'subDmg'
  | 'crtDmg'
>;
/** Answers numbers from 0 to just below 1. */
export type Random = () => number;

const LEAST_HIT = 0.3;
const MOST_CRITICAL = 0.6;
/** No blow does less than this share of the attack. */
const LEAST_DAMAGE = 0.05;

const within = (low: number, value: number, high: number) => Math.min(high, Math.max(low, value));
export const attackOf = ({ phyAtk, magAtk }: Fighter): number => Math.max(phyAtk, magAtk);

export const isHit = (attacker: Fighter, defender: Fighter, random: Random): boolean =>
  within(LEAST_HIT, attacker.hitRat - defender.evdRat, 1) > random();

export const isCritical = (attacker: Fighter, defender: Fighter, random: Random): boolean =>
  within(0, attacker.crtRat - defender.atcRat, MOST_CRITICAL) > random();

export const criticalFactor = (attacker: Fighter): number => 2 + attacker.crtDmg;

/** Damage before criticals. A skill's share of the attack counts together with the attacker's added damage. */
export function damageOf(attacker: Fighter, defender: Fighter, share = 0): number {
  const attack = attackOf(attacker);
  const defence = defender.phyAtk > defender.magAtk ? defender.phyDef : defender.magDef;
  const base = Math.floor((7 * attack * attack) / Math.max(7 * attack + 6 * defence, 1));
  const factor = Math.max(0, share + attacker.addDmg - defender.subDmg);
  return Math.max(Math.floor(base * factor), Math.floor(LEAST_DAMAGE * attack));
}
