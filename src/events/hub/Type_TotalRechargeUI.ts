import EventHub from './EventHub';
import { rechargeTabs } from './rechargeTabs';

/** What opens by recharging: cards, boxes and draws, ladders and gifts. */
export default class Type_TotalRechargeUI extends EventHub {
  readonly tabs = rechargeTabs;

  /** Takes what the activities take; 0 and less names no second tab. */
  override init(type?: number, closed?: () => void, tab = -1): void {
    super.init(tab < 0 ? type : tab, closed);
  }
}
