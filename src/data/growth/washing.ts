import type { Amount } from '~/data/kit/costs';
import modelData from '~/data/modelData';
import type { MagicWeaponEnhanceRow } from '~/data/rows';
import type MagicWeaponVo from '~/data/vo/MagicWeaponVo';
import type { WashedAttr } from '~/data/vo/MagicWeaponVo';

/** The places of a magic weapon that can be washed: what opens them, what is in them, and what a wash costs. */

/** A place that holds an attribute; `index` counts the empty ones, too. */
export interface WashedPlace {
  attr: WashedAttr;
  index: number;
}

/** Stones for another value, and for another attribute. */
export const STONES = [20234, 20235] as const;
export type Wash = 0 | 1;

/** Levels that may open a place. */
const opening = (star: number): MagicWeaponEnhanceRow[] =>
  (modelData.getMagicWeaByStarAndLevel(star) ?? []).filter(({ clear }) => clear);

/** The places that the weapon's level has opened; an advance may have failed to fill them. */
export const openPlaces = (weapon: MagicWeaponVo): number => weapon.getEnhanceInfo()?.propAttrNum ?? 0;

/** All that weapons of a star can have. */
export const allPlaces = (star: number): number =>
  modelData.getMagicWeaByStarAndLevel(star)?.at(-1)?.propAttrNum ?? 0;

export const washedPlaces = (weapon: MagicWeaponVo): WashedPlace[] =>
  weapon.propAttr.slice(0, openPlaces(weapon)).flatMap((attr, index) => (attr ? { attr, index } : []));

/** The level that opens a place, 0 for none. */
export const openingLevel = (star: number, place: number): number => opening(star)[place]?.level ?? 0;

/** What a wash costs, by what stands before it in the list of filled places: each is dearer than the one before. */
export function washPrice(star: number, order: number, wash: Wash): Amount {
  const row = opening(star).sort((a, b) => a.clearCostLow - b.clearCostLow)[order];
  return { id: STONES[wash], num: (wash ? row?.clearCostHigh : row?.clearCostLow) ?? 0 };
}
