import type { Label, Node } from '~/engine';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import Lang from '~/words/Lang';
import type PeakBattlePeakUI from './PeakBattlePeakUI';

/** Captions of the tabs by number: the guess, the last four, groups A to D, the own bout. */
const captions = [102016, 102017, 102018, 102019, 102020, 102021, 102022] as const;

/** A tab of the knock-out. */
export default class PeakBattlePeakTittleItem extends viewCell {
  lit!: Node;
  captions: Label[] = [];
  private choose = () => {};

  init(index: number, { array, fatherUI }: ListData<number> & { fatherUI: PeakBattlePeakUI }): void {
    const tab = array[index];
    this.node.active = tab !== undefined;
    if (tab === undefined) return;
    this.lit.active = fatherUI.choiceIndex === tab;
    for (const caption of this.captions) caption.string = Lang[captions[tab]!];
    this.choose = () => {
      if (fatherUI.choiceIndex !== tab) fatherUI.toggleHandler(tab);
    };
  }

  clicked(): void {
    this.choose();
  }
}
