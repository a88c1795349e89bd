/*
 * Draws one place of the grid and keeps the panel's map of light effects in step with what it
 * holds.
 */
import type ItemVo from '~/data/vo/ItemVo';
import type { Node } from '~/engine';
import type ItemFace from '~/ui/kit/ItemFace';
import { ownedThing } from '~/ui/kit/things';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uiUtils from '~/ui/uiUtils';
import type GeneralSoldierResolve from './GeneralSoldierResolve';

/** One emblem fragment, or the place for one. */
export default class GeneralSoldierResolveItem extends viewCell {
  face!: ItemFace;
  light!: Node;

  init(
    index: number,
    { array, listUI }: ListData<ItemVo | undefined> & { listUI: GeneralSoldierResolve },
  ): void {
    const item = array[index];
    this.face.show(item && { ...ownedThing(item), count: undefined });
    // The cell itself is the key: drawn again with another fragment it replaces its entry, and as
    // an empty place it drops out, so no light plays there.
    if (item) listUI.doEffectFunctionList.set(this, () => uiUtils.intensifyEffect(this.light));
    else listUI.doEffectFunctionList.delete(this);
  }
}
