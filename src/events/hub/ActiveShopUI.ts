import EventHub from './EventHub';
import { shopTabs } from './shopTabs';

/** The shops of events. */
export default class ActiveShopUI extends EventHub {
  readonly tabs = shopTabs;
}
