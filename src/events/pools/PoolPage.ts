import { isDue } from '~/data/events/ladders';
import { addDraw, type Drawn, type Pool, type PoolEvent } from '~/data/events/pools';
import globalManager from '~/data/globalManager';
import ItemXmlId from '~/data/ItemXmlId';
import { imageOf, infoOf } from '~/data/itemKinds';
import packageData from '~/data/packageData';
import activeData from '~/data/stores/activeData';
import type { Label, Node, Sprite } from '~/engine';
import { recordsOf } from '~/events/hub/records';
import TabPage, { type Followed } from '~/events/hub/TabPage';
import type { Fields } from '~/net/codec';
import type { AbstractItemVo } from '~/net/messages.generated';
import { act } from '~/ui/kit/act';
import { colorPrice, firstShort, tellPrice } from '~/ui/kit/costs';
import { isPlaying, playThen } from '~/ui/kit/playThen';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import { keyLadders } from './keyLadders';
import type PriceMark from './PriceMark';
import { standing } from './standing';

/** The commands that draw from a pool: all are answered alike. */
export type Draw =
  | readonly ['dropBoxActivity', Fields<'dropBoxActivity'>]
  | readonly ['flipCardActivity', Fields<'flipCardActivity'>]
  | readonly ['shootArrowActivity'];

/**
 * The page of a pool that empties. What the next draw costs, how many keys there are and one draw at a time are its
 * business; a page of its own says how it asks for a draw and how that is revealed.
 */
export default abstract class PoolPage extends TabPage {
  held!: Label;
  keyDot!: Node;
  price!: Label;
  priceIcon!: Sprite;
  /** The same on each place that a touch opens. */
  prices: PriceMark[] = [];
  protected abstract readonly event: PoolEvent;
  /** What the "?" tells; the chances of the tiers fill it. */
  protected abstract readonly help: string;
  /** What was drawn and isn't revealed yet. */
  protected playing?: Drawn;

  protected override get store(): Followed & { readonly told: object } {
    return recordsOf[this.event.record]!;
  }

  override start(): void {
    super.start();
    // Whatever lights its dot anew also tells the page
    activeData.isSixUI = this;
  }

  protected get pool(): Pool {
    return standing(this.event);
  }

  protected draw(): void {
    this.showTime(this.event.event);
    this.showInfo();
    this.showPrices();
  }

  /** Price of the next draw, and the keys: also when the panel that gives some has closed. */
  showInfo(): void {
    const { price, key } = this.pool;
    this.price.string = String(price.num);
    tellPrice(this.price, [price]);
    colorPrice(this.price, [price]);
    uiUtils.loadItemIcon(imageOf(infoOf(price.id)), this.priceIcon);
    this.held.string = String(packageData.getItemNumByXmlId(key));
    this.refreshRed();
  }

  private showPrices(): void {
    const { price, open } = this.pool;
    this.prices.forEach((mark, i) => {
      mark.node.active = !!price.id && !open.has(i + 1);
      mark.show(price);
    });
  }

  refreshRed(): void {
    this.keyDot.active = isDue(keyLadders[this.event.event]!, this.store.told);
  }
  refreshFatherItem(): void {
    this.fatherUI?.refreshItem();
  }

  override showRules(): void {
    const chances = this.event.tiers.map(([, chance]) => chance);
    uicreator.showHowToPlay2(format(this.help, ...chances));
  }

  showGetCards(): void {
    uicreator.showSixBoxPanelUI(this, this.event.event);
  }

  /** What speaks against a draw. */
  protected objection(): string | undefined {
    const short = firstShort([this.pool.price]);
    if (!short) return undefined;
    return short.id === ItemXmlId.GOLD ? Lang[100324] : format(Lang[100887], infoOf(short.id)?.name ?? '');
  }
  protected readonly toasts: { readonly [result: number]: string } = { [-3]: Lang[100370] };

  protected abstract ask(place: number): Draw;
  /** Plays what was drawn; `done` may be called by whatever ends it. */
  protected abstract reveal(place: number, reward: number, done: () => void): void;

  protected give(rewards: readonly AbstractItemVo[]): void {
    globalManager.receiveAndShow(rewards);
  }

  /** Draws once: where places are chosen, what lies there. */
  protected take(place = 0): void {
    act(this, {
      check: () => (isPlaying(this) ? '' : this.objection()),
      send: this.ask(place) as readonly ['dropBoxActivity', Fields<'dropBoxActivity'>],
      ok: ({ rewardIndex, itemVoList }) => {
        const { log } = this.event;
        // The record may be a newer one than at the tap
        const told = this.store.told as Record<string, string>;
        told[log] = addDraw(told[log], place, rewardIndex);
        this.playing = { place, reward: rewardIndex };
        if (this.isValid) this.showPrices();
        playThen(
          this,
          done => this.reveal(place, rewardIndex, done),
          () => {
            this.playing = undefined;
            if (this.node.live) this.draw();
            this.give(itemVoList);
          },
        );
      },
      // Somebody else has drawn as the same player, or the event is over
      failed: () => activeData.askServerData(),
      redraw: () => this.draw(),
      toasts: this.toasts,
    });
  }
}
