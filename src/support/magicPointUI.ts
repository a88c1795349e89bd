/*
 * Lists the skills with the points left, and gets all points back for an item. It registers itself
 * in `summonData`, through which a cell marks itself as chosen and the level-up panel reports a
 * spent point with `changed`. That redraws the cells from the shared training data and then
 * refreshes the dots of the panels behind.
 */
import { skillLevels } from '~/data/growth/school';
import modelData from '~/data/modelData';
import packageData from '~/data/packageData';
import summonData from '~/data/stores/SummonData';
import { Component, type Label } from '~/engine';
import { act } from '~/ui/kit/act';
import { tellGrowth } from '~/ui/kit/GrowthStep';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type magicPointItem from './magicPointItem';

/** The row of `Configs` with what it costs to get all points back: something, an item, a number. */
const RESET = 10267;

/** The skills for which the school's points are spent. */
export default class magicPointUI extends Component {
  points!: Label;
  /** By their ids. */
  skills: magicPointItem[] = [];
  private opener?: { refreshRed(): void };

  /** The first argument is 1 for the school, 2 for its research. */
  init(_type: number, opener?: { refreshRed(): void }): void {
    this.opener = opener;
    summonData.magicFatherUI = this;
  }

  start(): void {
    this.reInit();
  }

  afterClose(): void {
    // Clears the entry only while it is still this panel's.
    if (summonData.magicFatherUI === this) summonData.magicFatherUI = undefined;
  }

  /** Reads all anew. */
  reInit(): void {
    this.points.string = String(summonData.magicTrainData.point);
    // The ids start at 1, so the order of the cells in `skills` decides which skill each one
    // shows.
    this.skills.forEach((skill, at) => {
      skill.show(at + 1, summonData.magicTrainData);
    });
  }

  refreshlingwuRed(): void {
    this.opener?.refreshRed();
    summonData.lingwuFatherUI1?.refreshRed();
  }

  changed(): void {
    // An answer can arrive after the panel was closed.
    if (!this.isValid) return;
    this.reInit();
    this.refreshlingwuRed();
  }

  choose(chosen: magicPointItem): void {
    for (const skill of this.skills) skill.selected.active = skill === chosen;
  }

  reset(): void {
    // The first part is skipped: '1_200_50' would give item 200 and number 50. Without a row both
    // are 0.
    const [, item = 0, num = 0] = (modelData.getConfigById(RESET)?.value ?? '').split('_').map(Number);
    // The item is checked first, so a player who lacks it hears of that even when no skill has a
    // level.
    if (packageData.getItemNumByXmlId(item) < num)
      uicreator.showToast((modelData.getItemXmlInfo(item)?.name ?? '') + Lang[105127]);
    else if (!skillLevels(summonData.magicTrainData).some(Boolean)) uicreator.showToast(Lang[105128]);
    else uicreator.showReSetSurePanel(num, () => this.sendReset());
  }

  private sendReset(): void {
    // The question may be answered when this panel is already gone; then nothing is sent.
    if (!this.isValid) return;
    act(this, {
      send: ['magicTrainMedalReset'],
      ok(training) {
        summonData.initMagicTrainData(training);
        tellGrowth(undefined, Lang[100994]);
      },
      redraw: () => this.changed(),
      toasts: { other: Lang[105129] },
    });
  }
}
