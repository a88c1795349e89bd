import { getCountPower } from '~/data/attr';
import TeamVo from '~/data/vo/TeamVo';
import type { Player } from './player';
import { teamOf } from './team';
import { currencies } from './things';

/** Combat power of a player's formation, by the same arithmetic as the client's. */
export const powerOf = (me: Player): number => getCountPower(TeamVo.coverTeamObj2TeamVo(teamOf(me)));

/** What changes all the time and lends nobody strength. */
const idle: readonly string[] = [
  ...Object.values(currencies),
  ...(['own', 'taskList', 'playerLog', 'backpackList', 'instanceVo'] satisfies (keyof Player)[]),
];

/** Whether a change has left a formation alone. Records that were not touched are the same objects. */
export const isAsStrong = (before: Player, after: Player): boolean =>
  before.own.training === after.own.training &&
  Object.entries(after).every(
    ([name, value]) => idle.includes(name) || before[name as keyof Player] === value,
  );
