import { type ClaimLadder, ladders } from '~/data/events/ladders';

/** What recharging gives for the draws of each pool, by the type of its event. */
export const keyLadders: { readonly [event: number]: ClaimLadder | undefined } = {
  19: ladders.arrows,
  20: ladders.luckyCards,
  66: ladders.raceTickets,
  70: ladders.starTickets,
  71: ladders.luckyKeys,
  72: ladders.shovels,
};
