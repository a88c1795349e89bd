import { getCountPower, teamOf } from '~/data/attr';
import type { Player } from './player';

/** Combat power of a player's formation, by the same arithmetic as the client's. */
export const powerOf = (me: Player): number => getCountPower(teamOf(me));
