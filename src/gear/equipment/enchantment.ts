import { type AttrLine, attrLines, decimals } from '~/data/attr/lines';
import modelData from '~/data/modelData';
import type { EquipEnchantmentRow } from '~/data/rows';
import type EquipVo from '~/data/vo/EquipVo';

/** As many attributes are told. */
const SHOWN = 2;

/** What a piece has of its enchantment, in the attributes of a level: those that it lacks still are 0. */
export function enchantedLines(
  { xmlId, enchantmentLv }: Pick<EquipVo, 'xmlId' | 'enchantmentLv'>,
  { prop }: EquipEnchantmentRow,
): AttrLine[] {
  const has = modelData.getEquipEnchantmentById(xmlId, enchantmentLv)?.prop ?? {};
  const values = Object.fromEntries(Object.keys(prop).map(name => [name, has[name] ?? 0]));
  return attrLines(values, { rate: decimals(0) })
    .map(({ name, value }) => ({ name: `${name}+`, value }))
    .slice(0, SHOWN);
}
