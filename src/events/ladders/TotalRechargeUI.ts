import { isDue, ladders } from '~/data/events/ladders';
import { keepUpToDate } from '~/data/payments';
import EventStore from '~/events/hub/EventStore';
import gameContext from '~/ui/gameContext';
import LadderPage from './LadderPage';

/** Rewards for recharging on a new server. */
export default class TotalRechargeUI extends LadderPage {
  readonly ladder = ladders.newServer;
  private readonly asked = new EventStore('getTotalRechargeActivityInfo', this.ladder.event, {
    type: this.ladder.event,
  });

  protected override get store() {
    return this.asked;
  }

  override init(): void {}

  override start(): void {
    super.start();
    keepUpToDate(this, () => this.asked.initData());
  }

  /** Until the answer has come nobody knows what stands first. */
  protected override draw(): void {
    if (Object.keys(this.asked.told).length) super.draw();
  }

  afterClose(): void {
    // Closed before the answer came: the city asks itself
    const isLit = Object.keys(this.asked.told).length ? isDue(this.ladder, this.asked.told) : undefined;
    gameContext.mainCity?.controlAllActive?.totalRechargeRed?.(isLit);
  }
}
