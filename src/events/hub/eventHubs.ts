import { festivalTabs } from '../festival/festivalTabs';
import { holidayTabs } from '../holiday/holidayTabs';
import { mergeTabs } from '../merge/mergeTabs';
import { raceTabs } from '../race/raceTabs';
import { welfareTabs } from '../welfare/welfareTabs';
import { activeTabs } from './activeTabs';
import { rechargeTabs } from './rechargeTabs';
import { shopTabs } from './shopTabs';
import { isLit, listed } from './tabs';

const hubs = {
  active: activeTabs,
  recharge: rechargeTabs,
  shop: shopTabs,
  welfare: welfareTabs,
  festival: festivalTabs,
  holiday: holidayTabs,
  merge: mergeTabs,
  race: raceTabs,
};
export type HubName = keyof typeof hubs;

/** What the city asks of the hubs of events: their buttons follow from the tabs that are listed. */
class EventHubs {
  /** Numbers of the listed tabs. */
  readonly open = (name: HubName): number[] => listed<HubTabOf>(hubs[name]).map(({ type }) => type);
  readonly isLit = (name: HubName): boolean => isLit(hubs[name]);
}

type HubTabOf = Pick<(typeof hubs)[HubName][number], 'type' | 'when'>;

export default new EventHubs();
