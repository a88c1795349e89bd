import { dateAt } from '~/data/kit/days';
import type { Label, RichText } from '~/engine';
import type { GameLogVo } from '~/net/messages.generated';
import { format } from '~/ui/format';
import Lang from '~/ui/Lang';
import viewCell, { type ListData } from '~/ui/list/viewCell';
import timeUtil from '~/ui/timeUtil';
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
    const { month, day } = dateAt(log.time);
    this.date.string = format(Lang[101964], month, day);
    this.time.string = timeUtil.activeUseTime(log.time, true);
    uiUtils.isLinkBoldRichText(this.msgT, fillMessage(templateOf(kind, log.param), log.param, inLog));
  }
}
