import { daysBetween } from '../kit/days';
/** When an event, an offer or a period of one runs, in seconds of the server's clock. */
export interface Span {
  beginTime: number;
  endTime: number;
}

/** The day of an event on which that second falls, from 1. Events begin at midnight. */
export const eventDay = ({ beginTime }: Pick<Span, 'beginTime'>, now: number): number =>
  daysBetween(beginTime, now) + 1;
