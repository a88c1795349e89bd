/*
 * Shows a pet beside its evolved form and carries out the evolution. Side 0 is the pet as it is
 * and side 1 the form that `growth.petEvolution` gives as next; at the top only side 0 remains.
 * Success goes through the panel's `took`, which redraws the page, and then opens the success
 * panel.
 */
import { growth } from '~/data/growth';
import modelData from '~/data/modelData';
import type FightBeastVo from '~/data/vo/FightBeastVo';
import type { Label, Node } from '~/engine';
import { showheroHeadAndLabel } from '~/ui/badges';
import gameContext from '~/ui/gameContext';
import type GrowthStep from '~/ui/kit/GrowthStep';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import type BeastSkillItem from './BeastSkillItem';
import BeastTab from './BeastTab';

const AT_TOP = '已进化为终极战宠';
const rules = [
  '1.达到SSR品质的战宠可通过消耗一枚对应战宠龙蛋进化为绝版战宠',
  '2.进化后，战宠各项能力提升1.5倍',
  '3.进化龙蛋，仅在大型特殊活动中，不定期限量出售',
  '4.战宠进化为终极战宠后，不可退化为普通战宠。',
].join('\n');

/** The second form of a rare pet, beside the present one. */
export default class BeastUp extends BeastTab {
  names: Label[] = [];
  models: Node[] = [];
  skills: BeastSkillItem[] = [];
  arrow!: Node;
  nextForm!: Node;
  top!: Node;
  step!: GrowthStep;
  /**
   * The model last asked for on each side, so that a redraw does not load the same figure again.
   */
  private figures: number[] = [];

  protected draw(): void {
    const { panel, step } = this;
    const pet = panel.dataVo;
    const way = growth.petEvolution;
    const isTop = way.level(pet) >= way.top(pet);
    this.show(0, pet);
    this.nextForm.active = this.arrow.active = !isTop;
    this.top.active = isTop;
    // At the top side 1 is not drawn, and its hidden nodes keep what they had.
    if (!isTop) this.show(1, way.next(pet));
    step.price!.left = () => gameContext.closePanel(panel.node);
    step.show({
      way,
      thing: pet,
      caption: '进化',
      check: () => (isTop ? AT_TOP : step.price!.missing()),
      send: () => ['petEvoUp', { petId: pet.id }],
      toasts: { [-1000]: '材料不足', [-2]: AT_TOP },
      told: ({ petVo }) => {
        // The power is told at once here, unlike for a star, so the success panel gets no
        // callback.
        panel.took(petVo);
        uicreator.showBeastStarSuccess(pet, false, panel, undefined, true);
      },
      quiet: true,
      redraw: () => this.draw(),
    });
    // Comes after `step.show`, so that this line decides last whether the button is seen.
    step.grow.node.active = !isTop;
  }

  private show(side: number, pet: FightBeastVo): void {
    const { name, rarity, star, model, atkSkill } = pet.xmlInfo;
    const place = this.models[side]!;
    this.names[side]!.string = name;
    showheroHeadAndLabel(rarity, this.names[side], star);
    this.skills[side]!.show(modelData.getSkillXmlInfo(atkSkill), pet);
    if (this.figures[side] === model) return;
    this.figures[side] = model;
    place.clear();
    uiUtils.loadGeneralAnimation(model, place, figure => {
      // The pet may change while the figure loads; one that no longer fits its side is destroyed.
      if (this.figures[side] !== model) figure.destroy();
    });
  }

  help(): void {
    uicreator.showHowToPlay(rules);
  }
}
