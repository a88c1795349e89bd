/*
 * Shows a hero's name before and after an advancement and keeps the spare hero that would be used
 * up for it. init must come first: it fills the names, ranks the free heroes and picks a material.
 * The spares getter passes that state on together with a way to the chooser, and a pick there
 * returns through changeHero, which has the parent show its step again.
 */
import { heroes } from '~/data/bag/stores';
import { advancement, materialsFor } from '~/data/growth/hero';
import packageData from '~/data/packageData';
import type HeroVo from '~/data/vo/HeroVo';
import { Component, type Label } from '~/engine';
import { showheroHeadAndLabel } from '~/ui/badges';
import type { Spares } from '~/ui/kit/CostLine';
import { ownedThing } from '~/ui/kit/things';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type NewGeneralAdvance from './NewGeneralAdvance';

/** What an advancement makes of a hero, and the spare hero that is used up for it. */
export default class NewGeneralAdvance_JJ extends Component {
  hero_Name1!: Label;
  hero_Name2!: Label;
  fatherUI!: NewGeneralAdvance;
  heroInfo!: HeroVo;
  /** The plainest one, until the player chooses another. */
  material?: HeroVo;
  private offered: HeroVo[] = [];

  init(fatherUI: NewGeneralAdvance, hero: HeroVo): void {
    Object.assign(this, { fatherUI, heroInfo: hero });
    const isTop = advancement.level(hero) >= advancement.top(hero);
    this.hero_Name1.string = packageData.getGeneralName(hero.id, 1);
    // At the top level both labels get the same name, since there is no step left to show.
    this.hero_Name2.string = packageData.getGeneralName(hero.id, isTop ? 1 : 5);
    for (const name of [this.hero_Name1, this.hero_Name2])
      showheroHeadAndLabel(hero.xmlInfo.rarity, name, hero.xmlInfo.generalRank);
    // Only heroes with status 0 are put forward, and ranking comes first because the pick below
    // depends on the order.
    const free = packageData.generalRank(heroes.list.filter(({ status }) => status === 0));
    this.offered = materialsFor(hero, free);
    this.material = this.offered.at(-1);
  }

  /** For the price of the step. */
  get spares(): Spares {
    const { material } = this;
    return {
      held: this.offered.length,
      thing: material && ownedThing(material),
      empty: Lang[101372],
      change: () => this.clickChoiceHero(),
      short: Lang[101324],
    };
  }

  clickChoiceHero(): void {
    const { id, xmlInfo } = this.heroInfo;
    if (this.offered.length)
      uicreator.createChoiceGeneral(2, xmlInfo.star, (chosen: number) => this.changeHero(chosen), id);
    else uicreator.showToast(Lang[101324]);
  }

  /** Holds until the page is drawn anew. */
  changeHero(id: number): void {
    this.material = heroes.find(id);
    this.fatherUI.showStep();
  }
}
