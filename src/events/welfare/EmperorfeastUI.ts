/*
 * Lists today's feasts with their states and sends the request to eat at one. `draw` works
 * everything out from the clock and the time of the last feast eaten, then sets a countdown to the
 * next change, which calls `draw` again. Eating notes the current time in the shared store, and
 * the redraw reads the state from there.
 */
import { FEAST, feastState, feastsOn, nextFeastChange } from '~/data/events/feasts';
import globalManager from '~/data/globalManager';
import { Claim } from '~/data/kit/ladder';
import welfareData from '~/data/stores/welfareData';
import timeUtil from '~/data/timeUtil';
import { act } from '~/ui/kit/act';
import { countDown } from '~/ui/kit/countDown';
import type { RewardList } from '~/ui/kit/rewardList';
import TabPage from '../hub/TabPage';

/** Feasts at their hours: whoever comes eats once at each. */
export default class EmperorfeastUI extends TabPage {
  list!: RewardList;
  /**
   * Ends the countdown now running and does nothing before the first is set. `draw` calls it each
   * time, or every redraw would leave one more behind.
   */
  private stop = () => {};

  protected draw(): void {
    const [today, now] = [timeUtil.getZoreTime(), timeUtil.getCurTime()];
    this.list.renew({
      array: feastsOn(today).map(feast => {
        const state = feastState(feast, welfareData.lastEmperorFeastTime, now);
        return {
          text: feast.hours,
          progress: now >= feast.endTime ? '已散席' : state === Claim.Below ? '未开席' : '开席中',
          rewards: FEAST,
          state,
          claim: () => this.surebtn(),
        };
      }),
    });
    // It is laid and cleared away while somebody looks on
    this.stop();
    const next = nextFeastChange(today, now);
    if (next)
      this.stop = countDown(
        this,
        next,
        () => {},
        () => this.draw(),
      );
  }

  surebtn(): void {
    act(this, {
      send: ['emperorFeast'],
      ok: ({ itemVoList }) => {
        welfareData.noteFeast(timeUtil.getCurTime());
        globalManager.receiveAndShow(itemVoList);
      },
      redraw: () => this.draw(),
    });
  }
}
