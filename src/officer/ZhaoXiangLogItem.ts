/*
 * Fills one row of the log table with the time of an entry and its text, made from a template and
 * the entry's values.
 */
import type { Label, RichText } from '~/engine';
import type { GameLogVo } from '~/net/messages.generated';
import { tellWhen } from '~/ui/kit/GameLog';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import { fillMessage, inLog } from '~/ui/tools/commonUtil/logs';
import uiUtils from '~/ui/uiUtils';
import { type LogKind, templateOf } from './logKinds';

/** A line of the logs of recruiting and exploring. */
export default class ZhaoXiangLogItem extends viewCell {
  date!: Label;
  time!: Label;
  msgT!: RichText;

  init(index: number, { array, kind }: ListData<GameLogVo> & { kind: LogKind }): void {
    const log = array[index];
    this.node.active = !!log;
    if (!log) return;
    tellWhen(this, log.time);
    // The values choose the template as well as fill it: an exploring entry "a&b&c" has three
    // parts and gets the text of a purchase.
    uiUtils.isLinkBoldRichText(this.msgT, fillMessage(templateOf(kind, log.param), log.param, inLog));
  }
}
