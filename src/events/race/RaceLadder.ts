import { reachedOf } from '~/data/events/ladders';
import activeData from '~/data/stores/activeData';
import raceData from '~/data/stores/TheGodsRaceData';
import type { Label } from '~/engine';
import LadderPage from '~/events/ladders/LadderPage';
import commonUtil from '~/ui/tools/commonUtil';
import { showRaceTime } from './raceTime';

/** Rewards of the gods race for what was paid or spent in it. */
export default abstract class RaceLadder extends LadderPage {
  sum!: Label;

  protected override get store() {
    return {
      follow: raceData.follow,
      get told(): object {
        return activeData.serverData;
      },
      changed: () => raceData.changed(),
    };
  }

  protected override draw(): void {
    super.draw();
    this.sum.string = String(commonUtil.moneyTransfer(reachedOf(this.ladder, this.store.told)));
  }

  protected override showTime(): void {
    showRaceTime(this.time);
  }
}
