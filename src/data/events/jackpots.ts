import type { GodsItemVo } from '~/net/messages.generated';
import { readItems } from '../kit/textLists';
import modelData from '../modelData';
import type { GambleRow } from '../rows';
import { chances } from './odds';

/** Prizes of which all players together can win so many, drawn for tickets that come with payments. */
export interface Jackpot {
  /** Type of the event. */
  event: number;
  /** By this number its commands call it. */
  type: number;
  ticket: number;
  /** Kind of the log that tells who won what. */
  log: number;
  rows: () => readonly GambleRow[];
  /** The prizes of a run. */
  row: (date: number) => GambleRow | null | undefined;
}

const jackpot = (table: 'Gambles' | 'PrizeClaws', rules: Omit<Jackpot, 'rows'>): Jackpot => ({
  ...rules,
  rows: () => Object.values(modelData.data?.[table] ?? {}),
});

export const jackpots = {
  lotto: jackpot('Gambles', { event: 64, type: 0, ticket: 20_196, log: 8, row: modelData.getGamebleById }),
  claw: jackpot('PrizeClaws', {
    event: 84,
    type: 1,
    ticket: 20_305,
    log: 13,
    row: modelData.getChildActiveById,
  }),
};

/** So much must be paid for a ticket; small amounts add up. */
export const PER_TICKET = 10;

export interface Prize {
  id: number;
  num: number;
  /** How many times it is there, and in a hundredth of a percent how often it is drawn. */
  stock: number;
  weight: number;
}

/** All prizes of a run, in the order in which they are shown. */
export const prizesOf = ({ bigShow, stock, weight }: GambleRow): Prize[] =>
  bigShow
    .split('|')
    .flatMap((text, i) =>
      readItems(text).map(thing => ({ ...thing, stock: stock[i] ?? 0, weight: weight[i] ?? 0 })),
    );

/** A prize and how often it is still there. */
export interface LeftPrize extends Prize {
  left: number;
}

export const leftOf = (row: GambleRow | null | undefined, jackpot: readonly GodsItemVo[]): LeftPrize[] =>
  (row ? prizesOf(row) : []).map(prize => ({
    ...prize,
    left: jackpot.find(({ itemId }) => itemId === prize.id)?.itemNum ?? 0,
  }));

/** What a draw brings that hits no prize: one of these, all equally likely. */
export const consolations = ({ rest }: GambleRow) => readItems(rest);

const ALL = 10_000;

/** The prizes with their chances in percent, the last for hitting none. */
export function oddsOf(row: GambleRow) {
  const prizes = prizesOf(row);
  const none = ALL - prizes.reduce((sum, { weight }) => sum + weight, 0);
  return chances([...prizes, { id: 0, num: 0, stock: 0, weight: none }]);
}
