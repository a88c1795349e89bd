/** Characters that no name has: those with a meaning in logs and rich texts, blanks, and what can't be seen. */
export const special = /[&|<>\s\p{C}]/u;
