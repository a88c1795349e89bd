/*
 * Draws the card of the chosen pet and sends it to battle or to rest. The panel calls `show` at
 * each of its draws, so everything is set anew except the figure, which is loaded only when the
 * model changes. The result of a battle order goes back to the panel, which sorts and draws again.
 */
import attrData from '~/data/attr/AttrData';
import { petPower } from '~/data/attr/power';
import modelData from '~/data/modelData';
import { type Button, Component, type Digits, type Label, type Node, type Sprite } from '~/engine';
import { showheroHeadAndLabel } from '~/ui/badges';
import { act } from '~/ui/kit/act';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import type BeastSkillItem from './BeastSkillItem';
import type FightingBeastUI from './FightingBeastUI';
import { lightStars } from './summary';

const rules = [
  '1.战斗开始时战宠可以对敌方发动攻击',
  '2.战宠升级、升星、图鉴可以增加所有上阵英雄属性',
  '3.战宠升星可以提升主动技能等级和图鉴等级',
  '4.SR以上战宠可装备龙珠，龙珠为所有上阵英雄增加属性',
  '5.龙珠进阶可提升龙珠的属性',
  '6.未出战的战宠，其龙珠同样生效',
].join('\n');

/** The chosen pet: figure, name, stars, power, skill, and whether it fights. */
export default class BeastNormal extends Component {
  petName!: Label;
  rank!: Sprite;
  stars: Sprite[] = [];
  model!: Node;
  power!: Digits;
  powerRow!: Node;
  more!: Node;
  level!: Label;
  inactive!: Node;
  skill!: BeastSkillItem;
  fight!: Button;
  fightText!: Label;
  private panel!: FightingBeastUI;
  /**
   * The model asked for last, whether or not it has finished loading.
   */
  private figure?: number;

  show(panel: FightingBeastUI): void {
    this.panel = panel;
    const { dataVo: pet, teamVo } = panel;
    const { level, intensifyLevel, xmlInfo } = pet;
    const isOwned = level > 0;
    // Another player's balls come with his team; for one's own pet `worn` stays undefined and
    // `attrData` works out the power.
    const worn = teamVo?.dragonBallList.filter(({ id }) => pet.dragoBallList.includes(id));
    const power = worn ? petPower(pet, worn) : attrData.getPetPower(pet);
    this.petName.string = xmlInfo.name;
    showheroHeadAndLabel(xmlInfo.rarity, this.petName, xmlInfo.star);
    this.rank.setFrame('tavrin_common', `generalRank_${xmlInfo.star}`);
    lightStars(this.stars, intensifyLevel);
    this.power.text = `-${power}`;
    this.powerRow.active = this.more.active = power > 0;
    this.level.string = isOwned ? `${level}级` : '';
    this.inactive.active = !isOwned;
    this.skill.show(modelData.getSkillXmlInfo(xmlInfo.atkSkill), pet);
    this.fight.node.active = isOwned && !panel.isOther;
    this.fightText.string = panel.isFighting(pet) ? '休息' : '出战';
    // This return must stay last: anything set below it would be skipped when the same model is
    // shown again.
    if (this.figure === xmlInfo.model) return;
    this.figure = xmlInfo.model;
    this.model.clear();
    uiUtils.loadGeneralAnimation(xmlInfo.model, this.model, figure => {
      // Loading takes time. If pet A is chosen and then B, A's figure may arrive when `figure`
      // already names B, and would stand in the same place if it were not destroyed.
      if (this.figure !== xmlInfo.model) figure.destroy();
    });
  }

  changeState(): void {
    const { panel } = this;
    const { dataVo: pet } = panel;
    // 1 sends the pet out and 0 calls it back; on success the panel gets the pet's id or 0
    // accordingly.
    const type = panel.isFighting(pet) ? 0 : 1;
    act(this, {
      send: ['petSetBattle', { petId: pet.id, type }],
      toasts: { [-1]: '战宠已经出战了' },
      ok: () => panel.sendToBattle(type ? pet.id : 0),
    });
  }

  help(): void {
    uicreator.showHowToPlay(rules);
  }
  details(): void {
    uicreator.showBeastAttrUI(this.panel.dataVo, this);
  }
}
