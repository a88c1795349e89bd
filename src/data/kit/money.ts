import { game } from '../lookups/game';

// Tables and the player's records hold money in the unit of the edition.

/** So much money, as they hold it. */
export const amountOf = (money: number): number => money * game.unit;

/** The money that such an amount is. */
export const moneyOf = (amount: number): number => amount / game.unit;
