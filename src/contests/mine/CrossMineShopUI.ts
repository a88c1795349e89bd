/*
 * Lists the goods of the mine shop with the player's score above them. Both are read from
 * `wildBossData.mineData`, so `draw` has to run again after a purchase or a new day has changed
 * it.
 */
import modelData from '~/data/modelData';
import { onNewDay } from '~/data/server/newDay';
import wildBossData from '~/data/stores/WildBossData';
import { Component, type Label } from '~/engine';
import netEngine from '~/net/netEngine';
import type tableView from '~/ui/list/tableView';
import type CrossMineShopItem from './CrossMineShopItem';
import type CrossMineUI from './CrossMineUI';

/** What the score of the mines buys, each thing so many times a day. */
export default class CrossMineShopUI extends Component {
  score!: Label;
  list!: tableView<CrossMineShopItem>;
  private map?: CrossMineUI;

  init(map?: CrossMineUI): void {
    this.map = map;
  }

  start(): void {
    this.draw();
    // The map below asks for it
    onNewDay(this, () => netEngine.whenAnswered(() => this.isValid && this.draw()));
  }
  draw(): void {
    this.showScore();
    // Passing the shop along lets a cell hand it to the buying panel, which calls `draw` here once
    // something was bought.
    this.list.renew({ array: Object.values(modelData.getAllMineShops() ?? {}), fatherUI: this });
  }
  showScore(): void {
    this.score.string = String(wildBossData.mineData.scoreSum ?? 0);
  }

  afterClose(): void {
    this.map?.refreshMsg();
  }
}
