import { isDue, ladders, noteClaim, stepsOf } from '~/data/events/ladders';
import activeData from '~/data/stores/activeData';
import EventStore from '~/events/hub/EventStore';
import type { updateRechargeActivity } from '~/net/messages.generated';

const CARDS = 20;

/** Ten cards to be turned: which lie open, and what recharging gives for more. The page asks whenever it opens. */
class FilpCardData extends EventStore<'getActivityFlipCardInfo'> {
  /** Nobody knows yet which cards lie open. */
  get isKnown(): boolean {
    return this.told.flipLog !== undefined;
  }

  updateRecharge({ total }: Pick<updateRechargeActivity, 'total'>): void {
    // Before the first answer the record of all events lights the dot
    if (this.isKnown) this.note({ recharge: total });
  }

  getAllTask() {
    return stepsOf(ladders.luckyCards, this.told);
  }
  addLog(id: number): void {
    noteClaim(ladders.luckyCards, this.told, id);
    this.changed();
  }

  override changed(): void {
    super.changed();
    this.refreshRed();
  }
  refreshRed(): void {
    if (this.isKnown) activeData.changeStatus(CARDS, isDue(ladders.luckyCards, this.told));
  }
}

export default new FilpCardData('getActivityFlipCardInfo', CARDS);
