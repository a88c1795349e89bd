/*
 * Shows every tier of the school with its lock, progress and the summed bonus, and opens a tier
 * for study. On `start` it draws what `summonData` holds and then asks the server, whose answer
 * replaces that data and is drawn again. The panels opened from here change the same data and call
 * back `draw` or `refreshRed`, so nothing is kept here besides the nodes.
 */
import { research, tiers, tierWaits } from '~/data/growth/school';
import modelData from '~/data/modelData';
import summonData from '~/data/stores/SummonData';
import { Component, type Label, type Node, type ProgressBar } from '~/engine';
import gameContext from '~/ui/gameContext';
import type Attributes from '~/ui/kit/Attributes';
import { act } from '~/ui/kit/act';
import uicreator from '~/ui/uicreator';
import { format } from '~/words/format';
import Lang from '~/words/Lang';

/** The school of magic: how far each tier has been studied, and what that gives to all heroes. */
export default class magicSchoolUI extends Component {
  readonly topBar = 'common_magicTrain';
  /** One of each for every tier. */
  tiers: Node[] = [];
  locks: Node[] = [];
  counts: Label[] = [];
  bars: ProgressBar[] = [];
  bonus!: Attributes;
  dot!: Node;

  init(): void {
    summonData.lingwuFatherUI1 = this;
  }

  start(): void {
    this.draw();
    this.refreshMsg();
  }

  afterClose(): void {
    // A panel opened since then may have taken the entry; only its own is cleared.
    if (summonData.lingwuFatherUI1 === this) summonData.lingwuFatherUI1 = undefined;
  }

  /** Asks the server anew. */
  refreshMsg(): void {
    act(this, {
      send: ['magicTrainInfo'],
      ok: body => summonData.initMagicTrainData(body),
      redraw: () => this.draw(),
      toasts: { [-2000]: Lang[100517], other: Lang[100867] },
      // Without an answer the panel closes instead of staying open with old numbers.
      failed: () => {
        if (this.isValid) gameContext.closePanel(this.node);
      },
    });
  }

  /** What is known by now. */
  draw(): void {
    const training = summonData.magicTrainData;
    const sum = { atk: 0, hp: 0, douDef: 0 };
    tiers.forEach((_, i) => {
      // Tiers count from 1, the arrays from 0. Each array needs an entry for every tier, or the
      // lookups below throw.
      const thing = { tier: i + 1, training };
      // The text that says why a tier is still closed; it also stands in for the count.
      const waits = tierWaits(thing);
      const [level, top] = [research.level(thing), research.top(thing)];
      this.locks[i]!.active = !!waits;
      this.bars[i]!.node.active = !waits;
      // A top of 0 would otherwise divide by zero.
      this.bars[i]!.progress = top ? level / top : 0;
      this.counts[i]!.string = waits ?? `${Lang[105106]} ${format(Lang[105114], level, top)}`;
      this.tiers[i]!.opacity = waits ? 150 : 255;
      const row = modelData.getMagicTrainByTypeAndLevel(i + 1, level);
      // Adds up over the tiers: atk of 10, 20 and 5 shows as +35. A missing row or value counts as
      // 0.
      for (const key of ['atk', 'hp', 'douDef'] as const) sum[key] += row?.[key] ?? 0;
    });
    const captions = [Lang[105108], Lang[105109], Lang[105110], Lang[105111]];
    // The last two captions share `douDef`, so there are four lines from three sums.
    const values = [sum.atk, sum.hp, sum.douDef, sum.douDef];
    this.bonus.show(captions.map((name, i) => ({ name: name.replace(':', ''), value: `+${values[i]}` })));
    this.refreshRed();
  }

  refreshRed(): void {
    this.dot.active = summonData.magicTrainData.point > 0;
    // The city shows a mark of its own, which has to follow each change of the points.
    gameContext.mainCity?.refreshMagicTrain?.();
  }

  study(_touch: unknown, tier: number): void {
    const thing = { tier, training: summonData.magicTrainData };
    // Asked again at the touch, since the levels may have changed since the last drawing.
    const waits = tierWaits(thing);
    if (waits) uicreator.showToast(waits);
    else uicreator.showMagicLevelUI(tier, research.level(thing), this);
  }

  showSkills(): void {
    uicreator.showMagicPointUI(1, this);
  }
  showRules(): void {
    uicreator.showHowToPlay2(Lang[105100]);
  }
}
