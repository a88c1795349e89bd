import { infoOf } from '~/data/itemKinds';
import { dateAt } from '~/data/kit/days';
import type { ActivityRecruitLogVo } from '~/net/messages.generated';

/** A line of the log: a day, or what somebody drew on it. */
export type LogLine = { date: string } | { userName: string; itemNum: number; itemName: string };

const dayOf = (seconds: number): string => {
  const { year, month, day } = dateAt(seconds);
  return `${year}-${month}-${day}`;
};

/** The newest first; each day has one head, where it is first met. */
export function logLines(log: readonly ActivityRecruitLogVo[]): LogLine[] {
  const days = new Map<string, LogLine[]>();
  for (const { userName, time, item } of log.toReversed()) {
    const date = dayOf(time);
    const lines = days.get(date) ?? [{ date }];
    days.set(date, lines);
    const { itemId = 0, num = 1 } = item ?? {};
    lines.push({ userName, itemNum: num, itemName: infoOf(itemId)?.name ?? '' });
  }
  return [...days.values()].flat();
}
