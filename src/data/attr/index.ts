/**
 * Attributes and combat power as functions of the tables and a team. They need neither the engine nor the client's
 * stores, so that the local server counts with the same numbers:
 *
 *     modelData.addData(tables);              // once
 *     getCountPower(teamOf(player))           // `capacity` and `power` of a player's records
 *     getAllAttr(hero, team)                  // each `hero` of `team.battleHeroList`, for its battles
 *
 * `player` is what the login answers with; the levels of the magic training go in as the second argument of `teamOf`.
 */
export { default as AttrBag } from './AttrBag';
export { getCountPower, getPower, petPower } from './power';
export { type PlayerRecords, teamOf } from './team';
export { attrSources, getAllAttr } from './total';
