import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import { pieceCost } from '~/data/lookups/shops';
import modelData from '~/data/modelData';
import type { Component } from '~/engine';
import type { getShopRecordBack } from '~/net/messages.generated';
import uicreator from '../uicreator';
import { type Action, act } from './act';
import { firstShort } from './costs';

type Asking = Pick<Action<'getShopRecord'>, 'redraw' | 'failed' | 'toasts'>;
interface Buying extends Pick<Action<'shopBuy'>, 'check' | 'redraw' | 'toasts'> {
  /** Follows the purchase, also when the panel has been closed meanwhile. */
  done?(): void;
}

/** Leads to more of what a good costs, where the player has too little of it. */
function tooDear(good: number): '' | undefined {
  const row = modelData.getShopItemById(good);
  if (!row) return undefined;
  const price = pieceCost(row, gameRoleDataManager.roleVo.vipLv);
  if (!firstShort([price])) return undefined;
  uicreator.showInsufficientPanel(price.id);
  return '';
}

/**
 * What the player has bought of a shop's goods. The panel asks once, and buys one piece at a time:
 *
 *     this.record.ask(this, { redraw: () => this.draw() });
 */
export default class ShopRecord {
  /** Ids of the goods, one for each piece; nothing until it is known. */
  bought?: readonly number[];

  constructor(private readonly type: number) {}

  timesOf(good: number): number {
    return this.bought?.filter(id => id === good).length ?? 0;
  }

  take({ recordList = [] }: Partial<getShopRecordBack>): void {
    this.bought = recordList.flatMap(({ goodId, num }) => Array<number>(num).fill(goodId));
  }

  ask(panel: Component, action: Asking): void {
    act(
      panel,
      {
        ...action,
        send: ['getShopRecord', { shopType: this.type }],
        ok: body => this.take(body),
      },
      this.type,
    );
  }

  /** Without a `check` of the panel's own a good that is too dear leads to more money. */
  buy(panel: Component, id: number, { done, check = () => tooDear(id), ...action }: Buying): void {
    act(
      panel,
      {
        ...action,
        check,
        send: ['shopBuy', { id, num: 1 }],
        ok: ({ itemVoList }) => {
          this.bought = [...(this.bought ?? []), id];
          globalManager.receiveAndShow(itemVoList);
          done?.();
        },
      },
      id,
    );
  }
}
