/** What holds for every legion, in the game and on its server. */

/** Posts by the ids of their rights. */
export const Post = { LEADER: 1, VICE: 2, MEMBER: 3 } as const;

/** Rights of a post that panels ask for, by their numbers. */
export const Right = { AUDIT: 3, RENAME: 4, SET_JOIN: 6 } as const;

/** How one comes in: at once, or once an officer has agreed. */
export const JoinWay = { FREE: 0, APPROVAL: 1 } as const;

/** Lucky bags of a week. */
export const BAGS = 6;

/** Characters of a legion's texts, at most. */
export const longest = { name: 7, iconTitle: 1, notice: 60, manifesto: 24 } as const;

/** Role levels between which the least one for joining lies. */
export const limits = { from: 1, to: 150 } as const;
