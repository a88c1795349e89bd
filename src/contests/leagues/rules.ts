import Lang from '~/words/Lang';

/** What the game and its world both know of the leagues. */

const names = [Lang[104248], Lang[104249], Lang[104250], Lang[104251]];
export const leagueName = (id: number): string => names[id - 1] ?? '';

/** Players of a league on a page. */
export const PER_PAGE = 6;

/** Ways to raid somebody: out of the blue, in revenge, and in revenge for a league mate who asked for help. */
export const Raid = { Attack: 0, Revenge: 1, Help: 2 } as const;
export type Raid = (typeof Raid)[keyof typeof Raid];

/** Types of the rewards' rows: by rank for players and leagues, by score for players and leagues. */
export const Award = { PlayerRank: 1, LeagueRank: 2, PlayerScore: 3, LeagueScore: 4 } as const;
