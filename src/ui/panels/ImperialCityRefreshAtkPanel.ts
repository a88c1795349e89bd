import modelData from '~/data/modelData';
import { Component, type Label, type RichText } from '~/engine';
import Lang from '~/words/Lang';
import gameContext from '../gameContext';
import uiUtils from '../uiUtils';
import ColorType from '../uiUtils/ColorType';

/** What it costs to attack the imperial city again at once. */
const refreshPrice = (): string => {
  const { RICH_TAVRIN_WHITE: white, RICH_TAVRIN_RED: red } = ColorType;
  const price = modelData.getConfigById(10148)?.value ?? '';
  return `<color=${white}>是否花费</c><color=${red}>${price}</c><color=${white}>钻石立即刷新攻城时间</c>`;
};

/** The question with a coloured text that the whole game asks before something is spent, used up or taken back. */
export default class ImperialCityRefreshAtkPanel extends Component {
  titleT!: Label;
  text!: RichText;
  private callback?: () => void;

  /** The text may hold colour tags; without one it is about the attack on the imperial city. */
  init(callback?: () => void, title?: string, text?: string): void {
    this.callback = callback;
    this.titleT.string = title || Lang[100983];
    uiUtils.isLinkBoldRichText(this.text, text || refreshPrice());
  }

  sureBtn(): void {
    this.callback?.();
    gameContext.closePanel(this.node);
  }
}
