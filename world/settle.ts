import { configured } from '~/data/configured';
import { restore } from '~/data/kit/restore';
import modelData from '~/data/modelData';
import { offerLoopGift } from './events/loopGifts';
import { followGoal } from './events/titleGoals';
import type { Player } from './player';
import { followTasks } from './tasks';

/** An offer comes with every so many levels. */
const OFFER_EVERY = 10;
/** Seconds until a point of prestige comes back. */
const PRESTIGE_EVERY = 10165;

/** Prestige comes back up to what the level allows; a full one waits. */
function restorePrestige(me: Player, now: number): boolean {
  const most = modelData.getLvUpXmlInfo(me.level)?.prestigeMax ?? 0;
  const every = configured(PRESTIGE_EVERY);
  const { count, since } = restore(me.prestige, me.lastRecoverPrestigeTime, most, every, now);
  if (count !== me.prestige) Object.assign(me, { prestige: count, lastRecoverPrestigeTime: since });
  return count >= most;
}

/** Before some is spent, and before a new level has room for more: a full one comes back from now on. */
export function countPrestige(me: Player, now: number): void {
  if (restorePrestige(me, now)) me.lastRecoverPrestigeTime = now;
}

/** A clock that was set back leaves moments that are still to come: what counts from them counts from now. */
function forgetFuture(me: Player, now: number): void {
  const cap = <K extends string>(record: Record<K, number> | undefined, ...keys: K[]) => {
    for (const key of keys) if (record && record[key] > now) record[key] = now;
  };
  const { playerLog: log, own } = me;
  cap(me, 'lastRecoverPrestigeTime');
  cap(log, 'lastLevyNumRecoverTime', 'lastLookForRecoverTime', 'lastLookForSeekHelpTime');
  cap(own.said, 'at');
  cap(own.arena, 'seen');
  cap(own.peak, 'seen');
  for (const turns of Object.values(own.turns)) cap(turns, 'since');
}

/**
 * What follows by itself from any change of a role: experience becomes levels, a title that has ended is taken
 * off, prestige comes back, tasks follow what was done, and what came into the bag is noted with the time in seconds.
 */
export function settle(me: Player, now: number): void {
  forgetFuture(me, now);
  for (const item of me.backpackList) item.gainTime ||= now;
  for (;;) {
    const need = modelData.getLvUpXmlInfo(me.level)?.levelUpExp;
    if (!need || me.exp < need || !modelData.getLvUpXmlInfo(me.level + 1)) break;
    me.exp -= need;
    countPrestige(me, now);
    me.level++;
    if (me.level % OFFER_EVERY === 0) offerLoopGift(me, 2, now);
  }
  const worn = me.playerTitles.find(({ xmlId }) => xmlId === me.playerTitle);
  if (worn && worn.endTime <= now) me.playerTitle = 0;
  restorePrestige(me, now);
  followTasks(me);
  if (me.own.login) followGoal(me, now);
}
