import { cashPrice, freeDraws } from '~/data/events/cash';
import gameRoleDataManager from '~/data/gameRoleDataManager';
import globalManager from '~/data/globalManager';
import modelData from '~/data/modelData';
import type { Button, Label, Node } from '~/engine';
import { act } from '~/ui/kit/act';
import { colorPrice, writePrice } from '~/ui/kit/costs';
import { asThings } from '~/ui/kit/rewards';
import { showDrawn } from '~/ui/notices/toasts';
import ColorType from '~/ui/uiUtils/ColorType';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import TabPage from '../hub/TabPage';

/** How the server refuses a draw. */
const NONE_LEFT = -1;
const TOO_DEAR = -1000;
const SEVERAL = 5;

/** Diamonds for something that grows with the player's level, once or five times; the first draws of a day may be free. */
export default abstract class CashPage extends TabPage {
  left!: Label;
  price!: Label;
  price5!: Label;
  coin!: Node;
  coin5!: Node;
  dot!: Node;
  dot5!: Node;
  fiveButton!: Button;
  /** What is exchanged, as the server numbers it, and the column that says how often a VIP can. */
  protected abstract readonly type: number;
  protected abstract readonly limit: 'coinsLimit' | 'heroExpLimit';
  /** Draws of today; unknown until the server has told them. */
  private made?: number;

  override start(): void {
    super.start();
    act(this, {
      send: ['getBazaarExchangeInfo'],
      ok: ({ bazaarExchangeVoList: told }) =>
        this.note(told.find(({ type }) => type === this.type)?.count ?? 0),
      redraw: () => this.draw(),
      toasts: { other: Lang[100057] },
    });
  }

  private get cost(): string {
    return modelData.getExchangeById(this.type)?.cost ?? '';
  }
  protected get freeLeft(): number {
    return Math.max(0, freeDraws(this.cost) - (this.made ?? 0));
  }

  /** Knows how many were made today. */
  protected note(made: number): void {
    this.made = made;
  }

  protected draw(): void {
    const { made, cost, freeLeft } = this;
    if (made === undefined) return;
    const free = freeDraws(cost);
    const most = modelData.getVipItemByVipLv(gameRoleDataManager.roleVo.vipLv)?.[this.limit] ?? 0;
    this.left.string = freeLeft
      ? format(Lang[102256], freeLeft, free)
      : format(Lang[102257], Math.max(0, most - made), most - free);
    this.show(1, this.price, this.coin, this.dot);
    this.show(SEVERAL, this.price5, this.coin5, this.dot5);
    this.fiveButton.isIdle = this.isTooMany(SEVERAL);
  }

  /** Free draws are used up before others are paid for. */
  private isTooMany(count: number): boolean {
    return this.freeLeft > 0 && this.freeLeft < count;
  }

  private show(count: number, price: Label, coin: Node, dot: Node): void {
    const isFree = this.freeLeft > 0;
    coin.active = !isFree;
    writePrice(price, isFree ? 0 : cashPrice(this.cost, this.made ?? 0, count));
    if (isFree) colorPrice(price, [], ColorType.TAVRIN_GREEN);
    dot.active = isFree && !this.isTooMany(count);
  }

  drawOne(): void {
    this.exchange(1);
  }
  drawFive(): void {
    this.exchange(SEVERAL);
  }

  private exchange(num: number): void {
    const { type, made } = this;
    if (made === undefined) return;
    showDrawn([], []);
    act(this, {
      check: () => (this.isTooMany(num) ? Lang[102258] : undefined),
      send: ['bazaarExchange', { type, num }],
      ok: ({ itemVoList, critList }) => {
        globalManager.receiveNoShow(itemVoList);
        showDrawn(
          asThings(itemVoList).map(({ id, count }) => ({ id, num: Number(count) })),
          critList,
        );
        this.note(made + num);
      },
      redraw: () => {
        this.draw();
        this.celebrate();
      },
      toasts: {
        [NONE_LEFT]: num === 1 ? Lang[102260] : Lang[102259],
        [TOO_DEAR]: Lang[100219],
      },
    });
  }

  /** Follows each draw. */
  protected celebrate(): void {}
}
