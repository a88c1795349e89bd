import modelData from '~/data/modelData';
import { Component, type Label } from '~/engine';
import gameContext from '~/ui/gameContext';
import type ChoseGodCirdItem from '~/ui/items/ChoseGodCirdItem';
import type { Chosen } from '~/ui/items/ChoseGodCirdItem';
import { fillGrid } from '~/ui/kit/grid';
import type tableView from '~/ui/list/tableView';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import Lang, { type TextId } from '~/words/Lang';

/** What the chest holds, by the kind of its first thing. */
const words: { readonly [kind: number]: TextId | undefined } = {
  1: 100718,
  2: 100718,
  3: 100719,
  4: 100720,
  5: 100721,
  6: 100722,
  7: 100723,
  9: 100724,
  10: 100725,
  12: 104144,
  13: 104203,
};
/** "One of two" to "one of eight". */
const endings = [
  Lang[100726],
  Lang[100727],
  Lang[100728],
  Lang[100729],
  Lang[100730],
  Lang[100731],
  Lang[100732],
];

/** Lets the player choose what a chest gives. */
export default class ChoseGodCird extends Component {
  titleT!: Label;
  grid!: tableView<ChoseGodCirdItem>;
  /** Set by the cells. */
  currentSelectdItem?: Chosen;
  private chest = 0;
  private word = '';
  private pick = 0;
  private callback?: (pick: number) => void;

  /** Hands back the place of the choice: -1 for the first thing, -2 for the second. */
  init(chest: number, callback?: (pick: number) => void): void {
    this.chest = chest;
    this.callback = callback;
  }

  onEnable(): void {
    const array = uiUtils.getTableAwardList(modelData.getItemXmlInfo(this.chest)?.usePara.split(',') ?? []);
    const word = words[array[0]?.type ?? 0];
    this.word = word ? Lang[word] : '';
    this.pick = 0;
    this.currentSelectdItem = undefined;
    this.titleT.string = this.word + (endings[array.length - 2] ?? '');
    fillGrid(this.grid, { array, fatherUI: this }, [4, 2]);
  }

  showItemInfo(pick: number): void {
    this.pick = pick;
  }

  sureItem(): void {
    if (!this.pick) {
      uicreator.showToast(Lang[100733] + this.word);
      return;
    }
    this.callback?.(this.pick);
    gameContext.closePanel(this.node);
  }
}
