import { amountOf } from '~/data/kit/money';
import activeData from '~/data/stores/activeData';
import moneyWingsData from '~/data/stores/moneyWingsData';
import { Component, type Label, type Node } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import { buyPack, offerOf } from '~/ui/kit/buyPack';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';

const PRICE = 648;
const pack = { buyType: 10, match: ({ price }: { price: number }) => price === amountOf(PRICE) };

/** How far their owner is with the wings: 0 won, 1 activated once, 2 used up. */
const counts = [Lang[104081], Lang[104082], Lang[104083]];

/** The player's own wings: the first activation is free, the second comes with a purchase. */
export default class MoneyWingsClickAwakeUI extends Component {
  wings!: Node;
  activate!: Node;
  caption!: Label;
  left!: Label;

  init(_record?: unknown, _parent?: unknown): void {}

  start(): void {
    moneyWingsData.initOnce();
    this.draw();
    // Paid at a till that was opened before this panel
    activeData.follow(this, () => this.draw());
  }

  private draw(): void {
    const status = moneyWingsData.wingsStatus();
    this.activate.active = status === 0 || (status === 1 && !!offerOf(pack));
    this.caption.string = status ? `${PRICE}元激发` : Lang[104080];
    this.left.string = counts[status ?? -1] ?? '';
  }

  btn_clickJiFa(): void {
    moneyWingsData.initOnce();
    const status = moneyWingsData.wingsStatus();
    if (status === 0)
      uicreator.showConfirmLayer(
        '激发后，本服的每位伙伴都会收到一份信仰礼包。现在激发吗？',
        () => this.btn_ok(),
        undefined,
        '信仰之翼',
        this.node,
      );
    else if (status === 1) buyPack(this, { ...pack, book: () => this.close() }, { done: Lang[103012] });
  }

  btn_ok(): void {
    if (moneyWingsData.wingsStatus() === 0) uicreator.showMoneyWingsTimeDownUI(undefined, this);
  }

  /** The count-down is over. */
  btn_jifa(): void {
    act(this, { send: ['faithWingActive'], ok: () => this.close(), toasts: { [-1]: Lang[104084] } });
  }

  private close(): void {
    if (this.isValid) gameContext.closePanel(this.node);
  }
}
