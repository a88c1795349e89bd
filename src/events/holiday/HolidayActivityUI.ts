import EventHub from '~/events/hub/EventHub';
import { holidayTabs } from './holidayTabs';

/** The holiday: a week in which each day brings something. */
export default class HolidayActivityUI extends EventHub {
  readonly tabs = holidayTabs;

  /** The city names no tab. */
  override init(tab?: number): void {
    super.init(tab || undefined);
  }
}
