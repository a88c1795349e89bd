import modelData from '~/data/modelData';
import type { getMysteriousInfoBack } from '~/net/messages.generated';
import type { Player } from '../player';
import { anyOf } from './odds';

/** Whom a player meets on the road: they wait in a row, and the first one is seen. */

const MOST_WAITING = 5;
/** How often exploring brings one. */
const MEETS = 0.25;
/** Seconds for which a pedlar stays once he was seen. */
const STAYS = 1800;
const SALE = 2;

/** Lets somebody wait for the player: bandits are so strong beside him. */
export function addEncounter(me: Player, id: number, share = 0.7 + 0.5 * Math.random()): void {
  if (me.own.encounters.length >= MOST_WAITING) return;
  me.own.encounters.push({ id, share, power: 0, endTime: 0 });
  me.playerLog!.mysteriousCount = me.own.encounters.length;
}

/** Now and then somebody is there. */
export function meetSomebody(me: Player, chance = MEETS): void {
  const rows = Object.values(modelData.data?.Mysteriouss ?? {});
  if (Math.random() < chance && rows.length) addEncounter(me, anyOf(rows)!.id);
}

/** The first one waiting, who is seen from now on; `id` 0 when there is none. */
export function encounter(me: Player, now: number): getMysteriousInfoBack {
  const { encounters } = me.own;
  const [first] = encounters;
  me.playerLog!.mysteriousCount = encounters.length;
  if (!first) return { id: 0, count: 0, power: 0, endTime: 0 };
  const isSale = modelData.getMysterioussById(first.id)?.type === SALE;
  if (isSale) first.endTime ||= now + STAYS;
  else first.power ||= Math.round(first.share * me.capacity);
  return { id: first.id, count: encounters.length, power: first.power, endTime: first.endTime };
}
