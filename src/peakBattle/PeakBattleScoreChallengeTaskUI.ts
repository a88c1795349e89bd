/*
 * Shows the daily challenge rewards and claims them. The server's answer goes into the model, and
 * each draw builds the tasks anew from there. A claim does not touch the model itself: it shows
 * the items received and then asks the server again.
 */
import globalManager from '~/data/globalManager';
import { canClaim, ladder, type Rung } from '~/data/kit/ladder';
import type { TopBattlefieldRankAwardRow } from '~/data/rows';
import { act } from '~/ui/kit/act';
import Lang from '~/ui/Lang';
import type tableView from '~/ui/list/tableView';
import type { ContestHub } from '../modes/contests';
import ModePanel, { type Mode, state } from '../modes/ModePanel';
import { awards, Kind } from './awards';
import type PeakBattleScoreChallengeTaskItem from './PeakBattleScoreChallengeTaskItem';
import model from './PealBattleModel';

export type Task = Rung<TopBattlefieldRankAwardRow>;

/** What a day's challenges earn. */
export default class PeakBattleScoreChallengeTaskUI extends ModePanel {
  readonly mode: Mode = {
    state: state(['getTopBattlefieldInfo'], body => model.store(body)),
  };

  list!: tableView<PeakBattleScoreChallengeTaskItem>;

  init(_: undefined, hub?: ContestHub): void {
    super.init(hub);
  }

  private get tasks(): Task[] {
    // Before the first answer `allInfo` is missing, so count and log are both undefined and go to
    // `ladder` like that.
    const { dailyCount: reached, taskLog: taken } = model.allInfo ?? {};
    return ladder(awards(Kind.TASK), { reached, taken, needs: row => row.needTimes! });
  }

  draw(): void {
    this.list.show({ array: this.tasks, fatherUI: this, reached: model.allInfo?.dailyCount });
  }

  /** Claims a task, or with 0 all that can be claimed. */
  claim(id = 0): void {
    act(this, {
      // This looks at all tasks together, whatever `id` is given; a single id is left to the
      // server.
      check: () => (canClaim(this.tasks) ? undefined : Lang[102042]),
      send: ['getTopBattlefieldTaskReward', { id }],
      ok: ({ itemVoList }) => void globalManager.receiveAndShow(itemVoList),
      redraw: () => this.ask(),
    });
  }
  btn_oneGet(): void {
    this.claim();
  }
}
