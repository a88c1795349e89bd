import { type EventShop, shops } from '~/data/events/eventShops';
import { type ClaimLadder, ladders } from '~/data/events/ladders';
import { moneyTasks } from '~/data/events/seasons';
import modelData from '~/data/modelData';
import type { SeasonRow } from '~/data/rows';
import holidayData from './HolidayActivityData';
import type SeasonData from './SeasonData';

/** An event that fills a week with rewards, as its pages read it: a further one is a record like this. */
export interface SeasonEvent {
  event: number;
  store: SeasonData;
  rows: (kind: number) => readonly SeasonRow[];
  /** Claims a reward by kind and id. */
  claim: 'getNationalDayReward' | 'getMergerServerReward';
  ladder: ClaimLadder;
  shop: EventShop;
  /** Asks who spends most. */
  ranks: 'getNationalDayRankInfo' | 'getMergerServerRankInfo';
  /** The task that counts money, in hundredths. */
  paying: number;
  /** How pages write when it runs. */
  time: 'end' | 'span';
}

export const holiday: SeasonEvent = {
  event: 78,
  store: holidayData,
  rows: kind => modelData.getHolidayActivityByType(kind),
  claim: 'getNationalDayReward',
  ladder: ladders.holidayPaid,
  shop: shops.holidayDays,
  ranks: 'getNationalDayRankInfo',
  paying: moneyTasks.holiday.paying,
  time: 'end',
};
