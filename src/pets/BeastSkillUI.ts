import { growth } from '~/data/growth';
import type { SkillRow } from '~/data/rows';
import type FightBeastVo from '~/data/vo/FightBeastVo';
import { Component, type Label, type Node } from '~/engine';
import uiUtils from '~/ui/uiUtils';

/** A pet's skill, as it is and with one more star. */
export default class BeastSkillUI extends Component {
  skillName!: Label;
  now!: Label;
  nowText!: Label;
  /** What opens the next star's skill. */
  unlock!: Label;
  next!: Label;
  nextText!: Label;
  /** Stands in place of the next star. */
  top!: Node;
  private skill!: SkillRow;
  private pet!: FightBeastVo;

  init(skill: SkillRow, pet: FightBeastVo): void {
    Object.assign(this, { skill, pet });
  }

  start(): void {
    const { skill, pet } = this;
    const star = pet.intensifyLevel;
    const isTop = star >= growth.petStar.top(pet);
    const told = (level: number) => uiUtils.getStrBySkillAndLevel(skill, level);
    this.skillName.string = skill.name;
    this.now.string = `当前星级 : ${star}星`;
    this.nowText.string = told(star);
    this.unlock.string = isTop ? '' : `战宠达到${star + 1}星后解锁`;
    this.next.string = isTop ? '' : `下一星级 : ${star + 1}星`;
    this.nextText.string = isTop ? '' : told(star + 1);
    this.top.active = isTop;
  }
}
