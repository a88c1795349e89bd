/*
 * Shares the holiday with friends and claims a reward for it. getgifts starts the channel's
 * sharing, and once SHARING seconds are over claim asks the server. A granted claim raises
 * shareTimes in holidayData, from which draw takes the counter and the state of the list.
 */
import platformHelper from '~/channels/platformHelper';
import globalManager from '~/data/globalManager';
import modelData from '~/data/modelData';
import type { Label } from '~/engine';
import TabPage from '~/events/hub/TabPage';
import { act } from '~/ui/kit/act';
import type tableView from '~/ui/list/tableView';
import { format } from '~/words/format';
import Lang from '~/words/Lang';
import holidayData from './HolidayActivityData';
import type HolidayShareItem from './HolidayShareItem';

const HOLIDAY = 78;
/** Seconds that sharing takes; no channel tells when it is done. */
const SHARING = 2;

/** Rewards for telling friends of the holiday. */
export default class HolidayShareUI extends TabPage {
  list!: tableView<HolidayShareItem>;
  count!: Label;
  private isSharing = false;

  protected override get store() {
    return holidayData;
  }

  protected draw(): void {
    this.showTime(HOLIDAY);
    const { shareTimes: shareNum = 0 } = holidayData.told;
    this.count.string = format(Lang[105323], shareNum);
    const data = { array: Object.values(modelData.getHolidayShare()), shareNum };
    if (this.list.getData()) this.list.renew(data);
    else this.list.show(data);
  }

  getgifts(): void {
    // Presses during the two seconds are dropped, so that one sharing leads to one claim.
    if (this.isSharing) return;
    this.isSharing = true;
    platformHelper.shareMsg(undefined, undefined, { iconNum: 4, url: 'activeShare/' });
    this.scheduleOnce(() => {
      this.isSharing = false;
      this.claim();
    }, SHARING);
  }

  private claim(): void {
    act(this, {
      send: ['getNationalDayShareReward'],
      toasts: { [-2]: Lang[105326], [-3]: Lang[100077] },
      ok: ({ itemVoList }) => {
        // Counted here once the server has granted the reward; a refusal leaves the number as it
        // was.
        holidayData.note({ shareTimes: (holidayData.told.shareTimes ?? 0) + 1 });
        globalManager.receiveAndShow(itemVoList);
      },
    });
  }
}
