/*
 * Shows what the last grade back returns, and sends one such step per press. Success redraws the
 * panel behind and then this one from the same relic object, so refreshInfo is both the drawing
 * and the way out: with no grade left it closes the panel.
 */
import { backwards, growth, returnedBy } from '~/data/growth';
import modelData from '~/data/modelData';
import type RelicVo from '~/data/vo/RelicVo';
import { Component } from '~/engine';
import { closePanel } from '~/ui/kit';
import type GrowthStep from '~/ui/kit/GrowthStep';
import type tableView from '~/ui/list/tableView';
import Lang from '~/words/Lang';
import type ReliceJinJie from './ReliceJinJie';
import type ReliceJinJieItem from './ReliceJinJieItem';
import { relicFace, showTalents } from './relics';

const { relicAdvance } = growth;

/** Takes back grades of a relic's advancement, one after the other. */
export default class ReliceJinJieReturn extends Component {
  step!: GrowthStep;
  talents!: tableView<ReliceJinJieItem>;
  private relic!: RelicVo;
  private fatherUI!: ReliceJinJie;

  init(relic: RelicVo, fatherUI: ReliceJinJie): void {
    Object.assign(this, { relic, fatherUI });
  }

  start(): void {
    this.refreshInfo();
  }

  refreshInfo(): void {
    const { relic, fatherUI, step } = this;
    // Stepping back from grade 1 leaves 0, and the redraw then ends here before a step backwards
    // from nothing is drawn.
    if (relic.enchantLevel <= 0) {
      closePanel(this);
      return;
    }
    showTalents(this.talents, relic, modelData.getAllRelices().length);
    step.price!.left = () => closePanel(this);
    step.show({
      way: backwards(relicAdvance),
      thing: relic,
      face: relicFace,
      returned: returnedBy(relicAdvance, relic),
      caption: Lang[101275],
      dot: false,
      send: () => ['relicEnhanceReturn', { id: relic.id }],
      news: { 1: Lang[101425] },
      redraw: () => {
        // The father may have been closed since init, so it is only redrawn while it is valid.
        if (fatherUI.isValid) fatherUI.refreshInfo();
        this.refreshInfo();
      },
    });
  }
}
