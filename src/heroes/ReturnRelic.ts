/*
 * Asks for confirmation and then sends the request that returns a relic to its first level. `init`
 * writes the question for the given relic, and `sureBtn` sends it, tells what came back and has
 * the panel that asked refresh itself.
 */
import { Component, type RichText } from '~/engine';
import { closePanel } from '~/ui/kit';
import { act } from '~/ui/kit/act';
import { tellGrowth } from '~/ui/kit/GrowthStep';
import uiUtils from '~/ui/uiUtils';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';

/** Asks before a relic goes back to its first level. */
export default class ReturnRelic extends Component {
  text!: RichText;
  private fatherUI!: { refreshInfo(): void; isValid?: boolean };
  private reliceId = 0;

  init(fatherUI: { refreshInfo(): void; isValid?: boolean }, reliceId: number): void {
    Object.assign(this, { fatherUI, reliceId });
    const { RICH_TAVRIN_WHITE: white, RICH_TAVRIN_RED: red } = ColorType;
    const pieces = [Lang[105009], '1', Lang[105010], '1', Lang[105011], '100%', Lang[105012]];
    // Words and figures alternate, so the odd indexes, with `1`, `1` and `100%`, come out red.
    const text = pieces.map((piece, i) => `<color=${i % 2 ? red : white}>${piece}</c>`).join('');
    uiUtils.isLinkBoldRichText(this.text, text);
  }

  sureBtn(): void {
    const { fatherUI } = this;
    const close = () => {
      if (this.isValid) closePanel(this);
    };
    act(this, {
      diamonds: 1,
      send: ['relicLevelUpReturn', { id: this.reliceId }],
      ok: ({ itemVoList }) => {
        tellGrowth(itemVoList);
        // `isValid` is optional here: a panel that doesn't have it is still refreshed, and only an
        // explicit `false` skips it.
        if (fatherUI.isValid !== false) fatherUI.refreshInfo();
      },
      redraw: close,
      failed: close,
    });
  }
}
