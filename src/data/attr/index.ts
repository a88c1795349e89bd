/**
 * Attributes and combat power as functions of the tables and a team. They need neither the engine nor the client's
 * stores, so that the local server counts with the same numbers:
 *
 *     modelData.addData(tables);                           // once
 *     const team = TeamVo.coverTeamObj2TeamVo(record);     // a `TeamObj`, as other players see a team
 *     getCountPower(team);                                 // `capacity` and `power`
 *     getAllAttr(hero, team);                              // each `hero` of `team.battleHeroList`, for its battles
 */
export { default as AttrBag } from './AttrBag';
export { getCountPower, getPower, petPower, strongestHero } from './power';
export { attrSources, getAllAttr } from './total';
