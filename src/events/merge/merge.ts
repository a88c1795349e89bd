import { shops } from '~/data/events/eventShops';
import { ladders } from '~/data/events/ladders';
import modelData from '~/data/modelData';
import type { SeasonEvent } from '~/events/holiday/seasons';
import mergeData from './MergeServerActivityData';

/** What its pages have of their own. */
export const merge: SeasonEvent = {
  event: 76,
  store: mergeData,
  rows: kind => modelData.getMergeServerActivityByType(kind),
  claim: 'getMergerServerReward',
  ladder: ladders.mergePaid,
  shop: shops.mergeGifts,
  ranks: 'getMergerServerRankInfo',
  paying: 76_006,
  time: 'span',
};
