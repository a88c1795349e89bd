import { type AttrLine, attrLines, type Rounding } from '~/data/attr/lines';
import type RelicVo from '~/data/vo/RelicVo';
import type { Thing } from '~/ui/kit/ItemFace';
import { ownedThing } from '~/ui/kit/things';
import type tableView from '~/ui/list/tableView';
import type ReliceJinJieItem from './ReliceJinJieItem';

/** Relics as all panels about them tell them. */

export const relicFace = (relic: RelicVo): Thing => ({ ...ownedThing(relic), name: relic.getName() });

/** What a relic gives by its level; panels round in their own ways. */
export function relicLines({ level, xmlInfo }: RelicVo, rounding?: Rounding): AttrLine[] {
  const { baseProp, growProp } = xmlInfo;
  const grown = Object.entries(baseProp).map(([name, value = 0]) => [
    name,
    value + level * (growProp[name] ?? 0),
  ]);
  return attrLines(Object.fromEntries(grown), rounding);
}

/** Grades of advancement that stand beside one another. */
export const ABREAST = 2;

/** Lists what each grade adds to all attributes, from the one that was reached last. */
export function showTalents(
  list: tableView<ReliceJinJieItem>,
  { enchantLevel, xmlInfo: { allAdd, grade } }: RelicVo,
  grades = grade,
): void {
  const array = Array.from({ length: allAdd ? grades : 0 }, (_, i) => allAdd * (i + 1));
  list.show({ array, enchantLevel });
  list.scrollToIndex(Math.floor(Math.max(0, enchantLevel - 1) / ABREAST), true);
}
