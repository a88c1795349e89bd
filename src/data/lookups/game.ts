/** What a few look-ups ask of the running game. The local server has its own answers. */
export interface Game {
  /** Present day of the server's life, from 1. */
  openDays: number;
  /** Sales channel of this build, as `Charges` names it. */
  channel: string;
  rechargeLevel: string;
  /** What one stands for where tables and records hold money: 100 in the edition that counts in hundredths. */
  unit: number;
  /** Claimed reward boxes of the collection, and what was ever owned. */
  collection: Collection;
  /** Says that a catalogue doesn't exist. */
  noCatalogue(): void;
}

export interface Collection {
  fieldGuideLogList: readonly number[];
  equipLogList: readonly number[];
  generalLogList: readonly number[];
  relicLogList: readonly number[];
  magicLogList: readonly number[];
}

const nothing: Collection = {
  fieldGuideLogList: [],
  equipLogList: [],
  generalLogList: [],
  relicLogList: [],
  magicLogList: [],
};

export const game: Game = {
  openDays: 1,
  channel: 'default',
  rechargeLevel: 'default',
  unit: 1,
  collection: nothing,
  noCatalogue: () => {},
};

/** Answers from the running game; members may be getters. */
export function useGame(answers: Partial<Game>): void {
  Object.defineProperties(game, Object.getOwnPropertyDescriptors(answers));
}
