import config from '~/boot/config';
import platformHelper from '~/channels/platformHelper';
import PlatformType from '~/data/enums/PlatformType';
import globalManager from '~/data/globalManager';
import modelData from '~/data/modelData';
import { beginPayment, paid } from '~/data/payments';
import type { ChargeRow } from '~/data/rows';
import { isDayKnown } from '~/data/server/information';
import type { Component } from '~/engine';
import Lang from '../Lang';
import uicreator from '../uicreator';
import { type Action, act } from './act';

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

/** Buys a pack for money. */
export function buyPack(panel: Component, pack: Pack, says?: PayTexts): void {
  const row = offerOf(pack);
  if (row) pay(panel, row, pack.book, says);
  else console.error(`nothing on sale of kind ${pack.buyType}`);
}

/**
 * Pays for one offer: through the channel, while developing with a test purchase. What was bought is known from the
 * server's state, which comes anew then: panels that show it `follow` the state in `activeData`.
 */
export function pay(panel: Component, row: ChargeRow, book?: () => void, says: PayTexts = {}): void {
  if (config.isCloseCharge || !isDayKnown()) {
    uicreator.showToast(Lang[config.isCloseCharge ? 100246 : 101465]);
    return;
  }
  if (platformHelper.platformType === PlatformType.local) {
    act(panel, {
      send: ['recharge', { id: row.id }],
      ok({ itemVoList }) {
        if (says.done) uicreator.showToast(says.done);
        globalManager.receiveAndShow(itemVoList);
        beginPayment(row.id, book);
        paid(row.id);
      },
      failed: () => says.failed?.(),
      toasts: says.refused,
    });
    return;
  }
  beginPayment(row.id, book);
  // The channel has the money: the server's own report comes with the next answer
  platformHelper.rechage(row, () => globalManager.heartbeat());
}
