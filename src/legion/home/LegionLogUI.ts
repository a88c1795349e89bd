import modelData from '~/data/modelData';
import timeUtil from '~/data/timeUtil';
import { Component, escapeMarkup } from '~/engine';
import type { CorpsLogVo } from '~/net/messages.generated';
import { act } from '~/ui/kit/act';
import type { GameLog } from '~/ui/kit/GameLog';
import { fillGaps } from '~/ui/tools/commonUtil/logs';
import Lang from '~/words/Lang';

/** Seconds for which a line is shown. */
const SHOWN = 172_800;
const VALUES = '#ffd36a';

/** A line as rich text: its values stand out, and none of them is read as markup. */
export function lineOf({ type, param }: Pick<CorpsLogVo, 'type' | 'param'>): string {
  const text = modelData.getCorpsLogsById(type) ?? '';
  const values = param.split('|').map(value => `<color=${VALUES}>${escapeMarkup(value)}</c>`);
  return fillGaps(text.split('$$').map(escapeMarkup), values);
}

/** What has happened in the legion in the last two days, the oldest first. */
export default class LegionLogUI extends Component {
  log!: GameLog;

  start(): void {
    act(this, {
      send: ['getCorpsLog'],
      ok: ({ logList }) => this.isValid && this.show(logList),
      toasts: { [-1]: Lang[100100] },
    });
  }

  private show(logs: readonly CorpsLogVo[]): void {
    const now = timeUtil.getCurTime();
    const recent = logs.filter(({ time }) => Math.abs(now - time) <= SHOWN).sort((a, b) => a.time - b.time);
    this.log.show(recent.map(line => ({ time: line.time, cid: 0, param: '', text: lineOf(line) })));
  }
}
