/*
 * Draws the seal of the rune that the cultivation panel hands over and sends one cut per press.
 * Success goes back to that panel's initList, which calls init here with the rune as it is then.
 */
import { growth } from '~/data/growth';
import modelData from '~/data/modelData';
import type RuneVo from '~/data/vo/RuneVo';
import { Component, type Node } from '~/engine';
import type GrowthStep from '~/ui/kit/GrowthStep';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import type RunesCultivateUI from './RunesCultivateUI';
import { levelLines } from './rune';

/** Cuts a rune's seal deeper: levels take experience, each fifth one takes materials. */
export default class RunesSealCutting extends Component {
  step!: GrowthStep;
  top!: Node;
  dataVo!: RuneVo;
  private panel!: RunesCultivateUI;

  /** Also draws it anew. */
  init(rune: RuneVo, panel: RunesCultivateUI): void {
    Object.assign(this, { dataVo: rune, panel });
    // On the first opening start follows by itself; a panel already running would otherwise keep
    // the old rune on show.
    if (this.running) this.start();
  }

  start(): void {
    const { dataVo: rune, panel, step } = this;
    const { id, xmlId, enchantmentLv, enchantmentExp } = rune;
    const next = modelData.getRuneEnchantmentById(xmlId, enchantmentLv + 1);
    // Materials in the next level's row mark a sublimation. Without a next row it is false, the
    // needed experience is 0 and the bar counts as full.
    const isSublimation = !!next && !!next.needMaterials;
    const needExp = next ? next.needExp : 0;
    this.top.active = !next;
    step.grow.node.active = step.bar!.node.active = !!next;
    step.barText!.string = needExp ? `${enchantmentExp}/${needExp}` : '';
    step.show({
      way: growth.runeSeal,
      thing: rune,
      lines: vo => levelLines(vo.enchantmentLv, vo),
      reached: needExp ? [enchantmentExp, needExp] : [1, 1],
      fills: true,
      caption: isSublimation ? Lang[104043] : Lang[104042],
      dot: false,
      send: () => ['runeEnchantment', { id }],
      toasts: { [-1000]: Lang[100506], [-1]: Lang[101386] },
      redraw: () => {
        // isSublimation still describes the step just made. After a sublimation the redraw waits
        // for the result panel to close, and by then the father may be gone.
        const redraw = () => panel.isValid && panel.initList(true);
        if (isSublimation) uicreator.showRuneSublime(this, panel, redraw);
        else redraw();
      },
    });
  }
}
