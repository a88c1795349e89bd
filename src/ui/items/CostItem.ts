/*
 * Draws one price as an icon and a line of held against needed amounts. Everything happens in a
 * single `init` call, which takes the amounts as given and looks nothing up, so a changed amount
 * shows only after another `init`.
 */
import type { ItemInfo } from '~/data/itemKinds';
import { Component, type RichText } from '~/engine';
import Lang from '~/words/Lang';
import type ItemFace from '../kit/ItemFace';
import uiUtils from '../uiUtils';
import ColorType from '../uiUtils/ColorType';

export interface Cost {
  xmlInfo: ItemInfo;
  haveNum: number;
  needNum: number;
}

/** What something costs and how much of it is held: red when that is too little. */
export default class CostItem extends Component {
  face!: ItemFace;
  numT!: RichText;
  dataVo?: Cost;
  fatherUI?: unknown;

  init(cost: Cost, fatherUI?: unknown): void {
    Object.assign(this, { dataVo: cost, fatherUI });
    const { haveNum, needNum, xmlInfo } = cost;
    this.face.show({ info: xmlInfo });
    const { RICH_TAVRIN_WHITE, RICH_TAVRIN_GREEN, RICH_TAVRIN_RED } = ColorType;
    // Holding exactly the needed amount is enough: 5/5 is green, 4/5 is red.
    const color = haveNum >= needNum ? RICH_TAVRIN_GREEN : RICH_TAVRIN_RED;
    const held = `<color=${RICH_TAVRIN_WHITE}>${Lang[100882]}</color>`;
    uiUtils.isLinkBoldRichText(this.numT, `${held}<color=${color}>${haveNum}/${needNum}</color>`);
  }
}
