/*
 * Compares a hero's present level of this skill with the next and sends the request to raise it.
 * Everything is drawn by initList, which the redraw callback runs again before it tells the
 * opener, if one was given. At the last level the step gives way to maxNode.
 */
import { growth } from '~/data/growth';
import modelData from '~/data/modelData';
import type HeroVo from '~/data/vo/HeroVo';
import { Component, type Label, type Node } from '~/engine';
import type GrowthStep from '~/ui/kit/GrowthStep';
import Lang from '~/words/Lang';

/** Raises the skill that a hero learns with its fourth rebirth. */
export default class GeneralSkillMO extends Component {
  names: Label[] = [];
  effects: Label[] = [];
  step!: GrowthStep;
  /** Where there is no next level. */
  maxNode!: Node;
  private generalVo!: HeroVo;
  private fatherUI?: { refreshSkill2(): void };

  init(hero: HeroVo, panel?: { refreshSkill2(): void }): void {
    this.generalVo = hero;
    this.fatherUI = panel;
  }

  start(): void {
    this.initList();
  }

  initList(): void {
    const { generalVo: hero, step } = this;
    const level = growth.magicSkill.level(hero);
    const now = modelData.getMagicSkillLevel(level);
    const next = modelData.getMagicSkillLevel(level + 1);
    // Without a next row the present one fills both columns, so the second is not left with old
    // text.
    [now, next ?? now].forEach((row, i) => {
      this.names[i]!.string = row?.name ?? '';
      // The stored value is divided by 100, so 1250 reads 12.5; a missing row reads 0.
      this.effects[i]!.string = `${(row?.skillValue ?? 0) / 100}${Lang[105366]}`;
    });
    this.maxNode.active = !next;
    step.node.active = !!next;
    if (!next) return;
    step.show({
      way: growth.magicSkill,
      thing: hero,
      caption: Lang[101152],
      // Whether the hero is advanced enough, the server tells
      check: () => step.price?.missing(),
      send: () => ['magicSkillLevelUp', { id: hero.id }],
      toasts: { [-1]: Lang[105369] },
      redraw: () => {
        this.initList();
        this.fatherUI?.refreshSkill2();
      },
    });
  }
}
