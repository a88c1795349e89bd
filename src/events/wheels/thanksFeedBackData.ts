import { hasCoupon } from '~/data/events/thanks';
import { addId } from '~/data/kit/textLists';
import activeData from '~/data/stores/activeData';
import EventStore from '../hub/EventStore';

const EVENT = 68;

/** The wheel for recharging as the server tells it: what is on it and what its tasks are follows from each answer. */
class ThanksFeedBackData extends EventStore<'activitySpecialTurnInfo'> {
  /** A prize was won with a coupon. */
  won(place: number): void {
    const { times = 0, turn } = this.told;
    this.note({ times: times - 1, turn: addId(turn, place) });
  }
  /** The coupon of a task was taken. */
  claimed(id: number): void {
    const { times = 0, task } = this.told;
    this.note({ times: times + 1, task: addId(task, id) });
  }

  override changed(): void {
    activeData.changeStatus(EVENT, hasCoupon(this.told) || (this.told.times ?? 0) > 0);
    super.changed();
  }
}

export default new ThanksFeedBackData('activitySpecialTurnInfo', EVENT);
