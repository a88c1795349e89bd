/*
 * Checks what a time line writes for an event, a deadline and midnight, where its two labels stand
 * when they wrap, and on which day of an event an instant falls. The server's clock is mocked to
 * one hour after a fixed midnight before each test, so the expected texts can be worked out by
 * hand.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { eventDay } from '~/data/events/spans';
import timeUtil from '~/data/timeUtil';
import { Component, director, loadLayout } from '~/engine';
import { column } from './blocks';
import type TimeLine from './TimeLine';
import { timeLine } from './TimeLine';
import { stand } from './testing';

const DAY = 86_400;
/**
 * Months count from 0, so this is 6 May, in local time and in seconds.
 */
const MIDNIGHT = new Date(2026, 4, 6).getTime() / 1000;
/**
 * Runs from 4 May 00:00 up to 11 May 00:00; the last minute told is therefore 10 May 23:59.
 */
const event = { beginTime: MIDNIGHT - 2 * DAY, endTime: MIDNIGHT + 5 * DAY };

class Page extends Component {
  time!: TimeLine;
}
let time: TimeLine;

beforeAll(loadLayout);
beforeEach(() => {
  vi.spyOn(timeUtil, 'getCurTime').mockReturnValue(MIDNIGHT + 3600);
  time = stand(Page, column({}, timeLine<Page>('time'))).time;
});

test.each<[what: string, tell: (line: TimeLine) => void, text: string]>([
  ['what is left', line => line.of(event), '4天23小时'],
  ['its last minute', line => line.of(event, 'end'), '5月10日23时59分'],
  ['all of it', line => line.of(event, 'span'), '5月4日00时00分-5月10日23时59分'],
  ['no event', line => line.of(undefined, 'end'), '活动未开启'],
  ['until midnight', line => line.untilMidnight(), '23:00:00'],
  ['nothing to wait for', line => line.until(undefined), '--'],
])('the time of an event: %s', (_, tell, text) => {
  // A countdown with 400 seconds left already runs, so each case has to replace its text.
  time.until(MIDNIGHT + 4000);
  tell(time);
  expect(time.time.string).toBe(text);
});

test('the time until midnight goes on to the next one', () => {
  time.untilMidnight();
  // The clock is now 60 seconds into the next day: 86400 - 60 seconds are left, which is 23:59:00.
  vi.mocked(timeUtil.getCurTime).mockReturnValue(MIDNIGHT + DAY + 60);
  director.run(1.5);
  expect(time.time.string).toBe('23:59:00');
});

test('where both are too long for its place, the time stands below the caption', () => {
  const { time: line } = stand(Page, column({}, timeLine<Page>('time', '时间：', { wrap: 340 })));
  const places = (form: 'end' | 'span') => {
    line.of(event, form);
    director.run(0.1);
    return [line.time, line.caption].map(({ node }) => node.y);
  };
  const [end, span] = [places('end'), places('span')];
  expect(end[0]).toBe(end[1]);
  // A smaller y is lower on the screen.
  expect(span[0]).toBeLessThan(span[1]! - 20);
});

test("an event's days turn at midnight", () => {
  const days = [event.beginTime, event.beginTime + DAY - 1, event.beginTime + DAY, event.endTime - 1];
  expect(days.map(at => eventDay(event, at))).toEqual([1, 1, 2, 7]);
});
