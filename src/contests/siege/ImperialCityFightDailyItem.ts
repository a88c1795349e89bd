/*
 * Writes a log line or a heading into one rich text. Numbers are looked up in `posts` and
 * outlined, while log entries are worded by `returnMsg`.
 */
import { Component, type RichText } from '~/engine';
import { returnMsg } from '~/ui/tools/commonUtil/logs';
import uiUtils from '~/ui/uiUtils';
import ColorType from '~/ui/uiUtils/ColorType';
import type { DailyLine } from './ImperialCityFightDailyUI';
import { posts } from './words';

/** A line of the siege's log, or the heading of a post. */
export default class ImperialCityFightDailyItem extends Component {
  richText!: RichText;

  init(line: DailyLine): void {
    const { RICH_TAVRIN_WHITE: white, RICH_TAVRIN_BORDER: border } = ColorType;
    // Tested by type because 0 is a valid line too and would fail a test for truth.
    const text =
      typeof line === 'number'
        ? `<outline color=${border} width=2><color=${white}>${posts[line]}</color></outline>`
        : returnMsg(line);
    uiUtils.isLinkBoldRichText(this.richText, text);
  }
}
