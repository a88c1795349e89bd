import type { SkillRow } from '~/data/rows';
import type FightBeastVo from '~/data/vo/FightBeastVo';
import { Component, type Digits, type Sprite } from '~/engine';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';

/** What a pet does in battle; its stars are the skill's level. */
export default class BeastSkillItem extends Component {
  icon!: Sprite;
  star!: Digits;
  private tapped = () => {};

  /** Without a pet the skill is still to come. */
  show(skill: SkillRow | undefined, pet?: FightBeastVo): void {
    this.node.active = !!skill;
    if (!skill) return;
    uiUtils.loadSkillIcon(pet ? skill.icon : '56000', this.icon);
    this.icon.grey = !!pet && pet.level <= 0;
    this.star.text = pet?.level && pet.intensifyLevel ? `+${pet.intensifyLevel}` : '';
    this.tapped = () => (pet ? uicreator.showBeastSkillUI(skill, pet) : uicreator.showToast('敬请期待'));
  }

  onClicked(): void {
    this.tapped();
  }
}
