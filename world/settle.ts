import modelData from '~/data/modelData';
import type { Player } from './player';
import { openFunctions } from './tasks';

/**
 * What follows by itself from any change of a role: experience becomes levels, levels open functions, and what came
 * into the bag is noted with the time in seconds.
 */
export function settle(me: Player, now: number): void {
  for (const item of me.backpackList) item.gainTime ||= now;
  const { level } = me;
  for (;;) {
    const need = modelData.getLvUpXmlInfo(me.level)?.levelUpExp;
    if (!need || me.exp < need || !modelData.getLvUpXmlInfo(me.level + 1)) break;
    me.exp -= need;
    me.level++;
  }
  if (me.level !== level) openFunctions(me);
}
