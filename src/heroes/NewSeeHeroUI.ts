/*
 * Previews heroes who will be available later, with their figure, days and inborn skills. `start`
 * fetches the table row and fills the list; the list's chosen cell then calls `refreshBossInfo`,
 * which draws everything beside it. `choiceIndex` and `itemUI` are written by the cells, not here.
 */
import modelData from '~/data/modelData';
import type { GeneralRow, SeeGeneralRow, SkillRow } from '~/data/rows';
import { Component, Figure, type Label, type Node, type Sprite } from '~/engine';
import { closePanel } from '~/ui/kit';
import type tableView from '~/ui/list/tableView';
import { magicExplicit } from '~/ui/tools/commonUtil/heroEffects';
import uiUtils from '~/ui/uiUtils';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type NewSeeHeroItem from './NewSeeHeroItem';

const SIZE = 1.4;
/** Seconds that a description stays, and that a blow takes. */
const READING = 5;
const BLOW = 0.8;
const [SKILL, IDLE] = ['skill', 'idle'];
const PAD = 20;

/** Heroes who can be had in some days, with what they do. */
export default class NewSeeHeroUI extends Component {
  tableView!: tableView<NewSeeHeroItem>;
  heroModel!: Node;
  T_heroName!: Label;
  T_openDays!: Label;
  T_timeLong!: Label;
  /** Of both inborn skills. */
  icons: Sprite[] = [];
  texts: Label[] = [];
  grounds: Node[] = [];

  choiceIndex = 0;
  itemUI?: NewSeeHeroItem;
  private modelInfo?: SeeGeneralRow;
  private aniNode?: Node;

  start(): void {
    const row = modelData.getSeeGeneralInfo();
    if (!row) {
      closePanel(this);
      return;
    }
    // Kept before the list is shown, because a cell can call `refreshBossInfo` while it is being
    // filled, and that reads the row.
    this.modelInfo = row;
    this.tableView.show({ array: row.heroIds, fatherUI: this });
  }

  refreshBossInfo(id: number): void {
    const hero = modelData.getHeroXmlInfo(id);
    // `getList` runs parallel to `heroIds`: the hero at index 2 takes the third pair of days.
    // Without a pair both count as 0.
    const [first = 0, last = 0] = this.modelInfo?.getList[this.choiceIndex] ?? [];
    if (!hero) return;
    this.showFigure(hero);
    this.T_heroName.string = hero.name;
    this.T_openDays.string = format(Lang[105514], first);
    this.T_timeLong.string = format(Lang[105515], first, last);
    this.icons.forEach((icon, i) => {
      const skill = modelData.getSkillXmlInfo(hero.inbornSkillId[i] ?? 0);
      icon.node.active = !!skill;
      // Closes a description left open from the hero before.
      this.grounds[i]!.active = false;
      if (skill) this.tell(i, skill);
    });
  }

  private showFigure({ model }: GeneralRow): void {
    // Forgets the old figure until the new one is handed over, so the fight button does nothing in
    // between.
    this.aniNode = undefined;
    const shown = { model, reincarnateLevel: 0 };
    magicExplicit(shown, this.heroModel, figure => (this.aniNode = figure), false, SIZE);
  }

  private tell(i: number, skill: SkillRow): void {
    const text = this.texts[i]!;
    uiUtils.loadSkillIcon(skill.icon, this.icons[i]);
    text.string = `[${skill.name}] ${uiUtils.getStrBySkillAndLevel(skill, 1)}`;
    // The ground follows the text just written: a text 60 high gets a ground of 80.
    this.grounds[i]!.height = text.node.height + PAD;
  }

  /** Tells what a skill does, for a while. */
  showSkillInfoBtn(_touch: unknown, number: number): void {
    // Without this, the timer of an earlier tap would hide the new description too soon.
    this.unschedule(this.hideTold);
    this.grounds.forEach((ground, i) => {
      // Buttons count from 1, so button 2 toggles ground 1. The other ground closes, and a second
      // tap on the same button closes its own.
      ground.active = i === number - 1 && !ground.active;
    });
    this.scheduleOnce(this.hideTold, READING);
  }

  /**
   * An arrow field keeps one identity, which `unschedule` needs to find the timer that
   * `scheduleOnce` set.
   */
  private hideTold = (): void => {
    for (const ground of this.grounds) ground.active = false;
  };

  btn_seeFIght(): void {
    const figure = this.aniNode?.isValid ? this.aniNode.getComponent(Figure) : undefined;
    if (!figure) return;
    figure.play(SKILL!, false, 1);
    // The blow plays once, and after 0.8 seconds the figure goes back to looping its idle motion.
    // By then another hero may have been chosen, so the figure is checked again.
    this.scheduleOnce(() => figure.isValid && figure.play(IDLE!, true, 1), BLOW);
  }
}
