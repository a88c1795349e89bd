/*
 * Lets the player choose a number of one good and pays for it with score. `quantities` tells the
 * inherited `QuantityPanel` what limits the choice, and `refreshCountAndMoney` adds the cost in
 * score to what the base class works out. `onBuy` sends the order and, once it is granted, books
 * it in `wildBossData` before the shop redraws from there.
 */
import globalManager from '~/data/globalManager';
import { infoOf } from '~/data/itemKinds';
import { addCount, countOf, readItems } from '~/data/kit/textLists';
import type { MineShopRow } from '~/data/rows';
import wildBossData from '~/data/stores/WildBossData';
import type { Label } from '~/engine';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import { type Quantities, QuantityPanel } from '~/ui/kit/quantity';
import type ThingPane from '~/ui/kit/ThingPane';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type CrossMineShopUI from './CrossMineShopUI';

/** How many of a good, for score of the mines. */
export default class crossMineShoppingPanel extends QuantityPanel {
  pane!: ThingPane;
  left!: Label;
  private row!: MineShopRow;
  private shop?: CrossMineShopUI;

  init(row: MineShopRow, shop?: CrossMineShopUI): void {
    Object.assign(this, { row, shop });
  }

  start(): void {
    const [thing] = readItems(this.row.itemInfo);
    const info = thing && infoOf(thing.id);
    this.pane.show({ info, count: thing?.num }, { name: info?.name ?? '', text: info?.desc });
    this.left.string = format(Lang[104011], this.quantities().limit);
    this.refreshCountAndMoney(1);
  }

  /**
   * Read from the store on each call, so a changed score or log counts at once. With 5 a day and 2
   * in the log, the limit is 3.
   */
  quantities(): Quantities {
    const { id, times, costScore } = this.row;
    const { scoreSum = 0, shopLog } = wildBossData.mineData;
    return { price: () => costScore, held: scoreSum, limit: times - countOf(shopLog, id), least: 1 };
  }

  override refreshCountAndMoney(wanted: number | string): void {
    super.refreshCountAndMoney(wanted);
    // The base class has to run first, because it sets `showCount`, which may be lower than what
    // was wanted.
    this.picNum.string = format(Lang[104012], this.showCount * this.row.costScore);
  }
  protected override stopped(by: 'least' | 'held' | 'limit', count: number): void {
    if (by === 'held') uicreator.showToast(Lang[100386]);
    if (by === 'limit') uicreator.showToast(format(Lang[104011], count));
  }

  onBuy(): void {
    const { row, showCount: num, shop } = this;
    // Fixed before sending, so the score taken off in `ok` belongs to the number that was ordered.
    const cost = num * row.costScore;
    act(this, {
      check: () => ((wildBossData.mineData.scoreSum ?? 0) < cost ? Lang[100386] : undefined),
      send: ['mineShopBuy', { id: row.id, num }],
      ok: ({ itemVoList }) => {
        const state = wildBossData.mineData;
        state.scoreSum = (state.scoreSum ?? 0) - cost;
        state.shopLog = addCount(state.shopLog, row.id, num);
        globalManager.receiveAndShow(itemVoList);
        // Score and log are changed by now. The shop may have been closed while the answer was
        // under way.
        if (shop?.isValid) shop.draw();
      },
      redraw: () => gameContext.closePanel(this.node),
    });
  }
}
