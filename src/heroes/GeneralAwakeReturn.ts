/*
 * Shows the awakening grade a hero has beside the one below it, along with what the step down
 * takes away, and offers to send that step. The hero handed to init is kept and read anew on every
 * refresh, so init has to come before start. The redraw callback refreshes this panel, then its
 * opener and the formation panel, and the same button serves for the next grade until none is left
 * and the panel closes.
 */
import { backwards, growth, returnedBy } from '~/data/growth';
import modelData from '~/data/modelData';
import stanceData from '~/data/stanceData';
import type HeroVo from '~/data/vo/HeroVo';
import { Component, type Label } from '~/engine';
import { closePanel } from '~/ui/kit';
import type GrowthStep from '~/ui/kit/GrowthStep';
import type HeroHeader from '~/ui/kit/HeroHeader';
import Lang from '~/words/Lang';
import { lossText } from './awakened';

const { awakening } = growth;

/** Takes back grades of a hero's awakening, one after the other. */
export default class GeneralAwakeReturn extends Component {
  header!: HeroHeader;
  heroName1!: Label;
  heroName2!: Label;
  loseShuXingT!: Label;
  step!: GrowthStep;
  private generalInfo!: HeroVo;
  private fatherUI!: { refreshInfo(): void };

  init(hero: HeroVo, fatherUI: { refreshInfo(): void }): void {
    Object.assign(this, { generalInfo: hero, fatherUI });
  }
  start(): void {
    this.refreshInfo();
  }

  refreshInfo(): void {
    const hero = this.generalInfo;
    const { awakenLevel, id, xmlId } = hero;
    if (!awakenLevel) {
      closePanel(this);
      return;
    }
    const rows = modelData.getAllGeneralAwakens(xmlId);
    // Rows count from 0 and grades from 1: at grade 3 the present row is rows[2] and the one below
    // rows[1]. At grade 1 the row below is undefined.
    const grade = rows[awakenLevel - 1];
    this.header.show(hero);
    const { heroName } = this.header;
    // This has to read the bare name before the grade is appended to the header's own label below.
    // Grade 3 gives a suffix of 2 here, grade 1 none.
    this.heroName2.string = heroName.string + (awakenLevel > 1 ? Lang[101335] + (awakenLevel - 1) : '');
    this.heroName2.node.color = heroName.node.color;
    heroName.string += Lang[101335] + awakenLevel;
    this.heroName1.string = heroName.string;
    this.heroName1.node.color = heroName.node.color;
    this.loseShuXingT.string = grade ? lossText(grade, rows[awakenLevel - 2]) : '';
    this.step.price!.left = () => closePanel(this);
    this.step.show({
      way: backwards(awakening),
      thing: hero,
      returned: returnedBy(awakening, hero),
      caption: Lang[101275],
      dot: false,
      send: () => ['generalAwakenReturn', { id }],
      toasts: { [-1]: Lang[101277] },
      redraw: () => {
        this.refreshInfo();
        this.fatherUI.refreshInfo();
        stanceData.formationUI?.refreshHeroInfo(id);
      },
    });
  }
}
