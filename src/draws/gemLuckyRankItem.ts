/*
 * Shows one line of the draw log, either the head of a day or what a player drew. Both kinds share
 * the cell, so each filling switches one part on and the other off.
 */
import { escapeMarkup, type Label, type Node, type RichText } from '~/engine';
import type { ListData } from '~/ui/list/viewCell';
import viewCell from '~/ui/list/viewCell';
import uiUtils from '~/ui/uiUtils';
import ColorType from '~/ui/uiUtils/ColorType';
import Lang from '~/words/Lang';
import allSummonData from './allSummonData';
import type { LogLine } from './drawLog';

export default class gemLuckyRankItem extends viewCell {
  date_node!: Node;
  date_label!: Label;
  descripe!: RichText;

  init(index: number, { array }: ListData<LogLine>): void {
    const line = array[index];
    this.node.active = !!line;
    if (!line) return;
    const isDate = 'date' in line;
    this.date_node.active = isDate;
    this.descripe.node.active = !isDate;
    if (isDate) {
      this.date_label.string = line.date;
      return;
    }
    const { RICH_CHAT_BLUE: blue, RICH_TAVRIN_RED: red } = ColorType;
    const { userName, itemNum, itemName } = line;
    // The number is told only above one: five of a thing get the count and its unit, a single one
    // gets neither.
    const what = allSummonData.getDescripe() + Lang[100450] + (itemNum > 1 ? itemNum + Lang[100382] : '');
    // The player's name is escaped, so that brackets in it are shown as text and not read as
    // markup.
    uiUtils.isLinkBoldRichText(
      this.descripe,
      `<color=${blue}> ${escapeMarkup(userName)}${Lang[100449]}${what}</c><color=${red}>${itemName}</color>`,
    );
  }
}
