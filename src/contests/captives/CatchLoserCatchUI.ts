import type { SlaveFightVo } from '~/net/messages.generated';
import uicreator from '~/ui/uicreator';
import Lang from '~/words/Lang';
import LoserList from './LoserList';

const PAUSE = 3;

/** Players of other servers who can be caught. */
export default class CatchLoserCatchUI extends LoserList {
  readonly source = 'getSlaveList';
  canFresh = true;

  refresh(): void {
    if (!this.canFresh) {
      uicreator.showToast(Lang[105400]);
      return;
    }
    this.canFresh = false;
    this.scheduleOnce(() => {
      this.canFresh = true;
    }, PAUSE);
    this.initList();
  }

  /** When nobody can be told, the old ones stay. */
  protected fill(array: readonly SlaveFightVo[]): void {
    if (array.length || !this.count) super.fill(array);
  }
}
