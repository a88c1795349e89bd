/*
 * Sends the season's claim for one login reward and, once it is granted, moves the store on
 * without loading it: sevenDays rises by one, and sevenDaysTime 1 marks today's as taken.
 */
import { Season } from '~/data/events/seasons';
import type { Component } from '~/engine';
import { claimReward } from '~/events/ladders/claimReward';
import type { SeasonEvent } from './seasons';

/** Claims the reward for coming on so many days. */
export function claimLogin(
  panel: Component,
  { claim, store }: SeasonEvent,
  id: number,
  redraw: () => void,
): void {
  claimReward(
    panel,
    [claim, { type: Season.LOGIN, id }],
    id,
    () => store.note({ sevenDays: (store.told.sevenDays ?? 0) + 1, sevenDaysTime: 1 }),
    redraw,
  );
}
