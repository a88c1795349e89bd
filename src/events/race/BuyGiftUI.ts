/*
 * Adds a bar of reward boxes to the shop of race sets. The bar is drawn from the number of sets
 * bought, and a claimed box is noted in the race's data, which are then told that they changed.
 */
import { shops } from '~/data/events/eventShops';
import { addId } from '~/data/kit/textLists';
import raceData from '~/data/stores/TheGodsRaceData';
import { claimReward } from '~/events/ladders/claimReward';
import ShopPage from '~/events/shops/ShopPage';
import type BoxBar from '~/ui/kit/BoxBar';
import uicreator from '~/ui/uicreator';
import { raceRecord } from './raceRecord';

/** Sets for money, and boxes for buying so many of them. */
export default class BuyGiftUI extends ShopPage {
  readonly shop = shops.raceSets;
  boxes!: BoxBar;

  protected override get store() {
    return raceRecord;
  }

  protected override draw(): void {
    super.draw();
    this.boxes.show(
      raceData.allActivityData.buyGiftTimes ?? 0,
      raceData.boxes.map(({ param, reward, state }) => ({
        at: param,
        caption: `${param}次`,
        state,
        rewards: reward,
      })),
    );
  }

  /**
   * The index is that of raceData.boxes, in the order in which draw hands them to the bar.
   */
  claimBox(index: number): void {
    const { id } = raceData.boxes[index]!;
    claimReward(
      this,
      ['godsBuySendGiftBox', { id }],
      id,
      () => {
        const record = raceData.allActivityData;
        // Noted here after a successful claim, so the box need not wait for fresh data to count as
        // taken.
        record.buyGiftLog = addId(record.buyGiftLog, id);
        raceData.changed();
      },
      () => this.draw(),
    );
  }

  lookReward(): void {
    uicreator.lookBuyGiftRewardUI();
  }
}
