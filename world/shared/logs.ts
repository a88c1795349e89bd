import type { Player } from '../player';

/** Puts something at the end of a list, which keeps its newest entries only. */
export function keepNewest<T>(list: T[], entry: T, most: number): void {
  list.push(entry);
  if (list.length > most) list.splice(0, list.length - most);
}

const MOST_LINES = 50;

/** Enters a line into one of a player's logs: a row of `GameLogs` and what fills it. `getGameLog` shows them. */
export function note(me: Player, type: number, cid: number, values: (string | number)[], time: number): void {
  me.own.logs[type] ??= [];
  keepNewest(me.own.logs[type], { cid, param: values.join('&'), time }, MOST_LINES);
}
