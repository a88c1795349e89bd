import { Component, findPrefab, type Node, type ScrollView } from '~/engine';
import type { GameLogVo, getKindomBattleLogBack } from '~/net/messages.generated';
import gameContext from '~/ui/gameContext';
import { act } from '~/ui/kit/act';
import ImperialCityFightDailyItem from './ImperialCityFightDailyItem';

/** A line of the log, or the number of a post as its heading; 0 is an empty line. */
export type DailyLine = GameLogVo | 0 | 1 | 2 | 3;

/** The logs of the three posts below one another. */
export function linesOf({ outerLogs, innerLogs, kingLogs }: getKindomBattleLogBack): DailyLine[] {
  return [
    ...(outerLogs.length ? [1 as const, ...outerLogs] : []),
    ...(innerLogs.length ? [0 as const, 2 as const, ...innerLogs] : []),
    ...(kingLogs.length ? [0 as const, 3 as const, ...kingLogs] : []),
  ];
}

/** What has happened at the three posts. */
export default class ImperialCityFightDailyUI extends Component {
  log!: ScrollView;
  empty!: Node;

  start(): void {
    act(this, {
      send: ['getKindomBattleLog'],
      ok: body => {
        if (this.isValid) this.show(linesOf(body));
      },
      failed: () => gameContext.closePanel(this.node),
    });
  }

  private show(lines: readonly DailyLine[]): void {
    const { content } = this.log;
    content.clear();
    this.empty.active = !lines.length;
    for (const line of lines) {
      const node = findPrefab('module/empowerment/imperialCityFightDailyItem')!.instantiate();
      node.getComponent(ImperialCityFightDailyItem)!.init(line);
      content.addChild(node);
    }
  }
}
