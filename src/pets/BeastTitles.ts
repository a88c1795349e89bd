/*
 * Draws one pet of the row at the top of the panel, with marks for chosen, fighting and something
 * to do. A tap hands the pet to the panel's `select`.
 */
import fightBeastData from '~/data/stores/fightBeastData';
import type FightBeastVo from '~/data/vo/FightBeastVo';
import type { Node } from '~/engine';
import type ItemFace from '~/ui/kit/ItemFace';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import type FightingBeastUI from './FightingBeastUI';

type Pets = ListData<FightBeastVo> & { fatherUI: FightingBeastUI };

/** One of the pets to choose from. */
export default class BeastTitles extends viewCell {
  face!: ItemFace;
  chosen!: Node;
  fights!: Node;
  red!: Node;
  private choose = () => {};

  init(index: number, { array, fatherUI: panel }: Pets): void {
    const pet = array[index];
    this.node.active = !!pet;
    if (!pet) return;
    this.face.show({ info: pet.xmlInfo, grey: pet.level <= 0 });
    // Compares the objects and not their ids, so the list must hold the very object that the panel
    // has chosen.
    this.chosen.active = pet === panel.dataVo;
    this.fights.active = panel.isFighting(pet);
    // One dot stands for all pages of the pet.
    this.red.active = !panel.isOther && fightBeastData.getRedListByPetVo(pet).includes(true);
    this.choose = () => panel.select(pet);
  }

  clicked(): void {
    this.choose();
  }
}
