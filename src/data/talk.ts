/** What may be said, and where: the same for the game and its server. */

/** Channels by the numbers of their tabs. */
export const channels = { world: 1, system: 2, private: 3, legion: 4, tasks: 5, servers: 6 } as const;

/** What a message is besides text: a call for help, which leads to where help is needed. */
export const Call = { Legion: 2, Raid: 3 } as const;

/** In place of a template: the message has words of its own. */
export const PLAIN = -1;

/** Characters of a message. So many fill the two lines of a bubble. */
export const LONGEST = 32;

export const SPEAKING_TITLE = 6;
const SPEAKING_VIP = 2;

export const maySpeak = ({ title, vipLv }: { title: number; vipLv: number }): boolean =>
  title >= SPEAKING_TITLE || vipLv >= SPEAKING_VIP;
