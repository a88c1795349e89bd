/*
 * Lists the stages between two ids and closes itself after a short countdown. `init` copies the
 * ids, and `start` builds the list from the copies and starts the clock. The claim of the
 * chapter's box waits for `afterClose`.
 */
import modelData from '~/data/modelData';
import instanceData from '~/data/stores/InstanceData';
import { Component, type Label } from '~/engine';
import gameContext from '~/ui/gameContext';
import type tableView from '~/ui/list/tableView';
import Lang from '~/words/Lang';
import type JumpShowAwardItem from './JumpShowAwardItem';

const SECONDS = 4;

/** What the stages gave that were jumped over. */
export default class JumpShowAward extends Component {
  list!: tableView<JumpShowAwardItem>;
  hint!: Label;
  private left = SECONDS;
  private startCityId = 0;
  private endCityId = 0;

  init(): void {
    const { startCityId, endCityId } = instanceData;
    Object.assign(this, { startCityId, endCityId });
  }

  start(): void {
    const { startCityId: from, endCityId: to } = this;
    // Both ends belong to the range: 5 to 8 gives four ids. An end before the start gives an empty
    // list. Ids without a row are dropped in the next step.
    const ids = Array.from({ length: Math.max(0, to - from + 1) }, (_, i) => from + i);
    const array = ids.flatMap(id => modelData.getInstancesInfoById(id) ?? []);
    this.list.show({ array });
    this.tell();
    this.schedule(() => {
      this.left--;
      // The hint counts 4, 3, 2, 1, and the tick that reaches 0 closes the panel.
      if (this.left) this.tell();
      else gameContext.closePanel(this.node);
    }, 1);
  }

  private tell(): void {
    this.hint.string = `${Lang[101578]} ${this.left}s`;
  }

  /** Only now is the jump made, and the first box on the way claimed. */
  afterClose(): void {
    instanceData.receiveChapterAward();
  }
}
