import { readItems } from './kit/textLists';
import modelData from './modelData';
import type DragonBallVo from './vo/DragonBallVo';
import type EquipVo from './vo/EquipVo';
import type HeroVo from './vo/HeroVo';
import type MagicWeaponVo from './vo/MagicWeaponVo';
import type RelicVo from './vo/RelicVo';
import type RuneVo from './vo/RuneVo';

/** What can be broken up for its material, by kind of thing. */
export interface Breakable {
  3: EquipVo;
  4: HeroVo;
  5: RuneVo;
  9: RelicVo;
  12: DragonBallVo;
  13: MagicWeaponVo;
}
export type BreakableKind = keyof Breakable;

/** Things on which nothing was spent that would be lost with them. */
export const untrained: { readonly [Kind in BreakableKind]: (vo: Breakable[Kind]) => boolean } = {
  3: equip => equip.isPlain(),
  4: hero => hero.isCanCompound(),
  5: rune => !rune.enhanceLevel,
  9: relic => !relic.enchantLevel,
  12: ball => !ball.enhanceLevel,
  13: weapon => !weapon.enhanceLevel,
};

const MAGIC_WEAPON = 13;
const CHIPS = 20_233;

/** What one thing gives, from the least to the most, and the coins that it takes. Nothing without a rule for it. */
export function breakUp(
  kind: BreakableKind,
  { decompose, star }: { decompose?: string; star: number },
): { id: number; least: number; most: number; fee: number } | undefined {
  const row = modelData.getDecomposesModel(kind, star);
  if (!decompose || !row) return undefined;
  const fee = readItems(row.cost)[0]?.num ?? 0;
  if (kind === MAGIC_WEAPON) {
    const [least = 0, most = least] = decompose.split(',').map(Number);
    return { id: CHIPS, least, most, fee };
  }
  const [given] = readItems(decompose);
  return given && { id: given.id, least: given.num, most: given.num, fee };
}
