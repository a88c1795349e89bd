/*
 * Compares a pet's present star with the next and buys the next one. Both sides come from the star
 * table, and the missing row after the last star is what marks the top.
 */
import { growth } from '~/data/growth';
import modelData from '~/data/modelData';
import gameContext from '~/ui/gameContext';
import type GrowthStep from '~/ui/kit/GrowthStep';
import uicreator from '~/ui/uicreator';
import type AttrItem from './AttrItem';
import BeastTab from './BeastTab';

const AT_TOP = '已经满星';

/** One more star, for fragments of the pet's kind and coins. */
export default class BeastStar extends BeastTab {
  now!: AttrItem;
  next!: AttrItem;
  step!: GrowthStep;

  protected draw(): void {
    const { panel, step } = this;
    const pet = panel.dataVo;
    const { petId, intensifyLevel: star } = pet;
    // Whatever empty value the lookup gives becomes undefined, so that `??` below can fall back.
    const rowOf = (level: number) => modelData.getPetStarByPetId(petId, level) || undefined;
    const row = rowOf(star);
    const next = rowOf(star + 1);
    this.now.initPrefab(21, row, !next, panel);
    // At the top the right side repeats the present row.
    this.next.initPrefab(22, next ?? row, !next, panel);
    step.price!.left = () => gameContext.closePanel(panel.node);
    step.show({
      way: growth.petStar,
      thing: pet,
      caption: '升星',
      topCaption: '已满星',
      check: () => (next ? step.price!.missing() : AT_TOP),
      send: () => ['petStarUp', { petId: pet.id }],
      toasts: { [-1000]: '碎片不足', [-2]: AT_TOP },
      told: ({ petVo }) => {
        // The change of power is held back here and told when the success panel closes.
        panel.took(petVo, false);
        uicreator.showBeastStarSuccess(pet, false, panel, () => uicreator.showfetterUI());
      },
      quiet: true,
      redraw: () => this.draw(),
    });
  }
}
