import type { Component } from '~/engine';
import { Followers } from './kit/followers';
import modelData from './modelData';
import { stores } from './stores';

/** What follows from payments that were begun, by their charge; who begins one again means the newer. */
const begun = new Map<number, (() => void) | undefined>();
const followers = new Followers();

/** `book` runs once, when that charge is paid. */
export const beginPayment = (charge: number, book?: () => void): void => void begun.set(charge, book);

/** For panels that show what was bought out of a record of their own: it is asked for now, and after every payment. */
export function keepUpToDate(panel: Component, ask: () => void): void {
  ask();
  followers.follow(panel, ask);
}

/** What isn't told with the general state of recharging is asked for besides, by the kind of the charge. */
const asks: { readonly [buyType: number]: () => void } = {
  6: () => stores.SummonData?.getNeweverydayGiftsData(),
  16: () => stores.vipLimitData?.initData(),
  21: () => stores.SecretOrderData?.initData(),
};

/**
 * A charge is paid. What it has changed is read from the server's state, whatever is open and whoever has begun the
 * payment: so reports can come late, twice or in another order.
 */
export function paid(charge: number): void {
  const book = begun.get(charge);
  begun.delete(charge);
  book?.();
  followers.tell();
  stores.activeData?.askServerData();
  asks[modelData.getChargesById(charge)?.buyType ?? 0]?.();
}
