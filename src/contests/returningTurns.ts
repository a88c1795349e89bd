import { configured } from '~/data/configured';
import { type Restored, restore } from '~/data/kit/restore';
import timeUtil from '~/data/timeUtil';

/** What the server tells of a mode's turns. */
export interface Turns {
  times: number;
  /** Bought today. */
  buyTimes: number;
  /** When the last one came back; 0 while none does. */
  lastRecoverTime: number;
}

/** Rows of `Configs`: up to how many turns come back by themselves, and how long one takes. */
export interface Returns {
  most: number;
  every: number;
}

/** Turns by now: the record is brought up to date, so that a spent one begins to come back only then. */
export function returningTurns(
  record: Partial<Turns>,
  { most, every }: Returns,
): Restored & { most: number } {
  const { times = 0, lastRecoverTime: last = 0 } = record;
  const limit = configured(most);
  const now = timeUtil.getCurTime();
  const made = last
    ? restore(times, last, limit, configured(every), now)
    : { count: times, since: 0, left: 0 };
  Object.assign(record, { times: made.count, lastRecoverTime: made.left ? made.since : 0 });
  return { ...made, most: limit };
}

/** Turns were bought. */
export function buyTurns(record: Partial<Turns>, returns: Returns, num: number): void {
  const { count } = returningTurns(record, returns);
  Object.assign(record, { times: count + num, buyTimes: (record.buyTimes ?? 0) + num });
}
