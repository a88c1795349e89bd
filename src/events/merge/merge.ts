/*
 * Describes event 76 to the shared season pages: its store, rows, ladder, gift shop and request
 * names. MergeServerLoginUI2 and MergeServerRechargeUI take it as their season and add nothing
 * else.
 */
import { shops } from '~/data/events/eventShops';
import { ladders } from '~/data/events/ladders';
import { moneyTasks } from '~/data/events/seasons';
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
  paying: moneyTasks.merge.paying,
  time: 'span',
};
