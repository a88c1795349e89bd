import modelData from '~/data/modelData';
import type { SkillRow } from '~/data/rows';
import { Component, type Label, type Sprite } from '~/engine';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

/** A skill that a hero was born with. */
export interface BornSkill {
  xmlInfo: SkillRow;
  /** The officer title that opens it, and that of the hero's owner. */
  levelLimit: number;
  title: number;
  skillLevel: number;
}

/** One skill of the hero that a sheet is about. */
export default class SkillItem extends Component {
  icon!: Sprite;
  ground!: Sprite;
  skillName!: Label;
  levelT!: Label;
  private skill?: BornSkill;

  init(skill?: BornSkill, _place?: number): void {
    this.skill = skill;
    this.node.active = !!skill;
    if (!skill) return;
    const { xmlInfo, levelLimit, title, skillLevel } = skill;
    const isOpen = title >= levelLimit;
    const opens = `${modelData.getTitlesById(levelLimit)?.name ?? ''}\n${Lang[105265]}`;
    this.skillName.string = xmlInfo.name;
    this.levelT.string = isOpen ? (skillLevel ? format(Lang[100165], skillLevel) : '1') : opens;
    this.icon.grey = this.ground.grey = !isOpen;
    uiUtils.loadSkillIcon(xmlInfo.icon, this.icon);
  }

  clicked(): void {
    if (this.skill) uicreator.showItemInfoLayer(this.skill, this.node);
  }
}
