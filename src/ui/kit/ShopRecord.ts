import globalManager from '~/data/globalManager';
import type { Component } from '~/engine';
import type { getShopRecordBack } from '~/net/messages.generated';
import { type Action, act } from './act';

type Asking = Pick<Action<'getShopRecord'>, 'redraw' | 'failed' | 'toasts'>;
interface Buying extends Pick<Action<'shopBuy'>, 'check' | 'redraw' | 'toasts'> {
  /** Follows the purchase, also when the panel has been closed meanwhile. */
  done?(): void;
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

  buy(panel: Component, id: number, { done, ...action }: Buying): void {
    act(
      panel,
      {
        ...action,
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
