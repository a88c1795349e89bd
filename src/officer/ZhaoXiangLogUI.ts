import timeUtil from '~/data/timeUtil';
import { Component, type Label, type Node } from '~/engine';
import type { GameLogVo } from '~/net/messages.generated';
import type tableView from '~/ui/list/tableView';
import Lang from '~/words/Lang';
import { LogKind } from './logKinds';
import type ZhaoXiangLogItem from './ZhaoXiangLogItem';

/** Older lines aren't shown. */
const SHOWN = 172_800;

/** Who recruited whom, or what the player has found while exploring: the last two days, the newest first. */
export default class ZhaoXiangLogUI extends Component {
  rank_title!: Label;
  lines!: tableView<ZhaoXiangLogItem>;
  nothing!: Node;

  init(logs: readonly GameLogVo[] | undefined, kind: LogKind): void {
    const now = timeUtil.getCurTime();
    const array = (logs ?? [])
      .filter(({ time }) => Math.abs(now - time) <= SHOWN)
      .sort((a, b) => b.time - a.time);
    this.rank_title.string = Lang[kind === LogKind.Explore ? 101966 : 101965];
    this.nothing.active = !array.length;
    this.lines.show({ array, kind });
  }
}
