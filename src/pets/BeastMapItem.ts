/*
 * Draws one bond with its two pets, its stars and its values, and activates it. The pets come from
 * the store by the ids in the bond's row. After an activation the own role's list of bonds is
 * extended, a panel celebrates it, and the whole pet panel is drawn again.
 */
import gameRoleDataManager from '~/data/gameRoleDataManager';
import type { PetPartnerRow } from '~/data/rows';
import fightBeastData from '~/data/stores/fightBeastData';
import type { Button, Label, Node, Sprite } from '~/engine';
import { act } from '~/ui/kit/act';
import type ItemFace from '~/ui/kit/ItemFace';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uicreator from '~/ui/uicreator';
import ColorType from '~/ui/uiUtils/ColorType';
import type BeastMaps from './BeastMaps';
import { bondValues } from './SuccessItem';
import { lightStars } from './summary';

/** A bond of two pets: its level is the lower star of the two. */
export default class BeastMapItem extends viewCell {
  bondName!: Label;
  stars: Sprite[] = [];
  faces: ItemFace[] = [];
  values: Label[] = [];
  done!: Node;
  activate!: Button;
  red!: Node;
  private bond!: PetPartnerRow;
  private page!: BeastMaps;

  init(index: number, { array, fatherUI }: ListData<PetPartnerRow> & { fatherUI: BeastMaps }): void {
    const bond = array[index];
    this.node.active = !!bond;
    if (!bond) return;
    this.bond = bond;
    this.page = fatherUI;
    const pets = fightBeastData.getFetterStarByIdList(bond.partner);
    // The first pet alone gives the level, so the store has to put the one with fewer stars in
    // front.
    const level = pets[0]?.intensifyLevel ?? 0;
    const isActive = fightBeastData.whichHaveLog(bond.id);
    this.bondName.string = bond.name;
    lightStars(this.stars, level);
    this.faces.forEach((face, i) => {
      const pet = pets[i];
      face.show(pet && { info: pet.xmlInfo, grey: pet.level <= 0 });
    });
    this.done.active = isActive;
    this.activate.node.active = !isActive;
    this.red.active = pets.every(pet => pet.level > 0);
    // The prefab needs a label for each value that `bondValues` returns, for the index is not
    // checked.
    bondValues(bond.id, level).forEach((value, i) => {
      this.values[i]!.string = String(value);
      this.values[i]!.node.color = isActive ? ColorType.TAVRIN_GREEN : ColorType.TAVRIN_GRAY;
    });
  }

  toPartnerActivate(): void {
    // Both are read before sending, since the list may give this cell another bond by the time the
    // answer arrives.
    const { bond, page } = this;
    act(
      page,
      {
        send: ['petPartnerActivate', { partnerId: bond.id }],
        toasts: { [-1]: '已经激活', [-2]: '不满足激活条件' },
        // It counts from now on, whatever becomes of the panel that celebrates it
        ok: () => {
          // `BeastInfo` reads these ids for its totals, so they must be there before the redraw.
          gameRoleDataManager.roleVo.petPartnerIds.push(bond.id);
          uicreator.showBeastMapSuccess(bond, () => uicreator.showfetterUI());
        },
        redraw: () => page.panel.draw(),
      },
      bond.id,
    );
  }
}
