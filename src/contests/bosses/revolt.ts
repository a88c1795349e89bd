import { configuredWhole } from '~/data/configured';
import { restore } from '~/data/kit/restore';
import modelData from '~/data/modelData';
import type { getRevoltInfoBack } from '~/net/messages.generated';

export type Revolt = getRevoltInfoBack;

export const BOXES = 6;

export const isDead = ({ curHP }: Pick<Revolt, 'curHP'>): boolean => curHP <= 0;
export const killed = (revolt: Pick<Revolt, 'bossId' | 'curHP'>): number =>
  isDead(revolt) ? revolt.bossId : revolt.bossId - 1;
export const nextBox = ({ bossRewardLogs }: Pick<Revolt, 'bossRewardLogs'>): number =>
  (bossRewardLogs?.length ?? 0) + 1;

/** The box that comes after those taken; when all are, the last one. */
export function boxAt(box: number, dead: number) {
  const row = modelData.getRevoltBossAwardsById(Math.min(box, BOXES));
  const needed = row?.num ?? 0;
  return { row, needed, isTaken: box > BOXES, isReady: box <= BOXES && dead >= needed };
}

/** Challenges that have come back meanwhile join the record. Answers them, the most there are, and seconds until the next. */
export function grow(revolt: Pick<Revolt, 'revoltTimes' | 'revertTime'>, now: number) {
  const most = configuredWhole(10_062);
  const grown = restore(revolt.revoltTimes, revolt.revertTime, most, configuredWhole(10_063), now);
  Object.assign(revolt, { revoltTimes: grown.count, revertTime: grown.since });
  return { ...grown, most };
}
