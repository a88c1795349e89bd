/** A count that grows back by itself, one each interval, until it is full. All times in seconds. */
export interface Restored {
  count: number;
  /** When the piece that is growing now was begun. */
  since: number;
  /** Seconds until the next one; 0 when full. */
  left: number;
}

/** What has become of a count that stood at `count` at the time `since`. Bought counts above the limit stay. */
export function restore(count: number, since: number, max: number, interval: number, now: number): Restored {
  if (count >= max || !(interval > 0)) return { count, since: now, left: 0 };
  const passed = Math.max(0, now - since);
  const grown = count + Math.floor(passed / interval);
  if (grown >= max) return { count: max, since: now, left: 0 };
  const begun = passed % interval;
  return { count: grown, since: now - begun, left: interval - begun };
}
