import gameRoleDataManager from '~/data/gameRoleDataManager';
import { growth } from '~/data/growth';
import type { HeroSkill } from '~/data/growth/hero';
import ItemXmlId from '~/data/ItemXmlId';
import { readIds } from '~/data/kit/textLists';
import modelData from '~/data/modelData';
import type HeroVo from '~/data/vo/HeroVo';
import { Component, forever, type Label, moveBy, type Node, type Sprite, sequence } from '~/engine';
import type GrowthStep from '~/ui/kit/GrowthStep';
import uicreator from '~/ui/uicreator';
import uiUtils from '~/ui/uiUtils';
import ColorType from '~/ui/uiUtils/ColorType';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

/** Titles that open the skills. */
const TITLES = 10043;
const PASSIVE = 4;

/** What the server says of a skill that it doesn't raise. */
export const refusals = {
  [-1]: Lang[101383],
  [-2]: Lang[101384],
  [-3]: Lang[101385],
  [-4]: Lang[101386].trim(),
  [-5]: Lang[101390].trim(),
};

/** The title that opens a skill of every hero. */
export const titleOf = (slot: number): number =>
  readIds(modelData.getConfigById(TITLES)?.value)[slot] ?? Infinity;

export const coinsFor = (skill: HeroSkill): number => growth.skill.price(skill)?.items[0]?.num ?? 0;

/** The way to coins, where they are too few; for the check of a request. */
export function lackOfCoins(needed: number, left: () => void): string | undefined {
  if (gameRoleDataManager.roleVo.money >= needed) return undefined;
  uicreator.showInsufficientPanel(ItemXmlId.MONEY, left);
  return '';
}

/** One skill of a hero: what it does, and the next level for coins. */
export default class NewGeneralSkillItem extends Component {
  icon!: Sprite;
  ground!: Sprite;
  skillName!: Label;
  level!: Label;
  kind!: Label;
  description!: Label;
  /** Level, price and button; a locked skill tells what opens it instead. */
  opened!: Node;
  lock!: Label;
  step!: GrowthStep;
  arrow!: Node;
  /** Holds the effect of a new level. */
  effectNode!: Node;

  onLoad(): void {
    this.arrow.runAction(forever(sequence(moveBy(0.35, 0, 8), moveBy(0.25, 0, -8))));
  }

  /** `left` runs when the player goes to get coins, `redraw` after a step. */
  show(hero: HeroVo, slot: number, left: () => void, redraw: () => void): void {
    const row = modelData.getSkillXmlInfo(hero.xmlInfo.inbornSkillId[slot] ?? 0);
    this.node.active = !!row;
    if (!row) return;
    const skill = { hero, slot };
    const level = growth.skill.level(skill);
    const { title } = gameRoleDataManager.roleVo;
    const opensAt = titleOf(slot);
    const isLocked = title < opensAt;
    uiUtils.loadSkillIcon(row.icon, this.icon);
    this.icon.grey = this.ground.grey = isLocked;
    this.skillName.string = row.name;
    this.skillName.node.color = isLocked ? ColorType.TAVRIN_GRAY : ColorType.TAVRIN_WHITE;
    this.kind.string = row.type === PASSIVE ? Lang[101387] : Lang[101388];
    this.level.string = isLocked ? '' : format(Lang[101389], level);
    this.description.string = uiUtils.getStrBySkillAndLevel(row, level);
    this.opened.active = !isLocked;
    this.lock.string = isLocked ? (modelData.getTitlesById(opensAt)?.name ?? '') + Lang[101338] : '';
    this.arrow.active = level < title;
    const coins = coinsFor(skill);
    this.step.tellCosts(ItemXmlId.MONEY, [coins]);
    this.step.show({
      way: growth.skill,
      thing: skill,
      dot: false,
      check: () => lackOfCoins(coins, left),
      send: () => ['generalSkillLevelUp', { id: hero.id, skillLocation: slot }],
      toasts: refusals,
      redraw: () => {
        redraw();
        this.shine();
      },
    });
  }

  shine(): void {
    if (this.opened.active) uiUtils.intensifyEffect(this.effectNode);
  }
}
