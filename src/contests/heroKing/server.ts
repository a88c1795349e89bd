import type { GeneralKingRewardRow } from '~/data/rows';
import type { HeroKingPlayerVo } from '~/net/messages.generated';
import { idOf, Stage, type Tournament } from './finals';

const SERVER_REWARD = 1;

/** The people of a server, once each: those who are still there in front, and of both the player himself first. */
export function inOrder(
  players: readonly (HeroKingPlayerVo | undefined)[],
  me: number,
  stage: number,
): HeroKingPlayerVo[] {
  const ids = players.map(idOf);
  const once = players.flatMap((one, i) => (one && ids.indexOf(ids[i]!) === i ? one : []));
  const run = (one: HeroKingPlayerVo) => 2 * Number(one.riseStatus < stage) + Number(idOf(one) !== me);
  return once.sort((a, b) => run(a) - run(b));
}

/** What somebody's rise brings to his server: it can be claimed, it was, or there is nothing. */
export function rewardFor(
  { status, sameServerLogs }: Tournament,
  one: HeroKingPlayerVo,
  rows: readonly GeneralKingRewardRow[],
): 'open' | 'taken' | undefined {
  const isDue = rows.some(
    ({ type, param }) => type === SERVER_REWARD && param === status && one.riseStatus === status,
  );
  if (!isDue) return undefined;
  return sameServerLogs.split(',').includes(`${status}|${idOf(one)}`) ? 'taken' : 'open';
}

/** The finals are in the record; before them the server tells who is there. */
export const isFinals = ({ status }: Tournament): boolean => status >= Stage.QUARTERS;
