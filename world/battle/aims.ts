/*
 * Turns an effect's aim into the units it reaches, drawing on both lists and the foe at hand; each
 * answer is a new array, so changing it leaves the lists alone.
 */
import type { EffectRow } from '~/data/rows';
import type { Unit } from './Battle';

/**
 * Tile 5 is thus in row 1 and column 2, both counted from 0.
 */
const PER_RANK = 3;
const share = ({ hp, hpMax }: Unit): number => hp / hpMax;
/**
 * On equal shares the earlier unit stays; an empty list gives none, where reduce alone would
 * throw.
 */
const weakest = (units: readonly Unit[]): Unit[] =>
  units.length ? [units.reduce((weak, unit) => (share(unit) < share(weak) ? unit : weak))] : [];

/** Whom an effect reaches: `target` is the foe at hand. The fallen are in none of the lists. */
export function reached(
  aim: EffectRow['target'],
  unit: Unit,
  target: Unit,
  friends: readonly Unit[],
  foes: readonly Unit[],
): Unit[] {
  switch (aim) {
    case 'row':
      return foes.filter(foe => Math.floor(foe.tile / PER_RANK) === Math.floor(target.tile / PER_RANK));
    case 'column':
      return foes.filter(foe => foe.tile % PER_RANK === target.tile % PER_RANK);
    case 'foes':
      return [...foes];
    case 'weakFoe':
      return weakest(foes);
    case 'weakFriend':
      return weakest(friends);
    case 'friends':
      return [...friends];
    case 'self':
      return [unit];
    default:
      return [target];
  }
}
