import config from '~/boot/config';
import { isTillOpening } from '~/channels/payment';
import platformHelper from '~/channels/platformHelper';
import PlatformType from '~/data/enums/PlatformType';
import globalManager from '~/data/globalManager';
import modelData from '~/data/modelData';
import { beginPayment, paid } from '~/data/payments';
import type { ChargeRow } from '~/data/rows';
import { isDayKnown } from '~/data/server/information';
import { type Component, touch } from '~/engine';
import netEngine from '~/net/netEngine';
import Lang from '~/words/Lang';
import uicreator from '../uicreator';
import { type Action, act } from './act';
import { answered, awaitAnswer } from './awaited';
import { holdTouches } from './holdTouches';

export interface Pack {
  /** Kind of the offer, and which one of the kind. */
  buyType: number;
  match?(row: ChargeRow): boolean;
  /** Follows the purchase: once, when it is paid. Its things have been shown already. */
  book?(): void;
}

/** What a test purchase says; real ones are told of by the server. */
export interface PayTexts {
  done?: string;
  refused?: Action<'recharge'>['toasts'];
  /** Runs where it is refused: what is for sale has changed. */
  failed?(): void;
}

/** The offer that a pack stands for on this sales channel. */
export const offerOf = ({ buyType, match = () => true }: Omit<Pack, 'book'>): ChargeRow | undefined =>
  modelData.getChargesByType(buyType).find(match);

/** Buys a pack for money. Answers whether the payment has begun. */
export function buyPack(panel: Component, pack: Pack, says?: PayTexts): boolean {
  const row = offerOf(pack);
  if (row) return pay(panel, row, pack.book, says);
  console.error(`nothing on sale of kind ${pack.buyType}`);
  return false;
}

/** Whether a payment can begin now; says so where it can't. */
export function canPay(): boolean {
  // Who taps on and on means what stood there before
  if (!config.isCloseCharge && isDayKnown() && !isTillOpening() && !touch.isHasty) return true;
  uicreator.showToast(Lang[config.isCloseCharge ? 100246 : 101465]);
  return false;
}

/**
 * Pays for one offer: through the channel, while developing with a test purchase. What was bought is known from the
 * server's state, which comes anew then: panels that show it `follow` the state in `activeData`. Answers whether the payment
 * has begun.
 */
export function pay(panel: Component, row: ChargeRow, book?: () => void, says: PayTexts = {}): boolean {
  if (!canPay()) return false;
  if (platformHelper.platformType === PlatformType.local) {
    return act(panel, {
      send: ['recharge', { id: row.id }],
      ok({ itemVoList }) {
        if (says.done) uicreator.showToast(says.done);
        globalManager.receiveAndShow(itemVoList);
        beginPayment(row.id, book);
        paid(row.id);
        // What was bought is for sale until that is known, also on a panel that is opened anew
        const free = holdTouches(panel);
        const known = () => {
          free();
          answered(known);
        };
        awaitAnswer('recharge', known, panel);
        netEngine.whenAnswered(known);
      },
      failed: () => says.failed?.(),
      toasts: says.refused,
    });
  }
  beginPayment(row.id, book);
  // The channel has the money: the server's own report comes with the next answer
  platformHelper.rechage(row, () => globalManager.heartbeat());
  return true;
}
