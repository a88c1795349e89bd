/*
 * Asks for confirmation and then sends the request that resets a hero's level. `init` writes the
 * question and keeps the hero's id, and `sureBtn` sends it through `act`. On success the returned
 * items are told and the level page is drawn again.
 */
import { Component, type RichText } from '~/engine';
import { closePanel } from '~/ui/kit';
import { act } from '~/ui/kit/act';
import { tellGrowth } from '~/ui/kit/GrowthStep';
import uiUtils from '~/ui/uiUtils';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';
import type NewGeneralLvUp from './NewGeneralLvUp';

/** Every other piece stands out. */
const pieces = ['重生消耗', '1', '钻石，英雄等级与技能变为', '1', '级并返还', '100%', '的资源'];

/** Asks before a hero goes back to the first level. */
export default class ReturnGeneral extends Component {
  text!: RichText;
  private fatherUI!: NewGeneralLvUp;
  private generalId = 0;

  init(fatherUI: NewGeneralLvUp, generalId: number): void {
    Object.assign(this, { fatherUI, generalId });
    const { RICH_TAVRIN_WHITE: white, RICH_SPECIAL_PINK: pink } = ColorType;
    // Pieces at odd indexes are pink, here the two `1`s and `100%`, so a piece added or removed
    // shifts the colours of all that follow.
    const text = pieces.map((piece, i) => `<color=${i % 2 ? pink : white}>${piece}</c>`).join('');
    uiUtils.isLinkBoldRichText(this.text, text);
  }

  sureBtn(): void {
    const { fatherUI, generalId } = this;
    const close = () => {
      if (this.isValid) closePanel(this);
    };
    act(this, {
      diamonds: 1,
      send: ['generalRebirth', { id: generalId }],
      ok: ({ itemVoList }) => {
        tellGrowth(itemVoList);
        // The level page may have been closed while the answer was on its way.
        if (fatherUI.isValid) fatherUI.initGeneral(generalId);
      },
      toasts: { [-1]: Lang[101435] },
      redraw: close,
      failed: close,
    });
  }
}
