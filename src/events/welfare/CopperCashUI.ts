import gameRoleDataManager from '~/data/gameRoleDataManager';
import modelData from '~/data/modelData';
import welfareData from '~/data/stores/welfareData';
import {
  delay,
  hide,
  jumpBy,
  type Label,
  type Node,
  place,
  rotateBy,
  sequence,
  show,
  together,
} from '~/engine';
import { convertMoneyNum2Str } from '~/words/shortNumbers';
import CashPage from './CashPage';

/** From one number to another, by chance. */
const between = (from: number, to: number): number => from + Math.random() * (to - from);

/** Coins, of which the first are free each day. */
export default class CopperCashUI extends CashPage {
  amount!: Label;
  /** The coins at rest, and those that fly. */
  pile!: Node;
  coins: Node[] = [];
  protected readonly type = 1;
  protected readonly limit = 'coinsLimit';

  protected override note(made: number): void {
    super.note(made);
    welfareData.coinsExchangeFreeCount = this.freeLeft;
    welfareData.refresh_1();
  }

  protected override draw(): void {
    const { level } = gameRoleDataManager.roleVo;
    this.amount.string = convertMoneyNum2Str(modelData.getLvUpXmlInfo(level)?.bazaarCoin ?? 0);
    super.draw();
  }

  /** Coins leap out of the pile; a draw that comes sooner lets them begin again. */
  protected override celebrate(): void {
    this.pile.stopAllActions();
    this.pile.runAction(sequence(hide(), delay(1), show()));
    for (const coin of this.coins) {
      coin.stopAllActions();
      coin.active = true;
      const side = Math.random() < 0.5 ? -1 : 1;
      const leap = jumpBy(1, side * between(100, 400), between(-500, -100), between(100, 350));
      coin.runAction(sequence(place(0, 0), show(), together(leap, rotateBy(1, between(-540, 180))), hide()));
    }
  }
}
