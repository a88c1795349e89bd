import globalManager from '~/data/globalManager';
import { canClaim } from '~/data/kit/ladder';
import { act } from '~/ui/kit/act';
import Lang from '~/ui/Lang';
import type tableView from '~/ui/list/tableView';
import type { ContestHub } from '../contests';
import ModePanel, { type Mode, state } from '../ModePanel';
import type PeakBattleScoreChallengeTaskItem from './PeakBattleScoreChallengeTaskItem';
import model from './PealBattleModel';

/** What a day's challenges earn. */
export default class PeakBattleScoreChallengeTaskUI extends ModePanel {
  readonly mode: Mode = {
    state: state(['getTopBattlefieldInfo'], body => model.store(body)),
  };

  list!: tableView<PeakBattleScoreChallengeTaskItem>;

  init(_: undefined, hub?: ContestHub): void {
    super.init(hub);
  }

  draw(): void {
    this.list.show({ array: model.tasks, fatherUI: this, reached: model.allInfo?.dailyCount });
  }

  /** Claims a task, or with 0 all that can be claimed. */
  claim(id = 0): void {
    act(this, {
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
