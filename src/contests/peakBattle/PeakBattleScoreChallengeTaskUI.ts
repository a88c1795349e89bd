/*
 * Lists the day's tasks with their progress and rewards, and claims them one by one or all at
 * once. The panel's state request stores the server's info in the shared model, and draw reads the
 * tasks back from there. A claim changes nothing in the model itself: it asks for the state again.
 */
import globalManager from '~/data/globalManager';
import { canClaim } from '~/data/kit/ladder';
import type { Button } from '~/engine';
import { act } from '~/ui/kit/act';
import type { RewardList } from '~/ui/kit/rewardList';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import type { ContestHub } from '../contests';
import ModePanel, { type Mode, state } from '../ModePanel';
import model from './PealBattleModel';

/** What a day's challenges earn. */
export default class PeakBattleScoreChallengeTaskUI extends ModePanel {
  readonly mode: Mode = {
    state: state(['getTopBattlefieldInfo'], body => model.store(body)),
  };

  list!: RewardList;
  takeAll!: Button;

  init(_: undefined, hub?: ContestHub): void {
    super.init(hub);
  }

  draw(): void {
    const reached = model.allInfo?.dailyCount ?? 0;
    const text = format(Lang[102040], reached);
    // All rows share one text, as each task counts the same challenges; they differ in needTimes,
    // rewards and state.
    const tasks = model.tasks.map(({ id, needTimes = 0, award: rewards, state }) => {
      return { text, progress: [reached, needTimes] as const, rewards, state, claim: () => this.claim(id) };
    });
    this.list.renew({ array: tasks });
    this.takeAll.isIdle = !canClaim(model.tasks);
  }

  /** Claims a task, or with 0 all that can be claimed. */
  claim(id = 0): void {
    act(this, {
      // This looks at the whole list of tasks, also when a single id is claimed.
      check: () => (canClaim(model.tasks) ? undefined : Lang[102042]),
      send: ['getTopBattlefieldTaskReward', { id }],
      ok: ({ itemVoList }) => void globalManager.receiveAndShow(itemVoList),
      redraw: () => this.ask(),
    });
  }
  btn_oneGet(): void {
    this.claim();
  }
}
