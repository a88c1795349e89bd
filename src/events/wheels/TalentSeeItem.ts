import type { TalentRewardRow } from '~/data/rows';
import type { Digits } from '~/engine';
import type ItemFace from '~/ui/kit/ItemFace';
import viewCell, { type ListData } from '~/ui/list/viewCell';

export default class TalentSeeItem extends viewCell {
  heroes: ItemFace[] = [];
  multiple!: Digits;

  init(index: number, { array }: ListData<TalentRewardRow>): void {
    const row = array[index];
    this.node.active = !!row;
    if (!row) return;
    this.heroes.forEach((face, i) => {
      const id = row.heroIdList[i];
      face.show(id ? { id } : undefined);
    });
    this.multiple.text = row.multiple;
  }
}
