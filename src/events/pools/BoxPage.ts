/*
 * Asks for a draw by event and tapped place, and opens the list of rewards for the same event;
 * subclasses add how a draw is revealed.
 */
import { rowOfPool } from '~/data/events/pools';
import uicreator from '~/ui/uicreator';
import PoolPage, { type Draw } from './PoolPage';

/** Pools of nine: boxes, a mine, a star. */
export default abstract class BoxPage extends PoolPage {
  protected ask(pos: number): Draw {
    return ['dropBoxActivity', { type: this.event.event, pos }];
  }

  showLookRewards(): void {
    uicreator.showSixBoxRewardUI(this.event.event, rowOfPool(this.event, this.store.told));
  }
}
