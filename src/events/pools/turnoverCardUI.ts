import { pools } from '~/data/events/pools';
import type { Node } from '~/engine';
import type { AbstractItemVo } from '~/net/messages.generated';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type Card from './card';
import filpCardData from './filpCardData';
import PoolPage, { type Draw } from './PoolPage';

/** Ten cards, face down. Whoever buys coins turns one over and keeps what it shows. */
export default class turnoverCardUI extends PoolPage {
  protected readonly event = pools.cards;
  protected readonly help = Lang[100594] + Lang[100595];
  cards: Card[] = [];
  /** Holds them; nothing is there before the server has told which lie open. */
  table!: Node;

  override start(): void {
    super.start();
    filpCardData.initData();
  }

  protected override draw(): void {
    super.draw();
    this.table.active = filpCardData.isKnown;
    const { open } = this.pool;
    this.cards.forEach((card, i) => {
      const place = i + 1;
      if (place !== this.playing?.place) card.show(open.get(place), () => this.take(place));
    });
  }

  /** The coins that were bought lie beside what the card shows. */
  protected override give(rewards: readonly AbstractItemVo[]): void {
    super.give(Object.assign([...rewards], { buyCount: 1 }));
  }

  protected ask(pos: number): Draw {
    return ['flipCardActivity', { pos }];
  }
  protected override objection(): string | undefined {
    const objection = super.objection();
    return objection && objection !== Lang[100324] ? Lang[100591] : objection;
  }
  protected reveal(place: number, reward: number, done: () => void): void {
    this.cards[place - 1]!.turn(this.pool.rewards[reward], done);
  }

  override showGetCards(): void {
    uicreator.showGetPanelUI(this);
  }
  showLookRewards(): void {
    uicreator.showlookRewardUI(undefined);
  }
}
