import modelData from '~/data/modelData';
import type HeroVo from './HeroVo';

/** The lowest of the levels; nothing at all counts as -1. */
export const lowestLevel = (levels: readonly number[]): number => (levels.length ? Math.min(...levels) : -1);

/**
 * Does a hero meet one condition ("type_value") of a star power place?
 * `previous` is the index of the bead before it.
 */
export function conditionHolds(
  condition: string,
  hero: HeroVo,
  previous: number,
  roleLevel: number,
): boolean {
  const [type, value] = condition.split('_').map(Number);
  const measures: { [type: number]: (() => number | undefined) | undefined } = {
    1: () => roleLevel,
    2: () => hero.getCountIntensifyLevel(),
    3: () => hero.awakenLevel,
    4: () => lowestLevel(hero.troopEquipLevel),
    5: () => hero.LV,
    // Before the first bead there is none to wait for
    6: () => hero.starForceBead[previous] ?? Infinity,
    7: () => modelData.getGeneralShieldsById(hero.shieldLv)?.heroId,
  };
  const reached = measures[type!]?.();
  return reached !== undefined && reached >= value!;
}
