import { openPlaces } from '~/data/growth/washing';
import modelData from '~/data/modelData';
import type { MagicWeaponVo } from '~/net/messages.generated';
import { weaponForm } from './forms';
import { anyOf } from './shared/odds';

/** What stands in the places of a magic weapon: texts such as "phyAtk_R:5:9.6", empty ones for empty places. */

/** Values are drawn in tenths of a percent. */
const TENTHS = 10;

const rows = () => Object.values(modelData.data?.MagicWeaponClears ?? {});

/** Another value for an attribute; the grade follows from it. */
function drawValue(name: string): string {
  const grades = rows().filter(row => row.name === name);
  const most = Math.max(...grades.map(({ max }) => max));
  const value = (1 + Math.floor(Math.random() * most * TENTHS)) / TENTHS;
  const grade = Math.min(...grades.flatMap(({ star, max }) => (max >= value ? star : [])));
  return [name, grade, value].join(':');
}

/** Another attribute with the same value. */
function changeAttribute(washed: string): string {
  const [before, ...value] = washed.split(':');
  const names = new Set(rows().map(({ name }) => name));
  names.delete(before);
  return [anyOf([...names]), ...value].join(':');
}

const write = (weapon: MagicWeaponVo, place: number, text: string): void => {
  const places = weapon.magicWeaponPropAttr.split(',');
  while (places.length <= place) places.push('');
  places[place] = text;
  // Empty ones at the end say nothing
  weapon.magicWeaponPropAttr = places.join(',').replace(/,+$/, '');
};

/**
 * The level that the weapon has come to may open a place, which by chance gets an attribute; one from before is still
 * there. Answers whether the weapon has one more now.
 */
export function openPlace(weapon: MagicWeaponVo, chance: () => number = Math.random): boolean {
  const vo = weaponForm.of(weapon);
  const { clear = 0 } = vo.getEnhanceInfo() ?? {};
  if (!clear) return false;
  const place = openPlaces(vo) - 1;
  if (vo.propAttr[place]) return true;
  if (100 * chance() >= clear) return false;
  write(weapon, place, drawValue(anyOf(rows())!.name));
  return true;
}

export function washPlace(weapon: MagicWeaponVo, place: number, isOther: boolean): void {
  const before = weapon.magicWeaponPropAttr.split(',')[place];
  write(weapon, place, isOther ? changeAttribute(before) : drawValue(before.split(':')[0]));
}
