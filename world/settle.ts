import modelData from '~/data/modelData';
import type { Player } from './player';
import { openFunctions } from './tasks';

/** What follows by itself from any change of a role: experience becomes levels, and levels open functions. */
export function settle(me: Player): void {
  const { level } = me;
  for (;;) {
    const need = modelData.getLvUpXmlInfo(me.level)?.levelUpExp;
    if (!need || me.exp < need || !modelData.getLvUpXmlInfo(me.level + 1)) break;
    me.exp -= need;
    me.level++;
  }
  if (me.level !== level) openFunctions(me);
}
