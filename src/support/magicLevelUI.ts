/*
 * Shows one tier of research and lets the player raise it. Level and top are derived from the
 * training data in `summonData`, which the school's other panels share. When the server answers,
 * `told` stores the new training there and redraws the school behind, and `redraw` then reads this
 * panel's texts from the same data. The panel registers itself in `summonData` on `init` and takes
 * itself out after closing.
 */
import type { AttrLine } from '~/data/attr/lines';
import { growth } from '~/data/growth';
import type { Research } from '~/data/growth/school';
import modelData from '~/data/modelData';
import summonData from '~/data/stores/SummonData';
import { Component, type Label, type Node } from '~/engine';
import { closePanel } from '~/ui/kit';
import type GrowthStep from '~/ui/kit/GrowthStep';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type magicSchoolUI from './magicSchoolUI';

/** What a tier gives at its level. */
function linesOf(thing: Research): AttrLine[] {
  // A level without a row gives `+0` on each line.
  const row = modelData.getMagicTrainByTypeAndLevel(thing.tier, growth.research.level(thing));
  const { atk = 0, hp = 0, douDef = 0 } = row || {};
  const names = [Lang[100047], Lang[100050], Lang[105116], Lang[105117]];
  // `douDef` fills the last two names: atk 10, hp 50 and douDef 3 become +10, +50, +3 and +3.
  return [atk, hp, douDef, douDef].map((value, i) => ({
    name: names[i]!.replace('：', ''),
    value: `+${value}`,
  }));
}

/** Research in one tier of the school. */
export default class magicLevelUI extends Component {
  caption!: Label;
  hint!: Label;
  step!: GrowthStep;
  dot!: Node;
  type = 1;
  fatherUI?: magicSchoolUI;

  init(type: number, _level?: number, school?: magicSchoolUI): void {
    this.type = type;
    this.fatherUI = school;
    summonData.lingwuFatherUI2 = this;
  }

  start(): void {
    this.step.price!.left = () => closePanel(this);
    this.refresh();
  }

  afterClose(): void {
    // Another panel may have registered since, and its entry must stay.
    if (summonData.lingwuFatherUI2 === this) summonData.lingwuFatherUI2 = undefined;
  }

  refresh(): void {
    const { type } = this;
    const way = growth.research;
    const thing = { tier: type, training: summonData.magicTrainData };
    const [level, top] = [way.level(thing), way.top(thing)];
    const giving = modelData.getNextStoneOfLevel(type, level);
    this.caption.string = format(Lang[105118], level);
    // At the top a fixed text; below it the level and points of `giving`, or nothing where there
    // is no such row.
    this.hint.string =
      level >= top
        ? Lang[105119]
        : giving
          ? `${format(Lang[105120], giving.level, giving.point ?? 0)}专精点`
          : '';
    this.step.show({
      way,
      thing,
      lines: linesOf,
      reached: [level, top],
      caption: Lang[105115],
      topCaption: Lang[100737],
      closes: true,
      dot: false,
      send: () => ['magicTrain', { id: type }],
      toasts: {
        [-1]: Lang[105123],
        [-2]: Lang[105124],
        [-3]: Lang[100517],
        other: Lang[105125],
      },
      news: { 1: Lang[105122] },
      told: training => {
        summonData.initMagicTrainData(training);
        if (this.fatherUI?.isValid) this.fatherUI.draw();
      },
      redraw: () => this.refresh(),
    });
    // Built from the same two numbers as `reached`, so the text and the bar agree.
    this.step.barText!.string = `${Lang[105106]} ${format(Lang[105114], level, top)}`;
    this.refreshRed();
  }

  refreshRed(): void {
    // Points belong to the whole school, so the dot doesn't depend on this tier.
    this.dot.active = summonData.magicTrainData.point > 0;
  }

  showSkills(): void {
    // Passes itself as the opener, whose `refreshRed` is called once points have changed.
    uicreator.showMagicPointUI(2, this);
  }
  showRules(): void {
    uicreator.showHowToPlay2(Lang[105100]);
  }
}
