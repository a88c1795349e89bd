/*
 * Shows one reward of a list in a cell. The thing is looked up by its id, nameAt works its level
 * into the name, and the face gets the result; a row for which nothing is found is hidden.
 */
import { type ItemInfo, infoOf, kindOf } from '~/data/itemKinds';
import type { Node } from '~/engine';
import type ItemFace from '~/ui/kit/ItemFace';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { gradedName } from '~/ui/tools/commonUtil/logs';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type { MailReward } from './mailData';

const GEAR = 3;
const HERO = 4;
const RELIC = 9;

/** What was raised is named in letters as everywhere, up to level 20. */
function nameAt({ id, name }: ItemInfo, level: number): string {
  const kind = kindOf(id);
  if (level <= 0 || (kind !== HERO && kind !== GEAR)) return name;
  // Gear at 25 is named with 15, counted from 10.
  if (level > 20 && kind === GEAR) return format(Lang[100061], name, level - 10);
  // Gear above 20 has returned by now, so this is for heroes: one at 25 is named with 5, while one
  // at exactly 30 goes on to gradedName.
  if (level > 20 && level !== 30) return format(Lang[101809], name, level - 20);
  return gradedName(kind === HERO ? 1 : 2, level, name);
}

/** A thing that somebody gives: what letters bring, and the rewards of other lists. */
export default class EmailItemItem extends viewCell {
  face!: ItemFace;
  light!: Node;

  init(
    index: number,
    { array, effectList }: ListData<MailReward> & { effectList?: readonly number[] },
  ): void {
    const { type, itemId, id = 0, num = 0, param = 0 } = array[index] ?? {};
    // An itemId of 0 gives way to id, and a row past the end of the array comes here with 0.
    const info = infoOf(itemId || id);
    this.node.active = !!info;
    this.light.active = !!effectList?.includes(index);
    if (!info) return;
    // The same param is the level for nameAt; here 3 becomes "+3" and 0 leaves the grade out.
    const grade = type === RELIC && param ? `+${param}` : '';
    this.face.show({ info, count: num, name: nameAt(info, param), grade });
  }
}
