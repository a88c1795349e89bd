/*
 * Sets a server offset, then checks that calendar, parsing and midnight agree on it.
 */
import { afterEach, expect, test } from 'vitest';
import { dateAt, liveBy, midnight, momentOf } from './days';

// The offset is module state and would leak into the next test.
afterEach(() => liveBy('', 0));

test.each([
  ['east', 9, '2027-01-02 01:30', 15],
  ['west', -10, '2027-01-01 06:30', 10],
])("far %s of here the server's calendar and clock count", (_, hours, written, midnightHour) => {
  // 16:30 UTC is 01:30 the next day at +9, so that day began at 15:00 UTC.
  const at = Date.UTC(2027, 0, 1, 16, 30) / 1000;
  liveBy(String(3600 * hours), at);
  const { year, month, day, hour, minute } = dateAt(at);
  const two = (value: number) => String(value).padStart(2, '0');
  expect(`${year}-${two(month)}-${two(day)} ${two(hour)}:${minute}`).toBe(written);
  expect(momentOf(written)).toBe(at);
  expect(midnight(at)).toBe(Date.UTC(2027, 0, 1, midnightHour) / 1000);
});
