import EventHub from '~/events/hub/EventHub';
import { type HubTab, listed } from '~/events/hub/tabs';
import festivalData from './CrossActivityData';
import { tabsInOrder } from './festivalTabs';

const typesOf = (tabs: readonly { type: number }[]): string => tabs.map(({ type }) => type).join();

/** The festival. What it has changes from one run to the next. */
export default class NewYearActivityUI extends EventHub {
  get tabs(): readonly HubTab[] {
    return tabsInOrder();
  }

  override start(): void {
    super.start();
    festivalData.follow(this, () => {
      if (typesOf(listed(this.tabs)) === typesOf(this.strip.tabs)) this.refreshItem();
      else this.initList();
    });
    // It has begun since the last sign-in
    if (!festivalData.groupId) festivalData.initData();
  }

  /** Turns to a tab to which another one leads. */
  initlist(tab: number): void {
    const { tabs, chosen } = this.strip;
    if (tab !== chosen && tabs.some(({ type }) => type === tab)) this.strip.show(tabs, tab);
  }
}
