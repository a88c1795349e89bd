import type { RichText } from '~/engine';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import uiUtils from '~/ui/uiUtils';
import ColorType from '~/ui/uiUtils/ColorType';

/** A privilege. Above level 0 the first line is a heading, and the others are counted. */
export default class vipTxtItem extends viewCell {
  text!: RichText;

  init(index: number, { array, vipLv }: ListData<string> & { vipLv: number }): void {
    const text = array[index];
    this.node.active = text !== undefined;
    const number = vipLv ? index : index + 1;
    const line = number ? `${number}.${text}` : text;
    uiUtils.isLinkBoldRichText(this.text, `<color=${ColorType.RICH_SPECIAL_BROWN}>${line}</c>`);
  }
}
