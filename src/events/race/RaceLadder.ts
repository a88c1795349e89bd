import { reachedOf } from '~/data/events/ladders';
import { keepUpToDate } from '~/data/payments';
import activeData from '~/data/stores/activeData';
import raceData from '~/data/stores/TheGodsRaceData';
import type { Label } from '~/engine';
import LadderPage from '~/events/ladders/LadderPage';
import { good } from '~/net/good';
import serviceProxy from '~/net/serviceProxy';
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
      initData: () => this.ask(),
    };
  }

  override start(): void {
    super.start();
    keepUpToDate(this, () => this.store.initData());
  }

  /** Asks how far the player is: of draws that bring diamonds, too, the game can't tell what they cost. */
  private ask(): void {
    const { with: kind, reached, log } = this.ladder;
    serviceProxy.getGodsActivity(
      kind as { type: number },
      good(({ param, log: claimed }) => {
        Object.assign(this.store.told, { [reached]: param, [log]: claimed });
        raceData.changed();
      }),
    );
  }

  protected override draw(): void {
    super.draw();
    this.sum.string = String(commonUtil.moneyTransfer(reachedOf(this.ladder, this.store.told)));
  }

  protected override showTime(): void {
    showRaceTime(this.time);
  }
}
