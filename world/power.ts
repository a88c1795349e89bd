import { getCountPower } from '~/data/attr';
import TeamVo from '~/data/vo/TeamVo';
import type { Player } from './player';
import { teamOf } from './team';

/** Combat power of a player's formation, by the same arithmetic as the client's. */
export const powerOf = (me: Player): number => getCountPower(TeamVo.coverTeamObj2TeamVo(teamOf(me)));
