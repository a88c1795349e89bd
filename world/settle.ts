import modelData from '~/data/modelData';
import type { Player } from './player';
import { followTasks } from './tasks';

/**
 * What follows by itself from any change of a role: experience becomes levels, a title that has ended is taken
 * off, tasks follow what was done, and what came into the bag is noted with the time in seconds.
 */
export function settle(me: Player, now: number): void {
  for (const item of me.backpackList) item.gainTime ||= now;
  for (;;) {
    const need = modelData.getLvUpXmlInfo(me.level)?.levelUpExp;
    if (!need || me.exp < need || !modelData.getLvUpXmlInfo(me.level + 1)) break;
    me.exp -= need;
    me.level++;
  }
  const worn = me.playerTitles.find(({ xmlId }) => xmlId === me.playerTitle);
  if (worn && worn.endTime <= now) me.playerTitle = 0;
  followTasks(me);
}
