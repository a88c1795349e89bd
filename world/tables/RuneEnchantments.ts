import { attrOfId, isBaseAttr } from '~/data/attr/AttrBag';
import type { RuneEnchantmentRow } from '~/data/rows';
import { items, neat, range, share, table } from './kit';
import Runes from './Runes';

const UPLIFT = 20170;

/** A level of the seal is worth as much as one of the rune. */
const given = (attribute: string, grow: string, level: number) =>
  Object.fromEntries(
    attribute.split(',').map((id, i) => {
      const name = attrOfId(id)!;
      return [isBaseAttr(name) ? `${name}_R` : name, share(level * Number(grow.split(',')[i]))];
    }),
  );

/** Seals cut into runes from star 6 raise what the rune raises; every fifth level takes materials, not experience. */
export default table<RuneEnchantmentRow>(
  Object.values(Runes)
    .filter(({ star }) => star >= 6)
    .flatMap(({ id, attribute, grow }) =>
      range(1, 20).map(level => {
        const uplift = level % 5 === 0;
        return {
          id: 100 * id + level,
          runeXmlId: id,
          level,
          needExp: uplift ? 0 : neat(80 * level ** 1.5),
          needMaterials: uplift ? items([UPLIFT, level]) : '',
          prop: given(attribute, grow, level),
        };
      }),
    ),
);
