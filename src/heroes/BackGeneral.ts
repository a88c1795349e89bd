/*
 * Shows a hero beside its state one advancement step lower, with what is given back, and lets that
 * step be taken. Everything passes through refreshInfo: start calls it, and the step calls it
 * again for redrawing, until no advancement is left and the panel closes. Whoever opened it is
 * refreshed on closing.
 */
import ShownHero from '~/data/attr/ShownHero';
import { backwards, growth, returnedBy } from '~/data/growth';
import packageData from '~/data/packageData';
import type HeroVo from '~/data/vo/HeroVo';
import { Component, type Label } from '~/engine';
import { showheroHeadAndLabel } from '~/ui/badges';
import { closePanel } from '~/ui/kit';
import type GrowthStep from '~/ui/kit/GrowthStep';
import type HeroHeader from '~/ui/kit/HeroHeader';
import Lang from '~/words/Lang';
import { advancedLines } from './advancedLines';

const { advancement } = growth;

/** Takes back steps of a hero's advancement, one after the other. */
export default class BackGeneral extends Component {
  header!: HeroHeader;
  /** The name now, and one step earlier. */
  heroName1!: Label;
  heroName2!: Label;
  step!: GrowthStep;
  private fatherUI!: { refresh(): void };
  private generalInfo!: HeroVo;

  init(fatherUI: { refresh(): void }, hero: HeroVo): void {
    Object.assign(this, { fatherUI, generalInfo: hero });
  }
  start(): void {
    this.refreshInfo();
  }
  afterClose(): void {
    this.fatherUI.refresh();
  }

  refreshInfo(): void {
    const hero = this.generalInfo;
    // Checked at each redraw, since the step just taken may have been the last; the rest would
    // have nothing lower to show.
    if (!advancement.level(hero)) {
      closePanel(this);
      return;
    }
    const shown = ShownHero.held(hero.id);
    const { rarity, generalRank } = hero.xmlInfo;
    this.header.show(hero);
    // Copied from the header, which therefore has to be shown first.
    this.heroName1.string = this.header.heroName.string;
    showheroHeadAndLabel(rarity, this.heroName1, generalRank);
    this.heroName2.string = packageData.getGeneralName(hero.id, 6);
    showheroHeadAndLabel(rarity, this.heroName2, generalRank);
    this.step.price!.left = () => closePanel(this);
    this.step.show({
      way: backwards(advancement),
      thing: hero,
      // Compares the hero as held now with the state after the step.
      lines: grown => advancedLines(shown, grown),
      returned: returnedBy(advancement, hero),
      caption: Lang[101275],
      dot: false,
      send: () => ['generalDegeneration', { id: hero.id }],
      toasts: { [-1]: Lang[101277], [-1000]: Lang[100324] },
      // Draws the next step down, so several can follow without opening the panel again.
      redraw: () => this.refreshInfo(),
    });
  }
}
